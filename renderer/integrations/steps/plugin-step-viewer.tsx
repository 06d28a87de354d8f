import { memo, useState } from 'react';
import type { LabelKey } from '#i18n/translations.ts';
import type { PluginMethod } from '#main/plugin-format/plugin-format.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import { type InstalledPlugin, isDevPluginEntry } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import { PluginStepTree } from '#renderer/integrations/steps/plugin-step-tree.tsx';
import { type RunDebuggerAction, StepEditProvider } from '#renderer/integrations/steps/step-edit-context.tsx';
import { Tabs, TabsContent, TabsList, TabsTrigger } from '#renderer/kit/tabs.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const methodLabelKeys: Readonly<Record<PluginMethod, LabelKey>> = {
  checkAuth: 'integrations.checkAuth',
  startAuth: 'integrations.statusStartAuth',
  getDocuments: 'integrations.getInvoices',
  getConfigOptions: 'integrations.getConfigOptions',
};
const methods = Object.keys(methodLabelKeys) as PluginMethod[];

export const modeOf = (state: PluginRunState | undefined) => state?.mode ?? undefined;

interface PluginStepViewerProps {
  instanceId: string;
  entry: InstalledPlugin;
  onDebuggerAction: RunDebuggerAction | undefined;
}

/** The program of a plugin, one method at a time, with what the last run made of it. */
export const PluginStepViewer = memo(function PluginStepViewer(props: PluginStepViewerProps) {
  const { instanceId, entry, onDebuggerAction } = props;
  const { t } = useI18n();
  const runMode = useRunStateValue(instanceId, modeOf);
  const [mode, setMode] = useState(runMode ?? 'getDocuments');
  const [lastRunMode, setLastRunMode] = useState(runMode);
  if (lastRunMode !== runMode) {
    setLastRunMode(runMode);
    // The view goes with the run.
    if (runMode) setMode(runMode);
  }
  if (entry.error !== undefined) return null;
  const { plugin } = entry;

  return (
    <StepEditProvider
      instanceId={instanceId}
      entry={entry}
      mode={mode}
      isEditable={isDevPluginEntry(entry)}
      onDebuggerAction={onDebuggerAction}
    >
      <Tabs value={mode} onValueChange={(method) => setMode(method as PluginMethod)}>
        <TabsList className="flex-wrap gap-1 bg-transparent p-0 shadow-none">
          {methods.map(
            (method) =>
              plugin[method] && (
                <TabsTrigger
                  key={method}
                  value={method}
                  className="h-8 rounded-md border-0 px-3 text-small hover:bg-hover data-[state=active]:bg-primary data-[state=active]:text-on-primary"
                >
                  {t(methodLabelKeys[method])}
                </TabsTrigger>
              ),
          )}
        </TabsList>
        <TabsContent value={mode} className="pt-3">
          <PluginStepTree key={mode} steps={plugin[mode] ?? []} />
        </TabsContent>
      </Tabs>
    </StepEditProvider>
  );
});
