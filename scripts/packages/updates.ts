import { createHash, createPrivateKey, createPublicKey, type KeyObject, sign } from 'node:crypto';
import { mkdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { runIn, write } from '#scripts/packages/files.ts';
import type { Target } from '#scripts/packages/node-runtime.ts';
import { releaseFolder, version } from '#scripts/packages/release.ts';

/** Where new versions are told of, and by whose word. Packages made without it never look for updates. */
interface UpdateSource {
  /** Folder on the web that holds the content of the release folder. */
  readonly feedFolder: string;
  readonly key: KeyObject;
}

/** From the environment: neither address nor key belong into the sources. */
export function readUpdateSource(): UpdateSource | undefined {
  const { RELEASE_FEED_URL: feedFolder, RELEASE_KEY_FILE: keyFile } = process.env;
  if (!feedFolder && !keyFile) return undefined;
  if (!feedFolder || !keyFile) throw new Error('RELEASE_FEED_URL and RELEASE_KEY_FILE go together');
  return { feedFolder, key: createPrivateKey(readFileSync(keyFile)) };
}

/** Programs that cannot replace their own folder name the page that has the new version. */
export function nameUpdateSource(target: Target, program: string, source: UpdateSource, downloadPage?: string): void {
  const { feedFolder, key } = source;
  const publicKey = createPublicKey(key).export({ type: 'spki', format: 'pem' });
  const feedUrl = `${feedFolder}/${target}.json`;
  write(path.join(program, 'update.json'), JSON.stringify({ feedUrl, publicKey, target, downloadPage }));
}

const tarParameters = ['--owner=0', '--group=0', '--sort=name'];

/** What people unpack: one folder. */
export function makeArchive(target: Target, folder: string): void {
  const file = path.join(releaseFolder, `quillkite-${version}-${target}.tar.gz`);
  runIn(path.dirname(folder), 'tar', ...tarParameters, '-czf', file, path.basename(folder));
}

/** The archive that running programs load, and the signed list that tells of it. */
export function makeUpdate(target: Target, folder: string, source: UpdateSource): void {
  // Programs of older versions take the whole content for theirs, so here it lies in no folder.
  const name = `updates/quillkite-${version}-${target}.tar.gz`;
  const file = path.join(releaseFolder, name);
  mkdirSync(path.dirname(file), { recursive: true });
  runIn(folder, 'tar', ...tarParameters, '-czf', file, '.');
  const archive = readFileSync(file);
  const sha512 = createHash('sha512').update(archive).digest('base64');
  const files = [{ url: name, sha512, size: archive.length }];
  const feed = JSON.stringify({ version, target, path: name, sha512, files, releaseDate: new Date().toISOString() });
  write(path.join(releaseFolder, `${target}.json`), feed);
  write(path.join(releaseFolder, `${target}.json.sig`), sign(null, Buffer.from(feed), source.key).toString('base64'));
}
