import type { PropsWithChildren } from 'react';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useMayChange } from '#renderer/organizations/use-may-change.ts';

/** Encloses controls that change the organization. For members who may only read they are disabled, and it says why. */
export function ForWriters({ children }: PropsWithChildren) {
  const { t } = useI18n();
  const mayChange = useMayChange();
  return (
    <>
      {!mayChange && (
        <p role="note" className="rounded-lg bg-warning-soft px-4 py-3 text-ui text-pretty text-warning-ink">
          {t('app.readOnlyHint')}
        </p>
      )}
      <fieldset disabled={!mayChange} className="contents">
        {children}
      </fieldset>
    </>
  );
}
