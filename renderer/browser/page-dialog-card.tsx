import { type SubmitEvent, useState } from 'react';
import { describeSite } from '#main/browser/shared/describe-site.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { useHotkey } from '#renderer/kit/use-hotkey.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import type { DialogAnswer, PageDialog } from '#shell/shared/tab-view-messages.ts';

interface PageDialogCardProps {
  dialog: PageDialog;
  onAnswer: (answer: DialogAnswer) => void;
}

/** A question of the vendor's page or server. It covers that page alone, which stands still until the answer. */
export function PageDialogCard({ dialog: { type, url, message, defaultText }, onAnswer }: PageDialogCardProps) {
  const { t } = useI18n();
  const [username, setUsername] = useState('');
  const [text, setText] = useState(defaultText);
  const isSignIn = type === 'sign-in';
  const asksForText = isSignIn || type === 'prompt';
  const site = describeSite(url);
  useHotkey('escape', () => onAnswer({ accept: type === 'alert' }), { everywhere: true });
  const accept = (event: SubmitEvent) => {
    event.preventDefault();
    onAnswer({ accept: true, ...(asksForText && { text }), ...(isSignIn && { username }) });
  };
  const title = t(isSignIn ? 'shell.siteAsksSignIn' : 'shell.siteSays', { site });
  return (
    <div className="absolute inset-0 grid place-items-start justify-center bg-scrim p-6">
      <form
        role="alertdialog"
        aria-label={message || title}
        className="grid w-96 max-w-full gap-3 rounded-xl bg-raised p-5 shadow-dialog"
        onSubmit={accept}
      >
        <h2 className="text-ui font-semibold">{title}</h2>
        {message && (
          <p className="max-h-60 overflow-y-auto text-body break-words whitespace-pre-wrap text-muted">{message}</p>
        )}
        {isSignIn && (
          <Input
            autoFocus
            aria-label={t('integrations.username')}
            placeholder={t('integrations.username')}
            value={username}
            onChange={({ target }) => setUsername(target.value)}
          />
        )}
        {asksForText && (
          <Input
            autoFocus={!isSignIn}
            type={isSignIn ? 'password' : 'text'}
            aria-label={isSignIn ? t('integrations.password') : message}
            placeholder={isSignIn ? t('integrations.password') : undefined}
            value={text}
            onChange={({ target }) => setText(target.value)}
          />
        )}
        <div className="flex justify-end gap-2">
          {type !== 'alert' && (
            <Button type="button" variant="outline" onClick={() => onAnswer({ accept: false })}>
              {t('dialogs.cancel')}
            </Button>
          )}
          <Button type="submit" autoFocus={!asksForText}>
            {t(isSignIn ? 'browser.signIn' : 'shell.acceptDialog')}
          </Button>
        </div>
      </form>
    </div>
  );
}
