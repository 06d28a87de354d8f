/*
 * Leads a page through a list of places and hands each one to a callback, or shows what is open in
 * one language after the other. A place is an address with, where needed, a way to open something
 * there. visitPlaces loads the address, runs that way and only then calls back. The ways find
 * elements by their English labels, so the app has to be in English for them.
 */
import type { Page } from 'playwright';
import { type AppLocale, LANGUAGE_NAMES } from '#i18n/locale.ts';

/** Something that a person can have before them, and the way there from its page. */
interface Place {
  /**
   * visitPlaces matches its pattern against this: /mail/ picks "mail" and "edit-email", /^mail$/
   * just the first.
   */
  name: string;
  /** Below the organization's address; the whole one when it begins with "#". */
  address: string;
  /**
   * Runs once the address has loaded; left out where the page itself is the place.
   */
  open?: (page: Page) => Promise<unknown>;
}

/**
 * Exact, as a name otherwise matches in part and in any case: "Import" would also find "Import
 * transactions", and "Export" would find "View export sync status".
 */
const click = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first().click();
/**
 * Opens the list and leaves it open; picking an option is up to the caller.
 */
const choose = (page: Page, name: string) => page.getByRole('combobox', { name }).click();
/**
 * Counts from 0, so a place of 1 is the second document.
 */
const openDocument = (page: Page, place = 0) => page.getByRole('option').nth(place).click();

/**
 * Without an item the menu stays open, which is what the place "user-menu" shows.
 */
async function openUserMenu(page: Page, item?: string) {
  await page.getByRole('button', { name: 'Toggle user menu' }).click();
  if (item) await page.getByRole('menuitem', { name: item }).click();
}

/**
 * Encoded because the addresses below go into the URL as they are, and JSON has quotes and braces.
 */
const year1999 = encodeURIComponent('{"type":"year","year":1999}');

/** One that leaves something to ask and something to say. */
async function openBankStatement(page: Page) {
  await click(page, 'Import');
  await page.getByText('Create a new bank account').click();
  await page.getByLabel('Name').fill('Donaudampfschifffahrtsgesellschaft Süd');
  await page.keyboard.press('Enter');
  // 05/03/2026 can be 5 March or 3 May, and "soon" is no date at all. The comma at the end leaves
  // "Paid in" empty.
  const payments = ['05/03/2026', 'soon'].map((date) => `${date},Donaudampfschifffahrtsgesellschaft,1234.56,`);
  const buffer = Buffer.from(['Date,Name,Paid out,Paid in', ...payments].join('\n'));
  await page.locator('input[type=file]').setInputFiles({ name: 'statement.csv', mimeType: 'text/csv', buffer });
  // The import goes on only when there is a choice to be made about the file.
  await page.getByRole('radio').first().waitFor();
  await click(page, 'Import transactions');
}

