import { type CoMap, Group } from 'jazz-tools';
import { useCoState } from 'jazz-tools/react';
import { useCallback } from 'react';
import { mayChange } from '#main/data/shared/record-defaults.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Whether the signed-in member may change the open organization; so it seems until the organization has loaded. */
export function useMayChange(): boolean {
  const organization = useCurrentOrganization();
  const groupId = organization.$isLoaded ? organization.$jazz.owner.$jazz.id : undefined;
  return useCoState(Group, groupId, { select: (group) => !group.$isLoaded || group.myRole() !== 'reader' });
}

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
