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
  await submitCustomAttribute(
    organization,
    attribute,
    { ...fields, name: 'Team', type: 'number', aiEnabled: false },
    t,
  );
  expect(attribute?.toJSON()).toMatchObject({ key: 'cost_centre', name: 'Team', type: 'number', aiEnabled: false });
  expect([attribute?.enumValues, attribute?.prompt]).toEqual([undefined, undefined]);

  const submit = (changes: Partial<AttributeFields>) =>
    submitCustomAttribute(organization, attribute, { ...fields, ...changes }, t);
  // As a newer version may have stored it.
  attribute?.$jazz.raw.set('type', 'date');
  await submit({ name: 'Day', type: 'date' as AttributeFields['type'] });
  expect(attribute).toMatchObject({ name: 'Day', type: 'date' });
  await expect(submit({ name: ' ' })).rejects.toThrow('Name is required');
  await expect(submit({ enumText: ';' })).rejects.toThrow('allowed value');
});
