import { z } from 'zod';

const position = { index: z.number(), length: z.number() };

export const stepDepthFormat = z
  .array(
    z.discriminatedUnion('type', [
      z.object({ type: z.literal('step'), ...position }),
      z.object({ type: z.literal('iteration'), ...position }),
      z.object({ type: z.literal('ifResult'), result: z.boolean() }),
      z.object({ type: z.literal('snippet') }),
    ]),
  )
  .readonly();

/** Position of a step in a method's tree of steps, from the outermost level inwards. */
export type StepDepth = z.infer<typeof stepDepthFormat>;

/** The one address of a step, such as `s-0/i-2/s-1`. */
export function getStepPathId(depth: StepDepth): string {
  return depth
    .map((entry) => {
      if (entry.type === 'snippet') return 'snippet';
      if (entry.type === 'ifResult') return `if-${entry.result}`;
      return `${entry.type === 'step' ? 's' : 'i'}-${entry.index}`;
    })
    .join('/');
}

/** Whether no step of the method comes after this one. */
export function isFinalStepPath(depth: StepDepth): boolean {
  return depth.every((entry) => !('index' in entry) || entry.index === entry.length - 1);
}
