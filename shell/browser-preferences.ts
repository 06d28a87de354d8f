import { mkdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';

interface BrowserPreferences {
  credentials_enable_service?: boolean;
  autofill?: object;
}

/**
 * Keeps the browser from offering, over our pages, to save passwords and addresses in its own store. There is no switch
 * for that, and it reads its preferences only while it starts.
 */
export async function preventOffers(profile: string): Promise<void> {
  const folder = path.join(profile, 'Default');
  const file = path.join(folder, 'Preferences');
  const preferences = await readPreferences(file);
  if (preferences.credentials_enable_service === false) return;
  const autofill = { ...preferences.autofill, profile_enabled: false, credit_card_enabled: false };
  await mkdir(folder, { recursive: true, mode: 0o700 });
  await writeFile(file, JSON.stringify({ ...preferences, credentials_enable_service: false, autofill }));
}

async function readPreferences(file: string): Promise<BrowserPreferences> {
  try {
    return JSON.parse(await readFile(file, 'utf8')) as BrowserPreferences;
  } catch {
    // A new profile has none, and the browser replaces what it cannot read.
    return {};
  }
}
