import { Group } from 'jazz-tools';
import { useAccount, useCoState } from 'jazz-tools/react';
import { AppAccount } from '#main/data/shared/account.ts';
import { listMembers, removeMember } from '#main/data/shared/members.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { Badge } from '#renderer/kit/badge.tsx';
import { CardList } from '#renderer/kit/card.tsx';
import { ConfirmButton } from '#renderer/kit/confirm-button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { UserAvatar } from '#renderer/kit/user-avatar.tsx';
import { roleLabel } from '#renderer/organizations/role-label.ts';

/** Who shares the organization. Admins change the roles of the others here. */
export function MemberList({ org }: { org: Organization }) {
  const group = useCoState(Group, org.$jazz.raw.group.id);
  if (!group.$isLoaded) return null;
  return (
    <CardList className="*:px-4 *:py-2.5">
      {listMembers(group).map(({ id, role }) => (
        <MemberRow key={id} id={id} role={role} group={group} />
      ))}
    </CardList>
  );
}

const badgeLooks: Partial<Record<string, string>> = {
  admin: 'bg-primary text-on-primary',
  writer: 'bg-transparent text-ink shadow-control',
};

function MemberRow({ id, role, group }: { id: string; role: string; group: Group }) {
  const { t } = useI18n();
  const member = useCoState(AppAccount, id, { resolve: { profile: true } });
  const myId = useAccount(AppAccount, { select: ({ $jazz }) => $jazz.id });
  const profile = member.$isLoaded ? member.profile : undefined;
  const name = profile?.name ?? '';
  const isMe = id === myId;
  // Nobody but themselves can take the role from admins.
  const isChangeable = group.myRole() === 'admin' && !isMe && role !== 'admin';
  const remove = () => member.$isLoaded && removeMember(group, member);
  const makeAdmin = () => member.$isLoaded && group.addMember(member, 'admin');

  return (
    <div className="flex min-h-13 items-center gap-3">
      <UserAvatar profile={profile} size="sm" />
      <span className="min-w-0 flex-1 truncate text-ui font-medium">
        {name || t('common.unknown')}
        {isMe && ` (${t('common.you')})`}
      </span>
      {isChangeable && (
        <>
          <ConfirmButton size="sm" disabled={!member.$isLoaded} aria-label={undefined} onConfirm={remove}>
            {t('common.remove')}
          </ConfirmButton>
          <ConfirmButton
            size="sm"
            disabled={!member.$isLoaded}
            aria-label={undefined}
            confirmVariant="default"
            onConfirm={makeAdmin}
          >
            {t('common.makeAdmin')}
          </ConfirmButton>
        </>
      )}
      <Badge className={badgeLooks[role]}>{roleLabel(role, t)}</Badge>
    </div>
  );
}
