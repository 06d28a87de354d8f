import { mkdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { isDeepStrictEqual } from 'node:util';

/** There are no switches for these. */
const wanted = {
  credentials_enable_service: false,
  password_manager: { password_manager_blocklist: ['*'] },
  autofill: { profile_enabled: false, credit_card_enabled: false },
};

/**
 * Keeps the browser from offering, over our pages and in their fields, to save passwords and addresses in its own store.
 * It reads its preferences only while it starts.
 */
export async function preventOffers(profile: string): Promise<void> {
  const folder = path.join(profile, 'Default');
  const file = path.join(folder, 'Preferences');
  const preferences = await readPreferences(file);
  const changed = {
    ...preferences,
    ...wanted,
    password_manager: { ...preferences.password_manager, ...wanted.password_manager },
    autofill: { ...preferences.autofill, ...wanted.autofill },
  };
  if (isDeepStrictEqual(changed, preferences)) return;
  await mkdir(folder, { recursive: true, mode: 0o700 });
  await writeFile(file, JSON.stringify(changed));
}

async function readPreferences(file: string): Promise<{ password_manager?: object; autofill?: object }> {
  try {
    return JSON.parse(await readFile(file, 'utf8')) as object;
  } catch {
    // A new profile has none, and the browser replaces what it cannot read.
    return {};
  }
}
