import type { Command, Option, Parameter } from '#cli/command.ts';
import { commandGroups, commonOptions } from '#cli/commands.ts';

const toColumns = (rows: readonly (readonly [string, string])[]) => {
  const width = Math.max(...rows.map(([name]) => name.length));
  return rows.map(([name, text]) => `  ${name.padEnd(width)}  ${text}`).join('\n');
};

function describeParameter({ name, isOptional, isList }: Parameter): string {
  const text = isList ? `${name}...` : name;
  return isOptional ? `[${text}]` : `<${text}>`;
}

const describeUse = ({ name, parameters = [] }: Command) => [name, ...parameters.map(describeParameter)].join(' ');

const listOptions = (options: Readonly<Record<string, Option>>) =>
  toColumns(
    Object.entries(options).map(([name, { value, hint }]) => [value ? `--${name} <${value}>` : `--${name}`, hint]),
  );

export const overview = `Works with the documents and integrations of the Quillkite that runs on this computer.

Usage: quillkite <command> [options]

${Object.entries(commandGroups)
  .map(
    ([title, commands]) => `${title}\n${toColumns(commands.map((command) => [describeUse(command), command.summary]))}`,
  )
  .join('\n\n')}

Options of every command
${listOptions(commonOptions)}

Exit codes: 0 done, 1 refused or failed, 2 not understood, 3 Quillkite does not run
`;

export const explain = (command: Command) => `${command.summary}.

Usage: quillkite ${describeUse(command)} [options]

${listOptions({ ...command.options, ...commonOptions })}
`;
