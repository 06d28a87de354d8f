import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright';
import { expect } from '#e2e/expect.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import { loadDocuments } from '#main/data/shared/load-documents.ts';
import { signIn, startTestSync } from '#main/data/test-sync.ts';
import { launchAs } from '#scripts/bench/killed-program.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const documentCount = 3000;
const roundCount = Number(process.env['ROUNDS'] ?? 30);
/** Longer than it takes to move them all: the end comes at any moment of it. */
const moveMs = 1500;
const arrivalLimitMs = 120_000;
/** What a killed program has not begun does not come any more. */
const unbegunLimitMs = 15_000;

type Sync = Awaited<ReturnType<typeof startTestSync>>;
type Place = 'invoices' | 'deletedDocuments' | 'nowhere';

/** Where the documents go one round after the other, and how. */
const moves: readonly { to: Place; begin: (page: Page) => Promise<void> }[] = [
  { to: 'deletedDocuments', begin: (page) => page.keyboard.press('Control+Backspace') },
  { to: 'invoices', begin: (page) => page.getByRole('button', { name: 'Restore' }).click() },
  { to: 'deletedDocuments', begin: (page) => page.keyboard.press('Control+Backspace') },
  {
    to: 'nowhere',
    async begin(page) {
      await page.getByRole('button', { name: 'Delete Permanently' }).click();
      await page.getByRole('button', { name: 'Delete', exact: true }).click();
    },
  },
];

function createDocuments({ group }: Sync): readonly OtherDocument[] {
  return Array.from({ length: documentCount }, (_, index) =>
    OtherDocument.create({ _id: `local||${index}`, type: 'other', provider: 'local', date: new Date() }, group),
  );
}

async function addToOrganization({ organization, owner }: Sync, documents: readonly OtherDocument[]): Promise<void> {
  for (const { _id, $jazz } of documents) {
    $jazz.delete('deletedAt');
    organization.invoices.$jazz.raw.set(_id, $jazz.id);
  }
  await owner.account.$jazz.waitForAllCoValuesSync();
}

/** How many documents the server has where they belong, and how many elsewhere too, or only there. */
function count({ organization }: Sync, to: Place) {
  const places = (['invoices', 'deletedDocuments'] as const).map((name) => {
    return { name, length: organization[name].$jazz.raw.keys().length };
  });
  const elsewhere = places.reduce((sum, { name, length }) => (name === to ? sum : sum + length), 0);
  const there = places.find(({ name }) => name === to)?.length ?? documentCount - elsewhere;
  return { there, elsewhere };
}

/** How many documents expire although they are not in the trash, or lie there for ever. */
async function countMisdated({ server, owner }: Sync, documents: readonly OtherDocument[], to: Place): Promise<number> {
  if (to === 'nowhere') return 0;
  const device = await signIn(server.url, owner.credentials);
  const received = await loadDocuments(
    documents.map(({ $jazz }) => $jazz.id),
    { loadAs: device.account },
  );
  await device.signOut();
  const dated = received.filter(({ deletedAt }) => deletedAt !== undefined).length;
  return to === 'deletedDocuments' ? documentCount - dated : dated;
}

/** Moves all documents to the trash, back and out of it while the program quits or is killed, with and without a connection. */
const scenario: Scenario = {
  runs: 1,
  async measure() {
    const userData = await mkdtemp(path.join(tmpdir(), 'delete-kills-'));
    const sync = await startTestSync();
    const documents = createDocuments(sync);
    await addToOrganization(sync, documents);
    let broken = 0;
    let unmoved = 0;
    let step = 0;
    for (let round = 1; round <= roundCount && broken === 0; round++) {
      const { to, begin } = moves[step % moves.length] as (typeof moves)[number];
      const isKilled = round % 3 !== 1;
      const isAway = round % 4 < 2;
      const app = await launchAs(sync, sync.owner, userData);
      const { page } = app;
      await page.waitForURL(/#\/org/);
      if (to !== 'deletedDocuments') await page.getByRole('button', { name: 'Recently Deleted' }).click();
      await page.getByRole('option').first().waitFor();
      const selected = page
        .getByText(new RegExp(`(${documentCount}|${documentCount.toLocaleString('en')}) (documents )?selected`))
        .first();
      await expect(async () => {
        await page.keyboard.press('Control+a');
        await expect(selected).toBeVisible({ timeout: 500 });
      }).toPass({ timeout: 300_000 });
      const reconnect = isAway ? await sync.interrupt() : undefined;
      await begin(page);
      await selected.waitFor({ state: 'hidden' });
      // Most happens in the first moments.
      const pauseMs = Math.random() ** 2 * moveMs;
      await sleep(pauseMs);
      if (isKilled && app.processId !== undefined) process.kill(app.processId, 'SIGKILL');
      await app.quit();
      await reconnect?.();

      const later = await launchAs(sync, sync.owner, userData);
      const startedAt = Date.now();
      const look = async () => {
        const counted = count(sync, to);
        const isMoved = counted.there === documentCount && counted.elsewhere === 0;
        return { ...counted, misdated: isMoved ? await countMisdated(sync, documents, to) : undefined };
      };
      let last = await look();
      // A program that is killed in the same instant has not begun.
      const isUnbegun = () => isKilled && last.there === 0 && last.elsewhere === documentCount;
      while (last.misdated !== 0 && Date.now() < startedAt + (isUnbegun() ? unbegunLimitMs : arrivalLimitMs)) {
        await sleep(250);
        last = await look();
      }
      await later.quit();
      console.log(`round ${round}: ${JSON.stringify({ to, isKilled, isAway, pauseMs: Math.round(pauseMs), ...last })}`);
      if (last.misdated === 0) {
        if (to === 'nowhere') await addToOrganization(sync, documents);
        step++;
      } else if (isUnbegun()) unmoved++;
      else broken++;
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
