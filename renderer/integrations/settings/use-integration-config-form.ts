import { useMemo, useState } from 'react';
import { autofillConfigKeys } from '#main/browser/shared/autofill-option.ts';
import {
  applyConfigChanges,
  type ConfigValue,
  isEmptyConfigValue,
  type PluginConfig,
  type PluginConfigChanges,
  validatePluginConfig,
} from '#main/plugin-format/plugin-config.ts';
import type { ConfigProperty, ConfigSchema } from '#main/plugin-format/plugin-format.ts';

type ConfigFields = readonly (readonly [key: string, property: ConfigProperty])[];

export interface ConfigFieldGroups {
  readonly autofillFields: ConfigFields;
  readonly required: ConfigFields;
  readonly optional: ConfigFields;
}

interface IntegrationConfigFormOptions {
  schema: ConfigSchema | undefined;
  /** What is stored. */
  defaultValue: PluginConfig | undefined;
  /** Their choices come from the portal, so the user need not know them. */
  dynamicOptionKeys: readonly string[] | undefined;
  /** Stores the changes; `defaultValue` holds them once it has finished. */
  onSubmit: (changes: PluginConfigChanges) => Promise<void>;
}

const noConfig: PluginConfig = {};
const noErrors = {};

/**
 * The values of a configuration form: what is stored, and over it what the user has entered since.
 *
 * So a value that somebody else stores meanwhile shows up, and nothing that was typed is lost.
 */
export function useIntegrationConfigForm(options: IntegrationConfigFormOptions) {
  const { schema, defaultValue: stored = noConfig, dynamicOptionKeys, onSubmit } = options;
  const [entered, setEntered] = useState<PluginConfigChanges>({});
  const [isRefused, setIsRefused] = useState(false);
  const [saveError, setSaveError] = useState<Error>();
  const groups = useMemo(() => groupFields(schema), [schema]);
  const data = useMemo(() => applyConfigChanges(stored, entered), [stored, entered]);
  const changes = findChanges(schema, stored, entered);
  const { isValid, errors } = validatePluginConfig(schema, data, dynamicOptionKeys);

  const [lastStored, setLastStored] = useState(stored);
  if (stored !== lastStored) {
    // What has been stored by now is no longer entered, so that the form follows when somebody else changes it.
    setLastStored(stored);
    setEntered(changes);
  }

  const accept = (isComplete: boolean) => {
    setIsRefused(!isComplete);
    return isComplete;
  };

  return {
    ...groups,
    data,
    isValid,
    /** Nobody is told of a gap before the form was to be stored. From then on each goes with its gap. */
    errors: isRefused ? errors : noErrors,
    /** Why the last try to store failed. */
    saveError,
    hasChanged: Object.keys(changes).length > 0,
    setData: (further: PluginConfigChanges) => setEntered((current) => ({ ...current, ...further })),
    validateAndHandleErrors: () => accept(isValid),

    /** False when a value is missing or storing fails. Then everything stays as it was entered. */
    async handleSave(further: PluginConfigChanges = {}): Promise<boolean> {
      if (!schema) return true;
      const saved = { ...entered, ...further };
      const validation = validatePluginConfig(schema, applyConfigChanges(stored, saved), dynamicOptionKeys);
      if (!accept(validation.isValid)) return false;
      setSaveError(undefined);
      try {
        await onSubmit(findChanges(schema, stored, saved));
      } catch (error) {
        setSaveError(error instanceof Error ? error : new Error(String(error)));
        return false;
      }
      return true;
    },

    /** Stores what can be stored of an unfinished form. */
    async saveValid(): Promise<void> {
      const valid = Object.entries(changes).filter(([key]) => !(key in errors));
      if (valid.length > 0) await onSubmit(Object.fromEntries(valid));
    },
  };
}

function groupFields(schema: ConfigSchema = {}): ConfigFieldGroups {
  const keysOfAutofill = new Set<string>(Object.values(autofillConfigKeys));
  const {
    autofillFields = [],
    required = [],
    optional = [],
  } = Object.groupBy(
    Object.entries(schema).filter(([, { hidden }]) => !hidden),
    ([key, property]) => {
      if (keysOfAutofill.has(key)) return 'autofillFields';
      return property.required ? 'required' : 'optional';
    },
  );
  return { autofillFields, required, optional };
}

/** An empty text counts as no value, and a field without one takes its default. */
function findChanges(
  schema: ConfigSchema = {},
  stored: PluginConfig,
  entered: PluginConfigChanges,
): PluginConfigChanges {
  const read = (key: string, value: ConfigValue | null = null) =>
    isEmptyConfigValue(value) ? (schema[key]?.default ?? null) : value;
  const changed = Object.entries(entered).flatMap(([key, text]) => {
    const value = read(key, text);
    return JSON.stringify(value) === JSON.stringify(read(key, stored[key])) ? [] : [[key, value] as const];
  });
  return Object.fromEntries(changed);
}
