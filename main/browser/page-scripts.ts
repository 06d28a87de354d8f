/** Where to find a field of a record: the element, and its attribute in place of its visible text. */
export type FieldSource = string | { readonly selector?: string; readonly attribute?: string };

const isXPath = (selector: string) => /^(?:\/|\.\/|\.\[)/.test(selector);

/**
 * A selector as a string of the page script. Backslash sequences in it are read
 * as the script reads them: stored plugins write `\\:` for an escaped colon.
 */
const quoteSelector = (selector: string) =>
  `"${selector.replaceAll(/(\\[^\n\r])|["\\\n\r]/g, (part: string, escape?: string) => escape ?? JSON.stringify(part).slice(1, -1))}"`;

/** Expression for the first match inside the scope, or the scope itself when the selector is empty. */
export function elementLookupScript(selector: string, scope = 'document'): string {
  if (!selector) return scope;
  const quoted = quoteSelector(selector);
  return isXPath(selector)
    ? `document.evaluate(${quoted}, ${scope}, null, XPathResult.FIRST_ORDERED_NODE_TYPE, null).singleNodeValue`
    : `${scope}.querySelector(${quoted})`;
}

/** Expression for the list of all matches, in the order of the document. */
export function allMatchesScript(selector: string, scope = 'document'): string {
  const quoted = quoteSelector(selector);
  if (!isXPath(selector)) return `[...${scope}.querySelectorAll(${quoted})]`;
  return `((found) => {
    const list = [];
    for (let index = 0; index < found.snapshotLength; index++) list.push(found.snapshotItem(index));
    return list;
  })(document.evaluate(${quoted}, ${scope}, null, XPathResult.ORDERED_NODE_SNAPSHOT_TYPE, null))`;
}

/** Expression for one record: the text or attribute of an element for each field. */
export function extractFieldsScript(
  fields: Readonly<Record<string, FieldSource>>,
  { scope = 'document.body', expand = (text: string) => text } = {},
): string {
  const entries = Object.entries(fields).map(([key, source]) => {
    const { selector = '', attribute } = typeof source === 'string' ? { selector: source } : source;
    const element = elementLookupScript(expand(selector), 'scope');
    const value = attribute ? `getAttribute(${JSON.stringify(expand(attribute))}) ?? undefined` : 'innerText';
    return `[${JSON.stringify(key)}]: ${element}?.${value}`;
  });
  return `((scope) => {
    if (!scope) throw new Error('Element not found. Try setting "scopeSelector" to false.');
    return { ${entries.join(',\n      ')} };
  })(${scope})`;
}

/** Expression for the list of such records, one for each match of the selector. */
export function extractAllScript(
  selector: string,
  fields: Readonly<Record<string, FieldSource>> = {},
  expand?: (text: string) => string,
): string {
  return `${allMatchesScript(selector)}.map((element) => ${extractFieldsScript(fields, { scope: 'element', expand })})`;
}
