import { useState } from 'react';
import { autofillConfigKeys } from '#main/browser/shared/autofill-option.ts';
import { getExposedOptionKeys } from '#main/plugin-format/plugin-config.ts';
import { MailAccountSettings } from '#renderer/integrations/mail/mail-account-settings.tsx';
import { useInstanceConfigOptions } from '#renderer/integrations/runs/instance-config-options.ts';
import { AutofillSetupCard } from '#renderer/integrations/settings/autofill-setup-card.tsx';
import { BrowserSessionSelect } from '#renderer/integrations/settings/browser-session-select.tsx';
import type { ConfigFieldContext } from '#renderer/integrations/settings/config-field-input.tsx';
import { focusFirstField } from '#renderer/integrations/settings/focus-first-field.ts';
import { IntegrationConfigForm } from '#renderer/integrations/settings/integration-config-form.tsx';
import type { InstanceSettings } from '#renderer/integrations/settings/use-instance-settings.ts';
import { StatusDot } from '#renderer/kit/status-tone.tsx';
import { Tabs, TabsContent, TabsList, TabsTrigger } from '#renderer/kit/tabs.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Credentials, configuration and browser session of an integration. */
export function SettingsTabs({ settings }: { settings: InstanceSettings }) {
  const { t } = useI18n();
  const context = useConfigFieldContext(settings);
  const { form, config, status, controller, mailAccount } = settings;
  const { autofillFields, required, optional } = form;
  const needsConfiguration = status === 'needs-configuration';
  const [chosenTab, setChosenTab] = useState<string>();
  const tab = chosenTab ?? (autofillFields.length > 0 && !needsConfiguration ? 'autofill' : 'configuration');
  const hasGaps = Object.keys(form.errors).length > 0;
  const [hadGaps, setHadGaps] = useState(hasGaps);
  if (hadGaps !== hasGaps) {
    setHadGaps(hasGaps);
    if (hasGaps) setChosenTab('configuration');
  }
  // High enough for most of them, so that nothing jumps from one to the other.
  const panelClass = 'min-h-52 px-5 py-5';

  return (
    // Whoever types in a tab stays there, whatever becomes of the status.
    <Tabs value={tab} onValueChange={setChosenTab} onInput={() => setChosenTab(tab)}>
      <TabsList className="rounded-none px-3.5">
        {autofillFields.length > 0 && <TabsTrigger value="autofill">{t('integrations.autofillTab')}</TabsTrigger>}
        <TabsTrigger value="configuration">
          {t('integrations.configurationTab')}
          {needsConfiguration && <StatusDot tone="amber" className="size-1.5" />}
        </TabsTrigger>
        {mailAccount !== 'choice' && <TabsTrigger value="advanced">{t('integrations.advancedTab')}</TabsTrigger>}
      </TabsList>
      <TabsContent value="autofill" className={panelClass}>
        {config.isFetched && <Credentials settings={settings} context={context} />}
      </TabsContent>
      <TabsContent value="configuration" className={panelClass}>
        {mailAccount ? (
          <MailAccountSettings settings={settings} view={mailAccount} context={context} />
        ) : (
          config.isFetched && <IntegrationConfigForm groups={{ required, optional }} context={context} />
        )}
      </TabsContent>
      <TabsContent value="advanced" className={panelClass}>
        {controller.instance && <BrowserSessionSelect instance={controller.instance} />}
      </TabsContent>
    </Tabs>
  );
}

function useConfigFieldContext({ instanceId, controller, status, form, optionsReload }: InstanceSettings) {
  const { plugin, isRunning } = controller;
  const { getAllConfigOptions } = useInstanceConfigOptions({ instanceId });
  const { isReloading, reload } = optionsReload;

  return {
    ...form,
    instanceId,
    configOptions: getAllConfigOptions(),
    dynamicOptionKeys: plugin && getExposedOptionKeys(plugin),
    onReloadConfigOptions: plugin?.getConfigOptions && (() => void reload()),
    // While the run waits for the user, it isn't the button that is busy.
    isReloadingConfigOptions: isReloading && status !== 'needs-dynamic-configuration',
    disableReloadConfigOptions: isRunning || isReloading,
  } satisfies ConfigFieldContext;
}

function Credentials({ settings: { form }, context }: { settings: InstanceSettings; context: ConfigFieldContext }) {
  const [isStarted, setIsStarted] = useState(false);
  const hasCredentials = Object.values(autofillConfigKeys).some((key) => key in form.data);
  if (!hasCredentials && !isStarted) return <AutofillSetupCard onGetStarted={() => setIsStarted(true)} />;
  return (
    <div ref={isStarted ? focusFirstField : undefined}>
      <IntegrationConfigForm groups={{ autofillFields: form.autofillFields }} context={context} />
    </div>
  );
}
