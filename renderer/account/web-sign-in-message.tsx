import { CopyableText } from '#renderer/kit/copyable-text.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** The sign-in page did not open. Its address is missing when nobody knows it. */
export interface WebSignInFailure {
  address: string | undefined;
}

/** Says that the sign-in goes on in the user's browser, or how to get it there when none opened. */
export function WebSignInMessage({ failure, onOpen }: { failure: WebSignInFailure | undefined; onOpen: () => void }) {
  const { t } = useI18n();
  const openAgain = (
    <button
      type="button"
      className="rounded-xs text-accent-ink underline-offset-4 focus-ring hover:underline"
      onClick={onOpen}
    >
      {t('common.openAgain')}
    </button>
  );
  if (!failure) {
    return (
      <>
        {t('common.waitingForSignIn')} {openAgain}
      </>
    );
  }
  return (
    <span role="alert" className="grid justify-items-center gap-2">
      {t(failure.address ? 'shell.linkNotOpened' : 'shell.signInUnavailable')}
      {failure.address && <CopyableText value={failure.address} className="text-ink" />}
      {openAgain}
    </span>
  );
}
