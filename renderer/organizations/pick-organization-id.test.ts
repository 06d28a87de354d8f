import { expect, it } from 'vitest';
import { pickOrganizationId } from '#renderer/organizations/pick-organization-id.ts';

const organizations = (...ids: string[]) => ids.map((id) => ({ $jazz: { id } }));

it.each([
  { name: 'opens the only one, whatever was open last', ids: ['a'], last: 'gone', picked: 'a' },
  { name: 'opens the one used last', ids: ['a', 'b'], last: 'b', picked: 'b' },
  { name: 'lets the user choose when that one is gone', ids: ['a', 'b'], last: 'gone', picked: null },
  { name: 'has nothing to open for a newcomer', ids: [], last: 'gone', picked: null },
])('$name', ({ ids, last, picked }) => {
  expect(pickOrganizationId(organizations(...ids), last)).toBe(picked);
});
