import type { Page } from 'playwright';
import { expect } from 'vitest';
import { expect as expectPage } from '#e2e/expect.ts';
import type { RunningApp } from '#e2e/launch-app.ts';
import { portalCode, portalUser } from '#e2e/portal/start-portal.ts';
import { readVendorPage } from '#e2e/vendor-page.ts';

const find = (selector: string) => `document.querySelector(${JSON.stringify(selector)})`;

/** A person at the picture of a vendor's page. */
export function lookAt(page: Page, app: RunningApp, site: string) {
  const view = page.locator('canvas');
  const read = (script: string) => readVendorPage(app.userData, site, script);
  const address = page.getByRole('button', { name: 'Address' });
  return {
    read,
    value: (selector: string) => read(`${find(selector)}.value`),
    press: async (selector: string) => {
      const centre = `(({ x, y, width, height }) => ({ x: x + width / 2, y: y + height / 2 }))
        (${find(selector)}.getBoundingClientRect())`;
      await view.click({ position: (await read(centre)) as { x: number; y: number } });
    },
    isAt: async (path: string) => {
      await expectPage(address).toContainText(path);
      await expect.poll(() => read('document.readyState')).toBe('complete');
      await expectPage(view).toBeVisible();
    },
  };
}

/** At the sample portal. */
export async function signIn(page: Page, { press, value, isAt }: ReturnType<typeof lookAt>) {
  await isAt('/sign-in');
  await press('[name=user]');
  await page.keyboard.type(portalUser.user);
  await expect.poll(() => value('[name=user]')).toBe(portalUser.user);
  await page.keyboard.press('Tab');
  await page.keyboard.type(portalUser.password);
  await press('[name=country]');
  await page.locator('[data-tab-id] select').selectOption('Germany');
  await expect.poll(() => value('[name=country]')).toBe('de');
  await press('button');
  await isAt('/second-factor');
  await press('[name=code]');
  await page.keyboard.type(portalCode());
  await page.keyboard.press('Enter');
  await isAt('/invoices');
}
