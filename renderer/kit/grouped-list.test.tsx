import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { GroupedList } from '#renderer/kit/grouped-list.tsx';
import { ListGroupHeader } from '#renderer/kit/list-group-header.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

const rowHeight = 40;

const show = (...groups: string[]) => (
  <div style={{ height: 400, display: 'flex' }}>
    <GroupedList
      label="Letters"
      groups={groups.map((items, place) => ({ key: String(place), header: 'Group', items: items.split('') }))}
      getItemKey={(item) => item}
      activeKey={undefined}
      rowHeight={rowHeight}
      renderHeader={({ header }) => <ListGroupHeader onSelect={() => undefined}>{header}</ListGroupHeader>}
      renderItem={(item) => (
        <div data-row role="option" aria-selected={false}>
          {item}
        </div>
      )}
    />
  </div>
);

const rows = () =>
  [...document.querySelectorAll('[data-row]')].map((row) => [
    row.textContent,
    Math.round(row.getBoundingClientRect().top),
  ]);

test('rows follow each other without gap or overlap when one moves to another group', async () => {
  const { rerender } = await renderKit(show('abc', 'd'));
  await expect.element(page.getByText('d')).toBeVisible();

  await rerender(show('a', 'bcd'));
  const first = Number(rows()[0]?.[1]);
  const second = first + rowHeight + 32;
  expect(rows()).toEqual([
    ['a', first],
    ['b', second],
    ['c', second + rowHeight],
    ['d', second + 2 * rowHeight],
  ]);
});

test('by ear a list holds named groups of options and nothing else', async () => {
  await renderKit(show('ab', 'c'));
  const list = page.getByRole('listbox', { name: 'Letters' });
  await expect.element(list.getByRole('group', { name: 'Group' }).last().getByRole('option')).toHaveTextContent('c');
  expect(list.getByRole('checkbox').elements()).toEqual([]);
});
