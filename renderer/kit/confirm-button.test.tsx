import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { ConfirmButton, DeleteButton } from '#renderer/kit/confirm-button.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

test('the second click acts, and a press elsewhere takes the first one back', async () => {
  const onConfirm = vi.fn<() => void>();
  await renderKit(
    <>
      <ConfirmButton onConfirm={onConfirm}>Remove</ConfirmButton>
      <p>Elsewhere</p>
    </>,
  );
  const idle = page.getByRole('button', { name: 'Action', exact: true });
  const armed = page.getByRole('button', { name: 'Confirm action' });

  await idle.click();
  await expect.element(armed).toHaveTextContent('Click again to confirm');
  await page.getByText('Elsewhere').click();
  await idle.click();
  expect(onConfirm).not.toHaveBeenCalled();

  await armed.click();
  await expect.element(idle).toBeVisible();
  expect(onConfirm).toHaveBeenCalledOnce();
});

test('a link can take the part of the button, and the keyboard works it', async () => {
  const onDelete = vi.fn<() => void>();
  await renderKit(
    <DeleteButton asChild onDelete={onDelete}>
      <a href="#deleted">Delete vendor</a>
    </DeleteButton>,
  );
  await userEvent.keyboard('{Tab}{Enter}');
  const link = page.getByRole('link', { name: 'Confirm deletion' });
  await expect.element(link).toHaveTextContent('Confirm Delete');
  await userEvent.keyboard('{Enter}');
  expect(onDelete).toHaveBeenCalledOnce();
});
