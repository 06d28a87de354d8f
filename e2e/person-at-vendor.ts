/*
 * Works a vendor's page through the canvas that shows it, with real mouse and keyboard input, and
 * reads the page's state by scripts. lookAt turns selectors into points of the picture;
 * openVendorPage brings up the window and waits for the page, and signIn goes through both of the
 * portal's forms with the functions that lookAt returns.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect as expectPage } from '#e2e/expect.ts';
import type { RunningApp } from '#e2e/launch-app.ts';
import { portalCode, portalUser } from '#e2e/portal/start-portal.ts';
import { readVendorPage } from '#e2e/vendor-page.ts';

/**
 * Quoted as JSON, so a selector that contains quotes stays one string within the script.
 */
const find = (selector: string) => `document.querySelector(${JSON.stringify(selector)})`;

/**
 * Stays a pixel inside the edge: at a size of 100, an offset of 80 becomes 49 and -80 becomes -49.
 */
const within = (offset: number, size: number) => Math.min(Math.max(offset, 1 - size / 2), size / 2 - 1);

/** A person at the picture of a vendor's page. */
export function lookAt(page: Page, app: RunningApp, site: string) {
  const view = page.locator('canvas');
  const read = (script: string) => readVendorPage(app.userData, site, script);
  const address = page.getByRole('button', { name: 'Address' });
  /** A point in the picture, by default the middle of the element. */
  const pointAt = async (selector: string, [right = 0, down = 0]: number[] = []) => {
    const found = await read(`[${find(selector)}.getBoundingClientRect().toJSON(), innerWidth]`);
    const [{ x, y, width, height }, pageWidth] = found as [DOMRect, number];
    // A page 1000 wide in a canvas 500 wide gives 0.5, so the page's 300 is at 150 in the picture.
    // Height uses the same factor.
    const zoom = ((await view.boundingBox())?.width ?? pageWidth) / pageWidth;
    return { x: (x + width / 2 + within(right, width)) * zoom, y: (y + height / 2 + within(down, height)) * zoom };
  };
  return {
    read,
    value: (selector: string) => read(`${find(selector)}.value`),
    press: async (selector: string) => view.click({ position: await pointAt(selector) }),
    /** Offsets count from the middle and end at the edges; a selector leads to another element. */
    drag: async (selector: string, from: number[], to: number[] | string) => {
      const [start, end] = await Promise.all([
        pointAt(selector, from),
        typeof to === 'string' ? pointAt(to) : pointAt(selector, to),
      ]);
      // The mouse counts from the window's corner, unlike the position of a click, so the canvas's
      // own place is added.
      const { x = 0, y = 0 } = (await view.boundingBox()) ?? {};
      await page.mouse.move(x + start.x, y + start.y);
      await page.mouse.down();
      // Moves in between let the page see a drag rather than a jump.
      await page.mouse.move(x + end.x, y + end.y, { steps: 10 });
      await page.mouse.up();
    },
    goTo: async (url: string) => {
      await address.click();
      await page.keyboard.type(url);
      await page.keyboard.press('Enter');
    },
    isAt: async (path: string) => {
      await expectPage(address).toContainText(path);
      await expect.poll(() => read('document.readyState')).toBe('complete');
      await expectPage(view).toBeVisible();
    },
  };
}

/** Opens the browser's own window at the address. */
export async function openVendorPage(app: RunningApp, url: string) {
  const rpc = await connectAsScript(app.userData);
  await rpc.sampleRuns.start({ id: 'nordwind', title: 'Nordwind', url });
  await rpc.sampleRuns.askForSignIn({ id: 'nordwind' });
  await expect.poll(() => rpc.browser.show()).toEqual({ success: true });
  const page = await app.findPage('/browser/index.html');
  const { origin, pathname } = new URL(url);
  const vendor = lookAt(page, app, origin);
  await vendor.isAt(pathname);
  return { page, ...vendor };
}

/** At the sample portal, whose window a run may take away as soon as it sees that. */
export async function signIn(page: Page, { press, value, isAt }: ReturnType<typeof lookAt>) {
  await isAt('/sign-in');
  await press('[name=user]');
  await page.keyboard.type(portalUser.user);
  // Tab must not overtake the name on its way to the page.
  await expect.poll(() => value('[name=user]')).toBe(portalUser.user);
  await page.keyboard.press('Tab');
  await page.keyboard.type(portalUser.password);
  await press('[name=country]');
  // This select belongs to the window around the picture, so Playwright reaches it directly; the
  // page then holds "de".
  await page.locator('[data-tab-id] select').selectOption('Germany');
  await expect.poll(() => value('[name=country]')).toBe('de');
  await press('button');
  await isAt('/second-factor');
  await press('[name=code]');
  await page.keyboard.type(portalCode());
  await page.keyboard.press('Enter');
}
