import { spawn } from 'node:child_process';
import { renameSync, rmSync } from 'node:fs';
import path from 'node:path';

export interface Exchange {
  program: string;
  /** Takes the place of the folder `program`; lies on the same disk. */
  next: string;
}

interface AfterExit {
  exchange?: Exchange | undefined;
  /** Runs last, in the new program if there is one. */
  command?: readonly string[] | undefined;
}

/** Gives up waiting after a minute. */
const unixScript = `
pid=$1 old=$2 tries=0
shift 2
while kill -0 "$pid" 2>/dev/null && [ $tries -lt 3000 ]; do sleep 0.02; tries=$((tries + 1)); done
if [ -n "$old" ]; then rm -rf "$old" & fi
if [ $# -gt 0 ]; then exec "$@"; fi`;

/** Only here a program cannot be moved while it runs. If the new folder cannot take the place, the old one returns. */
const windowsScript = String.raw`
$work = $env:AFTER_EXIT | ConvertFrom-Json
Remove-Item Env:AFTER_EXIT
Wait-Process -Id $work.pid -Timeout 60 -ErrorAction SilentlyContinue
try {
  if ($work.exchange) {
    $program = $work.exchange.program
    Move-Item -LiteralPath $program -Destination ($program + '.old') -ErrorAction Stop
    try {
      Move-Item -LiteralPath $work.exchange.next -Destination $program -ErrorAction Stop
      Remove-Item -LiteralPath ($program + '.old') -Recurse -Force
    } catch { Move-Item -LiteralPath ($program + '.old') -Destination $program }
  }
} finally {
  if ($work.command.Count -gt 0) {
    $parameters = $work.command | Select-Object -Skip 1 | ForEach-Object {
      '"' + ($_ -replace '(\\*)"', '$1$1\"' -replace '(\\+)$', '$1$1') + '"'
    }
    Start-Process -FilePath $work.command[0] -ArgumentList $parameters
  }
}`;

/** For the last moment of a program: another process goes on with the work once the given one has ended. */
export function runAfterExit(pid: number, { exchange, command = [] }: AfterExit): void {
  if (!exchange && command.length === 0) return;
  // A folder in which a process works cannot be moved on every system.
  const options = { cwd: exchange && path.dirname(exchange.program), detached: true, stdio: 'ignore' } as const;
  const helper =
    process.platform === 'win32'
      ? spawn('powershell.exe', ['-NoProfile', '-Command', windowsScript], {
          ...options,
          env: { ...process.env, AFTER_EXIT: JSON.stringify({ pid, exchange, command }) },
        })
      : spawn(
          '/bin/sh',
          ['-c', unixScript, 'after-exit', String(pid), exchange ? exchangeFolders(exchange) : '', ...command],
          options,
        );
  helper.unref();
}

/** Gives what is left to remove. A later start finds either the old program or the new one, whenever it comes. */
function exchangeFolders({ program, next }: Exchange): string {
  const old = `${program}.old`;
  try {
    rmSync(old, { recursive: true, force: true });
    renameSync(program, old);
    try {
      renameSync(next, program);
    } catch (error) {
      renameSync(old, program);
      throw error;
    }
  } catch (error) {
    console.error(`The update could not take the program's place. ${String(error)}`);
    return '';
  }
  return old;
}
