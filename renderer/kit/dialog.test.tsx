import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { Button } from '#renderer/kit/button.tsx';
import { Dialog, DialogContent, DialogTitle, DialogTrigger } from '#renderer/kit/dialog.tsx';
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuTrigger,
} from '#renderer/kit/dropdown-menu.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { Toaster } from '#renderer/kit/toaster.tsx';

function MenuWithDialog() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <DropdownMenu>
        <DropdownMenuTrigger asChild>
          <Button>Account</Button>
        </DropdownMenuTrigger>
        <DropdownMenuContent>
          <DropdownMenuItem onSelect={() => setIsOpen(true)}>Profile</DropdownMenuItem>
        </DropdownMenuContent>
      </DropdownMenu>
      <Dialog open={isOpen} onOpenChange={setIsOpen}>
        <DialogContent aria-describedby={undefined}>
          <DialogTitle>Your profile</DialogTitle>
        </DialogContent>
      </Dialog>
    </>
  );
}

test('after a dialog that a menu opened, the keyboard goes on at the button of the menu', async () => {
  await renderKit(<MenuWithDialog />);
  await userEvent.keyboard('{Tab}{Enter}');
  await expect.element(page.getByRole('menuitem')).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  await expect.element(page.getByRole('dialog', { name: 'Your profile' })).toBeVisible();
  await userEvent.keyboard('{Escape}');
  await expect.element(page.getByRole('button', { name: 'Account' })).toHaveFocus();
});

function ButtonWithDialog() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button onClick={() => setIsOpen(true)}>New</Button>
      <Dialog open={isOpen} onOpenChange={setIsOpen}>
        <DialogContent aria-describedby={undefined}>
          <DialogTitle>New vendor</DialogTitle>
          <Input autoFocus aria-label="Name" />
        </DialogContent>
      </Dialog>
    </>
  );
}

test('after a dialog whose field took the focus by itself, the keyboard goes on where it was', async () => {
  await renderKit(<ButtonWithDialog />);
  await userEvent.keyboard('{Tab}{Enter}');
  await expect.element(page.getByRole('textbox', { name: 'Name' })).toHaveFocus();
  await userEvent.keyboard('{Escape}');
  await expect.element(page.getByRole('button', { name: 'New' })).toHaveFocus();
});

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

const findLowestMessage = () =>
  Math.max(
    ...[...document.querySelectorAll('[data-sonner-toast]')].map((message) => message.getBoundingClientRect().bottom),
  );

test('messages leave the buttons of a tall dialog free while it is open, also those from before it', async () => {
  await renderKit(
    <>
      <Dialog>
        <DialogTrigger>Open</DialogTrigger>
        <DialogContent aria-describedby={undefined} className="h-full">
          <DialogTitle>Long form</DialogTitle>
          <Button className="self-end">Save</Button>
        </DialogContent>
      </Dialog>
      <Toaster />
    </>,
  );
  toast.success('Imported');
  await expect.element(page.getByText('Imported')).toBeVisible();
  await page.getByText('Open').click();
  const save = page.getByRole('button', { name: 'Save' });
  await expect.element(save).toBeVisible();
  toast.error('Not saved');
  await expect.element(page.getByText('Not saved')).toBeVisible();
  expect(findLowestMessage()).toBeLessThan(save.element().getBoundingClientRect().top);
  await userEvent.keyboard('{Escape}');
  await expect.poll(findLowestMessage).toBeGreaterThan(innerHeight / 2);
});
