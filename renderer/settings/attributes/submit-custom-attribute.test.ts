import { Group } from 'jazz-tools';
import { createJazzTestAccount } from 'jazz-tools/testing';
import { expect, it } from 'vitest';
import { createTranslator } from '#i18n/translations.ts';
import { AppAccount } from '#main/data/shared/account.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { createOrganization } from '#main/data/shared/organization.ts';
import { type AttributeFields, submitCustomAttribute } from '#renderer/settings/attributes/submit-custom-attribute.ts';

const t = createTranslator('en');

it('keeps an attribute’s key for good, and of its choices and instructions only what its type has', async () => {
  const account = await createJazzTestAccount({ AccountSchema: AppAccount, isCurrentActiveAccount: true });
  const organization = createOrganization({ name: 'Acme' }, Group.create({ owner: account }));
  const fields: AttributeFields = {
    name: ' Cost Centre ',
    type: 'enum',
    enumText: 'Software;\n\nHardware,,\n A, B ',
    aiEnabled: true,
    prompt: ' By the first line ',
  };
  const read = () => JSON.parse(JSON.stringify(listLoaded(organization.customAttributes))) as unknown;

  await submitCustomAttribute(organization, undefined, fields, t);
  await submitCustomAttribute(organization, undefined, { ...fields, type: 'string', aiEnabled: false }, t);
  const choice = { enumValues: ['Software', 'Hardware', 'A, B'], prompt: 'By the first line' };
  expect(read()).toMatchObject([{ key: 'cost_centre', name: 'Cost Centre', ...choice }, { key: 'cost_centre_2' }]);

  const [attribute] = listLoaded(organization.customAttributes);
  if (!attribute) throw new Error('unreachable');
  const submit = (changes: Partial<AttributeFields>) =>
    submitCustomAttribute(organization, { attribute, opened: fields }, { ...fields, ...changes }, t);
  await submit({ name: 'Team', type: 'number', aiEnabled: false });
  expect(attribute.toJSON()).toMatchObject({ key: 'cost_centre', name: 'Team', type: 'number', aiEnabled: false });
  expect([attribute.enumValues, attribute.prompt]).toEqual([undefined, undefined]);

  await expect(submit({ name: ' ' })).rejects.toThrow('Name is required');
  await expect(submit({ enumText: ';' })).rejects.toThrow('allowed value');

  // As a colleague leaves it while the form is open.
  attribute.$jazz.set('prompt', 'By the buyer');
  await submit({ name: 'Unit' });
  expect(attribute.toJSON()).toMatchObject({ name: 'Unit', type: 'number', prompt: 'By the buyer' });

  // As earlier versions stored it: its prompt alone said that it is read.
  attribute.$jazz.delete('aiEnabled');
  await submit({ prompt: '' });
  expect(attribute.aiEnabled).toBe(true);
});
