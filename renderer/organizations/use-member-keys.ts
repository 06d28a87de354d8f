import { Group } from 'jazz-tools';
import { useCoState } from 'jazz-tools/react';
import { useEffect } from 'react';
import { needsNewKey, renewKey } from '#main/data/shared/member-keys.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';

/** A change of the members arrives in several parts. */
const settlingMs = 5000;
/** All admins find the same fault at the same moment, and keys that two of them make at once are the next one. */
const spreadMs = 60_000;

/** Keeps the organization readable for all its members, whatever its admins decide at the same time. */
export function useMemberKeys(): void {
  const organization = useCurrentOrganization();
  const group = useCoState(Group, organization.$isLoaded ? organization.$jazz.raw.group.id : undefined);
  useEffect(() => {
    if (!group.$isLoaded || !needsNewKey(group)) return undefined;
    const timer = setTimeout(() => renewKey(group), settlingMs + Math.random() * spreadMs);
    return () => clearTimeout(timer);
  }, [group]);
}
