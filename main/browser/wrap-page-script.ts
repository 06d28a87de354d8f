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
    ;return { success: true, result: await value };
  } catch (error) {
    if (!error?.message) throw error;
    console.warn('[Quillkite] Action failed. See error below.');
    console.error(error);
    return { success: false, error: error.message.replace(/^Error: /, '') };
  }
})()`;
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
  // Parentheses inside of strings do not count.
  for (const { 0: part, index } of text.matchAll(/'(?:\\[^]|[^'\\])*'|"(?:\\[^]|[^"\\])*"|`(?:\\[^]|[^`\\])*`|[()]/g)) {
    if (part === '(') depth++;
    if (part === ')') depth--;
    if (depth === 0) return text.slice(index + part.length).trim() !== '';
  }
  return false;
}
