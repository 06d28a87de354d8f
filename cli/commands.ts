import type { Command, Option } from '#cli/command.ts';
import { debugCommands } from '#cli/commands/debug-commands.ts';
import { documentCommands } from '#cli/commands/document-commands.ts';
import { integrationCommands } from '#cli/commands/integration-commands.ts';
import { completionScripts } from '#cli/completion-scripts.ts';
import { formatTable } from '#cli/format.ts';

const shells = ['bash', 'zsh'] as const;

export const commandGroups: Readonly<Record<string, readonly Command[]>> = {
  Documents: documentCommands,
  Integrations: integrationCommands,
  Debugging: debugCommands,
  Others: [
    {
      name: 'organizations',
      summary: 'Your organizations; * marks the one that is meant when none is named',
      async run({ rpc }) {
        const answer = await rpc.dev.listOrganizations();
        const rows = answer.organizations.map(({ id, name, current }) => [current ? '*' : '', name, id]);
        return {
          data: answer,
          text: formatTable(['', 'NAME', 'ID'], rows, 'You are not signed in, or belong to none'),
        };
      },
    },
    {
      name: 'completion',
      summary: 'What completes commands and ids with Tab: eval "$(quillkite completion bash)"',
      parameters: [{ name: 'shell', kind: 'text', choices: shells }],
      print: ([shell]) => completionScripts[shell === 'zsh' ? 'zsh' : 'bash'],
    },
  ],
};

export const commands = Object.values(commandGroups).flat();

/** Every command has them. */
export const commonOptions: Readonly<Record<string, Option>> = {
  org: {
    value: 'id',
    hint: 'The organization, by its id or name; else the one that was open last',
    kind: 'organization',
  },
  json: { hint: 'Answer in JSON, for scripts' },
  help: { hint: 'Explain the command' },
};

/** The command that the words begin with, and what is left of them. */
export function findCommand(words: readonly string[]): { command: Command; rest: string[] } | undefined {
  const command = commands.find(({ name }) => name.split(' ').every((word, index) => words[index] === word));
  return command && { command, rest: words.slice(command.name.split(' ').length) };
}
