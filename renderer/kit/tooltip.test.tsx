import { expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { renderKit } from '#renderer/kit/render-kit.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useHotkey } from '#renderer/kit/use-hotkey.ts';

function Page({ onLeave }: { onLeave: () => void }) {
  useHotkey('escape', onLeave);
  return (
    <WithTooltip content="Back to the list" delayDuration={0}>
      <button type="button">Back</button>
    </WithTooltip>
  );
}

it('leaves Escape to the page while a tooltip shows', async () => {
  const onLeave = vi.fn<() => void>();
  await renderKit(<Page onLeave={onLeave} />);
  await page.getByRole('button').hover();
  await expect.element(page.getByRole('tooltip')).toBeInTheDocument();

  await userEvent.keyboard('{Escape}');

  expect(onLeave).toHaveBeenCalledOnce();
  await expect.element(page.getByRole('tooltip')).not.toBeInTheDocument();
});
