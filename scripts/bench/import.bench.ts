/*
 * Measures how fast dropped PDF files become documents, first a single one and then a hundred at
 * once, with the longest pause and the peak memory of the main process. The invoices are copied to
 * a temporary folder, and a reporter loaded into the program supplies the figures over HTTP. This
 * process records its own delays during the large import, to tell pauses of the machine from those
 * of the program.
 */
import { copyFile, mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { monitorEventLoopDelay } from 'node:perf_hooks';
import { pathToFileURL } from 'node:url';
import { dragFiles } from '#e2e/drop-files.ts';
import { launchApp } from '#e2e/launch-app.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const documentCount = 100;

/** Invoices of one page with a letterhead, about 40 kB each. */
const copyInvoices = (folder: string) =>
  Promise.all(
    Array.from({ length: documentCount }, async (_, index) => {
      const file = path.join(folder, `${index}.pdf`);
      // Eight templates are used in turn: file 10 is a copy of invoice 2. The contents repeat, but
      // the paths differ.
      await copyFile(`e2e/invoices/invoice-${index % 8}.pdf`, file);
      return file;
    }),
  );

const scenario: Scenario = {
  runs: 3,
  async measure() {
    const folder = await mkdtemp(path.join(tmpdir(), 'import-'));
    const files = await copyInvoices(folder);
    const portFile = path.join(folder, 'port');
    const reporter = pathToFileURL(path.resolve('scripts/bench/report-pauses.mjs')).href;
    // Disposed of when measure ends, also when a step fails.
    await using app = await launchApp({
      env: { NODE_OPTIONS: `--import=${reporter}`, REPORT_PAUSES_PORT_FILE: portFile },
    });
    const { page } = app;
    const report = async () => {
      const { port } = JSON.parse(await readFile(portFile, 'utf8')) as { port: number };
      const response = await fetch(`http://127.0.0.1:${port}`);
      return (await response.json()) as { longestPauseMs: number; peakMemoryMb: number };
    };
    const time = async (dropped: string[], end: () => Promise<void>) => {
      // Prepares the drag before the clock starts. The function it returns does the drop itself.
      const drop = await dragFiles(page, dropped);
      const start = performance.now();
      await drop();
      await end();
      return performance.now() - start;
    };

    // Must come before the large drop, as it waits for the first row of a list that is still
    // empty.
    const one = await time(files.slice(0, 1), () => page.getByRole('option').first().waitFor());
    // Called for its effect on the reporter or not at all: the answer is unused, and the figures
    // below come from the later call.
    await report();
    // This process has next to nothing to do: its pauses are those of the machine.
    const ownDelays = monitorEventLoopDelay({ resolution: 5 });
    ownDelays.enable();
    // Contains the first file again, so that the message speaks of all 100 documents.
    const all = await time(files, () =>
      page.getByText(`${documentCount} documents added`).waitFor({ timeout: 300_000 }),
    );
    const { longestPauseMs, peakMemoryMb } = await report();
    // The port file lies in this folder too, so the last report has to be fetched before.
    await rm(folder, { recursive: true });
    return [
      { name: 'an invoice from drop to row', unit: 'ms', value: one, limit: '1 s' },
      { name: `${documentCount} invoices dropped at once`, unit: 'ms', value: all, limit: '40 s' },
      {
        name: 'longest pause of the main process meanwhile',
        unit: 'ms',
        value: longestPauseMs,
        bareValue: ownDelays.max / 1e6,
        limit: '100 ms',
      },
      { name: 'most memory of the main process', unit: 'MB', value: peakMemoryMb, limit: '600 MB' },
    ];
  },
};
export default scenario;
