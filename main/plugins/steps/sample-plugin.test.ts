import { expect, it } from 'vitest';
import { archiveRoutes } from '#e2e/portal/archive.ts';
import samplePlugin from '#e2e/portal/nordwind.json' with { type: 'json' };
import { portalCode, portalUser, startPortal } from '#e2e/portal/start-portal.ts';
import { readPlugin } from '#main/plugin-format/plugin-format.ts';
import { runMethod } from '#main/plugins/steps/test-run.ts';
import { openTestTab } from '#main/plugins/steps/test-tab.ts';

it('collects three lists of a portal after the user has signed in', async () => {
  const reading = readPlugin(samplePlugin);
  if (!reading.success) throw new Error(JSON.stringify(reading.problems));
  const { checkAuth, startAuth, getDocuments } = reading.data;
  await using portal = await startPortal(archiveRoutes);
  await using vendor = await openTestTab();
  const { browser } = vendor;
  const config = { portal: portal.url };

  expect((await runMethod(browser, checkAuth, { config })).value).toBe(false);
  const signingIn = runMethod(browser, startAuth, { config, waitOnFinalStep: true });
  const signIn = await runMethod(browser, [
    { action: 'waitForElement', selector: '[name=user]' },
    { action: 'type', selector: '[name=user]', value: portalUser.user },
    { action: 'type', selector: '[name=password]', value: portalUser.password },
    { action: 'click', selector: 'button' },
    { action: 'waitForElement', selector: '[name=code]' },
    { action: 'type', selector: '[name=code]', value: portalCode() },
    { action: 'click', selector: 'button' },
  ]);
  expect(signIn.failure).toBeUndefined();
  expect(await signingIn).toMatchObject({ value: true, failure: undefined });

  const { documents, state, failure } = await runMethod(browser, getDocuments, {
    config,
    known: ['WEB-0120', 'DOM-0090'],
    run: { startDate: new Date(2026, 9, 1) },
  });

  expect(failure).toBeUndefined();
  expect(state.documentResult).toMatchObject({ new: 40, alreadyExist: 3, outOfRange: 217, failed: 0 });
  expect(state.pagination.map(({ pages }) => pages)).toEqual([5, 3, 3]);
  const [german, american, danish] = ['WEB-0119', 'DOM-0089', 'MAIL-0039'].map((id) =>
    documents.find((document) => document.id === id),
  );
  const expected = { date: new Date('2026-12-08'), amount: 31.01, type: 'invoice' };
  expect(german).toMatchObject({ ...expected, currency: 'EUR' });
  expect(american).toMatchObject({ ...expected, currency: 'USD' });
  expect(danish).toMatchObject({ ...expected, currency: 'DKK' });
});
