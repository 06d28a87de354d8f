import { expect, test } from 'vitest';
import { Favicon } from '#renderer/kit/favicon.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

test('a site without an icon anywhere shows the picture of its provider until the site changes', async () => {
  const asked: string[] = [];
  const observer = new MutationObserver(() => {
    const source = document.querySelector('img')?.src;
    if (source !== undefined && source !== asked.at(-1)) asked.push(source);
  });
  observer.observe(document.body, { subtree: true, childList: true, attributeFilter: ['src'] });

  const { rerender } = await renderKit(<Favicon url="mail.example" provider="mail" size={32} />);
  // Also while the site is asked.
  expect(document.querySelector('svg rect')).not.toBeNull();
  await expect.poll(() => document.querySelector('img')).toBeNull();

  await rerender(<Favicon url="shop.example" provider="mail" size={32} />);
  await expect.poll(() => asked).toHaveLength(4);
  observer.disconnect();
  expect(asked).toEqual([
    expect.stringContaining('/get?url=mail.example'),
    expect.stringMatching(/google.*domain=mail\.example&sz=64/),
    expect.stringContaining('/get?url=shop.example'),
    expect.stringMatching(/google.*domain=shop\.example&sz=64/),
  ]);
});
