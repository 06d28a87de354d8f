import { useQuery } from '@tanstack/react-query';
import { RefreshCwIcon } from 'lucide-react';
import { useState } from 'react';
import type { Translate } from '#i18n/translations.ts';
import type { UpdateEvent } from '#main/updates/updates.ts';
import { Button } from '#renderer/kit/button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { restartIntoUpdate } from '#renderer/restart-into-update.ts';
import { useRpcSubscription } from '#renderer/rpc-subscription.ts';
import { rpcClient } from '#renderer/rpc.ts';

type LastEvent = UpdateEvent | { type: 'idle' };

function updateStatusLabel(event: LastEvent, t: Translate): string | undefined {
  switch (event.type) {
    case 'available': {
      const { version } = event.info;
      return event.downloadPage ? `v${version}` : t('app.updateDownloading', { version });
    }
    case 'downloading':
      return t('app.updateProgress', { percent: Math.round(event.progress.percent) });
    case 'downloaded':
      return t('app.updateReady', { version: event.info.version });
    case 'not-available':
      return t('app.upToDate');
    case 'error':
      return t('app.updateFailed');
    case 'checking':
    case 'idle':
      return undefined;
  }
}

/** The program's version, whether there is a newer one, and what to do about it. Looks for one whenever it is shown. */
export function AppVersionStatus() {
  const { t } = useI18n();
  const { data: version } = useQuery({
    queryKey: ['app version'],
    queryFn: () => window.api.getAppVersion(),
    staleTime: Infinity,
  });
  const [event, setEvent] = useState<LastEvent>({ type: 'idle' });
  const [isInstalling, setIsInstalling] = useState(false);
  useRpcSubscription<UpdateEvent>(
    () => rpcClient.update.onUpdaterEvent(),
    { onData: setEvent, onError: () => setEvent({ type: 'error', error: { message: 'Subscription failed' } }) },
    [],
  );

  const check = useQuery({
    queryKey: ['update check'],
    queryFn: () => rpcClient.update.checkForUpdates().then(() => null),
    gcTime: 0,
    retry: false,
    refetchOnReconnect: false,
    refetchOnWindowFocus: false,
  });
  const install = () => {
    setIsInstalling(true);
    restartIntoUpdate(t)
      .catch((error: unknown) => console.warn('The update was not installed', error))
      .finally(() => setIsInstalling(false));
  };

  const hasFailed = event.type === 'error' || (check.isError && event.type !== 'downloaded');
  const status = hasFailed ? t('app.updateFailed') : updateStatusLabel(event, t);
  return (
    <footer className="flex flex-wrap items-center justify-center gap-x-2 text-small text-muted">
      <span>Quillkite {version && `v${version}`}</span>
      {status && (
        <>
          <span aria-hidden>·</span>
          <span role="status" className="max-w-64 truncate">
            {status}
          </span>
        </>
      )}
      {event.type === 'available' && event.downloadPage && (
        <a href={event.downloadPage} target="_blank" rel="noopener noreferrer" className="text-accent-ink focus-ring">
          {t('dialogs.downloadUpdate')}
        </a>
      )}
      {event.type === 'downloaded' && (
        <Button variant="ghost" size="sm" disabled={isInstalling} onClick={install}>
          {t('app.restartInstall')}
        </Button>
      )}
      {hasFailed && (
        <Button variant="ghost" size="sm" disabled={check.isFetching} onClick={() => void check.refetch()}>
          <RefreshCwIcon className={check.isFetching ? 'animate-spin' : ''} />
          {t('app.retryUpdate')}
        </Button>
      )}
    </footer>
  );
}
