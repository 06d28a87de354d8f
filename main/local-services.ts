import { fork } from 'node:child_process';
import { once } from 'node:events';
import { z } from 'zod';
import { onShutdown } from '#main/shutdown.ts';

const answerSchema = z.object({ syncServer: z.string(), webApi: z.string(), sharedSecretsId: z.string() });

/** Starts the maker's services in their small local form, in a process that ends with this one. */
export async function startLocalServices(script: string, folder: string) {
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
