import { z } from 'zod';

/** Answers travel as JSON, which has no dates. */
const dateMark = 'quillkite-date';

/** In characters, of which each value counts as 200: half a million values, or a file of 70 MB as text. */
const maxAnswer = 100_000_000;

const answerFormat = z.union([
  z.object({
    success: z.literal(true),
    result: z.unknown().optional(),
    hasDates: z.boolean().optional(),
    isTooLarge: z.boolean().optional(),
  }),
  z.object({ success: z.literal(false), error: z.string() }),
]);

const invokedExpression = /^[;\s]*\([^]*\)\s*\(\s*\)\s*;?$/;
const functionSource = /^(?:async\s+)?function\b|^(?:async\s*)?\([^)]*\)\s*=>|^(?:async\s+)?[A-Za-z_$][\w$]*\s*=>/;

/** Whether the script is a function, which gets the arguments. */
export const isFunctionSource = (script: string): boolean => functionSource.test(script);

const statement = /^(?:const|let|var|if|for|while|do|switch|try|class)\b/;

/** Of several statements, none of which gives the script a value. */
export const lacksReturn = (script: string): boolean => statement.test(script.trim()) && !/\breturn\b/.test(script);

/**
 * Makes one page script of whatever a plugin's author has written: a function, which gets the arguments, a list of
 * statements with a `return`, or an expression. It answers with `{ success, result }` or `{ success, error }`.
 */
export function wrapPageScript(script: string, args: readonly unknown[]): string {
  // After the expression further statements may follow, so it stands in no parentheses.
  return `(async () => {
  try {
    const value = ${toExpression(script, args)}
    ;
    ${copyAnswer}
    return answer(await value);
  } catch (error) {
    if (!error?.message) throw error;
    console.warn('[Quillkite] Action failed. See error below.');
    console.error(error);
    return { success: false, error: error.message.replace(/^Error: /, '') };
  }
})()`;
}

/** The same for a script that only looks at the page, and has its value at once. */
export const wrapReadingScript = (script: string, args: readonly unknown[]): string => `(() => {
  try {
    const value = ${toExpression(script, args, '')}
    ;
    ${copyAnswer}
    return answer(value);
  } catch (error) {
    return { success: false, error: String(error?.message).replace(/^Error: /, '') };
  }
})()`;

/**
 * The browser refuses values that lead back to themselves, as the elements of many component libraries do. What cannot
 * travel is left out, so that a script that has done its work does not fail for what it happens to give.
 */
const copyAnswer = `const answer = (value) => {
      let room = ${maxAnswer};
      let hasDates = false;
      const parents = [];
      const copy = (value) => {
        room -= 200 + (typeof value === 'string' ? value.length : 0);
        if (room < 0) return undefined;
        if (typeof value === 'bigint') return String(value);
        if (typeof value === 'function' || typeof value === 'symbol') return {};
        if (typeof value !== 'object' || value === null) return value;
        const kind = Object.prototype.toString.call(value);
        if (kind === '[object Date]') {
          hasDates = true;
          return { '${dateMark}': +value };
        }
        if (parents.length > 100 || parents.includes(value)) return undefined;
        const result = kind === '[object Array]' ? [] : {};
        parents.push(value);
        try {
          // Neither elements nor windows, of which those of other sites refuse to be read.
          const isData = value.window !== value && !('ownerDocument' in value);
          if (isData) for (const key of Object.keys(value)) result[key] = copy(value[key]);
        } catch {}
        parents.pop();
        return result;
      };
      const result = copy(value);
      return { success: true, result: room < 0 ? undefined : result, hasDates, isTooLarge: room < 0 };
    };`;

/** What a wrapped script has answered. */
export function readPageAnswer(answer: unknown) {
  const read = answerFormat.parse(answer);
  return read.success && read.hasDates ? { ...read, result: readDates(read.result) } : read;
}

function readDates(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(readDates);
  if (typeof value !== 'object' || value === null) return value;
  const entries = Object.entries(value).map(([key, entry]) => [key, readDates(entry)] as const);
  const [first] = entries;
  return first?.[0] === dateMark ? new Date(Number(first[1] ?? Number.NaN)) : Object.fromEntries(entries);
}

function toExpression(script: string, args: readonly unknown[], kind = 'async '): string {
  const text = script.trim();
  if (invokedExpression.test(text) || hasTail(text)) return text.replace(/^[;\s]+/, '');
  if (isFunctionSource(text)) return `(${text}\n)(${args.map((value) => JSON.stringify(value)).join(', ')})`;
  if (script.startsWith('throw')) return `(() => { ${text}\n })()`;
  if (statement.test(text)) return `(${kind}() => { ${text}\n })()`;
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
