import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { z } from 'zod';
import { version } from '#package.json';
import { startCommand } from '#shell/native/start-command.ts';
import { Updater } from '#shell/updater.ts';

const updateSourceSchema = z.object({
  feedUrl: z.url(),
  /** The maker's, in PEM form. */
  publicKey: z.string(),
  /** The kind of computer that the package is for. */
  target: z.string(),
  /** Only in packages that the system installs or that are a single file. */
  downloadPage: z.url().optional(),
});

/**
 * Packages bring a file `update.json`, which names the feed and the maker's key; the address can also be set from outside,
 * the key cannot. Without the file, as in a program that runs from its sources, there are no updates.
 */
export async function createUpdater(versionFolder: string): Promise<Updater | undefined> {
  const file = path.join(versionFolder, 'update.json');
  if (!existsSync(file)) return undefined;
  try {
    const text = await readFile(file, 'utf8');
    const { feedUrl, publicKey, target, downloadPage } = updateSourceSchema.parse(JSON.parse(text));
    return new Updater({
      currentVersion: version,
      feedUrl: process.env.QUILLKITE_UPDATE_FEED_URL ?? feedUrl,
      publicKey,
      target,
      versionFolder,
      launcher: path.basename(startCommand()[0] ?? ''),
      downloadPage,
    });
  } catch (error) {
    console.warn(`[Updater] This program will not update itself: its update.json cannot be read. ${String(error)}`);
    return undefined;
  }
}
