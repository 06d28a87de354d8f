import { fork } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';
import { z } from 'zod';
import type { ServiceAddresses } from '#main/service-addresses.ts';
import { onShutdown } from '#main/shutdown.ts';
import { userDataFolder } from '#main/user-data.ts';

const answerSchema = z.object({ syncServer: z.string(), webApi: z.string(), sharedSecretsId: z.string() });

/** Starts the maker's services in their small local form, in a process that ends with this one. */
async function startLocalServices(script: string, folder: string) {
  const services = fork(script, [folder]);
  const exited = once(services, 'exit');
  onShutdown('services', 'the local services', async () => {
    if (services.connected) services.disconnect();
    await exited;
  });
  const failed = exited.then(([exitCode]) => {
    throw new Error(`The local services ended with code ${exitCode}`);
  });
  const [answer] = (await Promise.race([once(services, 'message'), failed])) as unknown[];
  return answerSchema.parse(answer);
}

/** Those that the environment names, else local ones. `program` is the folder of the built program. */
export async function findServices(program: string): Promise<ServiceAddresses> {
  const {
    QUILLKITE_SYNC_SERVER_URL: syncServer,
    QUILLKITE_API_BASE_URL: webApi,
    QUILLKITE_SHARED_SECRETS_ID: sharedSecretsId,
  } = process.env;
  if (syncServer) return { syncServer, webApi, sharedSecretsId };
  try {
    const script = path.join(program, 'services', 'index.js');
    const local = await startLocalServices(script, path.join(userDataFolder, 'services'));
    return webApi ? { ...local, webApi } : local;
  } catch (error) {
    console.error('The program works offline: the local services could not start', error);
    return { syncServer: 'ws://127.0.0.1:1' };
  }
}
