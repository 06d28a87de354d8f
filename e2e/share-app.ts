import { afterAll, beforeAll, beforeEach } from 'vitest';
import { type LaunchOptions, launchApp, type RunningApp } from '#e2e/launch-app.ts';

/**
 * One program for all tests of a file or group: each start costs as much as a long test. Every test begins at the
 * documents and signed in, wherever the one before has ended.
 */
export function shareApp(options?: LaunchOptions): () => RunningApp {
  let app: RunningApp;
  let documents: string;
  let storage: [string, string][];
  let signIn: string | null;
  beforeAll(async () => {
    app = await launchApp(options);
    const { page } = app;
    await page.waitForURL(/#\/org\//);
    documents = page.url();
    storage = await page.evaluate(() => Object.entries<string>(localStorage));
    signIn = await page.evaluate(() => window.api.readSignIn());
  });
  afterAll(() => app[Symbol.asyncDispose]());
  beforeEach(async () => {
    const { page } = app;
    await page.unrouteAll();
    await page.evaluate(
      async ([entries, record]) => {
        localStorage.clear();
        for (const [name, value] of entries) localStorage.setItem(name, value);
        if (record !== null) await window.api.keepSignIn(record);
      },
      [storage, signIn] as const,
    );
    await page.goto(documents);
    await page.reload();
  });
  return () => app;
}
