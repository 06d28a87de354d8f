import { createInviteLink, useAccount } from 'jazz-tools/react';
import { useRef } from 'react';
import { AppAccount } from '#main/data/shared/account.ts';
import { listInvites } from '#main/data/shared/members.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { webAddress } from '#renderer/web-api.ts';

/** The link with which others join. Repeated copies give the same one as long as it is open and the component mounted. */
export function useInviteLink(organization: Organization) {
  const account = useAccount(AppAccount, {
    select: (me) => me.$isLoaded && me.canAdmin(organization),
  });
  const made = useRef<{ link: string; inviteId: string | undefined }>(undefined);

  return {
    /** Only admins may invite. */
    canInvite: account,
    copyInviteLink: async (): Promise<void> => {
      const baseURL = await webAddress('/invite');
      const group = organization.$jazz.owner;
      if (!made.current || !listInvites(group).some((id) => id === made.current?.inviteId)) {
        const link = createInviteLink(organization, 'writer', { baseURL });
        made.current = { link, inviteId: listInvites(group).at(-1) };
      }
      await navigator.clipboard.writeText(made.current.link);
    },
  };
}
