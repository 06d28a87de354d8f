// For tests: updates a program and kills itself in the middle. Tells how many steps it took when it was not killed.
import files from 'node:fs/promises';
import { syncBuiltinESMExports } from 'node:module';
import { type UpdaterOptions } from '#shell/updater.ts';

const { options, lastStep } = JSON.parse(process.argv[2] ?? '') as { options: UpdaterOptions; lastStep: number };
let steps = 0;

/** Everything that changes the disk. */
for (const name of ['mkdir', 'mkdtemp', 'rename', 'rm', 'rmdir'] as const) {
  const change = files[name] as (...parameters: unknown[]) => Promise<unknown>;
  Object.assign(files, {
    [name]: (...parameters: unknown[]) => {
      if (steps === lastStep) process.kill(process.pid, 'SIGKILL');
      steps++;
      return change(...parameters);
    },
  });
}
syncBuiltinESMExports();

const { Updater } = await import('#shell/updater.ts');
const updater = new Updater(options);
updater.on('error', (error) => {
  throw error;
});
updater.on('downloaded', () => console.log(steps));
await updater.check();
