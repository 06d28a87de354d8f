/*
 * Assembles the program's folder for Linux on x64, starts the app by the launcher in it and reads
 * from /proc which binary the process runs: it has to be the folder's own.
 */
import { mkdirSync, readlinkSync, rmSync } from 'node:fs';
import path from 'node:path';
import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { assembleProgram } from '#scripts/packages/program-folder.ts';
import { workFolder } from '#scripts/packages/release.ts';

test.runIf(process.platform === 'linux' && process.arch === 'x64')('the program’s folder needs no Node', async () => {
  mkdirSync(workFolder, { recursive: true });
  const program = assembleProgram('linux-x64');
  // The block closes the app before its folder is removed.
  {
    await using app = await launchApp({ launcher: path.join(program, 'quillkite') });
    await expect(app.page.getByRole('button', { name: 'Acme' })).toBeVisible();
    expect(readlinkSync(`/proc/${app.processId}/exe`)).toBe(path.join(program, 'node'));
  }
  rmSync(workFolder, { recursive: true });
});
