import { spawn } from 'node:child_process';

export interface CommandResult {
  /** Undefined when the system has no such program. */
  exitCode: number | undefined;
  output: string;
  errors: string;
}

/**
 * Runs a program of the system without a command shell. Secrets belong into `input`: others can read the parameters.
 * `signal` ends it early.
 */
export function runCommand(
  command: string,
  parameters: readonly string[],
  input = '',
  signal?: AbortSignal,
): Promise<CommandResult> {
  return new Promise((resolve) => {
    const child = spawn(command, parameters, { windowsHide: true, signal });
    let output = '';
    let errors = '';
    child.stdout.setEncoding('utf8').on('data', (part: string) => (output += part));
    child.stderr.setEncoding('utf8').on('data', (part: string) => (errors += part));
    child.once('error', (error) => resolve({ exitCode: undefined, output, errors: error.message }));
    child.once('close', (code) => resolve({ exitCode: code ?? 1, output, errors }));
    // A program that reads nothing closes its input.
    child.stdin.on('error', () => undefined).end(input);
  });
}

/** Runs a Windows PowerShell script; `input` arrives there as `$input`. */
export function runPowerShell(script: string, input = '', signal?: AbortSignal): Promise<CommandResult> {
  const parameters = ['-NoProfile', '-NonInteractive', '-STA', '-Command', script];
  return runCommand('powershell.exe', parameters, input, signal);
}
