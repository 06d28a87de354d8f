import { Context, Data, Effect } from 'effect';
import { z } from 'zod';
import { findInstance } from '#main/actions/integrations/plugin-instances.ts';
import type { runIntegration } from '#main/actions/integrations/run-integration.ts';
import type { PluginsProvider } from '#main/plugins/catalogue/plugins-provider.ts';

/** The organization whose documents and integrations an agent works with. No tool reaches another one. */
export class MCPOrgContext extends Context.Service<MCPOrgContext, { readonly orgId: string }>()('MCPOrgContext') {}

export class PluginRunError extends Data.TaggedError('PluginRunError')<{ readonly message: string }> {}

/** What tools work with. */
export type ToolServices = Effect.Services<ReturnType<typeof runIntegration>> | PluginsProvider;

export type ToolCall<Result> = Effect.Effect<Result, unknown, MCPOrgContext | ToolServices>;

export type ToolContent =
  | { readonly type: 'text'; readonly text: string }
  | { readonly type: 'image'; readonly data: string; readonly mimeType: string };

export interface McpTool {
  readonly name: string;
  /** Read by the agent. */
  readonly description: string;
  readonly parameters: z.ZodObject;
  /** The input has passed the parameters' check. A failure's message reaches the agent. */
  readonly call: (input: never) => ToolCall<ToolContent>;
  /** What the agent is told while the call takes long. */
  readonly describeProgress?: ((input: never) => ToolCall<string>) | undefined;
}

interface ToolDefinition<Shape extends z.ZodRawShape, Result> {
  readonly name: string;
  readonly description: string;
  readonly parameters: Shape;
  readonly operation: (input: z.output<z.ZodObject<Shape>>) => ToolCall<Result>;
  readonly describeProgress?: (input: z.output<z.ZodObject<Shape>>) => ToolCall<string>;
  /** JSON when absent. */
  readonly format?: (result: Result) => ToolContent;
}

const toJson = (result: unknown): ToolContent => ({ type: 'text', text: JSON.stringify(result) });

export const defineMcpTool = <Result, Shape extends z.ZodRawShape>({
  name,
  description,
  parameters,
  operation,
  describeProgress,
  format = toJson,
}: ToolDefinition<Shape, Result>): McpTool => ({
  name,
  description,
  parameters: z.strictObject(parameters),
  call: (input: z.output<z.ZodObject<Shape>>) => Effect.map(operation(input), format),
  describeProgress,
});

export const integrationIdParameter = z.string().describe('Connected integration ID from integrations_list.');

/** One of the agent's own organization. */
export const findIntegration = Effect.fnUntraced(function* (integrationId: string) {
  const { orgId } = yield* MCPOrgContext;
  return yield* findInstance(orgId, integrationId).pipe(
    Effect.catchTag('PluginDevError', () =>
      Effect.fail(new PluginRunError({ message: `Integration ${integrationId} not found in organization` })),
    ),
  );
});
