import { LinkIcon, UsersIcon } from 'lucide-react';
import type { Organization } from '#main/data/shared/organization.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { Button } from '#renderer/kit/button.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useInviteLink } from '#renderer/organizations/use-invite-link.ts';

/** Invites new members; stands below the list of members. */
export function MembersSection({ org }: { org: Organization }) {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const { canInvite, copyInviteLink } = useInviteLink(org);

  const copy = async () => {
    if (!org.$isLoaded) {
      toast(t('dialogs.inviteUnavailable'), { icon: '⚠️', id: 'invite-link-error' });
      return;
    }
    try {
      await copyInviteLink();
      toast(t('dialogs.inviteCopied'), { icon: '📋', id: 'copied-invite-link' });
      track('Invite link copied', { location: 'members_section' });
    } catch (error) {
      console.error('Failed to copy invite link:', error);
      toast(t('dialogs.inviteCopyFailed'), { icon: '❌', id: 'invite-link-copy-error' });
    }
  };

  return (
    <section
      aria-label={t('dialogs.inviteSection')}
      className="flex min-h-14 items-center gap-3 rounded-lg bg-surface px-4 py-2.5 shadow-card"
    >
      <UsersIcon className="size-4 shrink-0 text-muted" />
      <span className="min-w-0 flex-1 text-ui font-medium">{t('dialogs.inviteMembers')}</span>
      {canInvite ? (
        <Button size="sm" variant="outline" aria-label={t('dialogs.copyInviteLabel')} onClick={() => void copy()}>
          <LinkIcon />
          {t('dialogs.copyInvite')}
        </Button>
      ) : (
        <span role="status" className="text-ui text-muted">
          {t('dialogs.onlyAdminsInvite')}
        </span>
      )}
    </section>
  );
}
