import { launchApp } from '#e2e/launch-app.ts';
import { signIn, signUp } from '#e2e/sign-up.ts';
import { openUserBrowser } from '#e2e/user-browser.ts';
import { prepareDevice } from '#scripts/bench/device-with-documents.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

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

/** Once for all runs. */
let device: ReturnType<typeof prepareDevice> | undefined;

/** From a later start of the program to the documents of an organization with 1,000 of them. */
async function measureStart(): Promise<number> {
  device ??= prepareDevice(1000);
  const app = await launchApp(await device);
  await app.page.getByRole('option').first().waitFor();
  const shownAt = Date.now();
  await app.quit();
  return shownAt - app.startedAt;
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
