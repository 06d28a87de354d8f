import { Logger, References } from 'effect';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';

const reset = '\u001B[0m';
const bold = '\u001B[1m';
const grey = '\u001B[90m';
const yellow = '\u001B[33m';
const green = '\u001B[32m';
const blue = '\u001B[34m';

const maxValueLength = 24;

/** Annotations that the step runner sets on everything logged while a step runs. */
interface StepAnnotations {
  readonly depth: StepDepth;
  readonly step: { readonly action: string; readonly [field: string]: unknown };
}

type Level = readonly [index: number, length: number];

function drawBranches(levels: readonly Level[]): string {
  return levels
    .map(([index, length], level) => {
      const isLastSibling = index === length - 1;
      if (level === levels.length - 1) return isLastSibling ? '└─ ' : '├─ ';
      return isLastSibling ? '   ' : '│  ';
    })
    .join('');
}

function toText(value: unknown): string {
  if (typeof value === 'string') return value;
  if (value instanceof Error) return value.stack ?? value.message;
  return JSON.stringify(value) ?? String(value);
}

function drawField([name, value]: [string, unknown]): string {
  const text = toText(value);
  return `${name}: ${text.length > maxValueLength ? `${text.slice(0, maxValueLength)}...` : text}`;
}

function drawRecord(message: string, { depth, step }: StepAnnotations): string {
  const levels = depth.flatMap<Level>((entry) => ('index' in entry ? [[entry.index, entry.length]] : []));
  if (message === 'Running') {
    const [index, length] = levels.at(-1) ?? [0, 1];
    const { action, ...fields } = step;
    const position = `${reset}${index + 1}${grey}/${length}${reset}`;
    const drawnFields = Object.entries(fields).map(drawField).join(' ');
    return `${grey}${drawBranches(levels)}${position} ${bold}${yellow}⚡️${action}${reset} ${grey}${drawnFields}${reset}`;
  }
  const colour = (message.includes('✔️') ? green : '') + (message.includes('/') ? blue : '');
  return `${grey}${drawBranches([...levels, [0, 2]])}${colour}${message}${reset}`;
}

/**
 * Makes one line of every record. What a plugin step logs is drawn as a branch
 * of the plugin's steps, so that a run reads as an outline.
 */
export function makeStepTreeLogger(output: (line: string) => void): Logger.Logger<unknown, void> {
  return Logger.make(({ message, logLevel, fiber }) => {
    const values = [message].flat();
    const annotations = fiber.getRef(References.CurrentLogAnnotations) as Partial<StepAnnotations>;
    if (annotations.depth && annotations.step) {
      const text = values[0] === 'Running' ? 'Running' : values.map(toText).join(' ');
      output(drawRecord(text, annotations as StepAnnotations));
    } else {
      output(`[${logLevel}] ${values.map(toText).join(' ')}${logLevel === 'Debug' ? '' : reset}`);
    }
  });
}
