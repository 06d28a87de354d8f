import { expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Button } from '#renderer/kit/button.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

it('a required field takes no blanks for a name, says so, and then takes one', async () => {
  const onSubmit = vi.fn<(event: { preventDefault: () => void }) => void>((event) => event.preventDefault());
  await renderKit(
    <form onSubmit={onSubmit}>
      <Input aria-label="Name" required />
      <Button type="submit">Save</Button>
    </form>,
  );
  const field = page.getByRole('textbox', { name: 'Name' });
  const save = page.getByRole('button', { name: 'Save' });
  await field.fill('  ');
  await save.click();
  expect((field.element() as HTMLInputElement).validationMessage).toBe('Fill in this field.');
  expect(onSubmit).not.toHaveBeenCalled();
  await field.fill('Ada');
  await save.click();
  expect(onSubmit).toHaveBeenCalledOnce();
});
