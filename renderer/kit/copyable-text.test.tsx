import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { CopyableText } from '#renderer/kit/copyable-text.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

test('copies on click, and the check mark stays two seconds after the last click', async () => {
  const writeText = vi.spyOn(navigator.clipboard, 'writeText').mockRejectedValue(new Error('no focus'));
  vi.spyOn(console, 'warn').mockReturnValue();
  await renderKit(<CopyableText value="INV-1" />);
  const button = page.getByRole('button', { name: 'INV-1' }).element() as HTMLElement;
  const isChecked = () => getComputedStyle(button.querySelector('.lucide-check') ?? button).opacity === '1';

  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  button.click();
  vi.advanceTimersByTime(1500);
  button.click();
  vi.advanceTimersByTime(1999);
  vi.useRealTimers();
  await expect.poll(isChecked).toBe(true);
  expect(writeText).toHaveBeenCalledWith('INV-1');
});
