import { runnerImport } from 'vite';
const { launchApp } = (await runnerImport('./e2e/launch-app.ts')).module;
const { OtherDocument } = (await runnerImport('./main/data/shared/document.ts')).module;
const { Vendor } = (await runnerImport('./main/data/shared/vendor.ts')).module;
const names = ['Nordwind Hosting GmbH & Co. Kommanditgesellschaft auf Aktien Berlin', 'Acme Ltd', 'Stadtwerke'];
const app = await launchApp({ env: { FILE_LOGGING: '1' }, addRecords: ({ unsortedInvoices, vendors, $jazz }) => {
  const owner = $jazz.owner;
  names.forEach((name, v) => {
    const vendor = Vendor.create({ name, key: name.toUpperCase(), domain: 'https://v' + v + '.example', detectRules: [{ emailFrom: [{ type: '=', value: 'billing@v' + v + '.example' }] }], ignoreRules: [], acceptanceMode: 'manual_review', hasInteracted: v === 1, lastInvoiceReceivedAt: new Date(2026, 11, 20 - v) }, owner);
    if (v !== 1) vendors.$jazz.push(vendor);
    for (let i = 0; i < 5 - v; i++) { const _id = 'mail||' + v + i; unsortedInvoices.$jazz.set(_id, OtherDocument.create({ _id, type: 'invoice', provider: 'mail', vendor, date: new Date(2026, 11, 20 - i), invoiceId: `R-${v}${i}`, amount: i * 12.5, currency: 'EUR', metadata: { email: { subject: `Your invoice ${v}${i}`, from: { name: names[v], address: `billing@v${v}.example` }, to: { name: '', address: 'anna@acme.example' }, filename: 'invoice.pdf' } } }, owner)); }
  });
} });
const { page } = app; const out = '/tmp/pics/i-';
page.on('pageerror', (e) => console.error('PAGE', e.message));
await page.setViewportSize({ width: 1280, height: 800 });
const shot = (name) => page.screenshot({ path: `${out}${name}.png` });
const state = async (m) => console.log(m, await page.locator('[data-active]').allInnerTexts(), await page.getByRole('option').count());
try {
  await page.getByRole('button', { name: 'Inbox' }).click();
  await page.getByText('Your invoice 00').first().waitFor();
  await shot('open'); await state('start');
  page.on('framenavigated', (f) => console.log('NAV', f.url()));
  page.on('console', (m) => console.log('LOG', m.text().slice(0, 200)));
  await page.evaluate(() => { const a = history.pushState; history.pushState = function (...x) { console.log('push', x[2], new Error().stack.slice(0, 500)); return a.apply(this, x); }; addEventListener('beforeunload', () => console.log('UNLOAD', new Error().stack)); });
  await page.waitForTimeout(800); console.log('second');
  await page.getByRole('button', { name: 'Inbox' }).click(); await page.waitForTimeout(3500); await shot('twice'); console.log(await page.evaluate(() => document.body.innerText.slice(0,400)));
} catch (e) { console.error(e.message.slice(0, 600)); await shot('failed'); }
const { execSync } = await import('node:child_process'); console.log(execSync('cat ' + app.userData + '/logs/*').toString().split('\n').map((l) => l.slice(0, 220)).join('\n'));
await app[Symbol.asyncDispose]();
