import { expect, it } from 'vitest';
import { render } from 'vitest-browser-react';
import { page, userEvent } from 'vitest/browser';
import '#renderer/kit/use-hotkey.ts';

it('takes back what was typed only in the field that has the focus', async () => {
  await render(
    <>
      <input aria-label="Search" />
      <button type="button">Delete</button>
    </>,
  );
  const search = page.getByRole('textbox');
  await search.click();
  await userEvent.keyboard('acme');
  await page.getByRole('button').click();
  await userEvent.keyboard('{Control>}z{/Control}');
  await expect.element(search).toHaveValue('acme');
  await search.click();
  await userEvent.keyboard('{Control>}z{/Control}');
  await expect.element(search).toHaveValue('');
});
