import type { ScriptRpcClient } from '#main/rpc/router.ts';

/** What a parameter names. The program completes it where it can. */
export type ParameterKind =
  | 'document'
  | 'trashed document'
  | 'integration'
  | 'service'
  | 'organization'
  | 'file'
  | 'text';

export interface Parameter {
  readonly name: string;
  readonly kind: ParameterKind;
  readonly choices?: readonly string[];
  readonly isOptional?: boolean;
  /** Only the last one may take all that follows. */
  readonly isList?: boolean;
}

export interface Option {
  /** Of its value; a switch has none. */
  readonly value?: string;
  readonly hint: string;
  readonly kind?: ParameterKind;
  readonly choices?: readonly string[];
  /** May be given several times. */
  readonly isList?: boolean;
}

export type OptionValue = string | boolean | string[];

interface Call {
  readonly rpc: ScriptRpcClient;
  /** The organization that is meant: the named one, else the one that was open last. */
  readonly findOrgId: () => Promise<string>;
  readonly parameters: readonly string[];
  readonly options: Readonly<Record<string, OptionValue | undefined>>;
}

interface Answer {
  /** For scripts. */
  readonly data: unknown;
  /** For people. */
  readonly text: string;
}

interface CommandLine {
  /** Its words, such as "docs search". */
  readonly name: string;
  readonly summary: string;
  readonly parameters?: readonly Parameter[];
  readonly options?: Readonly<Record<string, Option>>;
}

/** What `print` gives needs no running program. `run` fails with a `RefusedError` when the program refuses. */
export type Command = CommandLine &
  (
    | { readonly run: (call: Call) => Promise<Answer>; readonly print?: undefined }
    | { readonly print: (parameters: readonly string[]) => string }
  );

/** The program has answered, but has not done what was asked. */
export class RefusedError extends Error {
  readonly answer: unknown;
  constructor(message: string, answer?: unknown) {
    super(message);
    this.answer = answer;
  }
}

/** The command was written wrongly. */
export class UsageError extends Error {}

/** Takes an answer only when it tells of success. */
export function demand<Result extends { readonly success: boolean }>(
  answer: Result,
): Extract<Result, { readonly success: true }> {
  const { success, error, message } = answer as Result & { readonly error?: string; readonly message?: string };
  if (!success) throw new RefusedError(error ?? message ?? 'Quillkite refused', answer);
  return answer as Extract<Result, { readonly success: true }>;
}
