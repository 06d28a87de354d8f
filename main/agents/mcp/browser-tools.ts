import { Effect } from 'effect';
import { z } from 'zod';
import {
  defineMcpTool,
  findIntegration,
  integrationIdParameter,
  PluginRunError,
  type ToolContent,
} from '#main/agents/mcp/define-mcp-tool.ts';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { readPageHtml } from '#main/browser/clean-html.ts';
import { describeRequests } from '#main/browser/describe-requests.ts';
import { runInIntegrationBrowser, tryScript } from '#main/runs/integration-browser.ts';

/** Looks into the open page of one of the agent's own integrations. */
const inBrowser = <Result, E, R>(
  integrationId: string,
  work: (browser: AutomationBrowser['Service']) => Effect.Effect<Result, E, R>,
) =>
  findIntegration(integrationId).pipe(
    Effect.andThen(runInIntegrationBrowser(integrationId, work)),
    Effect.catchTag('NoRunningBrowserError', () => {
      const message = 'No integration running with browser context. Run integrations_run first or start from the app.';
      return Effect.fail(new PluginRunError({ message }));
    }),
  );

export const browserTools = [
  defineMcpTool({
    name: 'debug_screenshot',
    description: 'Take a screenshot of the current browser page.',
    parameters: { integrationId: integrationIdParameter },
    operation: ({ integrationId }) => inBrowser(integrationId, (browser) => browser.screenshot()),
    format: (image): ToolContent => {
      const [, mimeType = '', data = ''] = /^data:([^;]+);base64,(.*)$/s.exec(image) ?? [];
      return { type: 'image', data, mimeType };
    },
  }),

  defineMcpTool({
    name: 'debug_get_html',
    description: 'Inspect page HTML after a plugin run.',
    parameters: {
      integrationId: integrationIdParameter,
      selector: z.string().default('body').describe('Optional CSS selector to filter HTML. Defaults to `body`'),
    },
    operation: ({ integrationId, selector }) => inBrowser(integrationId, (browser) => readPageHtml(browser, selector)),
    format: (text): ToolContent => ({ type: 'text', text }),
  }),

  defineMcpTool({
    name: 'debug_run_js',
    description: 'Execute a script in the current browser state. Return the result of the script.',
    parameters: { integrationId: integrationIdParameter, script: z.string().describe('The script to execute') },
    operation: ({ integrationId, script }) => inBrowser(integrationId, (browser) => tryScript(browser, script)),
  }),

  defineMcpTool({
    name: 'debug_network',
    description:
      'Get captured network requests (XHR/Fetch) from the current page. Use this to discover what API calls the page makes, then use extractNetworkResponse in your plugin steps to extract specific responses. Returns newest requests first.',
    parameters: {
      integrationId: integrationIdParameter,
      urlPattern: z
        .string()
        .optional()
        .describe('Filter requests by URL substring (e.g., "api.example.com", "/invoices")'),
      method: z.enum(['GET', 'POST', 'PUT', 'DELETE', 'PATCH']).optional().describe('Filter by HTTP method'),
      limit: z
        .number()
        .min(1)
        .max(100)
        .default(20)
        .describe('Maximum number of requests to return (default: 20, max: 100)'),
      format: z
        .enum(['concise', 'detailed'])
        .default('concise')
        .describe(
          'Response format: "concise" shows URL, method, and preview (default); "detailed" includes full request/response bodies',
        ),
    },
    operation: Effect.fnUntraced(function* ({ integrationId, format, ...query }) {
      const captured = yield* inBrowser(integrationId, (browser) => browser.getNetworkResponses());
      yield* Effect.logInfo(`[MCP] debug_network called - Found ${captured.length} total requests`);
      const answer = describeRequests(captured, { ...query, detailed: format === 'detailed' });
      if (answer.requests.length > 0) return answer;
      const isFiltered = query.urlPattern !== undefined || query.method !== undefined;
      const message = isFiltered
        ? 'No requests found matching filters. Try removing filters or waiting for the page to make requests.'
        : 'No network requests captured yet. Navigate to a page or trigger actions that make API calls.';
      return { count: 0, requests: [], message };
    }),
  }),
];
