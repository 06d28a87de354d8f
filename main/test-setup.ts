import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterAll } from 'vitest';

// Each test file stores in a folder of its own, never in the user's.
const folder = mkdtempSync(path.join(tmpdir(), 'quillkite-test-'));
process.env.QUILLKITE_USER_DATA = folder;
afterAll(() => rmSync(folder, { recursive: true, force: true }));

const { openSettings } = await import('#main/settings/settings.ts');
await openSettings();
