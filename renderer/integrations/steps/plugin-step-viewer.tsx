import { memo, useState } from 'react';
import type { LabelKey } from '#i18n/translations.ts';
import { type PluginMethod, readStep } from '#main/plugin-format/plugin-format.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import { type InstalledPlugin, isDevPluginEntry } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import { JsonText } from '#renderer/integrations/steps/details.tsx';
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

/** Undefined until the main process has told of the integration; null before its first run. */
export const modeOf = (state: PluginRunState | undefined) => state?.mode;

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
  const [shownMode, setMode] = useState(runMode ?? undefined);
  const [lastRunMode, setLastRunMode] = useState(runMode);
  if (lastRunMode !== runMode) {
    setLastRunMode(runMode);
    // The view goes with the run. One of before the page was opened doesn't take it from what was chosen meanwhile.
    if (runMode && (lastRunMode !== undefined || !shownMode)) setMode(runMode);
  }
  const mode = shownMode ?? 'getDocuments';
  const hasFault = entry.error !== undefined;
  const written: Readonly<Record<string, unknown>> = entry.plugin;

  return (
    <StepEditProvider
      instanceId={instanceId}
      entry={entry}
      mode={mode}
      isEditable={isDevPluginEntry(entry) && !hasFault}
      onDebuggerAction={hasFault ? undefined : onDebuggerAction}
    >
      <Tabs value={mode} onValueChange={(method) => setMode(method as PluginMethod)}>
        <TabsList className="flex-wrap gap-1 bg-transparent p-0 shadow-none">
          {methods.map(
            (method) =>
              written[method] !== undefined && (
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
          {entry.error === undefined ? (
            <PluginStepTree key={mode} steps={entry.plugin[mode] ?? []} />
          ) : (
            <StepsAsWritten key={mode} steps={written[mode]} />
          )}
        </TabsContent>
      </Tabs>
    </StepEditProvider>
  );
});

/** Of a plugin with a fault. The method that has it is shown as it stands in the file. */
function StepsAsWritten({ steps }: { steps: unknown }) {
  const readings = Array.isArray(steps) ? steps.map((step) => readStep(step)) : [];
  const readable = readings.flatMap((reading) => (reading.success ? [reading.data] : []));
  const isReadable = readings.length > 0 && readable.length === readings.length;
  return isReadable ? <PluginStepTree steps={readable} /> : <JsonText value={steps} />;
}
