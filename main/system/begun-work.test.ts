import { appendFileSync } from 'node:fs';
import path from 'node:path';
import { expect, it } from 'vitest';
import { z } from 'zod';
import { userDataFolder } from '#main/settings/user-data.ts';
import { BegunWork } from '#main/system/begun-work.ts';

const open = (kind: string) => new BegunWork(kind, z.object({ name: z.string() }));
const fileOf = (kind: string) => path.join(userDataFolder, 'begun-work', `${kind}.jsonl`);

it('still knows after a kill what is not done, also when the kill came in the middle of a line', async () => {
  const before = open('killed');
  await Promise.all(['a', 'b', 'c'].map((id) => before.add(id, { name: id })));
  before.finish('b');
  await before.add('a', { name: 'changed' });
  appendFileSync(fileOf('killed'), '\n{"id":"c"');

  const after = open('killed');
  expect([...after.all]).toEqual([
    ['a', { name: 'changed' }],
    ['c', { name: 'c' }],
  ]);
  await after.add('d', { name: 'd' });
  after.finish('a');
  after.finish('c');
  expect([...open('killed').all.keys()]).toEqual(['d']);
  after.finish('d');
  expect(open('killed').all.size).toBe(0);
});
