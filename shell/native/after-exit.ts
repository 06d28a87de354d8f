import { spawn } from 'node:child_process';

/** Gives up waiting after a minute. */
const unixScript = `
pid=$1 tries=0
shift
while kill -0 "$pid" 2>/dev/null && [ $tries -lt 3000 ]; do sleep 0.02; tries=$((tries + 1)); done
exec "$@"`;

const windowsScript = String.raw`
$work = $env:AFTER_EXIT | ConvertFrom-Json
Remove-Item Env:AFTER_EXIT
Wait-Process -Id $work.pid -Timeout 60 -ErrorAction SilentlyContinue
$parameters = $work.command | Select-Object -Skip 1 | ForEach-Object {
  '"' + ($_ -replace '(\\*)"', '$1$1\"' -replace '(\\+)$', '$1$1') + '"'
}
if ($parameters) { Start-Process -FilePath $work.command[0] -ArgumentList $parameters }
else { Start-Process -FilePath $work.command[0] }`;

/** For the last moment of a program: another process starts the command once the given one has ended. */
export function runAfterExit(pid: number, command: readonly string[]): void {
  const options = { detached: true, stdio: 'ignore' } as const;
  const helper =
    process.platform === 'win32'
      ? spawn('powershell.exe', ['-NoProfile', '-Command', windowsScript], {
          ...options,
          env: { ...process.env, AFTER_EXIT: JSON.stringify({ pid, command }) },
        })
      : spawn('/bin/sh', ['-c', unixScript, 'after-exit', String(pid), ...command], options);
  helper.unref();
}
