import { createInviteLink, useAccount } from 'jazz-tools/react';
import { useRef } from 'react';
import { AppAccount } from '#main/data/shared/account.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { webAddress } from '#renderer/web-api.ts';

/** The link with which others join. Repeated copies give the same one as long as the component is mounted. */
export function useInviteLink(organization: Organization) {
  const account = useAccount(AppAccount, {
    select: (me) => me.$isLoaded && me.canAdmin(organization),
  });
  const link = useRef<string>(undefined);

  return {
    /** Only admins may invite. */
    canInvite: account,
    copyInviteLink: async (): Promise<void> => {
      link.current ??= createInviteLink(organization, 'writer', { baseURL: await webAddress('/invite') });
      await navigator.clipboard.writeText(link.current);
    },
  };
}
