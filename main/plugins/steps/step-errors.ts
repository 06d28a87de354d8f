import { Data } from 'effect';
import type { HealResult } from '#main/plugin-format/heal-result.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';

/** A plugin failed or was given up. */
export class PluginError extends Data.TaggedError('PluginError')<{
  readonly cause: string;
  /** "JSON" when a step raised it, else the plugin's name. */
  readonly plugin: string;
  /** Cause and description may be shown to the user. */
  readonly isPublicError?: boolean;
  readonly description?: string;
  readonly stopped?: { readonly showBrowser: boolean };
  readonly heal?: HealResult;
}> {
  override get message() {
    return this.cause;
  }
}

/** A step failed: `cause` is the technical text, `description` the one for the user. */
export class RunStepError extends Data.TaggedError('RunStepError')<{
  readonly step: Step;
  readonly depth: StepDepth;
  readonly cause: string;
  readonly description: string;
  readonly original: unknown;
}> {
  override get message() {
    return this.cause;
  }

  get originalTag(): string | undefined {
    const { _tag: tag } = Object(this.original) as { _tag?: string };
    return tag;
  }
}

/** The document at hand is known or too old: the rest of the step list is left out. */
export class SkipSteps extends Data.TaggedError('SkipSteps')<{ readonly reason: 'exists' | 'outOfRange' }> {}

/** The plugin itself ended the run. */
export class StopPluginRun extends Data.TaggedError('StopPluginRun')<{
  readonly message: string;
  readonly showBrowser: boolean;
}> {}

/** The user says the sign-in is done while its last step still waits. */
export class UserConfirmedSignedIn extends Data.TaggedError('UserConfirmedSignedIn')<{ readonly cause: string }> {}

/** All that a step can end with besides a value. */
export type StepFailure = RunStepError | SkipSteps | StopPluginRun;
