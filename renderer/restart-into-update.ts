import type { Translate } from '#i18n/translations.ts';
import { toast } from '#renderer/kit/toast.ts';
import { rpcClient } from '#renderer/rpc.ts';

const restart = () =>
  rpcClient.update.installUpdate().catch((error: unknown) => console.warn('The update was not installed', error));

/** Has the new version start, at once or when the user agrees that it cuts off what is being collected. */
export async function restartIntoUpdate(t: Translate): Promise<void> {
  const { activeRuns: count } = await rpcClient.update.getUpdateState();
  if (count === 0) {
    await rpcClient.update.installUpdate();
    return;
  }
  toast.warning(t('dialogs.restartStopsRuns', { count }), {
    id: 'restart-into-update',
    // What it says may soon be over, and the button that led here stays.
    duration: 30_000,
    action: { label: t('dialogs.restartAnyway'), onClick: () => void restart() },
    cancel: { label: t('dialogs.later'), onClick: () => undefined },
  });
}
