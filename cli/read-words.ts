import { parseArgs } from 'node:util';
import { type Command, type Option, type OptionValue, UsageError } from '#cli/command.ts';
import { commonOptions } from '#cli/commands.ts';

interface Wishes {
  readonly parameters: readonly string[];
  readonly options: Readonly<Record<string, OptionValue | undefined>>;
}

/** What follows a command. Fails with a `UsageError`. */
export function readWords(command: Command, words: string[]): Wishes {
  const known: Readonly<Record<string, Option>> = { ...command.options, ...commonOptions };
  const { options, parameters } = separate(known, words);
  if (options['help']) return { options, parameters };
  for (const [name, { choices }] of Object.entries(known)) check(`--${name}`, options[name], choices);

  const { parameters: expected = [] } = command;
  for (const [index, { name, choices, isOptional }] of expected.entries()) {
    if (parameters[index] === undefined && !isOptional) throw new UsageError(`<${name}> is missing`);
    check(`<${name}>`, parameters[index], choices);
  }
  const surplus = expected.at(-1)?.isList ? undefined : parameters[expected.length];
  if (surplus !== undefined) throw new UsageError(`"${surplus}" is one word too many`);
  return { options, parameters };
}

function separate(known: Readonly<Record<string, Option>>, args: string[]): Wishes {
  const types = Object.entries(known).map(([name, { value, isList = false }]) => {
    return [
      name,
      { type: value === undefined ? ('boolean' as const) : ('string' as const), multiple: isList },
    ] as const;
  });
  try {
    const { values, positionals } = parseArgs({ args, options: Object.fromEntries(types), allowPositionals: true });
    return { options: values as Wishes['options'], parameters: positionals };
  } catch (error) {
    throw new UsageError((error as Error).message);
  }
}

function check(name: string, value: OptionValue | undefined, choices: readonly string[] | undefined): void {
  if (!choices || value === undefined || choices.includes(String(value))) return;
  throw new UsageError(`${name} must be ${choices.join(', ').replace(/, ([^,]+)$/, ' or $1')}`);
}
