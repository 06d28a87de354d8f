import { useCoState } from 'jazz-tools/react';
import { AppAccount } from '#main/data/shared/account.ts';
import type { SignInQuestion } from '#renderer/data/use-deep-link-sign-in.ts';
import { Button } from '#renderer/kit/button.tsx';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '#renderer/kit/dialog.tsx';
import { isRepeatedClick } from '#renderer/kit/is-repeated-click.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Any page can open a link that signs in to an account of its own, and would read there what people put into it. */
export function SignInQuestionDialog({ accountID, onAnswer }: SignInQuestion) {
  const { t } = useI18n();
  const account = useCoState(AppAccount, accountID, { resolve: { profile: true } });
  const name = account.$isLoaded ? account.profile.name : '…';
  return (
    <Dialog open onOpenChange={() => onAnswer(false)}>
      <DialogContent className="max-w-md">
        <DialogHeader>
          <DialogTitle className="line-clamp-3 wrap-anywhere">{t('shell.signInQuestion', { name })}</DialogTitle>
          <DialogDescription>{t('shell.signInQuestionHint')}</DialogDescription>
        </DialogHeader>
        <DialogFooter>
          <Button variant="outline" onClick={() => onAnswer(false)}>
            {t('dialogs.cancel')}
          </Button>
          <Button disabled={!account.$isLoaded} onClick={(event) => !isRepeatedClick(event) && onAnswer(true)}>
            {t('common.signIn')}
          </Button>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}
