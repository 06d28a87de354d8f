import { execFileSync, spawn } from 'node:child_process';
import { createHash, generateKeyPairSync, sign } from 'node:crypto';
import { once } from 'node:events';
import { mkdir, mkdtemp, readdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { runAfterExit } from '#shell/native/after-exit.ts';
import { isNewer, Updater } from '#shell/updater.ts';

const { publicKey, privateKey } = generateKeyPairSync('ed25519');
let folder: string;
let program: string;
let server: Server;
let files: Record<string, Buffer>;

beforeEach(async () => {
  folder = await mkdtemp(path.join(tmpdir(), 'updater-'));
  program = path.join(folder, 'program');
  for (const [name, version] of [
    ['program', '1.0.0'],
    ['next', '1.1.0'],
  ] as const) {
    await mkdir(path.join(folder, name));
    await writeFile(path.join(folder, name, 'version'), version);
  }
  const archive = execFileSync('tar', ['-cz', '-C', path.join(folder, 'next'), '.']);
  const sha512 = createHash('sha512').update(archive).digest('base64');
  const feed = Buffer.from(
    JSON.stringify({ version: '1.1.0', path: 'next.tar.gz', sha512, files: [], releaseDate: '' }),
  );
  const signature = Buffer.from(sign(null, feed, privateKey).toString('base64'));
  files = { '/feed.json': feed, '/feed.json.sig': signature, '/next.tar.gz': archive };
  server = createServer(({ url = '' }, response) => response.end(files[url]));
  await once(server.listen(0, '127.0.0.1'), 'listening');
});
afterEach(async () => {
  server.close();
  await rm(folder, { recursive: true });
});

/** Gives the event that the check ends with, and what lies ready then. */
async function update(options: { programFolder?: string; userData?: string } = {}) {
  const { port } = server.address() as AddressInfo;
  const shell = {
    userData: options.userData ?? folder,
    quit: async () => undefined,
    exchangeAfterExit: () => undefined,
    startAgain: () => undefined,
  };
  const updater = new Updater({
    shell,
    currentVersion: '1.0.0',
    feedUrl: `http://127.0.0.1:${port}/feed.json`,
    publicKey: publicKey.export({ type: 'spki', format: 'pem' }).toString(),
    programFolder: 'programFolder' in options ? options.programFolder : program,
  });
  const outcome = new Promise<string>((resolve) => {
    updater.on('downloaded', ({ version }) => resolve(`downloaded ${version}`));
    updater.on('error', ({ message }) => resolve(message));
  });
  await updater.check();
  return outcome;
}

test('a signed update is unpacked beside the program', async () => {
  expect(await update()).toBe('downloaded 1.1.0');
  expect(await readFile(path.join(`${program}.update`, 'program', 'version'), 'utf8')).toBe('1.1.0');
});

test.each([
  {
    name: 'a feed that somebody changed',
    change: () => (files['/feed.json'] = Buffer.from('{"version":"9.0.0"}')),
    expected: /not signed/,
  },
  { name: 'another archive', change: () => (files['/next.tar.gz'] = Buffer.from('other')), expected: /damaged/ },
  { name: 'a program that runs from source', options: { programFolder: undefined }, expected: /from source/ },
  { name: 'a folder that is not there', options: { programFolder: '/missing/program' }, expected: /by hand/ },
])('$name is refused', async ({ change, options, expected }) => {
  change?.();
  expect(await update(options)).toMatch(expected);
});

test('an update never takes the user data along', async () => {
  expect(await update({ userData: path.join(program, 'data') })).toMatch(/would delete/);
});

test('the new folder takes the place of the old, which stays when that fails, and starts after the end', async () => {
  const running = spawn('cat');
  const ended = once(running, 'exit');
  const { pid = 0 } = running;
  const started = path.join(folder, 'started');
  const version = () => readFile(path.join(program, 'version'), 'utf8');

  runAfterExit(pid, { exchange: { program, next: path.join(folder, 'missing') } });
  expect(await version()).toBe('1.0.0');
  runAfterExit(pid, { exchange: { program, next: path.join(folder, 'next') }, command: ['touch', started] });
  expect(await version()).toBe('1.1.0');
  await expect(stat(started)).rejects.toThrow('ENOENT');
  running.stdin.end();
  await ended;
  await expect.poll(() => stat(started)).toBeTruthy();
  await expect.poll(() => readdir(folder)).not.toContain(`${path.basename(program)}.old`);
});

test.each([
  ['1.10.0', '1.9.0', true],
  ['1.9.0', '1.9.0', false],
  ['1.8.9', '1.9.0', false],
  ['1.9.0', '1.9.0-test.1', true],
])('%s is newer than %s: %s', (version, current, expected) => {
  expect(isNewer(version, current)).toBe(expected);
});
