import { PassphraseAuth } from 'jazz-tools';
import { useAuthSecretStorage, useJazzContext, useJazzContextValue } from 'jazz-tools/react';
import { type ClipboardEvent, type SubmitEvent, useRef, useState } from 'react';
import { credentialsSchema } from '#main/data/shared/account.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { unseen } from '#renderer/data/sign-in-storage.ts';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Label, LabelDescription } from '#renderer/kit/label.tsx';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { Textarea } from '#renderer/kit/textarea.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

const wordCount = 24;

/** One message at a time, and none after the sign-in. */
const toastId = 'passphrase';

interface PassphraseFormProps {
  passphrase: string;
  onChange: (passphrase: string) => void;
}

/** For accounts that have no password on the web site. */
export function PassphraseForm({ passphrase, onChange }: PassphraseFormProps) {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const { connected: isConnected } = useJazzContextValue();
  const signIn = usePassphraseSignIn();
  const [isBusy, setIsBusy] = useState(false);
  const field = useRef<HTMLTextAreaElement>(null);

  const submit = async (event: SubmitEvent) => {
    event.preventDefault();
    if (!passphrase) {
      toast.error(t('common.enterPassphrase'), { id: toastId });
      return;
    }
    // The framework would take two minutes to find out.
    if (!isConnected()) {
      toast.error(t('shell.signInOffline'), { id: toastId });
      return;
    }
    setIsBusy(true);
    track('Login Attempt');
    try {
      await signIn(passphrase);
      track('Login Success');
    } catch (error) {
      console.warn('The passphrase signed nobody in', error);
      track('Login Failed');
      toast.error(t('common.loginFailed'), { id: toastId });
      field.current?.focus();
    }
    onChange('');
    setIsBusy(false);
  };

  /** A whole passphrase needs no button. When it fails it stays in the field, and the button says why. */
  const signInAtOnce = async ({ clipboardData }: ClipboardEvent) => {
    const text = clipboardData.getData('text');
    if (isBusy || !isConnected() || text.split(' ').length !== wordCount) return;
    setIsBusy(true);
    try {
      await signIn(text);
    } catch (error) {
      console.warn('The pasted passphrase signed nobody in', error);
    }
    setIsBusy(false);
  };

  return (
    <form className="grid w-[30rem] max-w-full gap-6 p-6" onSubmit={(event) => void submit(event)}>
      <h1 className="text-center text-display font-semibold">{t('common.passphraseSignIn')}</h1>
      <FieldGroup>
        <Label htmlFor="passphrase">{t('common.recoveryPassphrase')}</Label>
        <Textarea
          ref={field}
          id="passphrase"
          name="passphrase"
          autoFocus
          spellCheck={false}
          autoComplete="off"
          className="min-h-24 bg-surface"
          placeholder={t('common.passphrasePlaceholder')}
          value={passphrase}
          onChange={(event) => onChange(event.target.value)}
          onPaste={(event) => void signInAtOnce(event)}
        />
        <LabelDescription className="text-ui">{t('common.legacyPassphraseHint')}</LabelDescription>
      </FieldGroup>
      <LoadingButton size="lg" loading={isBusy}>
        {t('common.accessAccount')}
      </LoadingButton>
    </form>
  );
}

function usePassphraseSignIn() {
  const manager = useJazzContext();
  const context = useJazzContextValue();
  const storage = useAuthSecretStorage();

  return async (passphrase: string): Promise<void> => {
    // The framework would take a second sign-in for done at once, and show the pages of an account without a name.
    if (manager.getAuthenticatingAccountID()) throw new Error('Another sign-in is still on its way');
    const { wordlist } = await import('@scure/bip39/wordlists/english.js');
    const { node, authenticate, register } = context;
    const signIn: typeof authenticate = (credentials) => authenticate(unseen(credentials));
    await new PassphraseAuth(node.crypto, signIn, register, storage, wordlist).logIn(passphrase);
    const credentials = credentialsSchema.parse(await storage.get());
    await rpcClient.exports.setJazzCredentials(credentials);
    toast.dismiss(toastId);
  };
}
