import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';

/** The maker's services for several programs; `env` leads a program to them. */
export async function startServices() {
  const folder = await mkdtemp(path.join(tmpdir(), 'quillkite-services-'));
  const services = fork('dist/services/index.js', [folder], { stdio: 'ignore' });
  const [addresses] = (await once(services, 'message')) as [
    Record<'syncServer' | 'webApi' | 'sharedSecretsId', string>,
  ];
  return {
    folder,
    env: {
      QUILLKITE_SYNC_SERVER_URL: addresses.syncServer,
      QUILLKITE_API_BASE_URL: addresses.webApi,
      QUILLKITE_SHARED_SECRETS_ID: addresses.sharedSecretsId,
    },
    async [Symbol.asyncDispose]() {
      services.disconnect();
      await once(services, 'exit');
      await rm(folder, { recursive: true, force: true });
    },
  };
}
