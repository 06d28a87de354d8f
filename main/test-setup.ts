import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterAll, vi } from 'vitest';

// Each worker stores in a folder of its own, never in the user's. The modules that remember it serve all its test
// files, and each of these finds it empty.
const folder = (process.env.QUILLKITE_TEST_FOLDER ??= mkdtempSync(path.join(tmpdir(), 'quillkite-test-')));
const clear = () => rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
clear();
mkdirSync(folder, { mode: 0o700 });
process.env.QUILLKITE_USER_DATA = folder;
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
  clear();
});

const { openSettings } = await import('#main/settings/settings.ts');
await openSettings();
