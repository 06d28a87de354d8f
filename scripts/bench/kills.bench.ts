import { EventEmitter, once } from 'node:events';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { startTestSync, type TestMember } from '#main/data/test-sync.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';
import { launchAs, receiveTexts } from '#scripts/bench/killed-program.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const roundCount = 100;
const documentsPerRound = 8;
/** About what one import takes: the kill comes at any moment of it. */
const importMs = 300;
const arrivalLimitMs = 60_000;

type Sync = Awaited<ReturnType<typeof startTestSync>>;

/** Imports documents until the program is killed. Gives the texts of those that it reported as stored. */
async function importAndKill(sync: Sync, person: TestMember, userData: string, round: number): Promise<string[]> {
  const app = await launchAs(sync, person, userData).catch((error: unknown) => {
    console.log(`round ${round}: the program did not start in time`, error);
  });
  if (!app) return [];
  await app.page.waitForURL(/#\/org/); // signed in
  const script = await connectAsScript(userData);
  const organizationId = sync.organization.$jazz.id;
  const reported: string[] = [];
  const survivors = Math.floor(Math.random() * documentsPerRound);
  const killing = new EventEmitter();
  const importOne = async (index: number) => {
    const text = `${path.basename(userData)}-${round}-${index}`;
    const filepath = path.join(userData, `${index}.pdf`);
    await writeFile(filepath, makePdf({ text }));
    await script.app.addLocalInvoice({ filepath, organizationId });
    reported.push(text);
    if (reported.length > survivors) killing.emit('due');
  };
  const imports = Promise.allSettled(Array.from({ length: documentsPerRound }, (_, index) => importOne(index)));
  await Promise.race([imports, once(killing, 'due')]);
  await sleep(Math.random() * importMs);
  if (app.processId !== undefined) process.kill(app.processId, 'SIGKILL');
  await imports;
  await app.quit();
  return reported;
}

/** Two people import documents while their programs are killed and the sync server comes and goes. */
const scenario: Scenario = {
  runs: 1,
  async measure() {
    const folder = await mkdtemp(path.join(tmpdir(), 'kills-'));
    const sync = await startTestSync();
    const people = [sync.owner, sync.member].map((person, index) => ({
      person,
      userData: path.join(folder, `${index}`),
    }));
    const reported: string[] = [];
    let reconnect: (() => Promise<void>) | undefined;
    for (let round = 1; round <= roundCount; round++) {
      // Every fourth round the server goes away in the middle of it, and stays away for all of the next one.
      const interruption = round % 4 === 2 ? sleep(3000).then(() => sync.interrupt()) : undefined;
      const texts = await Promise.all(people.map((each) => importAndKill(sync, each.person, each.userData, round)));
      reported.push(...texts.flat());
      if (round % 4 === 3) await reconnect?.();
      reconnect = await interruption;
      console.log(`round ${round}: ${reported.length} documents reported as stored`);
    }

    // What was not sent before the last kill is sent now.
    const apps = await Promise.all(people.map((each) => launchAs(sync, each.person, each.userData)));
    let received: string[] = [];
    const isMissing = (text: string) => !received.includes(text);
    const end = Date.now() + arrivalLimitMs;
    do received = await receiveTexts(sync, 'invoices');
    while (reported.some(isMissing) && Date.now() < end);
    await Promise.all(apps.map((app) => app.quit()));
    await sync.close();
    const missing = reported.filter(isMissing);
    if (missing.length > 0) console.log(`Missing or incomplete: ${missing.join(', ')}. See ${folder}`);
    else await rm(folder, { recursive: true, force: true });

    return [
      { name: 'documents reported as stored', unit: '', value: reported.length },
      { name: 'of them missing or incomplete', unit: '', value: missing.length, limit: '0' },
      { name: 'of them doubled', unit: '', value: received.length - new Set(received).size, limit: '0' },
    ];
  },
};
export default scenario;
