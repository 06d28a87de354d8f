import { useAccount } from 'jazz-tools/react';
import { type SubmitEvent, useState } from 'react';
import { AppAccount } from '#main/data/shared/account.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { Input } from '#renderer/kit/input.tsx';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { parseInviteLink } from '#renderer/organizations/parse-invite-link.ts';

/** Joins the organization of an invite link. */
export function JoinOrganizationForm({ onJoin }: { onJoin: (orgId: string) => void }) {
  const { t } = useI18n();
  const account = useAccount(AppAccount, { resolve: { root: { organizations: true } } });
  const [link, setLink] = useState('');
  const [isJoining, setIsJoining] = useState(false);

  const submit = async (event: SubmitEvent) => {
    event.preventDefault();
    if (!account.$isLoaded || isJoining) return;
    const id = toast.loading(t('common.acceptingInvite'));
    const invite = parseInviteLink(link.trim());
    if (!invite) {
      toast.error(t('common.invalidInvite'), { id });
      return;
    }
    setIsJoining(true);
    try {
      const organization = await account.acceptInvite(invite.valueID, invite.inviteSecret, Organization);
      if (!organization.$isLoaded) throw new Error(`The organization is ${organization.$jazz.loadingState}`);
      const { organizations } = account.root;
      const isListed = [...organizations.$jazz.refs].some(({ id: orgId }) => orgId === invite.valueID);
      if (!isListed) organizations.$jazz.push(organization);
      toast.success(t('common.inviteAccepted'), { id });
      onJoin(invite.valueID);
    } catch (error) {
      console.error('The invite was not accepted', error);
      toast.error(t('common.inviteFailed'), { id });
    }
    setIsJoining(false);
  };

  return (
    <form className="grid gap-5" onSubmit={(event) => void submit(event)}>
      <div className="grid gap-1.5">
        <h1 className="text-display font-semibold">{t('common.joinExistingOrganization')}</h1>
        <p className="text-body text-pretty text-muted">{t('common.joinHint')}</p>
      </div>
      <Input
        autoFocus
        required
        aria-label={t('common.inviteLink')}
        placeholder={t('common.pasteInvite')}
        value={link}
        onChange={(event) => setLink(event.target.value)}
      />
      <LoadingButton size="lg" loading={isJoining}>
        {t('common.acceptInvite')}
      </LoadingButton>
    </form>
  );
}
