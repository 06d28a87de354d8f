import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useRefreshLocalPlugins } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient, rpcQueryUtils } from '#renderer/rpc.ts';

interface PluginDirectoryProps {
  /** How many plugins lie on this device. */
  localCount: number;
  failedPlugins: readonly { file: string; error: string }[];
}

/** The folder with plugins in development, and which of its files can't be used. */
export function PluginDirectory({ localCount, failedPlugins }: PluginDirectoryProps) {
  const { t } = useI18n();
  const { directory, change } = usePluginDirectory();
  return (
    <div className="grid gap-3 px-4 py-3.5">
      <div className="flex flex-wrap items-center gap-x-6 gap-y-3">
        <div className="grid min-w-0 flex-1 basis-60 gap-0.5">
          <h3 className="text-body font-medium">{t('integrations.localPluginsDirectory')}</h3>
          <p className="text-ui text-muted">
            {!directory && t('integrations.noPluginDirectory')}
            {directory &&
              (localCount === 0
                ? t('integrations.noValidPlugins')
                : t('integrations.foundPlugins', { count: localCount }))}
          </p>
          {directory && (
            <p className="truncate font-mono text-small text-muted" title={directory}>
              {directory}
            </p>
          )}
        </div>
        <div className="flex flex-wrap gap-2">
          {directory && (
            <Button variant="ghost" size="sm" disabled={change.isPending} onClick={() => change.mutate('remove')}>
              {t('integrations.removePluginDirectory')}
            </Button>
          )}
          <Button variant="outline" size="sm" disabled={change.isPending} onClick={() => change.mutate('choose')}>
            {t('integrations.setPluginDirectory')}
          </Button>
        </div>
      </div>
      {failedPlugins.length > 0 && (
        <Notice tone="warning" title={t('integrations.failedPlugins', { count: failedPlugins.length })}>
          <ul className="mt-2 grid max-h-72 gap-3 overflow-y-auto">
            {failedPlugins.map(({ file, error }) => (
              <li key={file} className="grid gap-0.5">
                <span className="font-mono text-small">{file}</span>
                <span className="text-small whitespace-pre-line text-muted select-text">{error}</span>
              </li>
            ))}
          </ul>
        </Notice>
      )}
    </div>
  );
}

function usePluginDirectory() {
  const queryClient = useQueryClient();
  const refreshLocalPlugins = useRefreshLocalPlugins();
  const { data: directory } = useQuery(rpcQueryUtils.app.getPluginDirectory.queryOptions());
  const change = useMutation({
    mutationFn: async (action: 'choose' | 'remove') => {
      await (action === 'choose' ? rpcClient.app.choosePluginDirectory() : rpcClient.app.removePluginDirectory());
      await refreshLocalPlugins();
    },
    onError: ({ message }) => toast.error(message),
    onSettled: () => queryClient.invalidateQueries({ queryKey: rpcQueryUtils.app.getPluginDirectory.key() }),
  });
  return { directory, change };
}
