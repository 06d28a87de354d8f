import { createHash } from 'node:crypto';
import { lstat, mkdir, open, rm, stat } from 'node:fs/promises';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

/** What a later start tells the running program. */
export interface SecondStart {
  argv: string[];
  cwd: string;
  data: unknown;
}

/** Longer paths are refused by the system, as addresses of sockets. */
const longestAddress = 100;
const answerTimeoutMs = 4000;
const oldestLockMs = 5000;

/**
 * True for the first program that uses the folder. A later one hands its start over to the first and gets false;
 * it should end then.
 */
export async function requestSingleInstance(
  folder: string,
  start: SecondStart,
  onSecondStart: (start: SecondStart) => void,
): Promise<boolean> {
  const address = await findAddress(folder);
  for (;;) {
    if (await listen(address, onSecondStart)) return true;
    if (await handOver(address, start)) return false;
    // A killed program left its socket behind. Only one start may remove it, or it could remove the socket of the next.
    const lock = await takeLock(`${address}.lock`);
    if (!lock) {
      await sleep(20);
      continue;
    }
    try {
      if (await handOver(address, start)) return false;
      await rm(address, { force: true });
      if (await listen(address, onSecondStart)) return true;
    } finally {
      await lock.close();
      await rm(`${address}.lock`, { force: true });
    }
  }
}

async function findAddress(folder: string): Promise<string> {
  const name = createHash('sha256').update(path.resolve(folder)).digest('hex').slice(0, 24);
  if (process.platform === 'win32') return String.raw`\\.\pipe\instance-${name}`;
  const address = path.join(path.resolve(folder), 'instance.sock');
  if (Buffer.byteLength(address) <= longestAddress) {
    await mkdir(path.dirname(address), { recursive: true, mode: 0o700 });
    return address;
  }

  // Starts may carry secrets, so the socket must not lie where another user could have put one first.
  const ownFolder = path.join(tmpdir(), `instance-${process.getuid?.()}`);
  await mkdir(ownFolder, { recursive: true, mode: 0o700 });
  const { uid, mode } = await lstat(ownFolder);
  if (uid !== process.getuid?.() || (mode & 0o77) !== 0) throw new Error(`${ownFolder} belongs to another user`);
  return path.join(ownFolder, name);
}

/** False when the address is taken, by a running program or by the socket file of a dead one. */
function listen(address: string, onSecondStart: (start: SecondStart) => void): Promise<boolean> {
  return new Promise((resolve, reject) => {
    const server = createServer({ allowHalfOpen: true }, (client) => {
      let text = '';
      client.setEncoding('utf8').on('data', (part: string) => (text += part));
      client.on('error', (error) => console.warn(`A second start broke off. ${String(error)}`));
      client.on('end', () => {
        client.end('taken');
        try {
          onSecondStart(JSON.parse(text) as SecondStart);
        } catch (error) {
          console.warn(`A second start could not be read. ${String(error)}`);
        }
      });
    });
    server.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE') resolve(false);
      else reject(error);
    });
    // Other users may not write to the socket, as the usual file mask forbids it.
    server.listen(address, () => resolve(true)).unref();
  });
}

/** False when nobody listens. */
function handOver(address: string, start: SecondStart): Promise<boolean> {
  return new Promise((resolve, reject) => {
    const socket = connect(address, () => socket.end(JSON.stringify(start)));
    socket.once('data', () => resolve(true));
    // Another user's program may listen there.
    socket.once('error', (error: NodeJS.ErrnoException) => (error.code === 'EACCES' ? reject(error) : resolve(false)));
    socket.once('close', () => resolve(false));
    socket.setTimeout(answerTimeoutMs, () => {
      reject(new Error('The program is already running but does not answer. End it and start again.'));
      socket.destroy();
    });
  });
}

/** Undefined while another start holds it. */
async function takeLock(file: string) {
  try {
    return await open(file, 'wx');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
    const lock = await stat(file).catch(() => undefined);
    if (lock && Math.abs(Date.now() - lock.mtimeMs) > oldestLockMs) await rm(file, { force: true });
    return undefined;
  }
}
