import { expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { renderKit } from '#renderer/kit/render-kit.tsx';
import { OrganizationTextField } from '#renderer/settings/organization-text-field.tsx';

it('stores what was typed, and nothing over what others have stored since', async () => {
  const onChange = vi.fn<(value: string) => void>();
  const field = page.getByRole('textbox');
  const show = (value: string) => <OrganizationTextField required value={value} onChange={onChange} />;
  const { rerender } = await renderKit(show('Acme'));

  await userEvent.fill(field, 'Acme Ltd');
  await userEvent.tab();
  expect(onChange).toHaveBeenCalledExactlyOnceWith('Acme Ltd');

  await rerender(show('Acme by a colleague'));
  await expect.element(field).toHaveValue('Acme by a colleague');
  await userEvent.click(field);
  await userEvent.tab();
  expect(onChange).toHaveBeenCalledOnce();

  await userEvent.fill(field, '  ');
  await userEvent.tab();
  await expect.element(page.getByText('Name is required.')).toBeVisible();
  await expect.element(field).toHaveValue('  ');
  expect(onChange).toHaveBeenCalledOnce();
});
