import { createStore, Provider } from 'jotai';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { type BrowserTab, emptyBrowserSnapshot } from '#main/browser/shared/browser-snapshot.ts';
import { browserSnapshotAtom } from '#renderer/browser/browser-state.ts';
import { BrowserWindowPage } from '#renderer/browser/browser-window-page.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

const nordwind: BrowserTab = {
  id: 'a',
  pageId: 'a',
  title: 'Nordwind',
  url: 'https://nordwind.example/invoices?year=2026#top',
  isSecure: true,
  loading: false,
  canGoBack: false,
  canGoForward: false,
  phase: 'collecting',
  documentsFound: 0,
  running: true,
  retained: false,
};

async function showTab(change: Partial<BrowserTab>) {
  const store = createStore();
  const show = (tab: Partial<BrowserTab>) =>
    store.set(browserSnapshotAtom, {
      ...emptyBrowserSnapshot,
      // The page itself needs the main process.
      mode: 'embedded',
      tabs: [{ ...nordwind, ...tab }],
      selectedTabId: 'a',
    });
  show(change);
  await renderKit(
    <Provider store={store}>
      <BrowserWindowPage />
    </Provider>,
  );
  return show;
}

const ended = { running: false, documentsFound: 2 };
const signIn = { reason: 'sign-in', requestedAt: Date.now(), snoozed: false } as const;

test.each<{ tab: Partial<BrowserTab>; label: string; bar?: string; buttons?: string[] }>([
  { tab: {}, label: 'Collecting invoices' },
  { tab: { documentsFound: 1 }, label: '1 invoice found' },
  { tab: { attention: signIn }, label: 'Waiting for sign-in' },
  {
    tab: { phase: 'needs-input' },
    label: 'Waiting for your choice',
    bar: 'needs you to pick',
    buttons: ['Open Quillkite'],
  },
  { tab: { phase: 'finished', ...ended }, label: 'Finished', bar: '2 new invoices', buttons: ['Close tab'] },
  { tab: { phase: 'cancelled', ...ended }, label: 'Stopped', bar: 'was stopped', buttons: ['Close tab'] },
  {
    tab: { phase: 'needs-sign-in', ...ended },
    label: 'Sign-in required',
    bar: 'is not signed in',
    buttons: ['Close tab'],
  },
  {
    tab: { phase: 'failed', ...ended, error: 'No such page' },
    label: 'Failed',
    bar: 'No such page',
    buttons: ['Close tab', 'Report an issue'],
  },
  {
    tab: { agentNotice: { kind: 'sign-in', site: 'Nordwind' } },
    label: 'Collecting invoices',
    bar: 'Sign in to Nordwind',
    buttons: ["I'm signed in"],
  },
])('says what a run does and needs: $label, $bar', async ({ tab, label, bar, buttons = [] }) => {
  await showTab(tab);
  await expect.element(page.getByRole('tab')).toHaveTextContent(`Nordwind${label}`);
  const status = page.getByRole('status');
  const readBar = () => status.elements().map(({ textContent }) => textContent);
  await expect.poll(() => readBar().join()).toMatch(bar ?? /^$/);
  expect(
    status
      .getByRole('button')
      .elements()
      .map(({ textContent }) => textContent),
  ).toEqual(buttons);
});

test('an address is shown without its fragment, and typing is given up with Escape', async () => {
  const show = await showTab({});
  const address = page.getByRole('button', { name: 'Address' });
  await expect.element(address).toHaveTextContent('nordwind.example/invoices?year=2026');
  await address.click();
  await userEvent.keyboard('elsewhere{Escape}');
  show({ url: 'about:blank' });
  await expect.element(address).toHaveTextContent('about:blank');
});

test('the button for a finished sign-in gains weight when the page has moved on', async () => {
  // Time alone gives it weight as well, also while a busy machine draws the page.
  const attention = { ...signIn, requestedAt: Date.now() + 3_600_000 };
  const show = await showTab({ attention });
  const button = page.getByRole('button', { name: 'I’m signed in' });
  const ground = () => getComputedStyle(button.element()).backgroundColor;
  await expect.element(button).toBeVisible();
  const plain = ground();
  show({ attention, url: `${nordwind.url}-and-further` });
  expect(ground()).toBe(plain);
  show({ attention, url: 'https://nordwind.example/welcome' });
  await expect.poll(ground).not.toBe(plain);
});
