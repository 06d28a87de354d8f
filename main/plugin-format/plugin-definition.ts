import { z } from 'zod';
import { formatPluginSchemaError, type JsonPlugin, readPlugin } from '#main/plugin-format/plugin-format.ts';

/** What a list of plugins holds. One with a fault is shown with it, but can't run. */
export type PluginDefinition =
  | { readonly plugin: JsonPlugin; readonly error?: undefined }
  | { readonly plugin: z.infer<typeof namedPlugin>; readonly error: string };

/** The rest of the file is kept as it is, to be shown and mended. */
const namedPlugin = z.looseObject({
  id: z.string(),
  name: z.string(),
  description: z.string().optional().catch(undefined),
  homepage: z.string().optional().catch(undefined),
});

/** Undefined when the value does not even say which plugin it is meant to be. */
export function readPluginDefinition(value: unknown): PluginDefinition | undefined {
  const reading = readPlugin(value);
  if (reading.success) return { plugin: reading.data };
  const { data: plugin } = namedPlugin.safeParse(value);
  const error = `Plugin doesn't match expected schema: ${formatPluginSchemaError(reading.problems)}`;
  return plugin && { plugin, error };
}
