import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderKit } from '#renderer/kit/render-kit.tsx';
import { SearchableList } from '#renderer/kit/searchable-list.tsx';

function Letters({ letters, isLoading }: { letters: string; isLoading: boolean }) {
  const [selected, setSelected] = useState<readonly string[]>([]);
  return (
    <div style={{ height: 400, display: 'flex', flexDirection: 'column' }}>
      <SearchableList
        label="Letters"
        groups={[{ header: 'Group', items: letters.split('') }]}
        getItemKey={(item) => item}
        activeItem={undefined}
        onActiveChange={() => undefined}
        selectedItems={selected}
        onSelectChange={setSelected}
        onSearchChange={() => undefined}
        isLoading={isLoading}
        renderItem={(item, { onSelectToggle }) => (
          <button type="button" onClick={(event) => onSelectToggle?.(item, event)}>
            {item}
          </button>
        )}
        emptyState={null}
      />
      <output>{selected.join('')}</output>
    </div>
  );
}

test('"all" takes in what is still on its way, and nothing that comes later', async () => {
  const { rerender } = await renderKit(<Letters letters="ab" isLoading />);
  const selected = page.getByRole('status');
  await page.getByRole('checkbox', { name: 'Select all' }).first().click();
  await rerender(<Letters letters="abc" isLoading />);
  await expect.element(selected).toHaveTextContent('abc');
  await rerender(<Letters letters="abcd" isLoading={false} />);
  await expect.element(selected).toHaveTextContent('abcd');
  await rerender(<Letters letters="abcde" isLoading={false} />);
  await expect.element(page.getByText('e', { exact: true })).toBeVisible();
  await expect.element(selected).toHaveTextContent(/^abcd$/);
});

test('"all" ends with the loading, also when nothing more has come', async () => {
  const { rerender } = await renderKit(<Letters letters="ab" isLoading />);
  await page.getByRole('checkbox', { name: 'Select all' }).first().click();
  await rerender(<Letters letters="ab" isLoading={false} />);
  await rerender(<Letters letters="abc" isLoading={false} />);
  await expect.element(page.getByText('c', { exact: true })).toBeVisible();
  await expect.element(page.getByRole('status')).toHaveTextContent(/^ab$/);
});

test('whoever takes one out again selects no more than is there', async () => {
  const { rerender } = await renderKit(<Letters letters="ab" isLoading />);
  await page.getByRole('checkbox', { name: 'Select all' }).first().click();
  await page.getByRole('button', { name: 'a' }).click();
  await rerender(<Letters letters="abc" isLoading={false} />);
  await expect.element(page.getByText('c', { exact: true })).toBeVisible();
  await expect.element(page.getByRole('status')).toHaveTextContent(/^b$/);
});
