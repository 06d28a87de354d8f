import { useSetAtom } from 'jotai';
import { PlayIcon, SquareIcon } from 'lucide-react';
import { useCallback, useEffect, useRef } from 'react';
import type { LabelKey } from '#i18n/translations.ts';
import type { PluginMethod } from '#main/plugin-format/plugin-format.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { setPluginLoadTypeAtom } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import { FoldingSection } from '#renderer/integrations/settings/folding-section.tsx';
import type { InstanceSettings } from '#renderer/integrations/settings/use-instance-settings.ts';
import { DebugLogList } from '#renderer/integrations/steps/debug-log-list.tsx';
import { HealResultDetails } from '#renderer/integrations/steps/heal-result-details.tsx';
import { modeOf, PluginStepViewer } from '#renderer/integrations/steps/plugin-step-viewer.tsx';
import type { RunDebuggerAction } from '#renderer/integrations/steps/step-edit-context.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { SettingRow } from '#renderer/kit/setting-row.tsx';
import { Switch } from '#renderer/kit/switch.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useLocalStorageState } from '#renderer/kit/use-local-storage-state.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** For those who write plugins: every step of this one, and the means to try and change it. */
export function DeveloperSection({ settings }: { settings: InstanceSettings }) {
  const { t } = useI18n();
  const [isOpen, setIsOpen] = useLocalStorageState('showDevTools', false);
  return (
    <FoldingSection title={t('integrations.developerTools')} isOpen={isOpen} onToggle={setIsOpen}>
      <DeveloperTools settings={settings} />
    </FoldingSection>
  );
}

const healOf = (state: PluginRunState | undefined) => state?.heal;

function DeveloperTools({ settings }: { settings: InstanceSettings }) {
  const { t } = useI18n();
  const { instanceId, entry, keepsBrowserOpen, setKeepsBrowserOpen } = settings;
  const heal = useRunStateValue(instanceId, healOf);
  const setLoadType = useSetAtom(setPluginLoadTypeAtom);
  const runDebuggerAction = useDebuggerActions(settings);

  return (
    <div className="grid grid-cols-[minmax(0,1fr)] gap-4 px-5 py-4">
      <SettingRow htmlFor="dev-mode" label={t('integrations.keepBrowserOpen')}>
        <Switch id="dev-mode" checked={keepsBrowserOpen} onCheckedChange={setKeepsBrowserOpen} />
      </SettingRow>
      <MethodButtons settings={settings} />
      {heal && <HealResultDetails heal={heal} />}
      {entry?.type === 'remote' && entry.availableTypes.length > 1 && (
        <Notice
          actions={
            <Button variant="outline" size="sm" onClick={() => setLoadType({ id: entry.id, type: 'local' })}>
              {t('integrations.switchToLocal')}
            </Button>
          }
        >
          {t('integrations.readonlyLatest')}
        </Notice>
      )}
      {entry && (
        <PluginStepViewer
          instanceId={instanceId}
          entry={entry}
          onDebuggerAction={keepsBrowserOpen ? runDebuggerAction : undefined}
        />
      )}
      <section className="grid grid-cols-[minmax(0,1fr)] gap-2">
        <h3 className="text-ui font-medium">{t('integrations.logs')}</h3>
        <DebugLogList />
      </section>
    </div>
  );
}

const methodButtonKeys: Readonly<Record<PluginMethod, LabelKey>> = {
  checkAuth: 'integrations.checkAuthButton',
  startAuth: 'integrations.startAuthButton',
  getConfigOptions: 'integrations.getConfigOptions',
  getDocuments: 'integrations.getInvoices',
};

/** Runs one method of the plugin alone. */
function MethodButtons({ settings }: { settings: InstanceSettings }) {
  const { t } = useI18n();
  const { instanceId, controller, run, optionsReload } = settings;
  const { plugin, isActive, isOutdated, stop } = controller;
  const runMode = useRunStateValue(instanceId, modeOf);
  const methods = (Object.keys(methodButtonKeys) as PluginMethod[]).filter((method) => plugin?.[method]);

  return (
    <div className="flex flex-wrap gap-2">
      {methods.map((method) => {
        const isRunning = isActive && runMode === method;
        const start = () => (method === 'getConfigOptions' ? optionsReload.reload() : run(method));
        return (
          <Button
            key={method}
            variant="outline"
            size="sm"
            disabled={isOutdated || (isActive && !isRunning)}
            onClick={() => void (isActive ? stop() : start())}
          >
            {isRunning ? (
              <SquareIcon className="size-3! fill-current" />
            ) : (
              <PlayIcon className="size-3! fill-current" />
            )}
            {t(methodButtonKeys[method])}
          </Button>
        );
      })}
    </div>
  );
}

/** Stays the same while the settings change, so that thousands of steps need not follow each key that is typed there. */
function useDebuggerActions(settings: InstanceSettings): RunDebuggerAction {
  const orgId = useCurrentOrgId();
  const latest = useRef(settings);
  useEffect(() => {
    latest.current = settings;
  });
  return useCallback(
    async (request) => {
      const { instanceId, controller, run } = latest.current;
      const { depth } = request;
      switch (request.action) {
        case 'continue':
          return rpcClient.debugger.next({ instanceId });
        case 'runUntilHere':
          console.log('Running until here', depth, request.mode);
          return run(request.mode, { debuggerState: { depth } });
        case 'runStep': {
          const { step, state } = request;
          const { pluginId = '', browserContextId } = controller.instance ?? {};
          return rpcClient.debugger.runInWindow({ instanceId, pluginId, orgId, browserContextId, step, depth, state });
        }
      }
    },
    [orgId],
  );
}
