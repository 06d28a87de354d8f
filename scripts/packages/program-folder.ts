import { cpSync, existsSync, mkdirSync, readdirSync, renameSync, rmSync } from 'node:fs';
import path from 'node:path';
import { copy, write } from '#scripts/packages/files.ts';
import { addNode, isWindows, type Target } from '#scripts/packages/node-runtime.ts';
import { version, workFolder } from '#scripts/packages/release.ts';
import { addWindowsLauncher } from '#scripts/packages/windows.ts';
import { fileList, versionPrefix } from '#shell/native/program-versions.ts';

/**
 * Starts the program with the Node that it brings. The folder of an AppImage goes away with the program, so links and
 * updates must start the AppImage itself. With the switch it runs a script instead, as the command for terminals does.
 */
const createLauncher = (program: string) => `#!/bin/sh
folder=$(dirname "$(readlink -f "$0")")
program=${program}
if [ "$QUILLKITE_RUN_SCRIPT" = 1 ]; then
  unset QUILLKITE_RUN_SCRIPT
  exec "$program/node" "$@"
fi
PROGRAM_LAUNCHER=$folder/quillkite
if [ "$APPDIR" = "$folder" ]; then PROGRAM_LAUNCHER=$APPIMAGE
else
  # Compiled scripts are kept there by their place, which an AppImage changes with each start.
  export NODE_COMPILE_CACHE="\${XDG_CACHE_HOME:-$HOME/.cache}/quillkite/scripts/${version}"
fi
export PROGRAM_LAUNCHER
exec "$program/node" "$program/main/index.js" "$@"
`;

/** Becomes the command `quillkite` in terminals. */
const createCommand = (program: string) => `#!/bin/sh
folder=$(dirname "$(dirname "$(dirname "$(readlink -f "$0")")")")
program=${program}
exec "$program/node" "$program/resources/cli/client.mjs" "$@"
`;

/** The built program with a Node of its own: runs on a computer that has neither Node nor our sources. */
export function assembleProgram(target: Target): string {
  const program = path.join(workFolder, target, 'quillkite');
  cpSync('dist', program, { recursive: true, filter: (file) => !file.endsWith('.map') });
  mkdirSync(path.join(program, 'licenses'));
  for (const part of readdirSync('dist')) {
    const list = path.join(program, part, 'licenses.md');
    if (existsSync(list)) renameSync(list, path.join(program, 'licenses', `${part}.md`));
  }
  // Without the type Node reads each file twice, to find out which kind it is. By the version a running program sees
  // that another one has taken its place.
  write(path.join(program, 'package.json'), `${JSON.stringify({ type: 'module', version })}\n`);
  addNode(target, program);
  if (!isWindows(target)) addLaunchers(program);
  return program;
}

const [launcherFile, commandFile] = ['quillkite', 'resources/cli/quillkite'];

/** Two scripts that find the program in the shell's variable `folder`, where they lie. */
function addLaunchers(folder: string, program = '$folder'): void {
  write(path.join(folder, launcherFile), createLauncher(program), 0o755);
  write(path.join(folder, commandFile), createCommand(program), 0o755);
}

/**
 * The form of a program that replaces itself: newer versions come beside this one, and only what starts them is
 * replaced. Takes the program's files from where they lie.
 */
export function assembleFolder(target: Target, program: string, folder: string): void {
  const versionFolder = `${versionPrefix}${version}`;
  const inner = path.join(folder, versionFolder);
  mkdirSync(folder, { recursive: true });
  renameSync(program, inner);
  // Others take their place, where they outlast this version.
  for (const file of [launcherFile, commandFile]) rmSync(path.join(inner, file), { force: true });
  const files = readdirSync(inner, { recursive: true, withFileTypes: true })
    .filter((entry) => !entry.isDirectory())
    .map((entry) => path.relative(inner, path.join(entry.parentPath, entry.name)));
  write(path.join(inner, fileList), files.map((file) => `${file}\n`).join(''));
  copy(path.join(inner, 'package.json'), path.join(folder, 'package.json'));
  if (isWindows(target)) addWindowsLauncher(folder, versionFolder);
  else addLaunchers(folder, `$folder/${versionFolder}`);
}
