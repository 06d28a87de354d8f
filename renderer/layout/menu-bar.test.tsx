import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import type { MenuEntry } from '#main/rpc/shared/bridge.ts';
import { renderKit } from '#renderer/kit/render-kit.tsx';
import { MenuBar } from '#renderer/layout/menu-bar.tsx';

const menu: MenuEntry[] = [
  { id: 'file', label: 'File', items: [{ id: 'import', label: 'Import Documents…', shortcut: 'Ctrl+O' }] },
  { id: 'updates', label: 'Check for Updates' },
];

test('Alt shows the menus; the keyboard reaches every command and then returns to its field', async () => {
  const runMenuItem = vi.fn<(id: string) => void>();
  vi.stubGlobal('api', {
    runMenuItem,
    onMenuChanged: (listener: (entries: MenuEntry[]) => void) => {
      listener(menu);
      return () => undefined;
    },
  });
  const screen = await renderKit(
    <>
      {/* The pointer rests here, and would choose among menus that appear under it. */}
      <input aria-label="Search" className="fixed right-0 bottom-0" />
      <MenuBar />
    </>,
  );
  await screen.getByLabelText('Search').click();
  await expect.element(screen.getByRole('menubar')).not.toBeInTheDocument();

  const openBy = async (key: string) => {
    await userEvent.keyboard(key);
    await expect.element(screen.getByRole('menuitem', { name: 'File' })).toHaveFocus();
  };
  await openBy('{Alt}');
  await userEvent.keyboard('{ArrowDown}');
  await expect.element(page.getByRole('menuitem', { name: /Import/ })).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  expect(runMenuItem).toHaveBeenLastCalledWith('import');
  await expect.element(screen.getByLabelText('Search')).toHaveFocus();

  await openBy('{Alt}');
  await userEvent.keyboard('{ArrowRight}');
  await expect.element(screen.getByRole('menuitem', { name: 'Check for Updates' })).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  expect(runMenuItem).toHaveBeenLastCalledWith('updates');

  await openBy('{F10}');
  await userEvent.keyboard('{ArrowDown}');
  await expect.element(page.getByRole('menuitem', { name: /Import/ })).toHaveFocus();
  await userEvent.keyboard('{Escape}');
  await expect.element(screen.getByRole('menuitem', { name: 'File' })).toHaveFocus();
  await userEvent.keyboard('{Escape}');
  await expect.element(screen.getByRole('menubar')).not.toBeInTheDocument();
  await expect.element(screen.getByLabelText('Search')).toHaveFocus();
});
