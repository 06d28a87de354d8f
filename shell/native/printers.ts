import { runCommand, runPowerShell } from '#shell/native/run-command.ts';

/** Names of the printers. A system without a print service has none. */
export async function listPrinters(): Promise<string[]> {
  const { output } =
    process.platform === 'win32' ? await runPowerShell('(Get-Printer).Name') : await runCommand('lpstat', ['-e']);
  return output.split(/\r?\n/).filter((name) => name.trim());
}
