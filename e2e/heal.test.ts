/*
 * Drives the running program through AI repair and AI creation of integrations, checking both what
 * the page says and what was sent out. The first test brings its own portal, plugin folder and
 * agent server, and holds back the agent's answer until the page has been checked in its waiting
 * state. The others take their app from `shareApp` and work in the sample portal, signing in
 * through a script run in the vendor's page. Reports sent by the program are read from files in
 * its user data folder.
 */
import { EventEmitter, once } from 'node:events';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { describe, test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { createPluginFolder } from '#e2e/create-plugin-folder.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp, type RunningApp } from '#e2e/launch-app.ts';
import { page as portalPage } from '#e2e/portal/portal-pages.ts';
import { openShops, shopPlugin } from '#e2e/portal/shops.ts';
import { startPortal } from '#e2e/portal/start-portal.ts';
import { runAll } from '#e2e/run-all.ts';
import { shareApp } from '#e2e/share-app.ts';
import { readVendorPage, readVendorPages } from '#e2e/vendor-page.ts';
import { startAgentServer } from '#main/heal/test-agent.ts';
import { createAgentAnswer } from '#services/heal-agent/agent-sessions.ts';

const portal = 'http://127.0.0.1';
/**
 * A file that cannot be read counts as empty, so a poll can go on asking until the first report is
 * written.
 */
const readReceived = async ({ userData }: RunningApp, kind: string) =>
  readFile(path.join(userData, 'services/received', `${kind}.jsonl`), 'utf8').catch(() => '');

/** In the sample portal, whose sign-in page tells the password. */
async function signIn({ userData }: RunningApp) {
  // Submits the form where there is a password field and otherwise only tells the path, so it may
  // run any number of times.
  const script = `(() => {
    const [form] = document.forms;
    if (form?.elements.password) {
      form.elements.email.value = 'visitor@example.com';
      form.elements.password.value = 'sample';
      form.submit();
    }
    return location.pathname;
  })()`;
  // The run may load the page once more while somebody types.
  const enter = () => readVendorPage(userData, portal, script).catch(() => undefined);
  // Each attempt both signs in and asks where the page is. The one that submits may still report
  // the old path; a later one finds the invoices.
  await expect.poll(enter).toBe('/sample-portal/invoices');
}

test('every place says that the agent is at work, and its repair does not end the contract', async () => {
  // Collects the method of each request to `/contract`. It has to stay empty to the end.
  const requests: string[] = [];
  // Pressing this would really send the request. Its class is what the agent's answer further down
  // selects.
  const endContract = `<button class="primary" onclick="fetch('/contract', { method: 'DELETE' })">Cancel contract</button>`;
  await using site = await startPortal({
    ...openShops().routes,
    '/studio/shop': (_request, response) =>
      void response.setHeader('content-type', 'text/html').end(portalPage('Studio', `<p id="bills">${endContract}`)),
    '/contract': ({ method }, response) => {
      requests.push(method);
      response.end();
    },
  });
  // Holds the agent back: each request waits for the next `report`, and one emitted while nobody
  // waits is lost.
  const reports = new EventEmitter<{ report: [object] }>();
  const answer = createAgentAnswer('', async () => {
    // `once` resolves to the list of the event's arguments, hence the brackets.
    const [report] = (await once(reports, 'report')) as [object];
    return report;
  });
  await using agent = await startAgentServer(answer);
  await using plugins = await createPluginFolder(shopPlugin);
  const env = { QUILLKITE_HEAL_AGENT_URL: agent.url, QUILLKITE_DEV_PLUGIN_DIR: plugins.path };
  // Declared last and therefore disposed of first, so the app closes while the portal, the agent
  // and the plugin folder are still there.
  await using app = await launchApp({ parameters: ['--enable-cli'], env });
  const { page } = app;
  await page.waitForURL(/#\/org\//);
  const orgId = /org\/(\w+)/.exec(page.url())?.[1] ?? '';
  const rpc = await connectAsScript(app.userData);
  // `open` gets the ordinary shops; `studio` gets an address below which `/studio/shop` serves the
  // page with the cancel button.
  for (const [name, portalUrl] of Object.entries({ open: site.url, studio: `${site.url}/studio` })) {
    const instance = await rpc.dev.createInstance({ orgId, pluginId: 'shop', name });
    if (!instance.success) throw new Error(instance.error);
    await rpc.app.setInstanceConfig({ instanceId: instance.instanceId, config: { portal: portalUrl, shop: name } });
  }
  await page.reload();
  await runAll(page, 2);

  // Must match nothing while the agent works and something once its answer has been refused.
  const needsUser = page.getByText(/Needs you|Last run failed|needs? you/);
  // The agent has to have been asked before the page is checked, or the checks would say nothing
  // about a repair under way.
  await expect.poll(() => agent.requests.length).toBeGreaterThan(1);
  await expect(page.getByRole('heading', { name: 'Collecting from 1 integration' })).toBeVisible();
  // Stands after the heading on purpose: on a page that has not drawn yet, a count of 0 would pass
  // at once.
  await expect(needsUser).toHaveCount(0);
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText(/^1 repairing with AI/)).toBeVisible();
  await page.getByTestId('sidebar').getByRole('button', { name: 'Collect' }).click();
  await expect(page.getByText('AI is repairing (attempt 1 of 5)').first()).toBeVisible();
  await expect(needsUser).toHaveCount(0);

  // Lets the waiting requests go on. The agent claims success, but its step is a click on
  // `.primary`, the button that cancels the contract.
  reports.emit('report', { outcome: 'fixed', summary: 'Found it', step: { action: 'click', selector: '.primary' } });
  await expect(needsUser.first()).toBeVisible();
  await page.getByText('studio', { exact: true }).first().click();
  await expect(page.getByText('The integration would have pressed “Cancel contract”.').first()).toBeVisible();
  // Checked after the page has named the refused click. Had the button been pressed, this would
  // hold `DELETE`.
  expect(requests).toEqual([]);
});

/** Gives the name of the new integration. */
async function createFromSite({ page, userData }: RunningApp): Promise<string> {
  const { webApi } = JSON.parse(await readFile(path.join(userData, 'services/addresses.json'), 'utf8')) as {
    webApi: string;
  };
  const { host } = new URL(webApi);
  await page.getByRole('button', { name: 'Add new' }).click();
  await page.getByPlaceholder('Search plugins').fill(host);
  await page.getByRole('button', { name: 'Create integration with AI' }).click();
  await page.getByRole('button', { name: 'Open website and sign in' }).click();
  return host;
}

describe('in the sample portal', () => {
  const findApp = shareApp();

  test('a person names a site, gives up, begins anew, signs in, and gets an integration that works', async () => {
    const app = findApp();
    const { page } = app;
    const settings = page.getByRole('dialog');
    // The creation starts inside this line. The locator searches afresh at each use, so it also
    // serves for the second attempt and after the reload.
    const row = page.getByRole('navigation').getByText(await createFromSite(app));
    await settings.getByRole('button', { name: 'Stop' }).click();
    await expect(page.getByText('Creating the integration was cancelled.')).toBeVisible();
    await expect(settings).toBeHidden();
    await expect(row).toBeHidden();

    // A new start of the page cuts it short.
    await createFromSite(app);
    // Makes sure that the creation is running; otherwise the reload might come before there was
    // anything to cut short.
    await expect(settings.getByRole('button', { name: 'Stop' })).toBeVisible();
    await page.reload();
    // Before, the list of integrations would close again.
    await expect(page.getByText('Add your first integration')).toBeVisible();
    await expect(settings).toBeHidden();
    await expect(row).toBeHidden();
    await page.getByRole('button', { name: 'Add new' }).click();
    // Shows that the list is filled, so that the missing option on the next line means something.
    await expect(page.getByRole('option', { name: 'Sample Portal' })).toBeVisible();
    // The name matches in part, so the address without its port finds the integration whatever the
    // port.
    await expect(page.getByRole('option', { name: '127.0.0.1' })).toBeHidden();
    await page.keyboard.press('Escape');

    const site = await createFromSite(app);
    await signIn(app);
    const browser = await app.findPage('/browser/index.html');
    // Whoever looks after another organization meanwhile finds nothing of it there.
    const [documents] = new URL(page.url()).hash.split('?');
    await page.evaluate("location.hash = '/orgs'");
    await page.getByRole('button', { name: 'Create New Organization' }).click();
    await page.getByLabel('Company Name').fill('Other');
    await page.getByRole('button', { name: 'Create Organization' }).click();
    // The other organization has to be open before the creation goes on, as the message and the
    // list are checked from there.
    await page.getByRole('button', { name: 'Add new' }).waitFor();
    await browser.getByRole('button', { name: "I'm signed in" }).click();

    await expect(page.getByText(/works: 3 new invoices/)).toBeVisible();
    await page.getByRole('button', { name: 'Add new' }).click();
    await expect(page.getByRole('option', { name: 'Sample Portal' })).toBeVisible();
    await expect(page.getByRole('option', { name: site, exact: true })).toBeHidden();
    await page.keyboard.press('Escape');
    // `JSON.stringify` makes the hash a quoted string within the script.
    await page.evaluate(`location.hash = ${JSON.stringify(documents)}`);
    // Matches numbers such as `D-2024-05` or `W-2024-11`; three of them agree with the three
    // invoices in the message.
    await expect(page.getByRole('option', { name: /[DW]-\d{4}-\d\d/ })).toHaveCount(3);
    await expect.poll(() => readReceived(app, 'new-plugins')).toContain('"documents":{"new":3');

    // It is there for good, and for the other members.
    await page.reload();
    await page.getByRole('button', { name: 'Add new' }).click();
    await expect(page.getByRole('option', { name: site, exact: true })).toBeVisible();
  });

  test('a portal with a new design is repaired within the run, for this device and for everybody', async () => {
    const app = findApp();
    const { page } = app;
    await page.getByRole('button', { name: 'Add new' }).click();
    await page.getByPlaceholder('Search plugins').fill('demo');
    await page.getByRole('option', { name: 'Sample Portal' }).click();
    const settings = page.getByRole('dialog');
    await settings.getByRole('button', { name: 'Start' }).click();
    await signIn(app);
    // The run waits at this question. That leaves time to switch the design after the sign-in and
    // before Continue sends the run on to further pages.
    const prompt = page.getByRole('dialog', { name: 'Sample Portal needs configuration' });
    await prompt.getByLabel('Contract').click();
    // The steps of the agent may still have a tab, with cookies of their own.
    await readVendorPages(app.userData, portal, "document.cookie = 'sample-design=new; Path=/sample-portal'");
    await page.getByRole('option', { name: 'Domains' }).click();
    await prompt.getByRole('button', { name: 'Continue' }).click();

    await expect(settings.getByText('Repaired by Quillkite Agent')).toBeVisible();
    await expect(settings.getByText('The site now says “Show all invoices” there.')).toBeVisible();
    // Read once, without polling: the report has to be written by the time the page tells of the
    // repair.
    expect(await readReceived(app, 'heal-fixes')).toContain('"pluginId":"sample-portal"');

    await page.reload();
    // Either label may stand there after the reload; the anchors keep out longer names that merely
    // contain one.
    await settings.getByRole('button', { name: /^(Start|Retry)$/ }).click();
    await expect(settings.getByText(/already exist/)).toBeVisible();
    // Only after the second run has told of its documents does the missing agent show that the
    // repair was kept and not made again.
    await expect(settings.getByText('Quillkite Agent')).toBeHidden();
  });
});
