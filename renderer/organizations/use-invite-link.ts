import { createInviteLink } from 'jazz-tools/react';
import { useRef } from 'react';
import { listInvites } from '#main/data/shared/members.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { useRole } from '#renderer/organizations/use-may-change.ts';
import { webAddress } from '#renderer/web-api.ts';

/** The link with which others join. Repeated copies give the same one as long as it is open and the component mounted. */
export function useInviteLink(organization: Organization) {
  const made = useRef<{ link: string; inviteId: string | undefined }>(undefined);

  return {
    /** Only admins may invite. */
    canInvite: useRole(organization) === 'admin',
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
