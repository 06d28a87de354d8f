import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { Combobox, type ComboboxItem, type ComboboxProps } from '#renderer/kit/combobox.tsx';
import { Dialog, DialogContent, DialogTitle } from '#renderer/kit/dialog.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

const regions = [
  { value: 'eu-1', label: 'Frankfurt' },
  { value: 'eu-2', label: 'Dublin' },
];

function RegionPicker(props: Partial<ComboboxProps<ComboboxItem>>) {
  const [value, setValue] = useState(props.value);
  return (
    <Combobox
      items={regions}
      {...props}
      value={value}
      onValueChange={(next) => {
        setValue(next);
        props.onValueChange?.(next);
      }}
    />
  );
}

const trigger = page.getByRole('combobox', { expanded: false });

test.each([
  { name: 'a new text', search: ' Nowhere ', offered: true },
  { name: 'a label in other letters', search: ' frankFURT', offered: false },
  { name: 'a value in other letters', search: 'EU-2', offered: false },
])('search text as a value of its own: $name', async ({ search, offered }) => {
  const onValueChange = vi.fn<(value?: string) => void>();
  await renderKit(<RegionPicker allowCustomValue onValueChange={onValueChange} />);
  await trigger.click();
  await page.getByPlaceholder('Search items...').fill(search);
  await expect.element(page.getByRole('option').first()).toBeVisible();
  const custom = page.getByRole('option', { name: `Use "${search.trim()}"` });
  expect(custom.elements()).toHaveLength(offered ? 1 : 0);
  if (!offered) return;

  await custom.click();
  expect(onValueChange).toHaveBeenCalledWith('Nowhere');
  await expect.element(trigger).toHaveTextContent('Nowhere');
});

test('the keyboard finds an item, and choosing it again clears the choice', async () => {
  await renderKit(<RegionPicker allowDeselect />);
  await trigger.click();
  await userEvent.keyboard('dub{Enter}');
  await expect.element(trigger).toHaveTextContent('Dublin');

  await trigger.click();
  expect(page.getByRole('option').elements()).toHaveLength(2);
  await userEvent.keyboard('{Enter}');
  await expect.element(trigger).toHaveTextContent('Select item...');
});

test('letters that are only scattered over an item and its id do not find it', async () => {
  const items = [
    { value: 'co_za5D4du8YYTx8muXhpUHbHruT6x', label: 'Fjord Mobile' },
    { value: 'co_zD8onXa4uhHruT6xpUHb5YYTx8m', label: 'Süddonau' },
  ];
  await renderKit(<RegionPicker items={items} />);
  await trigger.click();
  await userEvent.keyboard('donau');
  await expect
    .poll(() =>
      page
        .getByRole('option')
        .elements()
        .map(({ textContent }) => textContent),
    )
    .toEqual(['Süddonau']);
});

test('the list has closed and the keyboard is back when a new item is asked for', async () => {
  const onCreateNew = vi.fn<() => void>(() => {
    expect(document.activeElement).toBe(document.querySelector('button[role=combobox][aria-expanded=false]'));
  });
  await renderKit(<RegionPicker onCreateNew={onCreateNew} />);
  await trigger.click();
  await page.getByRole('option', { name: 'Create new item' }).click();
  expect(onCreateNew).toHaveBeenCalledOnce();
});

test('the wheel scrolls a long list that was opened in a dialog', async () => {
  const items = Array.from({ length: 50 }, (_, index) => ({ value: `r${index}`, label: `Region ${index}` }));
  await renderKit(
    <Dialog open>
      <DialogContent aria-describedby={undefined}>
        <DialogTitle>Region</DialogTitle>
        <RegionPicker items={items} />
      </DialogContent>
    </Dialog>,
  );
  await trigger.click();
  const list = page.getByRole('listbox');
  await list.hover();
  await list.wheel({ delta: { y: 400 } });
  await expect.poll(() => list.element().scrollTop).toBeGreaterThan(300);
});
