import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Dialog, DialogContent, DialogTitle, DialogTrigger } from '#renderer/kit/dialog.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

test('closing a dialog with a click beside it does not choose the row that it stands in', async () => {
  const insideRow = vi.fn<() => void>();
  await renderKit(
    // oxlint-disable-next-line jsx-a11y/click-events-have-key-events, jsx-a11y/no-static-element-interactions
    <div onClick={insideRow}>
      <Dialog>
        <DialogTrigger>Open</DialogTrigger>
        <DialogContent aria-describedby={undefined}>
          <DialogTitle>Details</DialogTitle>
        </DialogContent>
      </Dialog>
    </div>,
  );
  await page.getByText('Open').click();
  await expect.element(page.getByRole('dialog')).toBeVisible();
  insideRow.mockClear();
  await page.elementLocator(document.body).click({ position: { x: 5, y: 5 } });
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
  expect(insideRow).not.toHaveBeenCalled();
});
