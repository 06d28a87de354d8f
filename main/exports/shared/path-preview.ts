import Mustache from 'mustache';
import { buildRelativeExportPath } from '#main/exports/shared/path-pattern.ts';
import { sanitizePathValue } from '#main/exports/shared/path-values.ts';
import {
  buildTemplateVariables,
  type TemplateInput,
  type TemplateVariables,
} from '#main/exports/shared/template-variables.ts';

type AttributeKeys = ReadonlySet<string>;

/** Whether a preview can show a value for the name. */
function isKnownPlaceholder(name: string, variables: TemplateVariables, knownAttributeKeys?: AttributeKeys): boolean {
  const [first = '', key, ...deeper] = name.split('.');
  if (key === undefined) return Object.hasOwn(variables, first);
  return first === 'attributes' && deeper.length === 0 && knownAttributeKeys?.has(key) !== false;
}

/** Renders while the user still types: unknown names show as written, and what is not finished is left out. */
function renderLenientTemplate(
  template: string,
  variables: TemplateVariables,
  escape: (value: unknown) => string = String,
  knownAttributeKeys?: AttributeKeys,
): string {
  const lastOpening = template.lastIndexOf('{{');
  const isUnfinished = lastOpening !== -1 && !template.includes('}}', lastOpening);
  const finished = isUnfinished ? template.slice(0, lastOpening) : template;

  const unknown: string[] = [];
  const known = finished.replaceAll(/\{\{([\w.]+)\}\}/g, (text, name: string) =>
    isKnownPlaceholder(name, variables, knownAttributeKeys) ? text : `\uE001${unknown.push(text) - 1}\uE002`,
  );
  try {
    const rendered = Mustache.render(known, variables, undefined, { escape });
    return rendered.replaceAll(/\uE001(\d+)\uE002/g, (_text, index: string) => unknown[Number(index)] ?? '');
  } catch {
    return template;
  }
}

/** The path that a document would get, for patterns that may be half typed. */
export function renderExportPathPreview(
  input: TemplateInput,
  subPathPattern: string,
  filePattern: string,
  sanitize = true,
  { knownAttributeKeys }: { knownAttributeKeys?: AttributeKeys | undefined } = {},
): string {
  const path = buildRelativeExportPath(
    buildTemplateVariables(input),
    { subPathPattern, filePattern },
    (template, variables) =>
      renderLenientTemplate(template, variables, sanitize ? sanitizePathValue : String, knownAttributeKeys),
    knownAttributeKeys,
  );
  return `${path}.pdf`;
}
