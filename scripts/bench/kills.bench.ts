import { EventEmitter, once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { startReadingService } from '#e2e/reading-service.ts';
import { startTestSync, type TestMember } from '#main/data/test-sync.ts';
import { launchAs } from '#scripts/bench/killed-program.ts';
import { addDocumentsByScript, dropDocuments } from '#scripts/bench/kills/add-documents.ts';
import type { BegunWork, Sync } from '#scripts/bench/kills/begun-work.ts';
import { importStatement } from '#scripts/bench/kills/import-statement.ts';
import type { Figure, Scenario } from '#scripts/bench/scenario.ts';

/** People begin one after the other. */
const works: readonly BegunWork[] = [addDocumentsByScript, dropDocuments, importStatement];

const roundCount = Number(process.env['ROUNDS'] ?? 100);
/** From the first promise on: the program ends at any moment of the work, or soon after. */
const longestWorkMs = 4000;
/** Without a connection a device may lack what the work needs. */
const patienceMs = 15_000;
/** Hundreds of documents may still have to be added and read in the end. It is over when no more of them are done. */
const standstillMs = 120_000;

interface Person {
  readonly member: TestMember;
  readonly userData: string;
}

/** Begins a work and ends the program in the middle of it, now in order, now by force. Gives what was promised. */
async function beginAndEnd(work: BegunWork, sync: Sync, launch: () => ReturnType<typeof launchAs>): Promise<string[]> {
  const app = await launch();
  const promised: string[] = [];
  const promises = new EventEmitter();
  const ending = (async () => {
    await app.page.waitForURL(/#\/org/); // signed in
    const script = await connectAsScript(app.userData);
    const program = { app, script, organizationId: sync.organization.$jazz.id };
    await work.begin(program, (...names) => {
      promised.push(...names);
      promises.emit('made');
    });
  })().catch(() => undefined); // What was cut off is asked for in the end.
  await Promise.race([once(promises, 'made'), ending, sleep(patienceMs)]);
  await sleep(Math.random() * longestWorkMs);
  if (Math.random() < 0.5 && app.processId !== undefined) process.kill(app.processId, 'SIGKILL');
  await app.quit();
  await ending;
  return promised;
}

/** Two people work while their programs are killed or quit, and the sync server comes and goes. */
const scenario: Scenario = {
  runs: 1,
  async measure() {
    const folder = await mkdtemp(path.join(tmpdir(), 'kills-'));
    const sync = await startTestSync();
    const reading = await startReadingService();
    for (const { prepare } of works) await prepare?.(sync);
    const people = [sync.owner, sync.member].map((member, index): Person => {
      return { member, userData: path.join(folder, `${index}`) };
    });
    const launch = ({ member, userData }: Person) =>
      launchAs(sync, member, userData, { QUILLKITE_API_BASE_URL: reading.url });

    const promised = new Map(works.map((work) => [work, [] as string[]]));
    let reconnect: (() => Promise<void>) | undefined;
    for (let round = 1; round <= roundCount; round++) {
      // Every fourth round the server goes away in the middle of it, and stays away for all of the next one.
      const interruption = round % 4 === 2 ? sleep(3000).then(() => sync.interrupt()) : undefined;
      const begin = async (person: Person, index: number) => {
        const work = works[(round + index) % works.length] as BegunWork;
        const names = await beginAndEnd(work, sync, () => launch(person)).catch((error: unknown) => {
          console.log(`round ${round}: the program did not start in time`, error);
          return [];
        });
        promised.get(work)?.push(...names);
      };
      await Promise.all(people.map(begin));
      if (round % 4 === 3) await reconnect?.();
      reconnect = await interruption;
      console.log(`round ${round}: ${[...promised.values()].flat().length} promises`);
    }
    await reconnect?.();

    // What is still to be done is done now.
    const apps = await Promise.all(people.map(launch));
    const findFaults = () =>
      Promise.all(
        Array.from(promised, async ([work, names]) => ({ work, names, faults: await work.findFaults(sync, names) })),
      );
    let results = await findFaults();
    let least = Number.POSITIVE_INFINITY;
    let end = 0;
    for (;;) {
      const left = results.flatMap(({ faults }) => Object.values(faults).flat()).length;
      if (left < least) end = Date.now() + standstillMs;
      least = Math.min(left, least);
      if (left === 0 || Date.now() > end) break;
      await sleep(1000);
      results = await findFaults();
    }
    await Promise.all(apps.map((app) => app.quit()));
    reading.close();
    await sync.close();

    const found = results.flatMap(({ work, faults }) =>
      Object.entries(faults).flatMap(([kind, names]) =>
        names.length > 0 ? [`${work.name}, ${kind}: ${names.join(', ')}`] : [],
      ),
    );
    if (found.length > 0) console.log(`${found.join('\n')}\nSee ${folder}`);
    else await rm(folder, { recursive: true, force: true });
    return results.flatMap(({ work, names, faults }): Figure[] => [
      { name: work.name, unit: '', value: names.length },
      ...Object.entries(faults).map(([kind, { length }]) => {
        return { name: `  ${kind}`, unit: '' as const, value: length, limit: '0' };
      }),
    ]);
  },
};
export default scenario;
