import { Effect } from 'effect';
import { z } from 'zod';
import { readCleanHtml } from '#main/browser/clean-html.ts';
import { redactBody } from '#main/browser/describe-requests.ts';
import { readEntry } from '#main/data/shared/read-entry.ts';
import { detectSideEffectScript, READ_ONLY_HINT } from '#main/heal/guard/read-only-scripts.ts';
import type { DesktopToolRequest, DesktopToolResult } from '#main/heal/session/agent-messages.ts';
import { findElementsByText, listFrames, querySelectorTexts } from '#main/heal/tools/find-elements.ts';
import { jsonPreview, longestSecret, type ToolKit, toolErrorText } from '#main/heal/tools/tool-kit.ts';
import { tryAgentSteps } from '#main/heal/tools/try-steps.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import type { StepServices } from '#main/plugins/steps/step-context.ts';

const snapshotLength = 40_000;

const text = z.string().optional().catch(undefined);
const number = z.number().optional().catch(undefined);
/** What does not fit counts as missing. */
const inputFormat = z.object({
  selector: text,
  script: text,
  text,
  steps: z.array(z.unknown()).catch([]),
  timeoutSeconds: number,
  limit: number,
  urlContains: text,
  method: text,
  detailed: z.boolean().catch(false),
});
type Input = z.infer<typeof inputFormat>;

type Tool = (input: Input, kit: ToolKit) => Effect.Effect<DesktopToolResult, unknown, StepServices>;

const succeed = (result: object): DesktopToolResult => ({ ...result, ok: true });
const refuse = (error: string): DesktopToolResult => ({ ok: false, error });

const tools: Readonly<Record<string, Tool>> = {
  desktop_query_selector: ({ selector = '' }, { browser }) =>
    Effect.map(browser.executeInPage(querySelectorTexts, z.object({}).loose(), [selector]), succeed),

  desktop_page_snapshot: Effect.fnUntraced(function* ({ selector }: Input, { browser, mask }: ToolKit) {
    const html = yield* readCleanHtml(browser, selector, snapshotLength + longestSecret);
    if (selector && !html) return refuse(`No element matches ${selector}`);
    const url = yield* browser.getURL();
    const title = yield* browser.executeInPage('document.title', z.string());
    const isTruncated = html.length > snapshotLength;
    return succeed({ url, title, html: mask(html).slice(0, snapshotLength), truncated: isTruncated });
  }),

  desktop_run_js: Effect.fnUntraced(function* ({ script = '' }: Input, kit: ToolKit) {
    const reason = detectSideEffectScript(script);
    if (reason !== undefined) return refuse(`Blocked: the script ${reason}. ${READ_ONLY_HINT}`);
    const value = yield* kit.guard.act(kit.browser.executeInPage(wrapAgentScript(script), z.unknown()));
    return succeed({ result: jsonPreview(value, kit) });
  }),

  desktop_run_steps: ({ steps, timeoutSeconds }, kit) => tryAgentSteps(steps, timeoutSeconds, kit),

  desktop_find_elements: ({ text: wanted = '', limit = 10 }, { browser }) =>
    Effect.map(browser.executeInPage(findElementsByText, z.object({}).loose(), [wanted, Math.min(limit, 30)]), succeed),

  desktop_frames: (_input, { browser }) =>
    Effect.map(browser.executeInPage(listFrames, z.array(z.unknown())), (frames) =>
      succeed({
        frames,
        hint: 'A step runs inside a frame with "iframe": part of the frame src (or true for the first frame).',
      }),
    ),

  desktop_network: Effect.fnUntraced(function* (input: Input, kit: ToolKit) {
    const { urlContains = '', method, limit = 20, detailed } = input;
    const hasJustStarted = yield* kit.browser.startNetworkCapture();
    const captured = yield* kit.browser.getNetworkResponses();
    const found = captured.filter(
      (request) => request.url.includes(urlContains) && (method === undefined || request.method === method),
    );
    const preview = (body: string | undefined, length: number) =>
      body === undefined ? undefined : jsonPreview(redactBody(body), kit, length);
    return succeed({
      count: found.length,
      totalCaptured: captured.length,
      requests: found
        .slice(0, Math.min(limit, 100))
        .map(({ url, statusCode, requestBody, responseBody, ...request }) => ({
          url,
          method: request.method,
          statusCode,
          ...(detailed
            ? { requestBody: preview(requestBody, 2000), responseBody: preview(responseBody, 6000) }
            : { preview: kit.mask(redactBody(responseBody)).slice(0, 200) }),
        })),
      ...(hasJustStarted && {
        captureStartedNow:
          'Capture started just now: reload the page or repeat the action, then call desktop_network again.',
      }),
    });
  }),

  desktop_run_state: (_input, kit) =>
    PluginStatusHandler.use((handler) => handler.getState).pipe(
      Effect.map((state) => {
        if (!state) return refuse('The run has no state.');
        const { heal: _, ...run } = state;
        return succeed({ state: jsonPreview(run, kit, 20_000) });
      }),
    ),
};

/** Answers the agent, whatever happens: it reads what went wrong and goes on. */
export const runDesktopTool = Effect.fnUntraced(function* (
  { toolName, input }: DesktopToolRequest,
  kit: ToolKit,
): Effect.fn.Return<DesktopToolResult, never, StepServices> {
  const tool = readEntry(tools, toolName);
  if (!tool) return refuse(`Unknown desktop tool ${toolName}`);
  kit.guard.takeBlockedLabel();
  const result = yield* tool(inputFormat.parse(input), kit).pipe(
    Effect.catchDefect((defect) => Effect.fail(defect)),
    Effect.catch((failure) => Effect.succeed(refuse(toolErrorText(failure)))),
  );
  const blocked = kit.guard.takeBlockedLabel();
  return kit.mask(blocked === undefined ? result : { ...result, blocked });
});

const statement = /^(?:const|let|var|if|for|while|do|switch|try|class|throw)\b/;

/** Its own `fetch` and `XMLHttpRequest` only read, and say so. */
function wrapAgentScript(script: string): string {
  const source = script.trim().replace(/[;\s]+$/, '');
  const body = statement.test(source) ? source : `return (${source}\n)`;
  return `__qkHealRun(async (fetch, XMLHttpRequest) => { ${body}\n })`;
}
