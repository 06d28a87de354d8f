import { statfs } from 'node:fs/promises';
import { setTimeout as sleep } from 'node:timers/promises';
import { currentTranslator } from '#main/settings/translator.ts';
import { userDataFolder } from '#main/settings/user-data.ts';

/** With less, the browser opens windows with errors of its own, and the pages store nothing. */
const neededBytes = 20 * 1024 ** 2;
const pauseMs = 1000;

async function hasSpace(): Promise<boolean> {
  const { blocks, bavail, bsize } = await statfs(userDataFolder);
  // Some network drives do not tell their size.
  return blocks === 0 || bavail * bsize >= neededBytes;
}

/**
 * Settles when there is room for what the program stores. Until then `tell` shows why it does not open; false when that
 * has settled and there is still no room.
 */
export async function waitForSpace(tell: (text: string, signal: AbortSignal) => Promise<unknown>): Promise<boolean> {
  if (await hasSpace()) return true;
  const waiting = new AbortController();
  const told = tell(currentTranslator()('app.diskFull'), waiting.signal).then(() => 'told');
  let outcome: unknown;
  do outcome = await Promise.race([told, sleep(pauseMs)]);
  while (outcome !== 'told' && !(await hasSpace()));
  waiting.abort();
  return hasSpace();
}
