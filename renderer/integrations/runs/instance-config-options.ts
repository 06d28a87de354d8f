import { useCoState } from 'jazz-tools/react';
import { z } from 'zod';
import { ConfigOptionsEntry, PluginConfigOptions, PluginInstance } from '#main/data/shared/document.ts';
import type { ConfigOption } from '#main/plugin-format/run-state.ts';

type OptionLists = Readonly<Record<string, readonly ConfigOption[]>>;

const storedOption = z.object({ value: z.union([z.string(), z.number()]).nullish(), label: z.string().optional() });
type StoredOption = z.infer<typeof storedOption>;
const storedOptions = z.array(storedOption).catch([]);

/** Nothing for an option without a value, which nobody could choose. */
export function normalizeConfigOption({ value, ...rest }: StoredOption): ConfigOption[] {
  const text = String(value ?? '');
  return text === '' ? [] : [{ ...rest, value: text }];
}

const withOptions = { configOptions: { $each: true } } as const;

/**
 * Keeps what a portal offers for fields of the configuration with the integration, so that every member can choose from
 * it. The lists of other fields stay.
 */
export async function saveConfigOptions(instanceId: string, lists: OptionLists): Promise<void> {
  const instance = await PluginInstance.load(instanceId, { resolve: withOptions });
  if (!instance.$isLoaded) return;
  const { owner } = instance.$jazz;
  const entries = Object.entries(lists).map(([key, options]) => {
    const list = options.map(({ value, label }) => ({ value, ...(label !== undefined && { label }) }));
    return [key, ConfigOptionsEntry.create({ options: list }, owner)] as const;
  });
  if (instance.configOptions) instance.configOptions.$jazz.applyDiff(Object.fromEntries(entries));
  else instance.$jazz.set('configOptions', PluginConfigOptions.create(Object.fromEntries(entries), owner));
}

/** What the portal of an integration offered last, by field of the configuration. */
export function useInstanceConfigOptions({ instanceId }: { instanceId: string | undefined }) {
  const instance = useCoState(PluginInstance, instanceId, { resolve: withOptions });
  const lists = instance.$isLoaded ? instance.configOptions : undefined;
  const getOptions = (key: string) => storedOptions.parse(lists?.[key]?.options).flatMap(normalizeConfigOption);
  return {
    getOptions,
    getAllConfigOptions: (): OptionLists =>
      Object.fromEntries(Object.keys(lists ?? {}).map((key) => [key, getOptions(key)])),
    saveOptions: (key: string, options: readonly ConfigOption[]) =>
      instanceId === undefined ? Promise.resolve() : saveConfigOptions(instanceId, { [key]: options }),
  };
}
