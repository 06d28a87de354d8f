import { getDefaultStore } from 'jotai';
import { expect, it, vi } from 'vitest';
import { postJson } from '#renderer/web-api.ts';

vi.mock('#renderer/web-api.ts', () => ({ postJson: vi.fn<typeof postJson>() }));

it('gives people the parts of the program that were decided for them, however late an older answer comes', async () => {
  vi.stubEnv('VITE_ANALYTICS_PROJECT_KEY', 'key');
  const answers: ((flags: Record<string, boolean>) => void)[] = [];
  vi.mocked(postJson).mockImplementation(async (path) => {
    if (path !== '/ingest/flags') return new Response();
    return new Promise((resolve) => answers.push((flags) => resolve(Response.json({ flags }))));
  });
  const { productAnalytics, remoteFlagsAtom } = await import('#renderer/analytics/product-analytics.ts');
  const readFlags = () => getDefaultStore().get(remoteFlagsAtom);

  productAnalytics.identify('ada', { name: 'Ada' });
  productAnalytics.identify('ben', { name: 'Ben' });
  answers[1]?.({ 'collect-tab': true });
  await expect.poll(readFlags).toEqual({ 'collect-tab': true });
  answers[0]?.({ 'collect-tab': false });
  await new Promise((resolve) => setTimeout(resolve));
  expect(readFlags()).toEqual({ 'collect-tab': true });

  productAnalytics.reset();
  expect(readFlags()).toBeUndefined();
});
