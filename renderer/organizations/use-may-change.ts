import { type CoMap, Group, type MaybeLoaded } from 'jazz-tools';
import { useCoState } from 'jazz-tools/react';
import { useCallback } from 'react';
import type { Organization } from '#main/data/shared/organization.ts';
import { mayChange } from '#main/data/shared/record-defaults.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Role of the signed-in member; undefined until the organization has loaded. */
export function useRole(organization: MaybeLoaded<Organization>) {
  const groupId = organization.$isLoaded ? organization.$jazz.raw.group.id : undefined;
  return useCoState(Group, groupId, { select: (group) => (group.$isLoaded ? group.myRole() : undefined) });
}

/** Whether the signed-in member may change the open organization; so it seems until the organization has loaded. */
export const useMayChange = (): boolean => useRole(useCurrentOrganization()) !== 'reader';

/** For actions on records: asks the same, and tells the person when the answer is no. */
export function useChangeCheck(): (record: CoMap) => boolean {
  const { t } = useI18n();
  return useCallback(
    (record) => {
      if (mayChange(record)) return true;
      toast.error(t('app.readOnlyHint'));
      return false;
    },
    [t],
  );
}
