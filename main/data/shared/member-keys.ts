import type { Group } from 'jazz-tools';

type KeyId = `key_z${string}`;

/**
 * Each removal makes a new key for what is added from then on. Admins who decide without knowing of each other leave
 * gaps: who joined or became an admin meanwhile lacks the new key, who was removed may have it, and who joins later
 * lacks one of two keys that were made at once.
 */
function findFaults({ $jazz: { raw } }: Group) {
  const names = raw.keys();
  const current = raw.get('readKey');
  const holders = names.flatMap((name) => (name.startsWith(`${current}_for_`) ? [name.split('_for_')[1]] : []));
  const readers = raw.getMemberKeys().filter((id) => !/^(revoked|writeOnly)/.test(raw.get(id) ?? 'revoked'));
  const me = raw.core.node.getCurrentAccountOrAgentID();
  const myKeys = names.flatMap((name) => (name.endsWith(`_for_${me}`) ? [name.split('_for_')[0] as KeyId] : []));
  return {
    hasWrongHolders: holders.length !== readers.length || readers.some((id) => !holders.includes(id)),
    /** Those that no later key opens. */
    looseKeys: myKeys.filter((key) => key !== current && !names.some((name) => name.startsWith(`${key}_for_key_`))),
  };
}

/** Whether some members can't read everything, or others can, and this account is able to mend it. */
export function needsNewKey(group: Group): boolean {
  const { raw } = group.$jazz;
  // Each member's account has to be here, as the key is made for it.
  const canRenew = group.myRole() === 'admin' && raw.core.isCompletelyDownloaded() && raw.getCurrentReadKey().secret;
  if (!canRenew) return false;
  const { hasWrongHolders, looseKeys } = findFaults(group);
  return hasWrongHolders || looseKeys.length > 0;
}

/** Gives everybody who may read a new key, which opens all earlier ones. */
export function renewKey(group: Group): void {
  const { raw } = group.$jazz;
  raw.rotateReadKey();
  const { id: newId, secret: newSecret } = raw.getCurrentReadKey();
  for (const id of findFaults(group).looseKeys) {
    const secret = raw.getReadKey(id);
    if (!secret || !newSecret) continue;
    const keys = { encrypting: { id: newId, secret: newSecret }, toEncrypt: { id, secret } };
    raw.set(`${id}_for_${newId}`, raw.core.node.crypto.encryptKeySecret(keys).encrypted, 'trusting');
  }
}
