/*
 * Defines which steps a plugin may contain and checks them when a plugin is read. The value of
 * `action` selects one schema from a union, and that schema decides the other keys. Steps that
 * hold further steps refer back to the union through the lazy `steps` list, so nesting may go to
 * any depth. Steps that run a snippet are filled in with its steps during the same reading. The
 * TypeScript types are derived from the schemas, except for the nested lists, which are added by
 * hand.
 */
import { z } from 'zod';
import { documentTypes } from '#main/data/shared/document.ts';
import { builtInSnippets } from '#main/plugin-format/snippets/built-in-snippets.ts';

/** A text that stands for the whole value of a step variable, such as `{{invoice}}`. */
const variableText = z.templateLiteral(['{{', z.string(), '}}'], { error: 'Expected a text such as "{{variable}}"' });

const metadata = z.record(z.string(), z.string());
/**
 * Any number passes here; a step that needs a lower bound adds it, as `waitForCondition` does with
 * 100 for its interval.
 */
const milliseconds = z.number();
const described = { description: z.string().optional() };
const optional = { optional: z.boolean().optional() };
/** true: the first frame of the page; text: the frame whose address contains it. */
const inFrame = { iframe: z.union([z.boolean(), z.string()]).optional() };
/** false: look in the whole document, not only in the element of the current list item. */
const scoped = { scopeSelector: z.boolean().optional() };
const waiting = { timeout: milliseconds.optional() };

const documentType = z.enum([...documentTypes, 'auto']);

/**
 * Only `id` and `date` are required, and the date may be any text. This is checked only for a
 * document written out in the step; with a text such as `{{invoice}}`, the contents of the
 * variable are unknown at this point.
 */
const documentDescriptor = z.object({
  id: z.string(),
  invoiceId: z.string().optional(),
  date: z.string(),
  type: z.union([documentType, variableText]).optional(),
  total: z.string().optional(),
  currency: z.string().optional(),
  metadata: metadata.optional(),
});

/**
 * Shared by the four steps that produce a document, which `DocumentStep` names again as a type.
 */
const published = {
  document: z.union([variableText, documentDescriptor]),
  metadata: metadata.optional(),
};

const fieldMap = z.record(
  z.string(),
  z.union([
    z.string(),
    z.object({ selector: z.string(), attribute: z.string().optional(), transform: z.string().optional() }),
  ]),
);

/**
 * At least one of `selector` and `script` is needed, and giving both is accepted.
 */
const pagination = z
  .object({
    selector: z.string().optional(),
    script: z.string().optional(),
    waitForSelector: z.string().optional(),
    waitForCondition: z.string().optional(),
    behavior: z.enum(['processThenPaginate', 'paginateThenProcess']).optional(),
    type: z.literal('next').optional(),
  })
  .refine(({ selector, script }) => selector ?? script, 'Expected "selector" or "script"');

/**
 * The type parameter keeps the action as a literal type, without which neither the union nor
 * `StepOf` could tell the steps apart. Keys a schema does not name are dropped on reading, not
 * reported.
 */
const defineStep = <Action extends string, Keys extends z.ZodRawShape>(action: Action, keys: Keys) =>
  z.object({ action: z.literal(action), ...described, ...keys });

/** Those that hold no other steps. */
const plainSteps = [
  defineStep('navigate', { url: z.string(), waitForNetworkIdle: z.boolean().optional() }),
  defineStep('waitForElement', { ...waiting, ...inFrame, ...optional, selector: z.string() }),
  defineStep('runJs', { ...inFrame, ...optional, script: z.string() }),
  defineStep('checkElementExists', { selector: z.string() }),
  defineStep('checkURL', { url: z.string() }),
  defineStep('waitForURL', { ...waiting, url: z.string() }),
  defineStep('click', {
    ...waiting,
    ...scoped,
    ...inFrame,
    ...optional,
    selector: z.string(),
    native: z.boolean().optional(),
  }),
  defineStep('type', { ...scoped, ...inFrame, ...optional, selector: z.string(), value: z.string() }),
  defineStep('dropdownSelect', { ...scoped, ...inFrame, selector: z.string(), value: z.string() }),
  defineStep('waitForNavigation', { ...waiting, ...optional }),
  defineStep('waitForNetworkIdle', { ...waiting, ...optional }),
  defineStep('waitForCondition', {
    ...waiting,
    ...inFrame,
    ...optional,
    script: z.string(),
    interval: milliseconds.min(100).optional(),
  }),
  defineStep('sleep', { duration: milliseconds }),
  defineStep('stop', { message: z.string(), showBrowser: z.boolean().optional() }),
  defineStep('extract', {
    ...waiting,
    ...scoped,
    ...inFrame,
    variable: z.string(),
    script: z.string().optional(),
    fields: fieldMap.optional(),
  }).refine(({ script, fields }) => script !== undefined || fields, 'Expected "script" or "fields"'),
  defineStep('extractNetworkResponse', {
    ...waiting,
    ...optional,
    url: z.string(),
    variable: z.string(),
    findResponse: z.string().optional(),
    transform: z.string().optional(),
  }),
  defineStep('exposeOption', {
    config: z.string(),
    option: z.union([variableText, z.record(z.string(), z.string())]),
  }),
  defineStep('promptOptionSelection', { config: z.string() }),
  defineStep('printPdf', published),
  defineStep('waitForPdfDownload', { ...published, ...waiting }),
  defineStep('downloadPdf', { ...published, ...waiting, url: z.string(), headers: metadata.optional() }),
  defineStep('downloadBase64Pdf', { ...published, base64: z.string() }),
] as const;

