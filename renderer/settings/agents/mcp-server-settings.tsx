import { ChevronRightIcon } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { SettingRow } from '#renderer/kit/setting-row.tsx';
import { Switch } from '#renderer/kit/switch.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { CopyButton } from '#renderer/settings/agents/copy-button.tsx';
import { DocsLink } from '#renderer/settings/agents/docs-link.tsx';
import {
  McpClientSetupGuide,
  type McpClientSetupGuideProps,
} from '#renderer/settings/agents/mcp-client-setup-guide.tsx';
import { useMcpServer } from '#renderer/settings/agents/use-mcp-server.ts';

/** Switches the server for local agents, and tells how they connect. */
export function McpServerSettings({ orgId }: { orgId: string }) {
  const { t } = useI18n();
  const { connection, isElsewhere, isBusy, turn } = useMcpServer(orgId);
  const [isExpanded, setIsExpanded] = useState(false);

  return (
    <div className="grid gap-4">
      <SettingRow
        htmlFor="enable-mcp"
        label={t('automation.enableMcp')}
        description={
          <>
            {t('automation.mcpDescription')} <DocsLink path="/docs/mcp">{t('automation.setupGuide')}</DocsLink>.
            {isElsewhere && <span className="block">{t('automation.runningForAnotherOrg')}</span>}
            {connection && (
              <button
                type="button"
                aria-expanded={isExpanded}
                className="mt-1 flex items-center gap-1 rounded-xs font-medium text-ink focus-ring"
                onClick={() => setIsExpanded(!isExpanded)}
              >
                <ChevronRightIcon
                  className={mergeClassNames('size-3.5 transition-transform', isExpanded && 'rotate-90')}
                />
                {t('automation.connectionDetails')}
              </button>
            )}
          </>
        }
      >
        <Switch
          id="enable-mcp"
          checked={connection !== undefined}
          disabled={isBusy}
          onCheckedChange={(isOn) => {
            if (!isOn) setIsExpanded(false);
            turn(isOn);
          }}
        />
      </SettingRow>
      {connection && isExpanded && <ConnectionDetails {...connection} />}
    </div>
  );
}

function ConnectionDetails({ url, authorization }: McpClientSetupGuideProps) {
  const { t } = useI18n();
  return (
    <div className="grid min-w-0 gap-4 border-t border-line pt-4">
      <p className="text-ui text-muted">{t('automation.streamableAvailability')}</p>
      <CopyableValue
        title={t('automation.serverUrl')}
        text={url}
        copyTitle={t('automation.copyServerUrl')}
        message={t('automation.urlCopied')}
      />
      <CopyableValue
        title={t('automation.requiredHeader')}
        prefix="Authorization: "
        text={authorization}
        copyTitle={t('automation.copyHeaderValue')}
        message={t('automation.headerValueCopied')}
      />
      <McpClientSetupGuide url={url} authorization={authorization} />
      <p className="text-ui text-pretty text-muted">{t('automation.keepHeaderPrivate')}</p>
    </div>
  );
}

interface CopyableValueProps {
  title: ReactNode;
  /** Shown before the text, but not copied. */
  prefix?: string;
  text: string;
  copyTitle: string;
  message: string;
}

function CopyableValue({ title, prefix, text, copyTitle, message }: CopyableValueProps) {
  return (
    <div className="grid gap-1.5">
      <h3 className="text-ui font-medium">{title}</h3>
      <div className="flex items-center gap-2">
        <code className="min-w-0 flex-1 rounded-md bg-press px-3 py-1.5 font-mono text-small break-all">
          {prefix}
          <span className="select-all">{text}</span>
        </code>
        <WithTooltip content={copyTitle}>
          <CopyButton text={text} message={message} variant="ghost" size="icon-sm" aria-label={copyTitle} />
        </WithTooltip>
      </div>
    </div>
  );
}
