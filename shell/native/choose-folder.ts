import { homedir } from 'node:os';
import { type CommandResult, runCommand, runPowerShell } from '#shell/native/run-command.ts';

export interface FolderQuestion {
  title: string;
  /** Text of the button that takes the folder, where the system lets us choose it. */
  button: string;
}

type FolderAnswer = { folder: string | undefined } | 'no-dialog';

/** Asks with the system's own dialog. Linux has one only where zenity or kdialog is installed. */
export async function chooseFolder({ title }: FolderQuestion): Promise<FolderAnswer> {
  if (process.platform === 'darwin') {
    const script = `on run {question}\nPOSIX path of (choose folder with prompt question)\nend run`;
    return toAnswer(await runCommand('osascript', ['-e', script, title]));
  }
  if (process.platform === 'win32') return toAnswer(await runPowerShell(windowsScript, title));

  // Without a place to begin, the dialog takes nothing until the user has clicked a folder.
  const zenity = ['--file-selection', '--directory', `--title=${title}`, `--filename=${homedir()}/`];
  const result = await runCommand('zenity', zenity);
  if (result.exitCode !== undefined) return toAnswer(result);
  return toAnswer(await runCommand('kdialog', ['--title', title, '--getexistingdirectory']));
}

const windowsScript = `
Add-Type -AssemblyName System.Windows.Forms
[Console]::OutputEncoding = [Text.Encoding]::UTF8
$dialog = New-Object System.Windows.Forms.FolderBrowserDialog
$dialog.Description = ($input | Out-String).Trim()
if ($dialog.ShowDialog() -eq 'OK') { $dialog.SelectedPath }`;

function toAnswer({ exitCode, output }: CommandResult): FolderAnswer {
  if (exitCode === undefined) return 'no-dialog';
  // Only the line's end goes: names of folders may begin or end with a space.
  return { folder: output.replace(/\r?\n$/, '') || undefined };
}
