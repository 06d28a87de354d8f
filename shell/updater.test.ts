import { execFile, execFileSync, spawn, spawnSync } from 'node:child_process';
import { createHash, generateKeyPairSync, sign } from 'node:crypto';
import { once } from 'node:events';
import { cp, mkdir, mkdtemp, readdir, rename, rm, stat, writeFile } from 'node:fs/promises';
import { createServer, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { runAfterExit } from '#shell/native/after-exit.ts';
import { isNewer, Updater, type UpdaterOptions } from '#shell/updater.ts';

const run = promisify(execFile);
const { publicKey, privateKey } = generateKeyPairSync('ed25519');
let folder: string;
let program: string;
let server: Server;
/** What is there, or how the server answers. */
let files: Record<string, Buffer | ((response: ServerResponse) => void)>;

/** A program that tells its version. It fails when a part of it is missing. */
async function createProgram(place: string, version: string): Promise<void> {
  const name = `app-${version}`;
  await mkdir(path.join(place, name, 'parts'), { recursive: true });
  await mkdir(path.join(place, 'commands'), { recursive: true });
  await writeFile(path.join(place, name, 'main'), `. "$folder/${name}/parts/part"`);
  await writeFile(path.join(place, name, 'parts', 'part'), `echo ${version}`);
  await writeFile(path.join(place, name, 'files.txt'), 'main\nparts/part\n');
  const script = `#!/bin/sh\nfolder=$(dirname "$0")\n. "$folder/${name}/main"\n`;
  await writeFile(path.join(place, 'start'), script, { mode: 0o755 });
  await writeFile(path.join(place, 'package.json'), JSON.stringify({ version }));
  await writeFile(path.join(place, 'commands', 'start'), script.replace('$0', '$(dirname "$0")'));
}

async function start(place: string): Promise<string[]> {
  const starts = ['start', 'commands/start'].map((file) => run('sh', [path.join(place, file)]));
  return (await Promise.all(starts)).map(({ stdout }) => stdout.trim());
}

function publish(feed: object): void {
  const text = Buffer.from(JSON.stringify({ target: 'linux-x64', files: [], releaseDate: '', ...feed }));
  files['/feed.json'] = text;
  files['/feed.json.sig'] = Buffer.from(sign(null, text, privateKey).toString('base64'));
}

function publishArchive(version: string, archive: Buffer): void {
  files['/next.tar.gz'] = archive;
  const sha512 = createHash('sha512').update(archive).digest('base64');
  publish({ version, path: 'next.tar.gz', sha512, files: [{ url: 'next.tar.gz', sha512, size: archive.length }] });
}

/** With mistakes that its maker may have made, as a shell script in its folder. */
async function publishProgram(version: string, mistake = ''): Promise<void> {
  const place = path.join(folder, version);
  await createProgram(place, version);
  execFileSync('sh', ['-c', mistake], { cwd: place });
  publishArchive(version, execFileSync('tar', ['-cz', '-C', place, '.']));
}

beforeEach(async () => {
  folder = await mkdtemp(path.join(tmpdir(), 'updater-'));
  program = path.join(folder, 'downloads');
  files = {};
  await createProgram(program, '0.9.0');
  await createProgram(program, '1.0.0');
  await writeFile(path.join(program, 'thesis.txt'), 'mine');
  await publishProgram('1.1.0');
  // An update takes several requests; a busy computer may pause longer between them than the server would wait.
  server = createServer({ keepAliveTimeout: 0 }, ({ url = '' }, response) => {
    const file = files[url];
    if (typeof file === 'function') file(response);
    else response.end(file);
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
});
afterEach(async () => {
  server.close();
  await rm(folder, { recursive: true });
});

const describeProgram = (place = program): UpdaterOptions => ({
  currentVersion: '1.0.0',
  target: 'linux-x64',
  feedUrl: `http://127.0.0.1:${(server.address() as AddressInfo).port}/feed.json`,
  publicKey: publicKey.export({ type: 'spki', format: 'pem' }).toString(),
  versionFolder: path.join(place, 'app-1.0.0'),
  launcher: 'start',
});

/** Gives the event that the check ends with. */
async function update(place = program): Promise<string> {
  const updater = new Updater(describeProgram(place));
  const outcome = new Promise<string>((resolve) => {
    updater.on('downloaded', ({ version }) => resolve(`downloaded ${version}`));
    updater.on('error', ({ message }) => resolve(message));
  });
  await updater.check();
  return outcome;
}

/** In a process of its own, which is killed before the given step. */
function updateUntil(place: string, lastStep: number) {
  const wish = JSON.stringify({ options: describeProgram(place), lastStep });
  // What the compiler stores on a new machine would count as steps of the update.
  const env = { ...process.env, TSX_DISABLE_CACHE: '1' };
  return run(process.execPath, ['--import', 'tsx', 'shell/update-until-killed.ts', wish], { env });
}

/** Of a process that has ended. */
const endedProcess = spawnSync('true');

const updated = ['app-1.0.0', 'app-1.1.0', 'commands', 'package.json', 'start', 'thesis.txt'];

test('an update replaces the files of the program and no other, also from two programs at once', async () => {
  await writeFile(path.join(program, 'app-0.9.0', 'parts', 'note.txt'), 'mine');

  expect(await Promise.all([update(), update()])).toEqual(['downloaded 1.1.0', 'downloaded 1.1.0']);

  expect(await start(program)).toEqual(['1.1.0', '1.1.0']);
  expect(await readdir(program)).toEqual(['app-0.9.0', ...updated]);
  expect(await readdir(path.join(program, 'app-0.9.0'), { recursive: true })).toEqual(['parts', 'parts/note.txt']);
});

test('killed at any step, an update leaves a program that starts and can be updated', async () => {
  const places = path.join(folder, 'places');
  const copyProgram = async (name: string) => {
    await cp(program, path.join(places, name), { recursive: true });
    return path.join(places, name);
  };
  const steps = Number((await updateUntil(await copyProgram('whole'), -1)).stdout);
  expect(steps).toBeGreaterThan(8);

  const outcomes = Array.from({ length: steps }, async (_, step) => {
    const place = await copyProgram(String(step));
    await expect(updateUntil(place, step)).rejects.toMatchObject({ signal: 'SIGKILL' });
    const [version, sameVersion] = await start(place);
    expect(['1.0.0', '1.1.0']).toContain(version);
    expect(['1.0.0', '1.1.0']).toContain(sameVersion);
    expect(await update(place)).toBe('downloaded 1.1.0');
    expect(await start(place)).toEqual(['1.1.0', '1.1.0']);
    expect(await readdir(place)).toEqual(updated);
  });
  await Promise.all(outcomes);
});

test('a version on which another program runs stays', async () => {
  const other = path.join(program, 'app-0.9.0');
  await writeFile(path.join(other, `.running-${process.pid}`), '');
  await update();
  expect(await readdir(other)).toContain('main');
  await rename(path.join(other, `.running-${process.pid}`), path.join(other, `.running-${endedProcess.pid}`));
  await update();
  expect(await readdir(program)).toEqual(updated);
});

test('an old list that comes again does not bring an older version back', async () => {
  const old = { ...files };
  await publishProgram('1.2.0');
  expect(await update()).toBe('downloaded 1.2.0');
  files = old;
  expect(await update()).toBe('downloaded 1.2.0');
  expect(await start(program)).toEqual(['1.2.0', '1.2.0']);
});

function sendWithoutEnd(response: ServerResponse): void {
  while (response.write(Buffer.alloc(100_000)));
  response.once('drain', () => sendWithoutEnd(response));
}

/** Notes that the answer is still to come. */
function postponeWithoutEnd({ socket }: ServerResponse): void {
  const postpone = () => {
    while (socket?.write('HTTP/1.1 102 Processing\r\n\r\n'.repeat(1000)));
  };
  socket?.on('drain', postpone);
  postpone();
}

function sendTinyPieces(response: ServerResponse): void {
  response.flushHeaders();
  response.socket?.write('1\r\n0\r\n'.repeat(20_000));
}

test.each([
  {
    name: 'a feed that somebody changed',
    change: () => (files['/feed.json'] = Buffer.from('{"version":"9.0.0"}')),
    expected: /not signed/,
  },
  {
    name: 'the feed of another kind of computer',
    change: () => publish({ version: '9.0.0', target: 'win-x64' }),
    expected: /another kind of computer than linux-x64/,
  },
  {
    name: 'a feed without an end',
    change: () => (files['/feed.json'] = sendWithoutEnd),
    expected: /more than it should/,
  },
  {
    name: 'an archive without an end',
    change: () => (files['/next.tar.gz'] = sendWithoutEnd),
    expected: /more than it should/,
  },
  {
    name: 'an answer that is always still to come',
    change: () => (files['/feed.json'] = postponeWithoutEnd),
    expected: /INVALID_HTTP_RESPONSE/,
  },
  {
    name: 'a feed in tiny pieces',
    change: () => (files['/feed.json'] = sendTinyPieces),
    expected: /too small pieces/,
  },
  { name: 'another archive', change: () => (files['/next.tar.gz'] = Buffer.from('other')), expected: /damaged/ },
  {
    name: 'an archive that does not open',
    change: () => publishArchive('9.0.0', Buffer.from('other')),
    expected: /^The update could not be unpacked\. .+$/,
  },
  { name: 'a folder that is not there', place: '/missing/program', expected: /may not write/ },
])('$name is refused, in one line and without leftovers', async ({ change, place, expected }) => {
  const before = await readdir(program);
  change?.();
  expect(await update(place)).toMatch(expected);
  expect(await readdir(program)).toEqual(before);
});

test.each([
  ['lacks a file', 'rm app-9.0.0/parts/part', /lacks parts\/part/],
  ['does not start', 'echo exit 3 > app-9.0.0/main', /does not start/],
  ['is another one than the list names', 'mv app-9.0.0 app-1.0.0', /holds app-1.0.0 in place of app-9.0.0/],
])('a version that %s does not take the place of this one', async (_name, mistake, expected) => {
  const before = await readdir(program);
  await publishProgram('9.0.0', mistake);
  expect(await update()).toMatch(expected);
  expect(await readdir(program)).toEqual(before);
  expect(await start(program)).toEqual(['1.0.0', '1.0.0']);
});

test.each(['/feed.json', '/feed.json.sig', '/next.tar.gz'])(
  'a server that says nothing at %s is given up',
  async (silent) => {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    onTestFinished(() => void vi.useRealTimers());
    const asked = new Promise<void>((resolve) => (files[silent] = () => resolve()));
    const outcome = update();
    await asked;
    vi.advanceTimersByTime(60_000);
    expect(await outcome).toMatch(/does not answer/);
  },
);

test('a server that sends a byte now and then is given up, however large the update is', async () => {
  let time = 0;
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => (time += 1000));
  onTestFinished(() => clock.mockRestore());
  publish({ version: '9.0.0', path: 'next.tar.gz', sha512: '', files: [{ url: 'next.tar.gz', size: 100_000_000 }] });
  files['/next.tar.gz'] = (response) => {
    const drip = () => {
      if (!response.destroyed) response.write('x', () => setImmediate(drip));
    };
    drip();
  };
  expect(await update()).toMatch(/is too slow/);
});

test('a program starts anew only after its end', async () => {
  const running = spawn('cat');
  const ended = once(running, 'exit');
  const started = path.join(folder, 'started');
  runAfterExit(running.pid ?? 0, ['touch', started]);
  await expect(stat(started)).rejects.toThrow('ENOENT');
  running.stdin.end();
  await ended;
  await expect.poll(() => stat(started)).toBeTruthy();
});

test.each([
  ['1.10.0', '1.9.0', true],
  ['1.9.0', '1.9.0', false],
  ['1.8.9', '1.9.0', false],
  ['1.9.0', '1.9.0-test.1', true],
])('%s is newer than %s: %s', (version, current, expected) => {
  expect(isNewer(version, current)).toBe(expected);
});
