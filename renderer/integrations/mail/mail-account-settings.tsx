import { TriangleAlertIcon } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { type MailProvider, readMailProvider } from '#main/mail/shared/mail-provider.ts';
import { ConnectedMailboxCard } from '#renderer/integrations/mail/connected-mailbox-card.tsx';
import {
  detectMailProvider,
  type MailAccountView,
  mailProviderNames,
} from '#renderer/integrations/mail/mail-account.ts';
import { MailProviderLogo } from '#renderer/integrations/mail/mail-provider-logo.tsx';
import { useImapSettingsLookup } from '#renderer/integrations/mail/use-imap-settings-lookup.ts';
import { useMailSignIn } from '#renderer/integrations/mail/use-mail-sign-in.ts';
import type { ConfigFieldContext } from '#renderer/integrations/settings/config-field-input.tsx';
import { focusFirstField } from '#renderer/integrations/settings/focus-first-field.ts';
import { IntegrationConfigForm } from '#renderer/integrations/settings/integration-config-form.tsx';
import type { InstanceSettings } from '#renderer/integrations/settings/use-instance-settings.ts';
import type { ConfigFieldGroups } from '#renderer/integrations/settings/use-integration-config-form.ts';
import { Button } from '#renderer/kit/button.tsx';
import { ConfirmButton } from '#renderer/kit/confirm-button.tsx';
import { MailIcon } from '#renderer/kit/icons.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface MailAccountSettingsProps {
  settings: InstanceSettings;
  view: MailAccountView;
  context: ConfigFieldContext;
}

type MailSignIn = ReturnType<typeof useMailSignIn>;

/** The account of a mailbox: which kind it is, how it is signed in, and what of it is read. */
export function MailAccountSettings({ settings, view, context }: MailAccountSettingsProps) {
  const signIn = useMailSignIn(settings);
  const [hasChosenImap, setHasChosenImap] = useState(false);
  const { form } = settings;
  const type = readMailProvider(form.data);
  const optional = form.optional.filter(([name]) => name !== 'sharedMailbox' || type === 'microsoft');
  const chooseImap = () => {
    form.setData({ type: 'imap' });
    setHasChosenImap(true);
  };

  if (view === 'choice') return <AccountChoice signIn={signIn} onOther={chooseImap} />;
  if (view === 'expired' && type) {
    return <ReconnectPrompt provider={type} address={form.data['imapUsername']} signIn={signIn} />;
  }
  if (view === 'connected' && type) {
    const { imapUsername, sharedMailbox } = form.data;
    return (
      <div className="grid grid-cols-1 gap-5">
        <ConnectedMailboxCard
          email={String(imapUsername)}
          provider={type}
          sharedMailbox={String(sharedMailbox ?? '').trim()}
          isReconnecting={signIn.busyProvider !== undefined}
          onReconnect={() => void signIn.reconnect()}
          onDisconnect={() => void signIn.disconnect()}
        />
        <IntegrationConfigForm groups={{ optional }} context={context} />
      </div>
    );
  }
  return (
    <div ref={hasChosenImap ? focusFirstField : undefined}>
      <ImapAccount signIn={signIn} required={form.required} optional={optional} context={context} />
    </div>
  );
}

function AccountChoice({ signIn, onOther }: { signIn: MailSignIn; onOther: () => void }) {
  const { t } = useI18n();
  return (
    <div className="mx-auto grid max-w-sm gap-2.5">
      <SignInButton provider="google" signIn={signIn} onClick={() => void signIn.connect('google')}>
        {t('integrations.signInGoogle')}
      </SignInButton>
      <SignInButton provider="microsoft" signIn={signIn} onClick={() => void signIn.connect('microsoft')}>
        {t('integrations.signInMicrosoft')}
      </SignInButton>
      <p className="text-center text-small text-muted">{t('integrations.or')}</p>
      <Button type="button" variant="outline" size="lg" onClick={onOther}>
        <MailIcon />
        {t('integrations.otherMailAccount')}
      </Button>
    </div>
  );
}

