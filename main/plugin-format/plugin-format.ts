import { z } from 'zod';
import { stepFormat, stepListFormat, type Step } from '#main/plugin-format/step-format.ts';

const configType = z.enum(['string', 'number', 'boolean', 'password', 'array']);

const configProperty = z.object({
  type: configType,
  title: z.string().optional(),
  options: z.array(z.object({ value: z.string(), label: z.string() })).optional(),
  description: z.string().optional(),
  example: z.string().optional(),
  required: z.boolean().optional(),
  default: z.union([z.string(), z.number(), z.boolean()]).optional(),
  /** Kept by the system itself and not shown. */
  hidden: z.boolean().optional(),
  items: z.object({ type: configType }).optional(),
});

const autofillField = z
  .union([z.boolean(), z.object({ selector: z.string().optional(), title: z.string().optional() })])
  .optional();

const autofill = z.union([
  z.boolean(),
  z.object({ username: autofillField, password: autofillField, otp: autofillField, submit: autofillField }),
]);

export const pluginFormat = z.object({
  $schema: z.string().optional(),
  id: z.string(),
  name: z.string(),
  description: z.string().optional(),
  keywords: z.array(z.string()).optional(),
  homepage: z.string().optional(),
  userAgentOverride: z.union([z.boolean(), z.string()]).default(true),
  autofill: autofill.default(true),
  configSchema: z.record(z.string(), configProperty).optional(),
  startAuth: stepListFormat,
  checkAuth: stepListFormat,
  getConfigOptions: stepListFormat.optional(),
  getDocuments: stepListFormat,
});

/** The definition of one integration: who the vendor is, what the user must enter, and the steps that do the work. */
export type JsonPlugin = z.infer<typeof pluginFormat>;
export type PluginMethod = 'checkAuth' | 'startAuth' | 'getConfigOptions' | 'getDocuments';
export type ConfigProperty = z.infer<typeof configProperty>;
export type ConfigSchema = NonNullable<JsonPlugin['configSchema']>;
export type AutofillConfig = z.infer<typeof autofill>;

interface FormatProblem {
  readonly message: string;
  readonly path: readonly PropertyKey[];
}

type Reading<Value> =
  | { readonly success: true; readonly data: Value }
  | { readonly success: false; readonly problems: readonly FormatProblem[] };

export const readPlugin = (value: unknown): Reading<JsonPlugin> => read(pluginFormat, value);
export const readStep = (value: unknown): Reading<Step> => read(stepFormat, value);

function read<Value>(format: z.ZodType<Value>, value: unknown): Reading<Value> {
  try {
    const reading = format.safeParse(value, {
      error: ({ code, input }) =>
        input === undefined && (code === 'invalid_type' || code === 'invalid_value') ? 'Missing key' : undefined,
    });
    return reading.success ? reading : { success: false, problems: reading.error.issues.flatMap(findProblems) };
  } catch (error) {
    if (!(error instanceof RangeError)) throw error;
    return { success: false, problems: [{ message: 'Steps are nested too deeply', path: [] }] };
  }
}

const isOtherType = ({ code, path }: z.core.$ZodIssue) => code === 'invalid_type' && path.length === 0;

/** A value that fits none of several forms is told by the form that it came closest to. */
function findProblems(issue: z.core.$ZodIssue): FormatProblem[] {
  if (issue.code !== 'invalid_union' || issue.errors.length === 0) return [issue];
  const closest = issue.errors.find((form) => !form.some(isOtherType)) ?? issue.errors.at(-1) ?? [];
  return closest.flatMap(findProblems).map(({ message, path }) => ({ message, path: [...issue.path, ...path] }));
}

/** The one line that tells a plugin's author what to mend first. */
export function formatPluginSchemaError(problems: readonly FormatProblem[]): string {
  const missing = problems
    .filter(({ message }) => message === 'Missing key')
    .toSorted((a, b) => b.path.length - a.path.length)[0];
  if (missing) {
    const parents = missing.path.slice(0, -1);
    return `Missing required field "${String(missing.path.at(-1))}"${formatPlace(parents)}`;
  }
  const shallowest = problems.toSorted(
    (a, b) => a.path.length - b.path.length || b.message.length - a.message.length,
  )[0];
  return shallowest ? `${shallowest.message}${formatPlace(shallowest.path)}` : 'Invalid plugin schema';
}

const formatPlace = (path: readonly PropertyKey[]) => (path.length ? ` at ${path.map(String).join(' → ')}` : '');