/**
 * Lazy because `stepSchema` is declared further down and itself contains this list; reading it at
 * once would fail. The type is written out because TypeScript cannot infer one that refers to
 * itself.
 */
const steps: z.ZodType<Step[]> = z.lazy(() => z.array(stepSchema));

/**
 * Leaves out `then` and `else`, which hold steps and would make the inferred type circular.
 * `IfStep` adds them to the type and `stepSchema` adds them to the schema, so the two must be kept
 * in line.
 */
const ifKeys = defineStep('if', {
  ...waiting,
  ...scoped,
  script: z.string().optional(),
  selector: z.string().optional(),
});
export interface IfStep extends z.infer<typeof ifKeys> {
  then: Step[];
  else?: Step[];
}

const extractAllKeys = defineStep('extractAll', {
  ...waiting,
  ...inFrame,
  script: z.string().optional(),
  selector: z.string().optional(),
  fields: fieldMap.optional(),
  /** Name of the variable that holds the current item; "item" when absent. */
  variable: z.string().optional(),
  transform: z.string().optional(),
  pagination: pagination.optional(),
});
/**
 * `forEach` is added here and in `stepSchema` for the same reason as the branches of `IfStep`.
 */
export interface ExtractAllStep extends z.infer<typeof extractAllKeys> {
  forEach: Step[];
}

/**
 * The step as a plugin writes it, without the list of steps that the transformation below adds.
 */
const runSnippetKeys = z.object({
  action: z.literal('runSnippet'),
  snippet: z.string(),
  args: z.object({ url: z.string() }),
});
/**
 * The step after reading. `steps` comes from the library and not from the plugin's text.
 */
export interface RunSnippetStep extends z.infer<typeof runSnippetKeys> {
  steps: Step[];
}

/**
 * Compares with undefined, so an empty text counts as given. Used for both `if` and `extractAll`,
 * where either key is enough.
 */
const hasSource = ({ script, selector }: { script?: string; selector?: string }) =>
  script !== undefined || selector !== undefined;

/**
 * Gives clearer messages when no schema fits the action: `{}` leads to `Missing key`, and `{
 * action: 'fly' }` to `Unknown step action: "fly"`. For other codes, undefined leaves the message
 * to zod. The code has to be checked first, because the cast below relies on the input being an
 * object.
 */
function explainUnknownAction({ code, input }: { code?: string; input?: unknown }): string | undefined {
  if (code !== 'invalid_union') return undefined;
  const { action } = input as { action?: unknown };
  return action === undefined ? 'Missing key' : `Unknown step action: ${JSON.stringify(action)}`;
}

/**
 * Nested lists are checked by this same union, so an error deep inside a `forEach` or a `then` is
 * reported with its full path.
 */
const stepSchema = z.discriminatedUnion(
  'action',
  [
    ...plainSteps,
    extractAllKeys.extend({ forEach: steps }).refine(hasSource, 'Expected "script" or "selector"'),
    ifKeys.extend({ then: steps, else: steps.optional() }).refine(hasSource, 'Expected "script" or "selector"'),
    // Reading adds the steps of the snippet, so that nobody else needs to know the library.
    runSnippetKeys.transform((step, context): RunSnippetStep => {
      // `hasOwn` keeps inherited names out: `toString` would otherwise find a function on the
      // prototype and pass as a snippet.
      const snippet = Object.hasOwn(builtInSnippets, step.snippet) && builtInSnippets[step.snippet];
      // The list is the library's own array, not a copy, so every step that names the snippet
      // shares it and nobody may change it in place.
      if (snippet) return { ...step, steps: snippet };
      // The added issue is what makes the reading fail, with a path that points at the `snippet`
      // key; `z.NEVER` only satisfies the return type.
      context.addIssue({ code: 'custom', path: ['snippet'], message: 'Snippet not found', input: step.snippet });
      return z.NEVER;
    }),
  ],
  { error: explainUnknownAction },
);

/** One instruction of a plugin; `action` names its kind and decides its other keys. */
export type Step = z.infer<(typeof plainSteps)[number]> | IfStep | ExtractAllStep | RunSnippetStep;
/**
 * Picks one kind of step by its action: `StepOf<'if'>` is `IfStep`.
 */
export type StepOf<Action extends Step['action']> = Extract<Step, { action: Action }>;
export type DocumentStep = StepOf<'printPdf' | 'waitForPdfDownload' | 'downloadPdf' | 'downloadBase64Pdf'>;
export type FieldMap = z.infer<typeof fieldMap>;
export type Pagination = z.infer<typeof pagination>;

export const stepFormat: z.ZodType<Step> = stepSchema;
/**
 * An empty list is valid, here as well as in nested places.
 */
export const stepListFormat = steps;