interface SignInButtonProps {
  provider: MailProvider;
  signIn: MailSignIn;
  onClick: () => void;
  children: ReactNode;
}

/** A second click begins anew: nobody tells us that the page in the browser was closed. */
function SignInButton({ provider, signIn: { servers, busyProvider }, onClick, children }: SignInButtonProps) {
  const { t } = useI18n();
  const isSetUp = servers?.[provider] !== null;
  return (
    <div className="grid gap-1">
      <Button type="button" variant="outline" size="lg" disabled={!isSetUp} onClick={onClick}>
        <MailProviderLogo provider={provider} />
        {busyProvider === provider ? t('integrations.connecting') : children}
      </Button>
      {!isSetUp && (
        <p className="text-center text-small text-muted">
          {t('integrations.signInNotSetUp', { provider: mailProviderNames[provider].provider })}
        </p>
      )}
    </div>
  );
}

interface ReconnectPromptProps {
  provider: MailProvider;
  address: unknown;
  signIn: MailSignIn;
}

function ReconnectPrompt({ provider, address, signIn }: ReconnectPromptProps) {
  const { t } = useI18n();
  const isGoogle = provider === 'google';
  return (
    <div className="grid grid-cols-1 gap-3">
      <Notice tone="warning" icon={TriangleAlertIcon}>
        <p>{t('integrations.authExpired', { provider: mailProviderNames[provider].provider })}</p>
        {typeof address === 'string' && address !== '' && (
          <p>
            {t('integrations.account')} <span className="font-medium">{address}</span>
          </p>
        )}
      </Notice>
      <SignInButton provider={provider} signIn={signIn} onClick={() => void signIn.reconnect()}>
        {t(isGoogle ? 'integrations.reauthenticateGoogle' : 'integrations.reauthenticateMicrosoft')}
      </SignInButton>
      <ConfirmButton
        variant="ghost"
        className="justify-self-center"
        // Its text names it, also once it asks again.
        aria-label={undefined}
        confirmText={t('integrations.disconnectMailboxConfirm')}
        onConfirm={() => void signIn.disconnect()}
      >
        {t('integrations.disconnectMailboxInstead')}
      </ConfirmButton>
    </div>
  );
}

interface ImapAccountProps extends Pick<ConfigFieldGroups, 'required' | 'optional'> {
  signIn: MailSignIn;
  context: ConfigFieldContext;
}

function ImapAccount({ signIn, required, optional, context }: ImapAccountProps) {
  useImapSettingsLookup(context);
  const easier = context.data['type'] === 'imap' ? detectMailProvider(context.data) : undefined;
  return (
    <div className="grid grid-cols-1 gap-4">
      <IntegrationConfigForm groups={{ required }} context={context} className="sm:grid-cols-2" />
      <IntegrationConfigForm groups={{ optional }} context={context} />
      {easier && signIn.servers?.[easier] && (
        <OAuthSignInHint
          provider={easier}
          isBusy={signIn.busyProvider === easier}
          onUseOAuth={() => void signIn.connectInstead(easier)}
        />
      )}
    </div>
  );
}

interface OAuthSignInHintProps {
  provider: MailProvider;
  isBusy: boolean;
  onUseOAuth: () => void;
}

function OAuthSignInHint({ provider, isBusy, onUseOAuth }: OAuthSignInHintProps) {
  const { t } = useI18n();
  const names = mailProviderNames[provider];
  return (
    <Notice
      className="animate-fade-in bg-accent-soft"
      actions={
        <Button type="button" variant="outline" size="sm" onClick={onUseOAuth}>
          <MailProviderLogo provider={provider} />
          {isBusy ? t('integrations.connecting') : t('integrations.signInWithProvider', { provider: names.provider })}
        </Button>
      }
    >
      {t('integrations.providerSignInHint', names)}
    </Notice>
  );
}
