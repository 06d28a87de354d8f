import { spawn } from 'node:child_process';
import { stat } from 'node:fs/promises';
import path from 'node:path';

const openers: Partial<Record<NodeJS.Platform, string>> = { darwin: 'open', win32: 'explorer.exe' };
const externalProtocols = new Set(['http:', 'https:', 'mailto:']);

/** Some systems' openers stay until the user closes what they opened. */
const failureTimeMs = 3000;

/** Opens a web address in the user's browser, or a new mail. Other addresses could start programs. */
export async function openExternal(address: string): Promise<void> {
  const { protocol, href } = new URL(address);
  if (!externalProtocols.has(protocol)) throw new Error(`Addresses with ${protocol} are not opened`);
  await openWithSystem(href);
}

/** Shows a folder in the file manager, or opens a file with its program. */
export async function openPath(file: string): Promise<void> {
  const absolute = path.resolve(file);
  await stat(absolute);
  await openWithSystem(absolute);
}

/** No command shell is involved, so nothing in the target can be a command. */
function openWithSystem(target: string): Promise<void> {
  const opener = openers[process.platform] ?? 'xdg-open';
  return new Promise((resolve, reject) => {
    const child = spawn(opener, [target], { detached: true, stdio: 'ignore' });
    child.unref();
    const done = setTimeout(resolve, failureTimeMs);
    child.once('error', (cause) =>
      reject(new Error(`${opener}, which opens links and folders, is missing`, { cause })),
    );
    child.once('exit', (code) => {
      clearTimeout(done);
      // The Windows opener always ends with 1.
      if (code === 0 || process.platform === 'win32') resolve();
      else reject(new Error(`The system found no program to open ${target}`));
    });
  });
}
