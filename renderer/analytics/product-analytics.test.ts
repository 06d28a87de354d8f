import { getDefaultStore } from 'jotai';
import { expect, it, vi } from 'vitest';
import type * as Analytics from '#renderer/analytics/product-analytics.ts';
import '#renderer/web-api.ts';

/** As in a build with a key. The page's other tests keep theirs, of which nothing is sent. */
async function loadWithKey() {
  vi.stubEnv('VITE_ANALYTICS_PROJECT_KEY', 'key');
  // It would watch the page for as long as that is open.
  const watch = vi.spyOn(window, 'addEventListener').mockReturnValue();
  const address = new URL('product-analytics.ts?with-key', import.meta.url).href;
  const loaded: unknown = await import(/* @vite-ignore */ address);
  watch.mockRestore();
  return loaded as typeof Analytics;
}

it('gives people the parts of the program that were decided for them, however late an older answer comes', async () => {
  const answers: ((flags: Record<string, boolean>) => void)[] = [];
  vi.spyOn(window, 'fetch').mockImplementation(async (address) => {
    if (address !== 'https://maker.test/ingest/flags') return new Response();
    return new Promise((resolve) => answers.push((flags) => resolve(Response.json({ flags }))));
  });
  const { productAnalytics, remoteFlagsAtom } = await loadWithKey();
  const readFlags = () => getDefaultStore().get(remoteFlagsAtom);

  productAnalytics.identify('ada', { name: 'Ada' });
  productAnalytics.identify('ben', { name: 'Ben' });
  await expect.poll(() => answers).toHaveLength(2);
  answers[1]?.({ 'collect-tab': true });
  await expect.poll(readFlags).toEqual({ 'collect-tab': true });
  answers[0]?.({ 'collect-tab': false });
  await new Promise((resolve) => setTimeout(resolve));
  expect(readFlags()).toEqual({ 'collect-tab': true });

  productAnalytics.reset();
  expect(readFlags()).toBeUndefined();
});
