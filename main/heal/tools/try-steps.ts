import { Effect, Option, Queue, Result } from 'effect';
import { isoDay } from '#main/data/shared/document-day.ts';
import { guardBrowser } from '#main/heal/guard/guard-browser.ts';
import { collectStepScripts, detectSideEffectScript, READ_ONLY_HINT } from '#main/heal/guard/read-only-scripts.ts';
import type { DesktopToolResult } from '#main/heal/session/agent-messages.ts';
import { jsonPreview, type ToolKit, toolErrorText } from '#main/heal/tools/tool-kit.ts';
import { formatPluginSchemaError, readStep } from '#main/plugin-format/plugin-format.ts';
import type { PluginRunEvent } from '#main/plugin-format/run-state.ts';
import { provideDocumentQueue, type QueuedDocument } from '#main/plugins/documents/document-queue.ts';
import { Debugger, makeDebugger } from '#main/plugins/run-state/debugger.ts';
import { PluginConfigService } from '#main/plugins/run-state/plugin-config-service.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { provideStepRunState } from '#main/plugins/run-state/run-context.ts';
import { executeStep } from '#main/plugins/steps/execute-step.ts';

const usualSeconds = 90;
const maxSeconds = 240;

interface TriedStep {
  readonly index: number;
  readonly action: unknown;
  readonly ok: boolean;
  readonly result?: string | undefined;
  readonly error?: string;
  readonly durationMs: number;
}

/** Runs steps in the page as it is now. Documents that they find are only counted, and no run state learns of them. */
export const tryAgentSteps = Effect.fnUntraced(function* (
  steps: readonly unknown[],
  timeoutSeconds: number | undefined,
  kit: ToolKit,
) {
  const seconds = Math.min(timeoutSeconds ?? usualSeconds, maxSeconds);
  const tried: TriedStep[] = [];
  const findings = createFindings();
  const documents: ReturnType<typeof describeDocument>[] = [];
  const queue = yield* Queue.unbounded<{ readonly invoice: QueuedDocument }>();
  // At once, so that a list of 1,000 invoices never lies in memory.
  const takeDocument = Effect.map(Queue.take(queue), ({ invoice }) => void documents.push(describeDocument(invoice)));

  const tryAll = Effect.gen(function* () {
    for (const [index, step] of steps.entries()) {
      const entry = yield* tryStep(step, { index, length: steps.length }, kit);
      tried.push(entry);
      if (!entry.ok) return;
    }
  });
  const finished = yield* tryAll.pipe(
    Effect.raceFirst(Effect.forever(takeDocument)),
    Effect.timeoutOption(`${seconds} seconds`),
    provideStepRunState,
    provideDocumentQueue(queue),
    Effect.provideServiceEffect(Debugger, makeDebugger),
    // Steps could type a password into a field that the agent reads.
    Effect.provideServiceEffect(
      PluginConfigService,
      Effect.map(PluginConfigService, (configs) => ({
        ...configs,
        getPluginConfig: (instanceId: string) => Effect.map(configs.getPluginConfig(instanceId), kit.mask),
      })),
    ),
    Effect.provideServiceEffect(
      PluginStatusHandler,
      Effect.map(PluginStatusHandler, (handler) => ({
        ...handler,
        updateStatus: () => Effect.void,
        dispatch: (event: PluginRunEvent) => Effect.sync(() => findings.take(event)),
        getState: Effect.succeed(undefined),
      })),
    ),
  );
  while ((yield* Queue.size(queue)) > 0) yield* takeDocument;

  const { pagination, warnings, ...skipped } = findings;
  return {
    ok: Option.isSome(finished) && tried.every(({ ok }) => ok),
    url: yield* Effect.orElseSucceed(kit.browser.getURL(), () => 'unknown'),
    steps: tried,
    ...(Option.isNone(finished) && { timedOut: `Stopped after ${seconds}s.` }),
    documents: documents.slice(0, 20),
    documentCount: documents.length,
    skipped: { alreadyCollected: skipped.alreadyCollected, outOfRange: skipped.outOfRange },
    ...(pagination.length > 0 && { pagination }),
    ...(warnings.length > 0 && { warnings }),
  } satisfies DesktopToolResult;
});

const tryStep = Effect.fnUntraced(function* (
  source: unknown,
  place: { readonly index: number; readonly length: number },
  kit: ToolKit,
) {
  const { index } = place;
  const { action } = Object(source) as { action?: unknown };
  const refuse = (error: string): TriedStep => ({ index, action, ok: false, error, durationMs: 0 });
  const reason = collectStepScripts(source)
    .map(detectSideEffectScript)
    .find((found) => found !== undefined);
  if (reason !== undefined) return refuse(`Blocked: a script in this step ${reason}. ${READ_ONLY_HINT}`);
  const reading = readStep(source);
  if (!reading.success) return refuse(`Not a valid plugin step: ${formatPluginSchemaError(reading.problems)}`);

  const startedAt = Date.now();
  const outcome = yield* Effect.result(
    executeStep(reading.data, { depth: [{ type: 'step', ...place }] }, guardBrowser(kit.browser, kit.guard)).pipe(
      Effect.catchTag('SkipSteps', ({ reason: skipped }) => Effect.succeed(`skipped: ${skipped}`)),
    ),
  );
  const durationMs = Date.now() - startedAt;
  const entry: TriedStep = Result.isSuccess(outcome)
    ? { index, action, ok: true, result: jsonPreview(outcome.success, kit, 4000), durationMs }
    : { index, action, ok: false, error: toolErrorText(outcome.failure), durationMs };
  return entry;
});

function describeDocument({ id, invoiceId, type, date, amount, currency, fileContent }: QueuedDocument) {
  return { id, invoiceId, type, date: isoDay(date), amount, currency, bytes: fileContent.length };
}

/** What a run would tell the user. */
function createFindings() {
  const findings = {
    alreadyCollected: 0,
    outOfRange: 0,
    pagination: [] as { readonly pages: number; readonly stopReason: string }[],
    warnings: [] as string[],
    take(event: PluginRunEvent) {
      if (event.type === 'reportDocument') {
        findings.alreadyCollected += event.alreadyExist ?? 0;
        findings.outOfRange += event.outOfRange ?? 0;
      }
      if (event.type === 'reportPagination') {
        findings.pagination.push({ pages: event.pages, stopReason: event.stopReason });
      }
      if (event.type === 'reportWarning' && findings.warnings.length < 10) findings.warnings.push(event.message);
    },
  };
  return findings;
}
