/*
 * Shows a fixed card with a title, an explanation and a button, and leaves to `onGetStarted` what
 * happens on a click.
 */
import { KeyRoundIcon, LockIcon, PlusIcon } from 'lucide-react';
import { Button } from '#renderer/kit/button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Invites to store credentials, so that the next sign-in needs nobody. */
export function AutofillSetupCard({ onGetStarted }: { onGetStarted: () => void }) {
  // The big key is positioned absolutely and would cover plain text, so the paragraphs and the
  // button are `relative` and come after it. The section cuts off what hangs over its corner.
  const { t } = useI18n();
  return (
    <section className="relative grid justify-items-start gap-1 overflow-hidden rounded-lg p-5 shadow-control">
      <KeyRoundIcon aria-hidden className="absolute -right-4 -bottom-6 size-32 stroke-1 text-press" />
      <h3 className="text-body font-semibold">{t('integrations.setupAutofill')}</h3>
      <p className="relative text-ui text-pretty text-muted">{t('integrations.autofillDescription')}</p>
      <Button type="button" variant="secondary" size="sm" className="relative mt-3" onClick={onGetStarted}>
        <PlusIcon />
        {t('integrations.addCredentials')}
      </Button>
      <p className="relative mt-3 flex items-center gap-1.5 text-small text-muted">
        <LockIcon className="size-3.5" />
        {t('integrations.storedSecurely')}
      </p>
    </section>
  );
}