/** Every page, dialog and menu of the main window. Those that are new belong here, too. */
const places: readonly Place[] = [
  { name: 'documents', address: '' },
  { name: 'document', address: '', open: (page) => openDocument(page) },
  { name: 'collected-document', address: '', open: (page) => openDocument(page, 1) },
  { name: 'document-menu', address: '', open: (page) => page.getByRole('option').first().click({ button: 'right' }) },
  { name: 'selection', address: '', open: (page) => page.getByRole('checkbox', { name: 'Select all' }).click() },
  { name: 'period', address: '', open: (page) => choose(page, 'Date') },
  { name: 'view-mode', address: '', open: (page) => choose(page, 'View Mode') },
  {
    name: 'vendor-of-document',
    address: '',
    open: async (page) => {
      await openDocument(page);
      await click(page, 'Edit vendor');
    },
  },
  {
    name: 'date-of-document',
    address: '',
    open: async (page) => {
      await openDocument(page);
      await page.locator('#document-date').click();
    },
  },
  { name: 'mail', address: '?unsorted=true', open: (page) => openDocument(page) },
  { name: 'no-documents', address: `?period=${year1999}` },
  { name: 'trash', address: '/deleted-documents' },
  {
    name: 'delete',
    address: '/deleted-documents',
    open: async (page) => {
      await openDocument(page);
      await click(page, 'Delete Permanently');
    },
  },
  { name: 'add-integration', address: '', open: (page) => click(page, 'Add Integration') },
  { name: 'export', address: '', open: (page) => click(page, 'Export') },
  {
    name: 'export-structured',
    address: '',
    open: async (page) => {
      await click(page, 'Export');
      await page.getByLabel('Structured').click();
      await page.getByLabel('Export as ZIP').click();
      await page.getByLabel('Include CSV').click();
    },
  },
  {
    name: 'export-to-destination',
    address: '',
    open: async (page) => {
      await click(page, 'Export');
      await choose(page, 'Export to');
      // Counted from the end: -1 is the last option.
      await page.getByRole('option').nth(-1).click();
    },
  },
  { name: 'export-status', address: '', open: (page) => click(page, 'View export sync status') },
  {
    name: 'quick-settings',
    address: '',
    open: async (page) => {
      const row = page.getByRole('toolbar').first();
      // The pointer goes to the row first, in case its buttons show only beneath it.
      await row.hover();
      await row.getByRole('button', { name: 'Settings' }).click();
    },
  },
  { name: 'user-menu', address: '', open: (page) => openUserMenu(page) },
  { name: 'profile', address: '', open: (page) => openUserMenu(page, 'My Account') },
  { name: 'connect-mobile', address: '', open: (page) => openUserMenu(page, 'Connect') },
  { name: 'feedback', address: '', open: (page) => click(page, 'Share feedback') },
  { name: 'inbox', address: '/unknown-vendors' },
  { name: 'spreadsheet', address: '/invoices/spreadsheet' },
  {
    name: 'message-at-selection',
    address: '/invoices/spreadsheet',
    open: async (page) => {
      await page.getByRole('checkbox', { name: 'Select invoice' }).first().click();
      // Looks within the toolbar of the selection, so that an Export button elsewhere on the page
      // isn't taken.
      await page.getByRole('toolbar', { name: 'selected' }).getByRole('button', { name: 'Export' }).click();
    },
  },
  { name: 'empty-spreadsheet', address: `/invoices/spreadsheet?period=${year1999}` },
  { name: 'transactions', address: '/transactions' },
  { name: 'import-transactions', address: '/transactions', open: (page) => click(page, 'Import') },
  { name: 'bank-statement', address: '/transactions', open: openBankStatement },
  { name: 'collect', address: '/collect' },
  {
    name: 'collect-integration',
    address: '/collect',
    // A pattern, because the button's name goes on after "Mail " and click() would want the whole
    // of it.
    open: (page) =>
      page
        .getByRole('button', { name: /^Mail / })
        .first()
        .click(),
  },
  { name: 'settings', address: '/settings/general' },
  { name: 'attribute', address: '/settings/general', open: (page) => click(page, 'Add attribute') },
  {
    name: 'agents',
    address: '/settings/general',
    open: async (page) => {
      const server = page.getByRole('switch', { name: 'Enable MCP' });
      // A click on a switch that is already on would turn it off, for instance when the places are
      // visited a second time.
      if (!(await server.isChecked())) await server.click();
      await click(page, 'Connection details');
      await page.getByRole('tab', { name: 'Claude' }).click();
      await page.getByText('Claude Desktop chat setup').click();
      await page.getByText('Streamable HTTP').scrollIntoViewIfNeeded();
    },
  },
  { name: 'plugins', address: '/settings/plugins' },
  { name: 'integration', address: '/settings/plugins', open: (page) => page.getByRole('link').nth(-3).click() },
  {
    name: 'developer-tools',
    address: '/settings/plugins',
    open: async (page) => {
      await page
        .getByRole('link', { name: /^Donau/ })
        .first()
        .click();
      await click(page, 'Developer tools');
    },
  },
  { name: 'export-settings', address: '/settings/export' },
  {
    name: 'export-destination-menu',
    address: '/settings/export',
    // The first such button on the page; the places that follow reach the others by their index.
    open: (page) => click(page, 'Integration actions'),
  },
  ...['folder', 'email', 'webhook', 'datev'].map((kind, index) => ({
    name: `edit-${kind}`,
    address: '/settings/export',
    open: async (page: Page) => {
      // The index ties the kinds to the order on the page: folder is 0, email 1, webhook 2 and
      // datev 3. Destinations listed in another order would open under the wrong name.
      await page.getByRole('button', { name: 'Integration actions' }).nth(index).click();
      await page.getByRole('menuitem', { name: 'Edit integration' }).click();
    },
  })),
  { name: 'new-destination', address: '/settings/export', open: (page) => click(page, 'Add destination') },
  ...['sevdesk', 'lexware', 'BuchhaltungsButler', 'Paperless-ngx'].map((kind) => ({
    name: `new-${kind.toLowerCase()}`,
    address: '/settings/export',
    open: async (page: Page) => {
      await click(page, 'Add destination');
      // Not exact, so a kind may be part of a longer name and differ in case. The dialog keeps the
      // search off the page behind it.
      await page.getByRole('dialog').getByRole('button', { name: kind }).click();
    },
  })),
  { name: 'export-pattern', address: '/settings/export/pattern' },
  { name: 'bank-accounts', address: '/settings/bank-accounts' },
  { name: 'vendors', address: '/settings/vendors' },
  { name: 'organizations', address: '#/orgs' },
  { name: 'new-organization', address: '#/orgs', open: (page) => click(page, 'Create New Organization') },
  { name: 'join-organization', address: '#/orgs', open: (page) => click(page, 'Join Existing Organization') },
];

