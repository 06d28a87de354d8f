import Mustache from 'mustache';
import { readEntry } from '#main/data/shared/read-entry.ts';
import { fitSegment, sanitizePathValue } from '#main/exports/shared/path-values.ts';
import type { TemplateVariables } from '#main/exports/shared/template-variables.ts';

/** Where exported files lie and what they are called. Placeholders such as `{{vendor}}` stand for a document's values. */
export interface ExportPatterns {
  subPathPattern: string;
  filePattern: string;
}

type Render = (template: string, variables: TemplateVariables) => string;
/** Keys of the organization's attributes. Without them each attribute counts as known. */
type AttributeKeys = ReadonlySet<string>;

/** The pattern of which no path can be made, such as one with a placeholder that is not closed. */
export const findBrokenPattern = (patterns: ExportPatterns): keyof ExportPatterns | undefined =>
  (['subPathPattern', 'filePattern'] as const).find((name) => {
    try {
      Mustache.parse(patterns[name]);
      return false;
    } catch {
      return true;
    }
  });

const defaultExportPathPattern = '{{vendor}}/{{invoiceId}}';

/** Stands for a placeholder without a value until the signs around it are cleared away. */
const blankPlaceholderMarker = '\uE000';

const renderPathTemplate: Render = (template, variables) =>
  Mustache.render(template, variables, undefined, { escape: sanitizePathValue });

const sectionOrPlaceholder =
  /\{\{[#^]\s*([\w.]+)\s*\}\}.*?\{\{\/\s*\1\s*\}\}|\{\{\{\s*([\w.]+)\s*\}\}\}|\{\{&?\s*([\w.]+)\s*\}\}/gs;

/** Outside of sections, which show or hide by themselves. Unknown names stay: a mistyped one is not a missing value. */
const markEmptyPlaceholders = (
  pattern: string,
  variables: TemplateVariables,
  knownAttributeKeys?: AttributeKeys,
): string =>
  pattern.replaceAll(sectionOrPlaceholder, (text, _section, rawName?: string, escapedName?: string) => {
    const name = rawName ?? escapedName;
    return name && isBlank(name.split('.'), variables, knownAttributeKeys) ? blankPlaceholderMarker : text;
  });

function isBlank([first = '', ...rest]: string[], variables: TemplateVariables, knownKeys?: AttributeKeys): boolean {
  if (first === 'attributes') {
    const [key, ...deeper] = rest;
    if (key === undefined || deeper.length > 0 || knownKeys?.has(key) === false) return false;
    return !readEntry(variables.attributes, key);
  }
  if (!Object.hasOwn(variables, first)) return false;
  const value = [first, ...rest].reduce<unknown>(
    (parent, key) => (typeof parent === 'object' ? (parent as Record<string, unknown> | null)?.[key] : undefined),
    variables,
  );
  return value === undefined || value === null || (typeof value === 'string' && value.trim() === '');
}

const emptyBrackets =
  /\([ ._-]*\uE000[ ._\-\uE000]*\)|\[[ ._-]*\uE000[ ._\-\uE000]*\]|\{[ ._-]*\uE000[ ._\-\uE000]*\}/g;

/** Brackets around nothing but missing values are missing themselves. */
function collapseEmptyBrackets(segment: string): string {
  const collapsed = segment.replaceAll(emptyBrackets, blankPlaceholderMarker);
  return collapsed === segment ? segment : collapseEmptyBrackets(collapsed);
}

/** It begins only where the signs begin: a site's numbers may be made of thousands of them, to hang the program. */
const missingWithSeparators = /(?<![ ._-])([ ._-]*)\uE000(?:[ ._-]*\uE000)*([ ._-]*)/g;

/** Takes missing values away together with the signs that would have joined them to their neighbours. */
const cleanPathSegment = (segment: string): string =>
  collapseEmptyBrackets(segment)
    .replaceAll(missingWithSeparators, (run, before: string, after: string, start: number, whole: string) => {
      const [previous, next] = [whole[start - 1], whole[start + run.length]];
      if (!previous || !next || '([{'.includes(previous) || ')]}'.includes(next)) return '';
      return before || after;
    })
    .trim();

/** Slashes come from the pattern alone, never from a value. */
const renderPatternPart = (
  pattern: string,
  variables: TemplateVariables,
  render: Render,
  knownAttributeKeys?: AttributeKeys,
): string =>
  joinSegments(render(markEmptyPlaceholders(pattern, variables, knownAttributeKeys), variables), cleanPathSegment);

const joinSegments = (path: string, clean: (segment: string) => string): string =>
  path
    .split(/[/\\]+/)
    .map((segment) => fitSegment(clean(segment)))
    .filter(Boolean)
    .join('/');

/** The path of a document below the chosen folder, still without its ending. Previews and written files get it here. */
export function buildRelativeExportPath(
  variables: TemplateVariables,
  patterns?: Partial<ExportPatterns>,
  render: Render = renderPathTemplate,
  knownAttributeKeys?: AttributeKeys,
): string {
  const subPathPattern = patterns?.subPathPattern?.trim() ?? '';
  const filePattern = patterns?.filePattern?.trim() ?? '';
  if (!subPathPattern && !filePattern) {
    return joinSegments(render(defaultExportPathPattern, variables), (segment) => segment.trim());
  }
  const { invoiceId, documentId } = variables;
  const fallback = documentId === invoiceId ? invoiceId : `${invoiceId}_${documentId}`;
  const [folders, file] = [subPathPattern, filePattern].map((pattern) =>
    renderPatternPart(pattern, variables, render, knownAttributeKeys),
  );
  return [folders, file === '' ? fitSegment(sanitizePathValue(fallback)) : file].filter(Boolean).join('/');
}
