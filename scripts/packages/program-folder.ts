import { cpSync, existsSync, mkdirSync, readdirSync, renameSync } from 'node:fs';
import path from 'node:path';
import { write } from '#scripts/packages/files.ts';
import { addNode, isWindows, type Target } from '#scripts/packages/node-runtime.ts';
import { version, workFolder } from '#scripts/packages/release.ts';
import { addWindowsLauncher } from '#scripts/packages/windows.ts';

/**
 * Starts the program with the Node beside it. The folder of an AppImage goes away with the program, so links and
 * updates must start the AppImage itself. With the switch it runs a script instead, as the command for terminals does.
 */
const launcher = `#!/bin/sh
program=$(dirname "$(readlink -f "$0")")
if [ "$QUILLKITE_RUN_SCRIPT" = 1 ]; then
  unset QUILLKITE_RUN_SCRIPT
  exec "$program/node" "$@"
fi
PROGRAM_LAUNCHER=$program/quillkite
if [ "$APPDIR" = "$program" ]; then PROGRAM_LAUNCHER=$APPIMAGE; fi
export PROGRAM_LAUNCHER
exec "$program/node" "$program/main/index.js" "$@"
`;

/** Becomes the command `quillkite` in terminals. */
const command = `#!/bin/sh
here=$(dirname "$(readlink -f "$0")")
exec "$here/../../node" "$here/client.mjs" "$@"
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
  if (isWindows(target)) addWindowsLauncher(program);
  else {
    write(path.join(program, 'quillkite'), launcher, 0o755);
    write(path.join(program, 'resources', 'cli', 'quillkite'), command, 0o755);
  }
  return program;
}
