import { fork } from 'node:child_process';
import { once } from 'node:events';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import { z } from 'zod';
import { type ServiceAddresses, setServiceAddresses } from '#main/settings/service-addresses.ts';
import { userDataFolder } from '#main/settings/user-data.ts';
import { onShutdown } from '#main/system/shutdown.ts';
import { writeWholeFile } from '#main/system/write-file.ts';

const answerSchema = z.object({ syncServer: z.string(), webApi: z.string(), sharedSecretsId: z.string() });
type Answer = z.infer<typeof answerSchema>;

/** Several times what they take. The pages wait for the addresses, so the first start ever has more patience. */
const limitsMs = { firstStart: 15_000, laterStart: 5000 };
const longestPauseMs = 30_000;

/**
 * Runs the maker's services in their small local form, in a process that ends with this one. Whenever that process ends
 * by itself, as on a full disk, another one takes its place. `onAnswer` hears of each where it answers.
 */
function keepLocalServices(script: string, folder: string, onAnswer: (answer: Answer) => void): void {
  const quitting = new AbortController();
  let services = fork(script, [folder]);
  let exited = once(services, 'exit');
  onShutdown('services', 'the local services', async () => {
    quitting.abort();
    if (services.connected) services.disconnect();
    await exited;
  });

  const keep = async () => {
    let pauseMs = 500;
    for (;;) {
      services.once('message', (message) => {
        pauseMs = 500;
        onAnswer(answerSchema.parse(message));
      });
      const [exitCode] = (await exited) as [number | null];
      if (quitting.signal.aborted) return;
      console.error(`The local services ended with code ${exitCode} and start again in ${pauseMs / 1000} s`);
      await sleep(pauseMs, undefined, { signal: quitting.signal });
      pauseMs = Math.min(pauseMs * 2, longestPauseMs);
      services = fork(script, [folder]);
      exited = once(services, 'exit');
    }
  };
  keep().catch((error: unknown) => {
    if (!quitting.signal.aborted) console.error('The local services are not started again', error);
  });
}

/**
 * They answer where they did the last time, so nobody has to wait for services that start slowly. `onMoved` hears when
 * they answer elsewhere after all.
 */
async function findLocalServices(
  script: string,
  folder: string,
  onMoved: (addresses: ServiceAddresses) => void,
): Promise<ServiceAddresses> {
  const file = path.join(folder, 'addresses.json');
  let current: ServiceAddresses | undefined;
  const starting = new Promise<Answer>((resolve) => {
    keepLocalServices(script, folder, (answer) => {
      writeWholeFile(file, Buffer.from(JSON.stringify(answer))).catch((error: unknown) =>
        console.warn('The addresses of the local services were not kept', error),
      );
      resolve(answer);
      if (!current || isDeepStrictEqual(answer, current)) return;
      current = answer;
      onMoved(answer);
    });
  });
  const known = await readFile(file, 'utf8')
    .then((text) => answerSchema.parse(JSON.parse(text)))
    .catch(() => undefined);
  const giveUp = async () => {
    await sleep(known ? limitsMs.laterStart : limitsMs.firstStart, undefined, { ref: false });
    if (!current) console.warn('The program is offline until the local services have started');
    return known ?? { syncServer: 'ws://127.0.0.1:1' };
  };
  current = await Promise.race([starting, giveUp()]);
  return current;
}

/**
 * Those that the environment names, else local ones. `program` is the folder of the built program. `onMoved` hears when
 * local ones answer elsewhere after all, and whoever had asked before looks for them in the wrong place.
 */
export async function findServices(program: string, onMoved: () => void): Promise<ServiceAddresses> {
  const {
    QUILLKITE_SYNC_SERVER_URL: syncServer,
    QUILLKITE_API_BASE_URL: webApi,
    QUILLKITE_SHARED_SECRETS_ID: sharedSecretsId,
  } = process.env;
  if (syncServer) return { syncServer, webApi, sharedSecretsId };
  const script = path.join(program, 'services', 'index.js');
  const complete = (local: ServiceAddresses) => (webApi ? { ...local, webApi } : local);
  const takeMoved = (local: ServiceAddresses) => {
    setServiceAddresses(Promise.resolve(complete(local)));
    onMoved();
  };
  return complete(await findLocalServices(script, path.join(userDataFolder, 'services'), takeMoved));
}
