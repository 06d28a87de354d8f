import { RefusedError, UsageError } from '#cli/command.ts';
import { findCommand } from '#cli/commands.ts';
import { cleanText } from '#cli/format.ts';
import { explain, overview } from '#cli/help.ts';
import { readWords } from '#cli/read-words.ts';
import type { ScriptRpcClient } from '#main/rpc/router.ts';

/** Loads what it takes to call the program, which a look into the help does without. */
const connect = async () => (await import('#cli/connect.ts')).connect();

/** By id or name; without either the one that was open last, or the only one. */
async function findOrganization(rpc: ScriptRpcClient, wanted: string | undefined): Promise<string> {
  const { organizations, currentOrgId } = await rpc.dev.listOrganizations();
  const meant = organizations.filter(({ id, name }) =>
    wanted === undefined ? id === currentOrgId : wanted === id || wanted === name,
  );
  const [only, another] = wanted === undefined && meant.length === 0 ? organizations : meant;
  if (only && !another) return only.id;
  if (wanted === undefined) throw new UsageError('Name an organization with --org; see quillkite organizations');
  throw new UsageError(`${only ? 'Several organizations are' : 'No organization is'} called "${wanted}"`);
}

async function run(words: readonly string[]): Promise<string> {
  if (words[0] === '__complete') {
    const { complete } = await import('#cli/complete.ts');
    return complete(words.slice(1), async (organization) => {
      const rpc = await connect();
      return { rpc, findOrgId: () => findOrganization(rpc, organization) };
    });
  }
  const found = findCommand(words);
  if (!found) {
    if (words.length === 0 || words[0] === '--help' || words[0] === 'help') return overview;
    throw new UsageError(`There is no command "${words.join(' ')}"; see quillkite --help`);
  }
  const { command, rest } = found;
  const { options, parameters } = readWords(command, rest);
  if (options['help']) return explain(command);
  if (command.print) return command.print(parameters);
  const rpc = await connect();
  const findOrgId = () => findOrganization(rpc, options['org'] as string | undefined);
  const { data, text } = await command.run({ rpc, findOrgId, parameters, options });
  return `${options['json'] ? JSON.stringify(data, null, 2) : cleanText(text)}\n`;
}

interface Failure extends Error {
  readonly code?: string;
  /** What the program found wrong with the input of a call. */
  readonly data?: { readonly issues?: readonly { readonly path?: readonly unknown[]; readonly message: string }[] };
}

function describe({ message, data, code }: Failure): string {
  if (code === 'ECONNRESET') return 'Quillkite has ended before it had answered';
  const issues = data?.issues?.map((issue) => [issue.path?.join('.'), issue.message].filter(Boolean).join(': '));
  return issues?.join('\n') ?? message;
}

function findExitCode(error: unknown): number {
  if (error instanceof UsageError) return 2;
  return (error as Error).name === 'NotRunningError' ? 3 : 1;
}

process.stdout.on('error', ({ code, message }: NodeJS.ErrnoException) => {
  // Whoever reads only the beginning of a list has closed the other end.
  if (code === 'EPIPE') process.exit();
  console.error(`The answer could not be written: ${message}`);
  process.exit(1);
});
const words = process.argv.slice(2);
run(words).then(
  (text) => process.stdout.write(text),
  (error: Failure) => {
    process.exitCode = findExitCode(error);
    const message = describe(error);
    const answer = error instanceof RefusedError ? error.answer : undefined;
    if (words.includes('--json')) console.log(JSON.stringify(answer ?? { success: false, error: message }, null, 2));
    else console.error(cleanText(message));
  },
);
