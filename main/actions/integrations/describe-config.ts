import { Effect } from 'effect';
import { findInstance, PluginDevError } from '#main/actions/integrations/plugin-instances.ts';
import { autofillConfigFields, autofillConfigKeys } from '#main/browser/shared/autofill-option.ts';
import { readEntry } from '#main/data/shared/read-entry.ts';
import { findPluginsOf } from '#main/plugins/catalogue/all-plugins.ts';

/** By configuration key. The command reads the variables: credentials are no business of its parameters, which others see. */
const autofillEnvFields: Readonly<Record<string, { field: string; env: string }>> = {
  [autofillConfigKeys.username]: { field: 'username', env: 'QK_AUTOFILL_USERNAME' },
  [autofillConfigKeys.password]: { field: 'password', env: 'QK_AUTOFILL_PASSWORD' },
  [autofillConfigKeys.otp]: { field: 'otpSecret', env: 'QK_AUTOFILL_OTP_SECRET' },
};

/** What an integration wants to know of its account. The values stay where they are. */
export const describeInstanceConfig = Effect.fnUntraced(function* (orgId: string, instanceId: string) {
  const { name, pluginId } = yield* findInstance(orgId, instanceId);
  const entry = (yield* findPluginsOf(orgId, [pluginId])).get(pluginId);
  if (!entry) return yield* new PluginDevError({ message: `Plugin ${pluginId} not found` });
  if (entry.error !== undefined) return yield* new PluginDevError({ message: entry.error });
  const { plugin } = entry;
  const shown = Object.entries(plugin.configSchema ?? {}).filter(([, { hidden }]) => !hidden);
  return {
    integration: { id: instanceId, name, pluginId, pluginName: plugin.name },
    configFields: shown.map(([key, { title = key, type, required = false, description, default: preset }]) => ({
      key,
      title,
      type,
      required,
      description,
      default: preset,
    })),
    autofillFields: Object.entries(autofillConfigFields(plugin.autofill)).map(([key, { title, type }]) => {
      const { field, env } = readEntry(autofillEnvFields, key) ?? { field: key, env: '' };
      return { field, key, title, type, env };
    }),
  };
});
