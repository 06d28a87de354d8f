import { TriangleAlertIcon } from 'lucide-react';
import { useEffect, useState } from 'react';
import type { UpdateEvent } from '#main/updates/updates.ts';
import { forgetStoredRows } from '#renderer/data/stored-rows.ts';
import { Button } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { restartIntoUpdate } from '#renderer/restart-into-update.ts';
import { useRpcSubscription } from '#renderer/rpc-subscription.ts';
import { rpcClient } from '#renderer/rpc.ts';

interface ErrorFallbackProps {
  error: Error;
  resetErrorBoundary: () => void;
  /** Its place, in place of the whole window. */
  className?: string;
}

/** Stands in for a page that has failed, and offers every way out there is. */
export function ErrorFallback({ error, resetErrorBoundary, className = 'fixed inset-0 z-50' }: ErrorFallbackProps) {
  const { t } = useI18n();
  const { event, isChecking, isInstalling, check, install } = useUpdateRecovery();
  const [isClearing, setIsClearing] = useState(false);
  const [showsDetails, setShowsDetails] = useState(false);
  const hasUpdate = event?.type === 'downloaded';

  return (
    <div
      role="alert"
      className={mergeClassNames('grid place-items-center overflow-y-auto bg-canvas p-6 text-ink', className)}
    >
      <div className="grid w-full max-w-md gap-6">
        <div className="grid justify-items-center gap-2 text-center">
          <span className="mb-2 grid size-12 place-items-center rounded-lg bg-danger-soft text-danger-ink">
            <TriangleAlertIcon />
          </span>
          <h1 className="text-title font-semibold">{t('dialogs.somethingWrong')}</h1>
          <p className="text-body text-balance text-muted">{t('dialogs.unexpectedError')}</p>
        </div>
        <p className="rounded-lg bg-surface px-4 py-3 font-mono text-small wrap-anywhere text-muted shadow-card select-text">
          {error.message}
        </p>
        <div className="grid gap-2">
          {hasUpdate && (
            <Button disabled={isInstalling} onClick={install}>
              {isInstalling ? t('dialogs.installing') : t('dialogs.installRestart')}
            </Button>
          )}
          <Button variant={hasUpdate ? 'outline' : 'default'} onClick={resetErrorBoundary}>
            {t('dialogs.reloadApplication')}
          </Button>
          {!hasUpdate && (
            <Button variant="outline" disabled={isChecking} onClick={check}>
              {isChecking ? t('dialogs.checking') : t('dialogs.checkUpdates')}
            </Button>
          )}
          {event?.type === 'not-available' && (
            <p className="text-center text-ui text-muted">{t('dialogs.latestVersion')}</p>
          )}
          {event?.type === 'error' && (
            <p className="text-center text-ui text-danger-ink">{t('dialogs.checkUpdatesFailed')}</p>
          )}
          <Button
            variant="ghost"
            className="text-muted"
            disabled={isClearing}
            onClick={() => {
              setIsClearing(true);
              clearSession();
            }}
          >
            {isClearing ? t('dialogs.clearing') : t('dialogs.clearSession')}
          </Button>
        </div>
        <div className="grid gap-3 border-t border-line pt-3">
          <Button
            variant="ghost"
            size="sm"
            className="justify-self-center text-muted"
            aria-expanded={showsDetails}
            onClick={() => setShowsDetails(!showsDetails)}
          >
            {showsDetails ? t('dialogs.hideDetails') : t('dialogs.showDetails')}
          </Button>
          {showsDetails && (
            <pre className="max-h-48 overflow-auto rounded-lg bg-sunken p-3 font-mono text-micro text-muted select-text">
              {error.stack}
            </pre>
          )}
        </div>
      </div>
    </div>
  );
}

/** A newer version may be the cure: looks for one at once. */
function useUpdateRecovery() {
  const { t } = useI18n();
  const [event, setEvent] = useState<UpdateEvent>();
  const [isChecking, setIsChecking] = useState(false);
  const [isInstalling, setIsInstalling] = useState(false);
  useRpcSubscription<UpdateEvent>(() => rpcClient.update.onUpdaterEvent(), setEvent, []);

  const check = () => void checkForUpdates(setIsChecking);
  const install = () => {
    setIsInstalling(true);
    restartIntoUpdate(t)
      .catch((error: unknown) => console.error('The update was not installed', error))
      .finally(() => setIsInstalling(false));
  };

  useEffect(() => {
    const findUpdate = async () => {
      try {
        const { downloadedVersion: version } = await rpcClient.update.getUpdateState();
        if (version) setEvent({ type: 'downloaded', info: { version } });
        else await checkForUpdates(setIsChecking);
      } catch (error) {
        console.error('The state of updates is unknown', error);
      }
    };
    void findUpdate();
  }, []);

  return { event, isChecking, isInstalling, check, install };
}

/** What the check finds comes as an event. */
async function checkForUpdates(setIsChecking: (isChecking: boolean) => void): Promise<void> {
  setIsChecking(true);
  try {
    await rpcClient.update.checkForUpdates();
  } catch (error) {
    console.error('The check for updates failed', error);
  }
  setIsChecking(false);
}

const logFailure = (error: unknown) => console.error('Error clearing credentials:', error);

/** Signs out by force: what is stored on this device may be what keeps the page from starting. */
function clearSession(): void {
  rpcClient.account.signOut().catch(logFailure);
  rpcClient.app.forgetViews().catch(logFailure);
  forgetStoredRows().catch(logFailure);
  try {
    localStorage.clear();
  } catch (error) {
    logFailure(error);
  }
  window.api
    .forgetSignIn()
    .catch(logFailure)
    .finally(() => setTimeout(() => location.reload(), 100));
}
