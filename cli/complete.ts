import type { Option, ParameterKind } from '#cli/command.ts';
import { commands, commonOptions, findCommand } from '#cli/commands.ts';
import type { ScriptRpcClient } from '#main/rpc/router.ts';

interface Candidate {
  readonly value: string;
  readonly description: string | undefined;
}

interface Program {
  readonly rpc: ScriptRpcClient;
  readonly findOrgId: () => Promise<string>;
}

/** Asks the program, which must run for that, and only for that. */
async function findValues(kind: ParameterKind, typed: string, connect: Connect): Promise<Candidate[]> {
  if (kind === 'file' || kind === 'text') return [];
  const { rpc, findOrgId } = await connect();
  switch (kind) {
    case 'organization': {
      const { organizations } = await rpc.dev.listOrganizations();
      return organizations.map(({ id, name }) => ({ value: id, description: name }));
    }
    case 'service': {
      const { plugins } = await rpc.dev.listPlugins();
      return plugins.map(({ id, name }) => ({ value: id, description: name }));
    }
    case 'integration': {
      const { instances } = await rpc.dev.listInstances({ orgId: await findOrgId() });
      return instances.map(({ id, name }) => ({ value: id, description: name }));
    }
    case 'document':
    case 'trashed document': {
      const collection = kind === 'document' ? undefined : 'deletedDocuments';
      const answer = await rpc.dev.searchDocuments({ orgId: await findOrgId(), query: typed, collection });
      if (!answer.success) return [];
      // People know the number. The id of the record is needed only where there is none.
      return answer.documents.map(({ id, invoiceId, vendor }) => ({ value: invoiceId ?? id, description: vendor }));
    }
  }
}

type Connect = () => Promise<Program>;

const isSwitch = (option: Option | undefined) => option?.value === undefined;

/** What could stand in the place of the last word: lines of a value, a tab and what it is. */
export async function complete(
  words: readonly string[],
  connect: (organization: string | undefined) => Promise<Program>,
): Promise<string> {
  const typed = words.at(-1) ?? '';
  const before = words.slice(0, -1);
  const organization = before.includes('--org') ? before[before.indexOf('--org') + 1] : undefined;
  const candidates = await findCandidates(before, typed, () => connect(organization));
  const fitting = candidates.filter(({ value }) => value.startsWith(typed));
  const named = candidates.filter(({ description = '' }) => description.toLowerCase().startsWith(typed.toLowerCase()));
  // Somebody who has typed the beginning of a name gets the id, as long as that is clear.
  const offered = fitting.length === 0 && named.length === 1 ? named : fitting;
  return offered
    .map(({ value, description = '' }) => `${value}\t${description.replaceAll(/\p{Cc}/gu, ' ')}\n`)
    .join('');
}

async function findCandidates(
  before: readonly string[],
  typed: string,
  connect: Connect,
): Promise<readonly Candidate[]> {
  const found = findCommand(before);
  if (!found) return findCommandWords(before);
  const { command, rest } = found;
  const options: Readonly<Record<string, Option>> = { ...command.options, ...commonOptions };

  const last = rest.at(-1) ?? '';
  const open = last.startsWith('--') ? options[last.slice(2)] : undefined;
  if (open && !isSwitch(open)) {
    if (open.choices) return open.choices.map((value) => ({ value, description: undefined }));
    return findValues(open.kind ?? 'text', typed, connect);
  }
  if (typed.startsWith('-')) {
    const unused = Object.entries(options).filter(
      ([name, { isList }]) => isList === true || !rest.includes(`--${name}`),
    );
    return unused.map(([name, { hint }]) => ({ value: `--${name}`, description: hint }));
  }
  const isValue = (word: string, index: number) => {
    const previous = rest[index - 1] ?? '';
    return !word.startsWith('--') && (!previous.startsWith('--') || isSwitch(options[previous.slice(2)]));
  };
  const { parameters = [] } = command;
  const position = rest.filter(isValue).length;
  const parameter = parameters[position] ?? parameters.at(-1);
  if (!parameter || (position >= parameters.length && !parameter.isList)) return [];
  if (parameter.choices) return parameter.choices.map((value) => ({ value, description: undefined }));
  return findValues(parameter.kind, typed, connect);
}

function findCommandWords(before: readonly string[]): Candidate[] {
  const following = commands.filter(({ name }) => before.every((word, index) => name.split(' ')[index] === word));
  const words = new Map(
    following.map(({ name, summary }) => {
      const [word = '', ...rest] = name.split(' ').slice(before.length);
      return [word, rest.length === 0 ? summary : ''];
    }),
  );
  return Array.from(words, ([value, description]) => ({ value, description }));
}
