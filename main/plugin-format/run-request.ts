import { z } from 'zod';
import type { PluginConfig, PluginConfigChanges } from '#main/plugin-format/plugin-config.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import { stepDepthFormat } from '#main/plugin-format/step-depth.ts';

/** Was read before it was offered to the user. */
const plugin = z.custom<JsonPlugin>((value) => typeof value === 'object' && value !== null);

const configValue = z.union([z.string(), z.boolean(), z.number(), z.array(z.string())]);

export const pluginConfigFormat: z.ZodType<PluginConfig> = z.record(z.string(), configValue);

export const configChangesFormat: z.ZodType<PluginConfigChanges> = z.record(z.string(), configValue.nullable());

const runContext = z.object({
  triggerSource: z.enum(['single', 'run_all']).optional(),
  runAllMode: z.enum(['smart', 'ready', 'force']).optional(),
  batchRunId: z.string().optional(),
  /** A repair that comes out of this run is tried in another. */
  isFollowed: z.boolean().optional(),
});

/** One method of the plugin, or "start": all that is needed for new documents, in one go. */
export const runModeFormat = z.enum(['checkAuth', 'startAuth', 'getDocuments', 'start', 'getConfigOptions']);

/** What a page sends to run one plugin instance. Who keeps a history of runs adds its own options. */
export const runPluginInputFormat = z.object({
  /** Chosen by the caller; events of a run with another id are no longer heard. */
  runId: z.string(),
  pluginId: z.string(),
  instanceId: z.string(),
  orgId: z.string(),
  browserContextId: z.string().optional(),
  displayName: z.string().optional(),
  /** Replaces the stored configuration for this run. */
  config: pluginConfigFormat.optional(),
  mode: runModeFormat,
  devMode: z.boolean().default(false),
  startDate: z.date().optional(),
  keepBrowserOpen: z.boolean().default(false),
  debuggerState: z.object({ depth: stepDepthFormat }).optional(),
  runContext: runContext.optional(),
  /** The agent has written the plugin for the organization, whose members may change it. */
  isCreatedByAgent: z.boolean().optional(),
  plugin,
  /** The plugin before the agent repaired it, as long as nobody else has looked through the repair. */
  pluginBeforeRepair: plugin.optional(),
  healWithAgent: z.boolean().optional(),
  publishedPlugin: z.record(z.string(), z.unknown()).optional(),
  healToken: z.string().optional(),
  /** The user's; what is too long for the agent is left out. */
  healNote: z
    .string()
    .transform((note) => note.slice(0, 4000))
    .optional(),
});

export type RunPluginInput = z.infer<typeof runPluginInputFormat>;

/** A failed run is a result too: running a plugin never fails. */
export interface PluginRunResult {
  readonly result: 'success' | 'error' | 'cancelled';
  readonly error?: string;
  readonly errorDescription?: string;
  readonly html?: string;
  readonly screenshot?: string;
  readonly state?: PluginRunState;
  readonly stopped?: { readonly showBrowser: boolean };
  readonly signInPress?: SignInPress;
}

/** What the tab showed when the user said that the sign-in is finished. */
export interface SignInPress {
  readonly url?: string;
  readonly title?: string;
  readonly waitedMs: number;
  readonly step: unknown;
  readonly selectorMatches?: boolean;
  readonly html?: string;
  readonly screenshot?: string;
}
