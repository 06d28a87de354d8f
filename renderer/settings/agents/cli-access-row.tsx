import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { SettingRow } from '#renderer/kit/setting-row.tsx';
import { Switch } from '#renderer/kit/switch.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient, rpcQueryUtils } from '#renderer/rpc.ts';
import { DocsLink } from '#renderer/settings/agents/docs-link.tsx';

const command = 'quillkite';

/** The command for terminals. Nothing where the system has none. */
export function CliAccessRow() {
  const { t } = useI18n();
  const { status, isBusy, setEnabled } = useCliAccess();
  if (status?.supported === false) return null;
  const { enabled: isOn = false, unsupportedReason, pathHintDirectory: directory, conflict } = status ?? {};

  return (
    <SettingRow
      htmlFor="enable-cli"
      label={t('automation.enableCli')}
      description={
        <>
          {t('automation.cliDescription', { command })}{' '}
          <DocsLink path="/docs/cli">{t('automation.readCliDocs')}</DocsLink>.
          {isOn && unsupportedReason && <span className="block">{unsupportedReason}</span>}
          {isOn && directory && <span className="block">{t('automation.cliPathHint', { directory, command })}</span>}
          {conflict && (
            <span className="block text-danger-ink">{t('automation.cliConflict', { path: conflict.path })}</span>
          )}
        </>
      }
    >
      <Switch id="enable-cli" checked={isOn} disabled={isBusy} onCheckedChange={setEnabled} />
    </SettingRow>
  );
}

function useCliAccess() {
  const { t } = useI18n();
  const queryClient = useQueryClient();
  // Nothing but this page changes it.
  const status = useQuery(rpcQueryUtils.cli.getStatus.queryOptions({ staleTime: Infinity }));
  const change = useMutation({
    mutationFn: (enabled: boolean) => rpcClient.cli.setEnabled({ enabled }),
    onSuccess: (changed) => queryClient.setQueryData(rpcQueryUtils.cli.getStatus.queryKey(), changed),
    onError: ({ message: error }) => toast.error(t('automation.cliUpdateFailed', { error })),
  });
  return { status: status.data, isBusy: status.isPending || change.isPending, setEnabled: change.mutate };
}