/** English last: the way to the next place is described in it. */
const languages = (Object.keys(LANGUAGE_NAMES) as AppLocale[]).toSorted(
  (a, b) => Number(a === 'en') - Number(b === 'en'),
);

/** Shows each place, in the smallest window that most people have. */
export async function visitPlaces(page: Page, look: (name: string) => Promise<unknown>, only: RegExp = /./) {
  await page.setViewportSize({ width: 1000, height: 700 });
  // The address read next is the base for the others, so it has to be that of an organization by
  // then.
  await page.waitForURL(/#\/org\//);
  const organization = page.url();
  // The window was smaller than people can make it, and so is the sidebar until then.
  await page.reload();
  for (const { name, address, open } of places.filter((place) => only.test(place.name))) {
    // By another page: what was open or selected on this one before is gone with it.
    await page.goto(`${organization}/settings/plugins`);
    // From "…#/org/1", the address "/transactions" leads to "…#/org/1/transactions", while
    // "#/orgs" replaces all from the "#" and leads to "…#/orgs".
    await page.goto(address.startsWith('#') ? organization.replace(/#.*/, address) : organization + address);
    // It stays until the next one is loaded.
    if (address !== '/settings/plugins') {
      await page.getByRole('tab', { name: 'All Plugins' }).waitFor({ state: 'hidden' });
    }
    await open?.(page);
    await look(name);
  }
}

/**
 * Loads nothing anew between languages, so an open dialog or menu can be seen in each of them.
 */
export async function showInEachLanguage(page: Page, look: (locale: AppLocale) => Promise<unknown>) {
  for (const locale of languages) {
    await chooseLanguage(page, locale);
    await look(locale);
  }
}

/** As a choice in another window reaches this one: all that is open stays so. */
const chooseLanguage = (page: Page, locale: AppLocale) =>
  page.evaluate(async (newValue) => {
    // Sent again with each frame until the document's language has followed, since an event that
    // comes before the app listens is lost.
    do {
      // Browsers send this event only to the other windows of an origin, so here it is made by
      // hand. The stored value itself stays as it was.
      dispatchEvent(new StorageEvent('storage', { key: 'quillkite-locale', newValue }));
      await new Promise(requestAnimationFrame);
    } while (document.documentElement.lang !== newValue);
  }, locale);
