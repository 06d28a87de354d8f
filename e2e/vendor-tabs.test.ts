/*
 * Drives the running program against a small local portal that plays the vendor's site. An rpc
 * connection starts runs and shows the browser, while the program's page is clicked and typed into
 * as a person would; lookAt gives the means to press, read and await things on the vendor page
 * shown in there. The first test has a program of its own because it quits and starts it again.
 * The other two share one from shareApp, so what one leaves open is still there for the next.
 */
import { describe, expect, test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect as expectPage } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { lookAt, signIn } from '#e2e/person-at-vendor.ts';
import { startPortal } from '#e2e/portal/start-portal.ts';
import { shareApp } from '#e2e/share-app.ts';

/**
 * True while a canvas has fewer pixels across than its box has CSS pixels, so that its picture is
 * stretched: 800 pixels in a box of 1200 give true, 1200 or more give false.
 */
const lacksPixels = (canvas: Element) => (canvas as HTMLCanvasElement).width < canvas.clientWidth;

test('a person signs in inside the main window, and is still known after a restart', async () => {
  await using portal = await startPortal();
  await using app = await launchApp({ parameters: ['--enable-cli'] });
  const rpc = await connectAsScript(app.userData);
  // Until it shows its first page the program may still lead there.
  await expectPage(app.page.getByRole('navigation').first()).toBeVisible();
  await app.page.evaluate("location.hash = '/gallery/browser'");
  await rpc.sampleRuns.start({ id: 'nordwind', title: 'Nordwind', url: portal.url });
  await rpc.sampleRuns.askForSignIn({ id: 'nordwind' });
  const vendor = lookAt(app.page, app, portal.url);
  await signIn(app.page, vendor);
  await vendor.isAt('/invoices');
  await app.page.getByRole('button', { name: 'I’m signed in' }).click();
  await expectPage(app.page.locator('canvas')).toBeHidden();
  await app.quit();

  // The same user data folder makes this a restart of the same installation, so a session kept on
  // disk is found again.
  await using later = await launchApp({ userData: app.userData });
  const rpcLater = await connectAsScript(app.userData);
  // Both runs open the same portal, but only nordwind has signed in before. That other ends at the
  // sign-in page shows that the session belongs to one id and is not shared.
  for (const id of ['nordwind', 'other']) await rpcLater.sampleRuns.start({ id, title: id, url: portal.url });
  const addresses = async () => {
    // Returning from the loop takes the first state and ends the subscription; each poll asks for
    // a new one. A stream that ends without a state gives an empty list, and the poll goes on.
    for await (const { tabs } of await rpcLater.browser.state()) return tabs.map(({ url }) => url);
    return [];
  };
  await expect.poll(addresses).toEqual([`${portal.url}/invoices`, `${portal.url}/sign-in`]);
  await later.quit();
});

