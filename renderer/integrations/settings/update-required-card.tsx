import { ArrowUpCircleIcon } from 'lucide-react';
import { useState } from 'react';
import type { LabelKey } from '#i18n/translations.ts';
import type { UpdateEvent } from '#main/updates/updates.ts';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { restartIntoUpdate } from '#renderer/restart-into-update.ts';
import { useRpcSubscription } from '#renderer/rpc-subscription.ts';
import { rpcClient } from '#renderer/rpc.ts';

const labels: Record<UpdateEvent['type'], LabelKey> = {
  idle: 'dialogs.updateNow',
  checking: 'dialogs.updateNow',
  available: 'dialogs.downloadUpdate',
  'not-available': 'dialogs.noUpdate',
  downloading: 'dialogs.downloading',
  downloaded: 'dialogs.restartInstallButton',
  error: 'dialogs.retryUpdate',
};

/** In place of the settings of a plugin that is newer than the program: brings the update at once. */
export function UpdateRequiredCard() {
  const { t } = useI18n();
  const [phase, setPhase] = useState<UpdateEvent['type']>('idle');
  const [isRequested, setIsRequested] = useState(false);
  useRpcSubscription<UpdateEvent>(
    () => rpcClient.update.onUpdaterEvent(),
    {
      onData: ({ type }) => setPhase(type),
      onError: (error) => {
        console.error('Update subscription error:', error);
        setPhase('error');
      },
    },
    [],
  );

  const goOn = async () => {
    setIsRequested(true);
    try {
      if (phase === 'available') await rpcClient.update.downloadUpdate();
      else if (phase === 'downloaded') await restartIntoUpdate(t);
      else await rpcClient.update.checkForUpdates();
    } catch (error) {
      // What went wrong comes as an event of the updater too.
      console.warn('The updater did not answer', error);
    }
    setIsRequested(false);
  };

  return (
    <div className="grid h-68 place-content-center justify-items-center gap-1 text-center">
      <span className="mb-2 grid size-10 place-items-center rounded-lg text-muted shadow-control">
        <ArrowUpCircleIcon className="size-5" />
      </span>
      <h3 className="text-body font-semibold">{t('dialogs.updateRequired')}</h3>
      <p className="text-ui text-muted">{t('dialogs.pluginNewerVersion')}</p>
      <LoadingButton
        type="button"
        size="sm"
        className="mt-3"
        disabled={phase === 'not-available'}
        loading={isRequested || phase === 'checking' || phase === 'downloading'}
        onClick={() => void goOn()}
      >
        {t(labels[phase])}
      </LoadingButton>
    </div>
  );
}
