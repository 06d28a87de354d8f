import { useCoState, useSyncConnectionStatus } from 'jazz-tools/react';
import type { LabelKey } from '#i18n/translations.ts';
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

/** They would turn the rest of the question round. */
const directionMarks = /[\u200E\u200F\u202A-\u202E\u2066-\u2069]/g;

/** Any page can open a link that signs in to an account of its own, and would read there what people put into it. */
export function SignInQuestionDialog({ accountID, onAnswer }: SignInQuestion) {
  const { t } = useI18n();
  const isConnected = useSyncConnectionStatus();
  const account = useCoState(AppAccount, accountID, { resolve: { profile: true } });
  const name = account.$isLoaded ? account.profile.name.replaceAll(directionMarks, '') : '…';
  let hint: LabelKey = 'shell.signInQuestionHint';
  if (!account.$isLoaded && !isConnected) hint = 'shell.signInOffline';
  else if (!account.$isLoaded && account.$jazz.loadingState !== 'loading') hint = 'shell.signInAccountMissing';
  return (
    <Dialog open onOpenChange={() => onAnswer(false)}>
      <DialogContent className="max-w-md">
        <DialogHeader>
          <DialogTitle className="line-clamp-3 wrap-anywhere">{t('shell.signInQuestion', { name })}</DialogTitle>
          <DialogDescription>{t(hint)}</DialogDescription>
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
