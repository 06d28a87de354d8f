const variableTag = /\{\{([^{}]*)\}\}/g;

/**
 * Replaces every tag such as `{{invoice.id}}` by the value at that path.
 *
 * Nothing is escaped, because the texts are addresses and page scripts as often
 * as words. Objects become JSON, which a script can read safely.
 */
export function expandTemplate(text: string, state: Readonly<Record<string, unknown>>): string {
  return text.replaceAll(variableTag, (_tag, path: string) => formatValue(findValue(state, path.trim())));
}

/** A copy of a flat object with every text expanded. */
export function expandTexts<Value extends object>(value: Value, state: Readonly<Record<string, unknown>>): Value {
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]: [string, unknown]) => [
      key,
      typeof entry === 'string' ? expandTemplate(entry, state) : entry,
    ]),
  ) as Value;
}

function findValue(state: unknown, path: string): unknown {
  return path
    .split('.')
    .reduce<unknown>(
      (value, key) =>
        Object.hasOwn(Object(value) as object, key) ? (value as Record<string, unknown>)[key] : undefined,
      state,
    );
}

function formatValue(value: unknown): string {
  if (value === undefined || value === null) return '';
  return typeof value === 'string' ? value : JSON.stringify(value);
}
