import type { JsonPlugin, PluginMethod } from '#main/plugin-format/plugin-format.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';

/** Replaces one step of a method. What is new is kept as the agent wrote it. */
interface StepPatch {
  readonly method: PluginMethod;
  readonly depth: StepDepth;
  readonly step: unknown;
  readonly original: Step;
}

/** Replaces the whole method. */
interface MethodPatch {
  readonly method: PluginMethod;
  readonly steps: readonly unknown[];
  readonly originalSteps?: readonly Step[] | undefined;
}

export type HealPatch = StepPatch | MethodPatch;

/** What became of an attempt to repair a plugin. */
export interface HealResult {
  readonly status: 'fixed' | 'needs-user' | 'cannot-fix' | 'nothing-to-fix' | 'failed';
  /** The repair is the published version of the plugin; no agent took part. */
  readonly source?: 'published';
  readonly summary?: string | undefined;
  readonly failure?: string | undefined;
  readonly patch?: HealPatch;
  readonly patchedPlugin?: JsonPlugin;
  readonly sessionId?: string;
  readonly answer?: string | undefined;
  readonly toolCalls?: number;
  readonly durationMs?: number;
  /** The repaired sign-in step has passed in this run. */
  readonly applied?: boolean;
  readonly earlierFixes?: readonly Pick<HealResult, 'patch' | 'summary' | 'source' | 'sessionId'>[];
  readonly emptyRun?: boolean;
}
