import type { RawAccountID } from 'cojson';
import type { Account, Group } from 'jazz-tools';

/** Everybody who has a role in the group. Its own list leaves out those whose accounts have not loaded. */
export function listMembers({ $jazz: { raw } }: Group) {
  // Invite links have a role too, but no account.
  const accountIds = [...raw.getAllMemberKeysSet()].filter((id): id is RawAccountID => id.startsWith('co_'));
  return accountIds.flatMap((id) => {
    const role = raw.roleOf(id);
    return role && role !== 'revoked' ? [{ id, role }] : [];
  });
}

/** Ids of the invite links with which people can still join; the newest comes last. */
export const listInvites = ({ $jazz: { raw } }: Group) =>
  raw.getMemberKeys().filter((id) => raw.get(id)?.endsWith('Invite'));

/** Ends the open invites too: with any of them the member would be back, and read what has been added since. */
export function removeMember(group: Group, member: Account): void {
  // First, as the removal gives a new key to everybody who is left.
  for (const id of listInvites(group)) group.$jazz.raw.set(id, 'revoked', 'trusting');
  group.removeMember(member);
}
