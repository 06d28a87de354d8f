import type { Group } from 'jazz-tools';

/** Everybody who has a role in the group. Its own list leaves out those whose accounts have not loaded. */
export function listMembers({ $jazz: { raw } }: Group) {
  return [...raw.getAllMemberKeysSet()].flatMap((id) => {
    const role = raw.roleOfInternal(id);
    return role && role !== 'revoked' ? [{ id, role }] : [];
  });
}
