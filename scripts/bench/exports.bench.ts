/*
 * Measures what it costs to export 200 documents, by a sync to a folder and by hand through the
 * save dialog, and how long the main process stalls during the sync. A reporter loaded into the
 * program answers over HTTP with the longest pause. Writing bare files of the same number to the
 * same disk area gives a value to compare with.
 */
import { mkdtemp, open, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { monitorEventLoopDelay } from 'node:perf_hooks';
import { pathToFileURL } from 'node:url';
import { prepareFolderExport } from '#e2e/folder-export.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const documentCount = 200;
/** What a sync waits after each document in a folder. */
const pauseMs = 50;

/** As safely as the program does: what it says to be there outlives a power cut. */
async function writeBareFiles(folder: string): Promise<number> {
  const start = performance.now();
  for (let index = 0; index < documentCount; index++) {
    // One draft name is enough, as the rename frees it for the next document.
    const draft = path.join(folder, 'draft');
    const file = await open(draft, 'w');
    await file.writeFile(`PDF of R-${index}`);
    // The content must be on the disk before the rename, or a power cut could leave a file with
    // its final name but without its content.
    await file.sync();
    await file.close();
    await rename(draft, path.join(folder, String(index)));
  }
  return (performance.now() - start) / documentCount;
}

const scenario: Scenario = {
  runs: 3,
  async measure() {
    const folder = await mkdtemp(path.join(tmpdir(), 'exports-'));
    await using device = await prepareFolderExport(documentCount);
    const portFile = path.join(folder, 'port');
    // The import option takes a URL. The path is resolved from the working directory, so the bench
    // has to start at the root of the repository.
    const reporter = pathToFileURL(path.resolve('scripts/bench/report-pauses.mjs')).href;
    const { app, exportAll } = await device.launch({
      NODE_OPTIONS: `--import=${reporter}`,
      REPORT_PAUSES_PORT_FILE: portFile,
    });
    // The reporter leaves its port in this file, so it can be read only after the launch.
    const { port } = JSON.parse(await readFile(portFile, 'utf8')) as { port: number };
    const report = async () => (await (await fetch(`http://127.0.0.1:${port}`)).json()) as { longestPauseMs: number };

    // This answer is dropped. The figure that counts comes from the second call, after the export.
    await report();
    // This process only waits: its pauses are those of the machine.
    const ownDelays = monitorEventLoopDelay({ resolution: 5 });
    // The histogram is in nanoseconds, hence the division by 1e6 in the result.
    ownDelays.enable();
    const start = performance.now();
    await exportAll();
    // Taken before the report is fetched, so that the request does not count. With 14,000 ms for
    // 200 documents, 70 ms each, 20 ms remain without the pause.
    const elapsed = performance.now() - start;
    const { longestPauseMs } = await report();
    const bareValue = await writeBareFiles(folder);

    // In place of the system's dialog.
    const dialog = path.join(app.userData, 'bin/zenity');
    // Answers at once with a path in the temporary folder, so no time for a user's choice gets
    // into the measurement. The mode makes the script executable.
    await writeFile(dialog, `#!/bin/sh\necho '${folder}/saved'\n`, { mode: 0o755 });
    await app.page.getByRole('button', { name: 'Export', exact: true }).first().click();
    // Looked up inside the dialog, because the button that opened it has the same name.
    const save = app.page.getByRole('dialog').getByRole('button', { name: 'Export', exact: true });
    const saveStart = performance.now();
    await save.click();
    await app.page.getByText(`Exported ${documentCount} PDFs`).waitFor({ timeout: 120_000 });
    const saved = performance.now() - saveStart;
    await app.quit();
    await rm(folder, { recursive: true });
    return [
      {
        name: 'a document to a folder, without the pause',
        unit: 'ms',
        value: elapsed / documentCount - pauseMs,
        bareValue,
        limit: '20 ms',
      },
      {
        name: 'a document saved by hand',
        unit: 'ms',
        value: saved / documentCount,
        bareValue,
        limit: '30 ms',
      },
      {
        name: 'longest pause of the main process meanwhile',
        unit: 'ms',
        value: longestPauseMs,
        bareValue: ownDelays.max / 1e6,
        limit: '100 ms',
      },
    ];
  },
};
export default scenario;
