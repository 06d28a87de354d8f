import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderKit } from '#renderer/kit/render-kit.tsx';
import { ScrollArea } from '#renderer/kit/scroll-area.tsx';

const visibleFades = () =>
  [...document.querySelectorAll<HTMLElement>('[data-fade]')]
    .filter((fade) => getComputedStyle(fade).opacity === '1')
    .map((fade) => fade.dataset.fade);

const show = (height: number) => (
  <ScrollArea showFadeIndicators style={{ height: 100 }}>
    <div style={{ height, flex: 'none' }}>Content</div>
  </ScrollArea>
);

test('edges fade while content lies beyond them, also when it grows', async () => {
  const { rerender } = await renderKit(show(80));
  expect(visibleFades()).toEqual([]);

  await rerender(show(300));
  await expect.poll(visibleFades).toEqual(['bottom']);
  const scroller = page.getByText('Content').element().closest('[data-radix-scroll-area-viewport]');
  scroller?.scrollTo(0, 100);
  await expect.poll(visibleFades).toEqual(['top', 'bottom']);
  scroller?.scrollTo(0, 199);
  await expect.poll(visibleFades).toEqual(['top']);
});
