import { spawn } from 'node:child_process';
import path from 'node:path';

export interface Exchange {
  /** The process that runs the old program. */
  pid: number;
  program: string;
  /** Takes the program's place; lies on the same disk. */
  next: string;
  /** Command that starts the new program, if wanted. */
  relaunch: string[];
}

/** Gives up waiting after a minute. If the new folder cannot take the place, the old one returns. */
const unixScript = `
pid=$1 program=$2 next=$3 tries=0
shift 3
while kill -0 "$pid" 2>/dev/null && [ $tries -lt 600 ]; do sleep 0.1; tries=$((tries + 1)); done
if mv "$program" "$program.old"; then
  if mv "$next" "$program"; then rm -rf "$program.old"; else mv "$program.old" "$program"; fi
fi
if [ $# -gt 0 ]; then exec "$@"; fi`;

const windowsScript = `
$exchange = $env:PROGRAM_EXCHANGE | ConvertFrom-Json
Wait-Process -Id $exchange.pid -Timeout 60 -ErrorAction SilentlyContinue
$old = $exchange.program + '.old'
try {
  Move-Item -LiteralPath $exchange.program -Destination $old -ErrorAction Stop
  try {
    Move-Item -LiteralPath $exchange.next -Destination $exchange.program -ErrorAction Stop
    Remove-Item -LiteralPath $old -Recurse -Force
  } catch { Move-Item -LiteralPath $old -Destination $exchange.program }
} finally {
  if ($exchange.relaunch.Count -gt 0) {
    $parameters = $exchange.relaunch | Select-Object -Skip 1 | ForEach-Object { '"' + $_ + '"' }
    Start-Process -FilePath $exchange.relaunch[0] -ArgumentList $parameters
  }
}`;

/** Starts a process that replaces the program's folder once it has ended: it cannot be done while it runs. */
export function exchangeProgramAfterExit({ pid, program, next, relaunch }: Exchange): void {
  const options = { cwd: path.dirname(program), detached: true, stdio: 'ignore' } as const;
  const helper =
    process.platform === 'win32'
      ? spawn('powershell.exe', ['-NoProfile', '-Command', windowsScript], {
          ...options,
          env: { ...process.env, PROGRAM_EXCHANGE: JSON.stringify({ pid, program, next, relaunch }) },
        })
      : spawn('/bin/sh', ['-c', unixScript, 'exchange', String(pid), program, next, ...relaunch], options);
  helper.unref();
}
