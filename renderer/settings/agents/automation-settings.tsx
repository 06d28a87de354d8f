import { SquareTerminalIcon } from 'lucide-react';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { CliAccessRow } from '#renderer/settings/agents/cli-access-row.tsx';
import { McpServerSettings } from '#renderer/settings/agents/mcp-server-settings.tsx';
import { SettingsSection } from '#renderer/settings/settings-section.tsx';

/** Whether scripts and local AI agents may work with the program, and how they reach it. */
export function AutomationSettings({ orgId }: { orgId: string }) {
  const { t } = useI18n();
  return (
    <SettingsSection icon={<SquareTerminalIcon />} title={t('automation.cliMcpAccess')}>
      <CliAccessRow />
      <McpServerSettings orgId={orgId} />
    </SettingsSection>
  );
}
