import { useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { autofillConfigFields } from '#main/browser/shared/autofill-option.ts';
import { applyConfigChanges, type PluginConfig } from '#main/plugin-format/plugin-config.ts';
import type { ConfigSchema } from '#main/plugin-format/plugin-format.ts';
import { IntegrationConfigForm } from '#renderer/integrations/settings/integration-config-form.tsx';
import { useIntegrationConfigForm } from '#renderer/integrations/settings/use-integration-config-form.ts';
import { renderKit } from '#renderer/kit/render-kit.tsx';

const schema: ConfigSchema = {
  customer: { type: 'string', title: 'Customer', required: true },
  account: { type: 'string', title: 'Account' },
  // Of mailboxes alone this is a list of folders.
  mailboxes: { type: 'string', title: 'Letterbox' },
  plan: {
    type: 'string',
    title: 'Plan',
    options: [
      { value: 'a', label: 'Office' },
      { value: 'b', label: 'Office' },
    ],
  },
  ...autofillConfigFields(),
};

/** A form over a store that others may write to as well. */
async function showForm(initial: PluginConfig) {
  const store: { config: PluginConfig; isLocked: boolean; write?: (changes: PluginConfig) => void } = {
    config: initial,
    isLocked: false,
  };
  function Page() {
    const [stored, setStored] = useState(initial);
    store.write = (changes) => setStored((store.config = applyConfigChanges(store.config, changes)));
    const form = useIntegrationConfigForm({
      schema,
      defaultValue: stored,
      dynamicOptionKeys: undefined,
      onSubmit: async (changes) => {
        if (store.isLocked) throw new Error('The key store is locked');
        setStored((store.config = applyConfigChanges(store.config, changes)));
      },
    });
    const options = { account: [{ value: '7', label: 'Private' }, { value: '8' }] };
    return (
      <>
        <IntegrationConfigForm groups={form} context={{ ...form, configOptions: options }} />
        <button type="button" onClick={() => void form.handleSave()}>
          Store
        </button>
        <output>{form.saveError?.message ?? (form.hasChanged ? 'changed' : 'stored')}</output>
      </>
    );
  }
  await renderKit(<Page />);
  return store;
}

test('only what the user changed is stored, and nothing typed is lost', async () => {
  const store = await showForm({ customer: 'Ada', accessToken: 'old', account: '7' });
  await page.getByLabelText('Customer').fill('Grace');
  await page.getByLabelText('Letterbox').fill('7b');
  store.write?.({ accessToken: 'refreshed', _autofill_username: 'grace@example.com' });
  await expect.element(page.getByLabelText('Email / Username')).toHaveValue('grace@example.com');
  await expect.element(page.getByLabelText('Customer')).toHaveValue('Grace');

  store.isLocked = true;
  await page.getByRole('button', { name: 'Store' }).click();
  await expect.element(page.getByRole('status')).toHaveTextContent('The key store is locked');
  store.isLocked = false;
  await page.getByRole('button', { name: 'Store' }).click();
  await expect.element(page.getByRole('status')).toHaveTextContent('stored');
  expect(store.config).toEqual({
    customer: 'Grace',
    account: '7',
    mailboxes: '7b',
    accessToken: 'refreshed',
    _autofill_username: 'grace@example.com',
  });
});

test('a secret is stored together with the rest once it is one', async () => {
  const store = await showForm({});
  await page.getByRole('button', { name: 'Add OTP Secret' }).click();
  const secret = page.getByPlaceholder('Enter your TOTP secret');
  for (const text of ['123 890', 'otpauth://totp/shop?issuer=shop', 'otpauth://[']) {
    await secret.fill(text);
    await userEvent.keyboard('{Enter}');
    await expect.element(page.getByText('Invalid')).toBeVisible();
    await expect.element(secret).toHaveValue(text);
  }

  await secret.fill(' jbsw y3dp ehpk 3pxp ');
  await userEvent.keyboard('{Enter}');
  await expect.element(page.getByRole('button', { name: /^\d{6}$/ })).toBeVisible();
  // The missing customer keeps the form from being stored.
  expect(store.config).toEqual({});
  await page.getByLabelText('Customer').fill('Ada');
  await page.getByRole('button', { name: 'Store' }).click();
  await expect.poll(() => store.config).toEqual({ customer: 'Ada', _autofill_otp: 'jbsw y3dp ehpk 3pxp' });
});

test('a gap is marked until it is filled, also with what was stored before', async () => {
  await showForm({ customer: 'Ada' });
  const customer = page.getByLabelText('Customer');
  await customer.fill('');
  await expect.element(customer).toHaveAttribute('aria-invalid', 'false');
  await page.getByRole('button', { name: 'Store' }).click();
  await expect.element(customer).toHaveAttribute('aria-invalid', 'true');
  await customer.fill('Ada');
  await expect.element(customer).toHaveAttribute('aria-invalid', 'false');
});

test('a closed choice tells which one it is, or that it is open', async () => {
  const store = await showForm({ customer: 'Ada', plan: 'no longer offered' });
  const plan = page.getByRole('combobox', { name: 'Plan' });
  await expect.element(plan).toHaveTextContent('Select Plan');
  store.write?.({ plan: 'b' });
  await expect.element(plan).toHaveTextContent('Office – b');
});

test('choices that the portal offers can be picked or typed', async () => {
  const store = await showForm({ customer: 'Ada', account: '7' });
  await page.getByRole('combobox', { name: 'Account' }).click();
  await userEvent.keyboard('99');
  await page.getByRole('option', { name: 'Use "99"' }).click();
  await page.getByRole('button', { name: 'Store' }).click();
  await expect.poll(() => store.config['account']).toBe('99');
});