describe('while the program runs', () => {
  const findApp = shareApp({ parameters: ['--enable-cli'] });

  test('a site that is down says so, and comes with another try', async () => {
    let isDown = true;
    await using portal = await startPortal({
      '/news': (_request, response) => {
        // The flag is read at each request, so the site comes back without a new portal.
        // Destroying the response cuts the connection with no HTTP answer at all, whereas an error
        // status would still be an answer.
        if (isDown) response.destroy();
        else response.end('We are back');
      },
    });
    const app = findApp();
    const rpc = await connectAsScript(app.userData);
    await app.page.evaluate("location.hash = '/gallery/browser'");
    await rpc.sampleRuns.start({ id: 'news', title: 'News', url: `${portal.url}/news` });
    const notice = app.page.getByRole('alert').filter({ hasText: 'This site does not answer' });
    // Until the page has a place for the tab, it is shown in a window of its own.
    const show = async () => {
      await rpc.browser.show();
      return notice.isVisible();
    };
    await expect.poll(show).toBe(true);

    isDown = false;
    const { read } = lookAt(app.page, app, portal.url);
    const reload = notice.getByRole('button', { name: 'Reload' });
    const tryAgain = async () => {
      // The browser tries again by itself now and then, and takes the button away.
      if (await reload.isVisible()) await reload.dispatchEvent('click', {}, { timeout: 1000 }).catch(() => undefined);
      // A page that cannot be read yet counts as empty text, which keeps the poll going.
      return read('document.body.textContent').catch(() => '');
    };
    await expect.poll(tryAgain).toBe('We are back');
    await expectPage(notice).toBeHidden();
    // The next test uses the same program and would find this tab beside its own.
    await rpc.browser.closeTab({ tabId: 'news' });
  });

  test('a person works in the browser’s own window as in any browser', async () => {
    await using portal = await startPortal();
    const app = findApp();
    const rpc = await connectAsScript(app.userData);
    await rpc.sampleRuns.start({ id: 'nordwind', title: 'Nordwind', url: portal.url });
    await rpc.sampleRuns.askForSignIn({ id: 'nordwind' });
    await expect.poll(() => rpc.browser.show()).toEqual({ success: true });
    const page = await app.findPage('/browser/index.html');
    const portalPage = lookAt(page, app, portal.url);
    const { press, value, read, isAt } = portalPage;

    await isAt('/sign-in');
    // Nobody has clicked into the page yet.
    await expectPage(page.getByRole('textbox', { name: 'Browser', exact: true })).toBeFocused();
    // Two focuses hold at once: the window's own textbox takes the keys, and the site has its user
    // field active. Typing therefore reaches that field without a click.
    await expect.poll(() => read('document.activeElement.name')).toBe('user');
    await page.keyboard.type('a');
    await expect.poll(() => value('[name=user]')).toBe('a');
    await page.keyboard.press('Backspace');

    // The page gets every key but one, which leads round the window.
    await expectPage(page.getByText('F6 leaves the page')).toBeVisible();
    // Starting from the textbox, three presses lead to the tab, the button and back to the
    // textbox, which closes the circle.
    for (const stop of [
      page.getByRole('tab', { name: 'Nordwind' }),
      page.getByRole('button', { name: 'I’m signed in' }),
      page.getByRole('textbox', { name: 'Browser', exact: true }),
    ]) {
      await page.keyboard.press('F6');
      await expectPage(stop).toBeFocused();
    }

    await press('[name=user]');
    const keyboard = await page.context().newCDPSession(page);
    // As a dead key and the letter after it arrive.
    await keyboard.send('Input.imeSetComposition', { text: '´', selectionStart: 1, selectionEnd: 1 });
    await keyboard.send('Input.insertText', { text: 'é' });
    await page.keyboard.type('ßü@');
    await expect.poll(() => value('[name=user]')).toBe('éßü@');
    await page.keyboard.press('Control+A');
    await page.keyboard.press('Control+X');
    await expect.poll(() => value('[name=user]')).toBe('');
    // Pasting into another field shows that the cut text went through the clipboard. The field is
    // emptied afterwards, before signIn uses it.
    await press('[name=password]');
    await page.keyboard.press('Control+V');
    await expect.poll(() => value('[name=password]')).toBe('éßü@');
    await page.keyboard.press('Control+A');
    await page.keyboard.press('Delete');
    await signIn(page, portalPage);
    await isAt('/invoices');

    await press('[name=from]');
    // The click may land in any of the three parts of the date. Two steps to the left reach the
    // first part even from the last, and 12, 01 and 2026 then fill month, day and year.
    for (const key of ['ArrowLeft', 'ArrowLeft']) await page.keyboard.press(key);
    await page.keyboard.type('12012026');
    await expect.poll(() => value('[name=from]')).toBe('2026-12-01');
    await press('form.filter button');
    await isAt('from=2026-12-01');
    await expect(read('document.querySelectorAll(".invoice").length')).resolves.toBe(1);

    await press('#statement');
    await isAt('/statement');
    await expect(read('document.querySelector("h1").textContent')).resolves.toBe('Statement 2026');
    await page.getByRole('button', { name: 'Back' }).click();
    await isAt('/invoices');

    await page.setViewportSize({ width: 1200, height: 900 });
    // The larger picture arrives some time after the window has grown, hence the poll.
    await expect.poll(() => page.locator('canvas').evaluate(lacksPixels)).toBe(false);
  });
});
