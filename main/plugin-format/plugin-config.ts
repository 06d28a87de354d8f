import type { ConfigSchema, JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { Step } from '#main/plugin-format/step-format.ts';

export type ConfigValue = string | number | boolean | readonly string[];

/** What an instance knows of its account: the fields of the plugin's schema and the stored sign-in. */
export type PluginConfig = Readonly<Record<string, ConfigValue>>;

/** New values by their keys; null for those that are to go. */
export type PluginConfigChanges = Readonly<Record<string, ConfigValue | null>>;

export interface ConfigValidation {
  readonly isValid: boolean;
  readonly errors: Readonly<Record<string, 'Required'>>;
}

/** A stored value, even an empty one, wins over the schema's default. */
export function applyConfigDefaults(schema: ConfigSchema | undefined, values: PluginConfig = {}): PluginConfig {
  const defaults = Object.entries(schema ?? {}).flatMap(([key, { default: value }]) =>
    value === undefined ? [] : [[key, value] as const],
  );
  return { ...Object.fromEntries(defaults), ...values };
}

export function applyConfigChanges(config: PluginConfig | undefined, changes: PluginConfigChanges): PluginConfig {
  const values = Object.entries({ ...config, ...changes });
  return Object.fromEntries(values.flatMap(([key, value]) => (value === null ? [] : [[key, value] as const])));
}

/** Unlike `false`, 0 and an empty list, which are answers. */
export const isEmptyConfigValue = (value: unknown) => value === undefined || value === null || value === '';

/** What a run ends with that has a gap in its configuration. Its state then is "needs-configuration". */
export const PLUGIN_CONFIG_INCOMPLETE = 'Plugin configuration is incomplete';
export const PLUGIN_CONFIG_INCOMPLETE_DESCRIPTION =
  'Required configuration is missing. Open the plugin settings and fill in the required fields.';

/** Expects values with their defaults applied. Keys to skip are those whose choices only the portal knows. */
export function validatePluginConfig(
  schema: ConfigSchema = {},
  values?: PluginConfig,
  skipKeys: readonly string[] = [],
): ConfigValidation {
  const missing = Object.entries(schema).filter(([key, property]) => {
    const isEmpty = isEmptyConfigValue(values?.[key]);
    return property.required && property.default === undefined && !skipKeys.includes(key) && isEmpty;
  });
  // Without any values the form has not been filled in yet, and no field is blamed.
  const errors = values ? Object.fromEntries(missing.map(([key]) => [key, 'Required' as const])) : {};
  return { isValid: missing.length === 0, errors };
}

/** Every step of the tree, children before the step that holds them. */
export function flattenSteps(steps: readonly Step[]): Step[] {
  return steps.flatMap((step) => [...flattenSteps(getChildren(step)), step]);
}

function getChildren(step: Step): readonly Step[] {
  if (step.action === 'if') return [...step.then, ...(step.else ?? [])];
  if (step.action === 'extractAll') return step.forEach;
  return step.action === 'runSnippet' ? step.steps : [];
}

const documentActions: ReadonlySet<Step['action']> = new Set([
  'printPdf',
  'waitForPdfDownload',
  'downloadPdf',
  'downloadBase64Pdf',
]);
export const containsDocumentStep = (steps: readonly Step[]) =>
  flattenSteps(steps).some(({ action }) => documentActions.has(action));

export const usesNetworkCapture = (steps: readonly Step[]) =>
  flattenSteps(steps).some(({ action }) => action === 'extractNetworkResponse');

export function pluginUsesNetworkCapture(plugin: JsonPlugin): boolean {
  const { checkAuth, startAuth, getConfigOptions = [], getDocuments } = plugin;
  return usesNetworkCapture([...checkAuth, ...startAuth, ...getConfigOptions, ...getDocuments]);
}

/** Configuration keys whose choices the plugin reads from the portal; nothing when it reads none at all. */
export function getExposedOptionKeys({ getConfigOptions }: JsonPlugin): string[] | undefined {
  if (!getConfigOptions?.length) return undefined;
  return flattenSteps(getConfigOptions).flatMap((step) => (step.action === 'exposeOption' ? [step.config] : []));
}

/** Whether a value is missing whose choices only the portal can tell. */
export const lacksExposedOption = (plugin: JsonPlugin, config: PluginConfig): boolean =>
  getExposedOptionKeys(plugin)?.some((key) => isEmptyConfigValue(config[key])) ?? false;

/** Whether the plugin itself asks the user to choose. */
export const hasPromptOptionSelection = ({ getConfigOptions = [] }: JsonPlugin) =>
  flattenSteps(getConfigOptions).some(({ action }) => action === 'promptOptionSelection');
