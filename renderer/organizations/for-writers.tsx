import { LockIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import { Notice } from '#renderer/kit/notice.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useMayChange } from '#renderer/organizations/use-may-change.ts';

/** Encloses controls that change the organization. For members who may only read they are disabled, and it says why. */
export function ForWriters({ noticeClassName, children }: { noticeClassName?: string; children: ReactNode }) {
  const { t } = useI18n();
  const mayChange = useMayChange();
  return (
    <>
      {!mayChange && (
        <Notice icon={LockIcon} className={noticeClassName}>
          {t('app.readOnlyHint')}
        </Notice>
      )}
      {/* What lies at the edge of a card goes by its corners. */}
      <fieldset disabled={!mayChange} className="contents rounded-[inherit]">
        {children}
      </fieldset>
    </>
  );
}
