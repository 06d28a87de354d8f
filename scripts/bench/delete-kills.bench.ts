import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { expect } from '#e2e/expect.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { launchAs } from '#scripts/bench/killed-program.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const documentCount = 3000;
const roundCount = 30;
/** Longer than it takes to move them all: the end comes at any moment of it. */
const moveMs = 1500;
const arrivalLimitMs = 120_000;

type Sync = Awaited<ReturnType<typeof startTestSync>>;

function addDocuments({ organization, group }: Sync): void {
  for (let index = 0; index < documentCount; index++) {
    const fields = { _id: `local||${index}`, type: 'other', provider: 'local', date: new Date() } as const;
    organization.invoices.$jazz.raw.set(fields._id, OtherDocument.create(fields, group).$jazz.id);
  }
}

/** How many documents the server has where they belong, and how many elsewhere too, or only there. */
function count({ organization }: Sync, to: 'invoices' | 'deletedDocuments') {
  const from = to === 'invoices' ? 'deletedDocuments' : 'invoices';
  return { there: organization[to].$jazz.raw.keys().length, elsewhere: organization[from].$jazz.raw.keys().length };
}

/** Moves all documents to the trash and back while the program quits or is killed, with and without a connection. */
const scenario: Scenario = {
  runs: 1,
  async measure() {
    const userData = await mkdtemp(path.join(tmpdir(), 'delete-kills-'));
    const sync = await startTestSync();
    addDocuments(sync);
    await sync.owner.account.$jazz.waitForAllCoValuesSync();
    let broken = 0;
    let unmoved = 0;
    let to = 'deletedDocuments' as 'deletedDocuments' | 'invoices';
    for (let round = 1; round <= roundCount; round++) {
      const isKilled = round % 3 === 0;
      const isAway = round % 4 < 2;
      const app = await launchAs(sync, sync.owner, userData);
      const { page } = app;
      await page.waitForURL(/#\/org/);
      if (to === 'invoices') await page.getByRole('button', { name: 'Recently Deleted' }).click();
      await page.getByRole('option').first().waitFor();
      const selected = page
        .getByText(new RegExp(`(${documentCount}|${documentCount.toLocaleString('en')}) (documents )?selected`))
        .first();
      await expect(async () => {
        await page.keyboard.press('Control+a');
        await expect(selected).toBeVisible({ timeout: 500 });
      }).toPass({ timeout: 300_000 });
      const reconnect = isAway ? await sync.interrupt() : undefined;
      if (to === 'invoices') await page.getByRole('button', { name: 'Restore' }).click();
      else await page.keyboard.press('Control+Backspace');
      await selected.waitFor({ state: 'hidden' });
      const pauseMs = Math.random() * moveMs;
      await sleep(pauseMs);
      if (isKilled && app.processId !== undefined) process.kill(app.processId, 'SIGKILL');
      await app.quit();
      await reconnect?.();

      const later = await launchAs(sync, sync.owner, userData);
      const end = Date.now() + arrivalLimitMs;
      const isWhole = ({ there, elsewhere }: ReturnType<typeof count>) => there === documentCount && elsewhere === 0;
      let last = count(sync, to);
      while (!isWhole(last) && Date.now() < end) {
        await sleep(250);
        last = count(sync, to);
      }
      await later.quit();
      console.log(round, to, { isKilled, isAway, pauseMs: Math.round(pauseMs), ...last });
      // A program that is killed in the same instant has not begun.
      if (isWhole(last)) to = to === 'invoices' ? 'deletedDocuments' : 'invoices';
      else if (isKilled && last.there === 0 && last.elsewhere === documentCount) unmoved++;
      else broken++;
      if (broken > 0) break;
    }
    await sync.close();
    await rm(userData, { recursive: true, force: true, maxRetries: 5 });
    return [
      { name: 'rounds that left some behind', unit: '', value: broken, limit: '0' },
      { name: 'killed before anything was moved', unit: '', value: unmoved },
    ];
  },
};
export default scenario;
