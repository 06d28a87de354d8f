import { useState } from 'react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import {
  CancelButton,
  DialogForm,
  FormDialog,
  type FormFields,
  FormFooter,
  SubmitButton,
} from '#renderer/kit/form-dialog.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

function NameDialog({ onSubmit }: { onSubmit: (fields: FormFields) => Promise<void> }) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <FormDialog open={isOpen} onOpenChange={setIsOpen} title="Name">
      <DialogForm onSubmit={onSubmit}>
        <input name="name" aria-label="Name" />
        <FormFooter>
          <CancelButton />
          <SubmitButton>Save</SubmitButton>
        </FormFooter>
      </DialogForm>
    </FormDialog>
  );
}

test('nothing that was typed is lost while saving goes on or when it fails', async () => {
  const answers = [Promise.withResolvers<void>(), Promise.withResolvers<void>()];
  const saved: FormFields[] = [];
  const screen = await renderKit(
    <NameDialog
      onSubmit={(fields) => {
        saved.push(fields);
        return answers[saved.length - 1]?.promise ?? Promise.resolve();
      }}
    />,
  );
  const field = screen.getByLabelText('Name', { exact: true }).and(screen.getByRole('textbox'));
  await field.fill('Nordwind');
  await userEvent.keyboard('{Enter}');
  await expect.element(field).toBeDisabled();
  await userEvent.keyboard('{Escape}');

  answers[0]?.reject(new Error('The disk is full'));
  await expect.element(screen.getByRole('alert')).toHaveTextContent('The disk is full');
  await expect.element(field).toHaveValue('Nordwind');

  await screen.getByRole('button', { name: 'Save' }).click();
  answers[1]?.resolve();
  await expect.element(screen.getByRole('dialog')).not.toBeInTheDocument();
  expect(saved).toEqual([{ name: 'Nordwind' }, { name: 'Nordwind' }]);
});
