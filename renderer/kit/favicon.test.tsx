import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { Favicon } from '#renderer/kit/favicon.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

const image = () => document.querySelector('img');
const fail = () => image()?.dispatchEvent(new Event('error'));

test('a site without an icon anywhere shows the picture of its provider until the site changes', async () => {
  const { rerender } = await renderKit(<Favicon url="mail.example" provider="mail" size={32} />);
  expect(image()?.src).toContain('/get?url=mail.example');
  fail();
  await expect.poll(() => image()?.src).toMatch(/google.*domain=mail\.example&sz=64/);
  fail();
  await expect.element(page.getByRole('img')).not.toBeInTheDocument();
  expect(document.querySelector('svg rect')).not.toBeNull();

  await rerender(<Favicon url="shop.example" provider="mail" size={32} />);
  expect(image()?.src).toContain('/get?url=shop.example');
});
