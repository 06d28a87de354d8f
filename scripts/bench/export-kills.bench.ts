/*
 * Checks that documents survive repeated kills during an export to a folder and a webhook. Each
 * round starts the program, begins both exports, waits for something new to arrive and kills the
 * process up to half a second later. After the rounds both exports run once more undisturbed, and
 * the files and received texts are counted.
 */
import { readdir } from 'node:fs/promises';
import { setTimeout as sleep } from 'node:timers/promises';
import { prepareFolderExport } from '#e2e/folder-export.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';
import { startExportServices } from '#services/export-services/start-export-services.ts';

const documentCount = 200;
const roundCount = Number(process.env['ROUNDS'] ?? 50);
/** From the first document of a round on. */
const longestRoundMs = 500;
/**
 * Ends the wait in rounds where nothing is left to send.
 */
const patienceMs = 20_000;

/** Kills the program while it sends documents to a folder and to a webhook, which nobody can ask what it has got. */
const scenario: Scenario = {
  runs: 1,
  async measure() {
    await using device = await prepareFolderExport(documentCount);
    const services = await startExportServices();
    const webhookId = await device.addWebhook(`${services.url}/webhook`);
    // Files and webhook documents are added up, so the first arrival at either place starts the
    // countdown to the kill.
    const countArrived = async () => (await readdir(device.folder)).length + services.received.length;
    for (let round = 1; round <= roundCount; round++) {
      const { app, exportAll } = await device.launch();
      const before = await countArrived();
      // Without an ID the export goes to the folder. The kill may make both fail, which allSettled
      // accepts.
      const exports = Promise.allSettled([exportAll(), exportAll(webhookId)]);
      const end = Date.now() + patienceMs;
      while ((await countArrived()) === before && Date.now() < end) await sleep(10);
      await sleep(Math.random() * longestRoundMs);
      if (app.processId !== undefined) process.kill(app.processId, 'SIGKILL');
      // Waits until both calls have noticed the end of the program, so that none is open when the
      // next round starts.
      await exports;
      await app.quit();
      console.log(`round ${round}: ${await countArrived()} documents have arrived`);
    }

    const { app, exportAll } = await device.launch();
    // The first of the two calls that complete what the kills left undone. A failure here is no
    // longer caught and fails the bench.
    await exportAll();
    const result = await exportAll(webhookId);
    await app.quit();
    services.close();
    const files = await readdir(device.folder);
    const received = services.received.map(({ file }) => file?.text);
    // The file count is off in either direction: 198 files give 2, and 201 give 1.
    return [
      { name: 'files missing or doubled', unit: '', value: Math.abs(documentCount - files.length), limit: '0' },
      { name: 'documents twice at the webhook', unit: '', value: received.length - new Set(received).size, limit: '0' },
      { name: 'missing there without a word', unit: '', value: device.countLost(received, result), limit: '0' },
      { name: 'left to the user to decide', unit: '', value: result.failed },
    ];
  },
};
export default scenario;
