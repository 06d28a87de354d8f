import { z } from 'zod';

/** Answers travel as JSON, which has no dates. */
const dateMark = 'quillkite-date';

const answerFormat = z.union([
  z.object({ success: z.literal(true), result: z.unknown().transform(readDates).optional() }),
  z.object({ success: z.literal(false), error: z.string() }),
]);

const invokedExpression = /^[;\s]*\([^]*\)\s*\(\s*\)\s*;?$/;
const functionSource = /^(?:async\s+)?function\b|^(?:async\s*)?\([^)]*\)\s*=>|^(?:async\s+)?[A-Za-z_$][\w$]*\s*=>/;
const statement = /^(?:const|let|var|if|for|while|do|switch|try|class)\b/;

/**
 * Makes one page script of whatever a plugin's author has written: a function, which gets the arguments, a list of
 * statements with a `return`, or an expression. It answers with `{ success, result }` or `{ success, error }`.
 */
export function wrapPageScript(script: string, args: readonly unknown[] = []): string {
  // After the expression further statements may follow, so it stands in no parentheses.
  return `(async () => {
  try {
    const value = ${toExpression(script, args)}
    ;
    const markDates = (value, depth) => {
      const kind = depth && Object.prototype.toString.call(value);
      if (kind === '[object Date]') return { '${dateMark}': +value };
      if (kind !== '[object Array]' && kind !== '[object Object]') return value;
      const copy = kind === '[object Array]' ? [] : {};
      for (const key of Object.keys(value)) copy[key] = markDates(value[key], depth - 1);
      return copy;
    };
    return { success: true, result: markDates(await value, 4) };
  } catch (error) {
    if (!error?.message) throw error;
    console.warn('[Quillkite] Action failed. See error below.');
    console.error(error);
    return { success: false, error: error.message.replace(/^Error: /, '') };
  }
})()`;
}

/** What a wrapped script has answered. */
export const readPageAnswer = (answer: unknown) => answerFormat.parse(answer);

function readDates(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(readDates);
  if (typeof value !== 'object' || value === null) return value;
  const entries = Object.entries(value).map(([key, entry]) => [key, readDates(entry)] as const);
  const [first] = entries;
  return first?.[0] === dateMark ? new Date(Number(first[1] ?? Number.NaN)) : Object.fromEntries(entries);
}

function toExpression(script: string, args: readonly unknown[]): string {
  const text = script.trim();
  if (invokedExpression.test(text) || hasTail(text)) return text.replace(/^[;\s]+/, '');
  if (functionSource.test(text)) return `(${text}\n)(${args.map((value) => JSON.stringify(value)).join(', ')})`;
  if (script.startsWith('throw')) return `(() => { ${text}\n })()`;
  if (statement.test(text)) return `(async () => { ${text}\n })()`;
  return text;
}

/** Something follows the parentheses around a function, such as its call. */
function hasTail(text: string): boolean {
  if (!/^\(\s*(?:\(|function)/.test(text)) return false;
  let depth = 0;
  // Parentheses inside of strings do not count, nor escaped ones.
  const parts = /'(?:\\[^]|[^'\\])*'|"(?:\\[^]|[^"\\])*"|`(?:\\[^]|[^`\\])*`|\\[^]|[()]/g;
  for (const { 0: part, index } of text.matchAll(parts)) {
    if (part === '(') depth++;
    if (part === ')') depth--;
    if (depth === 0) return text.slice(index + part.length).trim() !== '';
  }
  return false;
}
