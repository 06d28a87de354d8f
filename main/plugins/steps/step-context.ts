import { type Duration, Effect } from 'effect';
import { type AutomationBrowser, TimeoutSetting } from '#main/browser/automation-browser.ts';
import type { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import type { PluginRunEvent, Variables } from '#main/plugin-format/run-state.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import type { DocumentQueue } from '#main/plugins/documents/document-queue.ts';
import type { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import type { PluginConfigService } from '#main/plugins/run-state/plugin-config-service.ts';
import type { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import type {
  KnownDocumentMatcher,
  KnownDocuments,
  RunConfig,
  ScrapeConfig,
  StepRunState,
} from '#main/plugins/run-state/run-context.ts';
import type { UserInputAwaiter } from '#main/plugins/run-state/user-input-awaiter.ts';
import type { StepFailure } from '#main/plugins/steps/step-errors.ts';

/** What must be provided around a method whose steps run. */
export type StepServices =
  | ScrapeConfig
  | KnownDocuments
  | StepRunState
  | PluginStatusHandler
  | PluginConfigService
  | InstanceConfigStore
  | UserInputAwaiter
  | DocumentQueue
  | PdfAnalysis;

export interface StepPlace {
  readonly depth: StepDepth;
  /** Variables of the enclosing list item or snippet. */
  readonly scopedState?: Variables;
  /** Page-script expression of the current item's element. */
  readonly rootElement?: string;
}

/** What a step needs to do its work. */
export interface StepContext {
  readonly browser: AutomationBrowser['Service'];
  readonly depth: StepDepth;
  readonly rootElement: string | undefined;
  readonly scopedState: Variables;
  /** All that templates can refer to. */
  readonly state: Variables;
  readonly scrapeConfig: RunConfig;
  /** Variables for the steps that follow. */
  readonly globalStateRef: Map<string, unknown>;
  readonly augmentString: (text: string) => string;
  readonly augmentObject: <Value extends object>(value: Value) => Value;
  /** How long the step may wait: without end when it is the last one of a sign-in, which the user may finish. */
  readonly stepTimeout: (timeoutMs: number | undefined, usualMs: number) => Duration.Input;
  readonly report: (event: PluginRunEvent) => Effect.Effect<void, never, PluginStatusHandler | ScrapeConfig>;
  readonly knownDocumentMatcher: Effect.Effect<KnownDocumentMatcher, never, KnownDocuments>;
  /** Runs a step inside of this one; `depth` is what comes after this step's own. */
  readonly runChild: (step: Step, place: StepPlace) => Effect.Effect<unknown, StepFailure, StepServices>;
}

/** Gives the page scripts of a step the time that the step states. */
export const withTimeoutSetting =
  ({ timeout = 0 }: { readonly timeout?: number }) =>
  <A, E, R>(script: Effect.Effect<A, E, R>) =>
    Effect.provideService(script, TimeoutSetting, { timeout: timeout > 0 ? timeout : 15_000 });
