import { z } from 'zod';

/** Models like to write null for what they leave out. */
const mayMiss = <Value extends z.ZodType>(value: Value) => value.optional().catch(undefined);

/** With this the agent ends its work. Steps and plugin are checked by whoever uses them. */
export const healReportFormat = z.object({
  outcome: z.enum(['fixed', 'needs-user', 'cannot-fix', 'nothing-to-fix']),
  /** For the user. */
  summary: z.string().catch(''),
  /** Takes the place of the step that failed. */
  step: z.unknown().optional(),
  /** Take the place of all steps of the method. */
  steps: mayMiss(z.array(z.unknown())),
  /** Of a plugin that is written anew; the draft has the rest. */
  plugin: mayMiss(z.record(z.string(), z.unknown())),
});
export type HealReport = z.infer<typeof healReportFormat>;

/** What the agent wants to know of the vendor's page. */
export interface DesktopToolRequest {
  readonly callId: string;
  readonly toolName: string;
  readonly input: Readonly<Record<string, unknown>>;
}

/** `ok` tells whether the agent got what it asked for, else `error` why not. */
export type DesktopToolResult = Readonly<Record<string, unknown>> & { readonly ok: boolean };

const input = z.record(z.string(), z.unknown()).catch({});
const failure = z.object({ error: mayMiss(z.object({ message: z.string() })), message: mayMiss(z.string()) });

const eventFormat = z.discriminatedUnion('type', [
  z.object({
    type: z.literal('actions.requested'),
    data: z.object({ actions: z.array(z.object({ callId: z.string().default(''), toolName: z.string(), input })) }),
  }),
  z.object({
    type: z.literal('input.requested'),
    data: z.object({
      callId: mayMiss(z.string()),
      requests: z.array(
        z.object({
          requestId: z.string(),
          kind: z.string(),
          action: mayMiss(z.object({ callId: z.string() })),
        }),
      ),
    }),
  }),
  z.object({
    type: z.literal('input.resolved'),
    data: z.object({ resolutions: z.array(z.object({ requestId: z.string() })) }),
  }),
  z.object({ type: z.literal('action.result'), data: z.object({ result: z.object({ callId: z.string() }) }) }),
  z.object({ type: z.literal('message.completed'), data: z.object({ message: z.string() }) }),
  z.object({ type: z.enum(['turn.failed', 'session.failed']), data: failure.catch({}) }),
  z.object({ type: z.literal('session.waiting'), data: z.object({ wait: z.string() }) }),
]);
export type AgentEvent = z.infer<typeof eventFormat>;

/** Nothing for events that this version of the program does not know. Fails for what is no JSON. */
export const readAgentEvent = (line: string): AgentEvent | undefined => eventFormat.safeParse(JSON.parse(line)).data;
