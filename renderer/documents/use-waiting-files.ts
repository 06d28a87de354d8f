import { useIsAuthenticated } from 'jazz-tools/react';
import { useEffect } from 'react';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export const waitingFilesToast = 'waiting-files';

/** Says what documents that were opened with the program wait for. */
export function useWaitingFiles(): void {
  const { t } = useI18n();
  const isSignedIn = useIsAuthenticated();
  useEffect(() => {
    const endListening = window.api.onOpenedFilesWait(() =>
      toast(t(isSignedIn ? 'app.importSelectOrg' : 'app.importSignIn'), {
        id: waitingFilesToast,
        duration: Number.POSITIVE_INFINITY,
        closeButton: true,
      }),
    );
    return () => {
      endListening();
      toast.dismiss(waitingFilesToast);
    };
  }, [isSignedIn, t]);
}
