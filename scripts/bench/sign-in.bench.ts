import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout } from 'node:timers/promises';
import type { Page } from 'playwright';
import { launchApp, type RunningApp } from '#e2e/launch-app.ts';
import { signIn, signUp } from '#e2e/sign-up.ts';
import { openUserBrowser } from '#e2e/user-browser.ts';
import { writeLargeOrganization } from '#scripts/bench/large-organization.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';
import { startSyncServer } from '#services/sync-server.ts';

const ada = { name: 'Ada', email: 'ada@example.com' };

/** From the click on "Sign in" on the web site to the organization's page. */
async function measureSignIn(): Promise<number> {
  await using browser = await openUserBrowser();
  await using app = await launchApp({ isNewcomer: true });
  const { page } = app;
  await signUp(app, browser, ada);
  await page.getByRole('button', { name: 'Create a new organization' }).click();
  await page.getByLabel('Company Name').fill('Acme');
  await page.getByRole('button', { name: 'Create Organization' }).click();
  await page.getByRole('button', { name: 'Acme' }).waitFor();
  await page.getByRole('button', { name: 'User menu' }).click();
  await page.getByRole('menuitem', { name: 'Logout' }).click();
  const clickedAt = await signIn(app, browser, ada);
  await page.getByRole('button', { name: 'Acme' }).waitFor();
  return Date.now() - clickedAt;
}

/** From the second start of the program to the documents of an organization with 1,000 of them. */
async function measureStart(): Promise<number> {
  const folder = await mkdtemp(path.join(tmpdir(), 'quillkite-bench-'));
  const { credentials } = await writeLargeOrganization(folder, 1000);
  const sync = await startSyncServer({ folder });
  await using app = await launchApp({
    env: {
      QUILLKITE_SYNC_SERVER_URL: sync.url,
      QUILLKITE_DEV_ACCOUNT_ID: credentials.accountID,
      QUILLKITE_DEV_ACCOUNT_SECRET: credentials.accountSecret,
    },
  });
  await app.page.getByRole('option').first().waitFor();
  await setTimeout(5000); // the records are stored on this device in the meantime
  await app.quit();
  await rm(path.join(app.userData, 'pages/DevToolsActivePort'), { force: true });

  const startedAt = Date.now();
  const ended = app.startAgain();
  const page = await findPage(app);
  await page.getByRole('option').first().waitFor();
  const shownAt = Date.now();
  await page.close();
  await ended;
  await sync.close();
  await rm(folder, { recursive: true, force: true });
  return shownAt - startedAt;
}

async function findPage(app: RunningApp): Promise<Page> {
  for (;;) {
    try {
      return await app.findPage();
    } catch {
      await setTimeout(10); // the browser is still starting
    }
  }
}

const scenario: Scenario = {
  runs: 3,
  async measure() {
    return [
      { name: 'click on the web site to the workspace', unit: 'ms', value: await measureSignIn(), limit: '2 s' },
      { name: 'start to the workspace, 1,000 documents', unit: 'ms', value: await measureStart(), limit: '1 s' },
    ];
  },
};
export default scenario;
