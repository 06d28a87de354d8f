import { chromium, type Page } from 'playwright';
import { findBrowser } from '#shell/find-browser.js';

export interface UserBrowser extends AsyncDisposable {
  openPage: (address: string) => Promise<Page>;
}

/** The browser in which a user signs up; every page in it belongs to another visitor. */
export async function openUserBrowser(): Promise<UserBrowser> {
  const browser = await chromium.launch({ executablePath: findBrowser(), chromiumSandbox: process.getuid?.() !== 0 });
  return {
    async openPage(address) {
      const context = await browser.newContext({ viewport: { width: 1280, height: 800 } });
      const page = await context.newPage();
      await page.goto(address);
      return page;
    },
    [Symbol.asyncDispose]: () => browser.close(),
  };
}
