import { type FormEvent, useState } from 'react';
import { Button } from '#renderer/kit/button.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { useHotkey } from '#renderer/kit/use-hotkey.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import type { PageDialog } from '#shell/shared/tab-view-messages.ts';

interface PageDialogCardProps {
  dialog: PageDialog;
  onAnswer: (accept: boolean, text?: string) => void;
}

/** A question of the vendor's page. It covers that page alone, which stands still until the answer. */
export function PageDialogCard({ dialog: { type, url, message, defaultText }, onAnswer }: PageDialogCardProps) {
  const { t } = useI18n();
  const [text, setText] = useState(defaultText);
  useHotkey('escape', () => onAnswer(type === 'alert'), { everywhere: true });
  const accept = (event: FormEvent) => {
    event.preventDefault();
    onAnswer(true, type === 'prompt' ? text : undefined);
  };
  return (
    <div className="absolute inset-0 grid place-items-start justify-center bg-scrim p-6">
      <form
        role="alertdialog"
        aria-label={message}
        className="grid w-96 max-w-full gap-3 rounded-xl bg-raised p-5 shadow-dialog"
        onSubmit={accept}
      >
        <h2 className="text-ui font-semibold">{t('shell.siteSays', { site: URL.parse(url)?.host ?? url })}</h2>
        <p className="max-h-60 overflow-y-auto text-body break-words whitespace-pre-wrap text-muted">{message}</p>
        {type === 'prompt' && (
          <Input autoFocus aria-label={message} value={text} onChange={({ target }) => setText(target.value)} />
        )}
        <div className="flex justify-end gap-2">
          {type !== 'alert' && (
            <Button type="button" variant="outline" onClick={() => onAnswer(false)}>
              {t('dialogs.cancel')}
            </Button>
          )}
          <Button type="submit" autoFocus={type !== 'prompt'}>
            {t('shell.acceptDialog')}
          </Button>
        </div>
      </form>
    </div>
  );
}
