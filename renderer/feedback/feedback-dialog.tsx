import { type SubmitEvent, useEffect, useRef, useState } from 'react';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useInsertServerRecord } from '#renderer/feedback/use-insert-server-record.ts';
import { useKnownEmail } from '#renderer/feedback/use-known-email.ts';
import { Button } from '#renderer/kit/button.tsx';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '#renderer/kit/dialog.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { Textarea } from '#renderer/kit/textarea.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface FeedbackDialogProps {
  isOpen: boolean;
  onClose: () => void;
}

export function FeedbackDialog({ isOpen, onClose }: FeedbackDialogProps) {
  const { t } = useI18n();
  return (
    <Dialog open={isOpen} onOpenChange={(open) => !open && onClose()}>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t('dialogs.feedbackShare')}</DialogTitle>
          <DialogDescription>{t('dialogs.feedbackDesc')}</DialogDescription>
        </DialogHeader>
        <FeedbackForm onClose={onClose} />
      </DialogContent>
    </Dialog>
  );
}

function FeedbackForm({ onClose }: { onClose: () => void }) {
  const { t } = useI18n();
  const knownEmail = useKnownEmail();
  const sendFeedback = useSendFeedback();
  const [isSending, setIsSending] = useState(false);
  const form = useRef<HTMLFormElement>(null);

  useEffect(() => {
    const submitByKey = (event: KeyboardEvent) => {
      if (event.key !== 'Enter' || !(event.metaKey || event.ctrlKey)) return;
      event.preventDefault();
      event.stopPropagation();
      form.current?.requestSubmit();
    };
    window.addEventListener('keydown', submitByKey, { capture: true });
    return () => window.removeEventListener('keydown', submitByKey, { capture: true });
  }, []);

  const submit = async (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    const input = new FormData(event.currentTarget);
    const read = (field: string) => {
      const value = input.get(field);
      return typeof value === 'string' ? value : '';
    };
    const feedback = read('feedback');
    if (isSending) return;
    if (!feedback.trim()) {
      toast.error(t('dialogs.feedbackRequired'));
      return;
    }
    setIsSending(true);
    try {
      await sendFeedback(feedback, knownEmail || read('email').trim());
      toast.success(t('dialogs.feedbackThanks'));
      onClose();
    } catch (error) {
      console.error('Failed to send feedback:', error);
      toast.error(t('dialogs.feedbackFailed'));
    }
    setIsSending(false);
  };

  return (
    <form ref={form} className="grid gap-4" onSubmit={(event) => void submit(event)}>
      <FieldGroup>
        <Label htmlFor="feedback">{t('dialogs.feedback')}</Label>
        <Textarea
          id="feedback"
          name="feedback"
          rows={4}
          required
          autoFocus
          className="min-h-24"
          placeholder={t('dialogs.feedbackPlaceholder')}
        />
      </FieldGroup>
      {!knownEmail && (
        <FieldGroup>
          <Label htmlFor="feedback-email" optional>
            {t('dialogs.yourEmail')}
          </Label>
          <Input id="feedback-email" name="email" type="email" placeholder="you@example.com" />
        </FieldGroup>
      )}
      <DialogFooter>
        <Button type="button" variant="outline" disabled={isSending} onClick={onClose}>
          {t('dialogs.cancel')}
        </Button>
        <LoadingButton loading={isSending}>{t('dialogs.sendFeedback')}</LoadingButton>
      </DialogFooter>
    </form>
  );
}

function useSendFeedback() {
  const { track } = useAnalytics();
  const insertServerRecord = useInsertServerRecord();

  return async (feedback: string, email: string): Promise<void> => {
    const appInfo = await window.api.getAppInfo().catch((error: unknown) => {
      console.warn('The feedback goes without the version of the program', error);
    });
    track('Feedback Submitted', { hasEmail: email !== '', feedbackLength: feedback.length });
    await insertServerRecord({ type: 'feedback', data: { feedback, email, ...appInfo } });
  };
}
