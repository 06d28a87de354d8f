import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { addAttribute } from '#main/data/shared/add-attribute.ts';
import { changeAttributes, readAttributes } from '#main/data/shared/document-attributes.ts';
import { BaseDocument, type Document, OtherDocument } from '#main/data/shared/document.ts';
import { listAttributes, Organization, removeAttribute } from '#main/data/shared/organization.ts';
import { startTestSync } from '#main/data/test-sync.ts';

let sync: Awaited<ReturnType<typeof startTestSync>>;
beforeAll(async () => {
  sync = await startTestSync();
});
afterAll(() => sync.close());

it('keeps what members change at the same moment in the attributes of a document', async () => {
  const fields = { _id: 'a', type: 'other', date: new Date(), provider: 'local' } as const;
  const annas: Document = OtherDocument.create({ ...fields, customAttributes: { team: 'Sales', old: 1 } }, sync.group);
  await annas.$jazz.waitForSync();
  const bens = await BaseDocument.load(annas.$jazz.id, { loadAs: sync.member.account });
  if (!bens.$isLoaded) throw new Error('unreachable');

  const reconnect = await sync.interrupt();
  changeAttributes(annas, { project: 'Website', old: undefined });
  changeAttributes(bens, { team: 'Support' });
  await reconnect();
  const merged = { project: 'Website', team: 'Support' };
  await vi.waitFor(() => expect([annas, bens].map(readAttributes)).toEqual([merged, merged]), 60_000);

  // An earlier version stores all that it sees.
  bens.$jazz.set('customAttributes', { ...bens.customAttributes, billable: true });
  expect(readAttributes(bens)).toEqual({ ...merged, billable: true });
  changeAttributes(bens, { team: undefined });
  expect(bens.customAttributes).toEqual({ project: 'Website', billable: true });
});

it('leaves out values of kinds that a later version has added, and keeps them stored', () => {
  const fields = { _id: 'a', type: 'other', date: new Date(), provider: 'local' } as const;
  const document: Document = OtherDocument.create({ ...fields, customAttributes: { team: 'Sales' } }, sync.group);
  document.$jazz.raw.set('customAttributes' as never, { team: 'Sales', price: { amount: 5 } });
  changeAttributes(document, { project: 'Website' });
  expect(readAttributes(document)).toEqual({ team: 'Sales', project: 'Website' });
  expect(document.$jazz.raw.lastEditAt('customAttributes' as never)?.value).toHaveProperty('price', { amount: 5 });
});

it('makes one attribute of those that members add under the same name at the same moment', async () => {
  const load = async (loadAs: typeof sync.owner.account) => {
    const resolve = { customAttributes: { $each: true } } as const;
    const organization = await Organization.load(sync.organization.$jazz.id, { loadAs, resolve });
    if (!organization.$isLoaded || !organization.customAttributes) throw new Error('unreachable');
    return { organization, list: organization.customAttributes };
  };
  const [annas, bens] = [await load(sync.owner.account), await load(sync.member.account)];
  const fields = { key: 'project', name: 'Project', type: 'string' } as const;
  const names = () => [annas, bens].map(({ list }) => listAttributes(list).map(({ name }) => name));

  const reconnect = await sync.interrupt();
  const added = [await addAttribute(annas.organization, fields), await addAttribute(bens.organization, fields)];
  await reconnect();
  added[0]?.$jazz.set('name', 'Client');
  await vi.waitFor(() => expect(names()).toEqual([['Client'], ['Client']]), 60_000);

  // One that is added after its deletion has nothing of the earlier one.
  removeAttribute(annas.list, 'project');
  const addedAgain = await addAttribute(annas.organization, { ...fields, type: 'number' });
  expect(addedAgain).toMatchObject({ name: 'Project', type: 'number' });
  await vi.waitFor(() => expect(names()).toEqual([['Project'], ['Project']]), 60_000);
});
