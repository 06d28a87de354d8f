import type { MailProvider } from '#main/mail/shared/mail-provider.ts';
import { MailProviderLogo } from '#renderer/integrations/mail/mail-provider-logo.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { ConfirmButton } from '#renderer/kit/confirm-button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface ConnectedMailboxCardProps {
  email: string;
  provider: MailProvider;
  /** Empty for the account's own. */
  sharedMailbox: string;
  /** Another click begins anew. */
  isReconnecting: boolean;
  onReconnect: () => void;
  onDisconnect: () => void;
}

/** Who is signed in, and whose mails are read. */
export function ConnectedMailboxCard({ email, provider, sharedMailbox, ...actions }: ConnectedMailboxCardProps) {
  const { t } = useI18n();
  const { isReconnecting, onReconnect, onDisconnect } = actions;
  return (
    <div className="flex flex-wrap items-center gap-3 rounded-lg p-3 text-ui shadow-control [&>svg]:size-5 [&>svg]:shrink-0">
      <MailProviderLogo provider={provider} />
      <div className="min-w-0 flex-1 basis-48">
        <p className="truncate" title={email}>
          {t('integrations.mailboxLoggedIn')} <span className="font-medium">{email}</span>
        </p>
        {provider === 'microsoft' && (
          <p className="truncate text-muted" title={sharedMailbox}>
            {t('integrations.mailboxLabel')} {sharedMailbox || email}{' '}
            {t(sharedMailbox ? 'integrations.sharedMailbox' : 'integrations.personalMailbox')}
          </p>
        )}
      </div>
      <Button type="button" variant="outline" size="sm" onClick={onReconnect}>
        {t(isReconnecting ? 'integrations.connecting' : 'integrations.reconnect')}
      </Button>
      <ConfirmButton
        variant="ghost"
        size="sm"
        // Its text names it, also once it asks again.
        aria-label={undefined}
        confirmText={t('integrations.disconnectConfirm')}
        onConfirm={onDisconnect}
      >
        {t('integrations.disconnect')}
      </ConfirmButton>
    </div>
  );
}
