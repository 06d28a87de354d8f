import { afterAll, beforeAll, expect, it } from 'vitest';
import { startTestOrganization } from '#main/rpc/test-organization.ts';

let test: Awaited<ReturnType<typeof startTestOrganization>>;
beforeAll(async () => {
  test = await startTestOrganization();
});
afterAll(() => test.close());

it('finds a free key for each name', async () => {
  const { rpc, orgId } = test;
  const names = ['Cost Center', 'Cost Center', '2024 budget', '!'];
  for (const name of names) await rpc.attributes.create({ orgId, name, type: 'string', prompt: 'kept only with AI' });
  const { attributes } = await rpc.attributes.list({ orgId });
  expect(attributes.map(({ key }) => key)).toEqual([
    'cost_center',
    'cost_center_2',
    'attribute_2024_budget',
    'attribute',
  ]);
  expect(attributes[0]).not.toHaveProperty('prompt');
  const taken = rpc.attributes.create({ orgId, name: 'New', type: 'string', key: 'cost_center' });
  await expect(taken).rejects.toThrow('Custom attribute cost_center already exists');

  await rpc.attributes.rename({ orgId, key: 'cost_center', name: 'Department' });
  await rpc.attributes.delete({ orgId, key: 'cost_center_2' });
  const left = (await rpc.attributes.list({ orgId })).attributes.map(({ name }) => name);
  expect(left).toEqual(['Department', '2024 budget', '!']);
});

it.each([
  { fields: { key: 'Cost' }, message: 'validation failed' },
  { fields: { type: 'enum' as const }, message: 'Selection attributes need at least one allowed value' },
  { fields: { enumValues: ['a'] }, message: 'Allowed values are only valid for selection attributes' },
])('refuses $message', async ({ message, fields }) => {
  const creating = test.rpc.attributes.create({ orgId: test.orgId, name: 'New', type: 'string', ...fields });
  await expect(creating).rejects.toThrow(message);
});

const createFilled = async (type: 'boolean' | 'number' | 'enum') => {
  const enumValues = type === 'enum' ? ['a', 'b'] : undefined;
  const { attribute } = await test.rpc.attributes.create({ orgId: test.orgId, name: type, type, enumValues });
  return { orgId: test.orgId, key: attribute.key, documentId: test.addDocument('filled') };
};

it.each([
  { type: 'boolean', value: 'true', stored: true, cleared: false },
  { type: 'number', value: '1e3', stored: 1000, cleared: null },
  { type: 'enum', value: 'b', stored: 'b', cleared: null },
] as const)('stores "$value" as a $type and clears it', async ({ type, value, stored, cleared }) => {
  const target = await createFilled(type);
  expect(await test.rpc.attributes.setValue({ ...target, value })).toMatchObject({ value: stored });
  expect(await test.rpc.attributes.clearValue(target)).toMatchObject({ value: cleared });
});

it.each([
  { type: 'boolean', value: 'yes', message: 'Expected true or false' },
  { type: 'number', value: ' ', message: 'Expected a finite number' },
  { type: 'enum', value: 'c', message: 'Expected one of: a, b' },
] as const)('refuses "$value" as a $type', async ({ type, value, message }) => {
  const target = await createFilled(type);
  await expect(test.rpc.attributes.setValue({ ...target, value })).rejects.toThrow(message);
});
