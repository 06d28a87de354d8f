import { useAtom } from 'jotai';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { pluginStoppedNoticeAtom } from '#renderer/integrations/runs/run-states.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Dialog, DialogContent, DialogDescription, DialogFooter, DialogTitle } from '#renderer/kit/dialog.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Tells why a plugin has ended its own run, such as what the user has to do at the vendor first. */
export function PluginStoppedDialog() {
  const { t } = useI18n();
  const [notice, setNotice] = useAtom(pluginStoppedNoticeAtom);
  const close = () => setNotice(null);

  const showBrowser = async (instanceId: string) => {
    const { success } = await browserActions.show(instanceId);
    if (success) close();
    else toast.error(t('integrations.browserUnavailable'));
  };
  return (
    <Dialog open={notice !== null} onOpenChange={close}>
      {notice && (
        <DialogContent className="max-w-md">
          <div className="grid gap-1.5 pr-8">
            <DialogTitle className="text-body font-normal text-muted">
              {t('integrations.pluginStopped', { name: notice.pluginName })}
            </DialogTitle>
            <DialogDescription className="text-title font-semibold whitespace-pre-line text-ink">
              {notice.message}
            </DialogDescription>
          </div>
          <DialogFooter>
            {notice.showBrowser && (
              <Button variant="outline" onClick={() => void showBrowser(notice.instanceId)}>
                {t('integrations.showBrowser')}
              </Button>
            )}
            <Button variant="outline" onClick={close}>
              {t('integrations.close')}
            </Button>
          </DialogFooter>
        </DialogContent>
      )}
    </Dialog>
  );
}
