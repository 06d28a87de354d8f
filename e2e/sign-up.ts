import type { Page } from 'playwright';
import type { RunningApp } from '#e2e/launch-app.ts';
import type { UserBrowser } from '#e2e/user-browser.ts';

interface Person {
  name: string;
  email: string;
}

const password = 'correct horse battery';

/** Signs up on the web site that the program opens, and returns to the program. */
export async function signUp(app: RunningApp, browser: UserBrowser, { name, email }: Person): Promise<void> {
  await app.page.getByRole('button', { name: 'Sign in', exact: true }).click();
  const site = await browser.openPage(await app.takeOpenedLink());
  await site.getByLabel('Name').fill(name);
  await fillSignIn(site, email);
  await site.getByRole('button', { name: 'Create account' }).click();
  await returnToApp(app, site);
}

/** The same for somebody who has an account; gives the moment of the click on the web site. */
export async function signIn(app: RunningApp, browser: UserBrowser, { email }: Person): Promise<number> {
  await app.page.getByRole('button', { name: 'Sign in', exact: true }).click();
  const site = await browser.openPage(await app.takeOpenedLink());
  await site.getByRole('link', { name: 'Sign in' }).click();
  await fillSignIn(site, email);
  const clickedAt = Date.now();
  await site.getByRole('button', { name: 'Sign in' }).click();
  await returnToApp(app, site);
  return clickedAt;
}

async function fillSignIn(site: Page, email: string) {
  await site.getByLabel('E-mail').fill(email);
  await site.getByLabel('Password').fill(password);
}

/** What the system does with the link that the site opens. */
async function returnToApp(app: RunningApp, site: Page) {
  const link = await site.getByRole('link', { name: 'Open Quillkite' }).getAttribute('href');
  await app.startAgain(link ?? '');
}
