import type { Organization } from '#main/data/shared/organization.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { Button } from '#renderer/kit/button.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useInviteLink } from '#renderer/organizations/use-invite-link.ts';

/** Copies an invite link. Only admins of the organization see it. */
export function InviteButton({ value }: { value: Organization }) {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const { canInvite, copyInviteLink } = useInviteLink(value);
  if (!canInvite) return null;

  const copy = async () => {
    try {
      await copyInviteLink();
      toast(t('dialogs.inviteCopied'), { icon: '📋', id: 'copied-invite-link' });
      track('Generate Invite Link', { org_id: value.$jazz.id });
    } catch (error) {
      console.error('Failed to copy invite link:', error);
      toast(t('dialogs.inviteCopyFailed'), { icon: '❌', id: 'invite-link-copy-error' });
    }
  };
  return (
    <Button size="sm" variant="outline" onClick={() => void copy()}>
      {t('dialogs.invite')}
    </Button>
  );
}
