import { mkdtemp, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { openPath } from '#shell/native/open-with-system.ts';
import { runCommand, runPowerShell } from '#shell/native/run-command.ts';

/**
 * Shows a text by the system's own means, for a program that has no window of its own and whose terminal nobody sees.
 * Settles when the user, or `signal`, has closed it.
 */
export async function showMessage(title: string, text: string, signal?: AbortSignal): Promise<void> {
  if (process.platform === 'darwin') {
    const script = 'on run {title, message}\ndisplay alert title message message as critical\nend run';
    await runCommand('osascript', ['-e', script, title, text], '', signal);
  } else if (process.platform === 'win32') {
    const script = `
Add-Type -AssemblyName System.Windows.Forms
[void][System.Windows.Forms.MessageBox]::Show(($input | Out-String).Trim(), '${title.replaceAll("'", "''")}')`;
    await runPowerShell(script, text, signal);
  } else await showOnLinux(title, text, signal);
}

async function showOnLinux(title: string, text: string, signal?: AbortSignal): Promise<void> {
  const dialogs = [
    ['zenity', '--error', '--no-markup', '--width=420', `--title=${title}`, `--text=${text}`],
    ['kdialog', '--title', title, '--error', text],
    ['xmessage', '-center', `${title}\n\n${text}`],
  ] as const;
  for (const [command, ...parameters] of dialogs) {
    const { exitCode } = await runCommand(command, parameters, '', signal);
    if (exitCode !== undefined || signal?.aborted) return;
  }
  // No dialog, but perhaps a text editor.
  const file = path.join(await mkdtemp(path.join(tmpdir(), 'message-')), `${title}.txt`);
  await writeFile(file, `${text}\n`);
  await openPath(file);
}
