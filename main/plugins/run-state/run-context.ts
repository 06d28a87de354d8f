import { Context, Effect, Logger } from 'effect';
import type { SecretMask } from '#main/logging/shared/secret-mask.ts';

/** What every step of a run may know of the run. */
export interface RunConfig {
  readonly instanceId: string;
  readonly runId?: string;
  readonly devMode?: boolean;
  /** Documents dated before it are left out. */
  readonly startDate?: Date;
  /** The heal agent may repair the plugin. */
  readonly healWithAgent?: boolean;
  readonly publishedPlugin?: Readonly<Record<string, unknown>>;
  readonly healToken?: string;
  readonly healNote?: string;
  readonly healLanguage?: string;
}

export class ScrapeConfig extends Context.Service<ScrapeConfig, RunConfig>()('scrape/config') {}

export interface KnownDocumentMatcher {
  (...values: readonly unknown[]): boolean;
  /** The instance has collected nothing yet. */
  readonly isEmpty: boolean;
}

/** Tells which documents the instance has collected before. */
export class KnownDocuments extends Context.Service<
  KnownDocuments,
  { readonly matcher: Effect.Effect<KnownDocumentMatcher> }
>()('scrape/known-documents') {}

/** Variables that the steps of one method share. */
export class StepRunState extends Context.Service<StepRunState, Map<string, unknown>>()('@services/StepRunState') {}

/** Hides the secrets of the run's configuration. */
export const RunSecretMask = Context.Reference<SecretMask>('scrape/secret-mask', {
  defaultValue: () => (value) => value,
});

/** Tells the steps about their run, and keeps the secrets of its configuration out of every log line. */
export const provideScrapeConfig =
  (config: RunConfig, mask: SecretMask = (value) => value) =>
  <A, E, R>(run: Effect.Effect<A, E, R>): Effect.Effect<A, E, Exclude<R, ScrapeConfig>> =>
    run.pipe(
      Effect.provideService(ScrapeConfig, config),
      Effect.provideService(RunSecretMask, mask),
      Effect.updateService(Logger.CurrentLoggers, (loggers) => new Set([...loggers].map(maskLogger(mask)))),
    );

const maskLogger = (mask: SecretMask) => (logger: Logger.Logger<unknown, unknown>) =>
  Logger.make<unknown, unknown>((options) => logger.log({ ...options, message: mask(options.message) }));

/** Of their ids and invoice numbers. The first step that needs them waits for them. */
export const provideKnownDocuments = (ids: Effect.Effect<readonly string[]>) =>
  Effect.provideServiceEffect(
    KnownDocuments,
    Effect.map(Effect.cached(Effect.map(ids, createKnownDocumentMatcher)), (matcher) => ({ matcher })),
  );

/** Each method of a plugin begins without variables. */
export const provideStepRunState = <A, E, R>(method: Effect.Effect<A, E, R>) =>
  Effect.provideServiceEffect(
    method,
    StepRunState,
    Effect.sync(() => new Map<string, unknown>()),
  );

/** Tells whether one of the values is the id or the number of a known document. */
function createKnownDocumentMatcher(ids: readonly string[]): KnownDocumentMatcher {
  const known = new Set(ids.map((id) => id.trim()).filter(Boolean));
  const isKnown = (...values: readonly unknown[]) =>
    values.some((value) => (typeof value === 'string' || typeof value === 'number') && known.has(String(value).trim()));
  return Object.assign(isKnown, { isEmpty: known.size === 0 });
}
