import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useInsertServerRecord } from '#renderer/feedback/use-insert-server-record.ts';
import { useKnownEmail } from '#renderer/feedback/use-known-email.ts';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import {
  CancelButton,
  DialogForm,
  FormDialog,
  type FormFields,
  FormFooter,
  SubmitButton,
} from '#renderer/kit/form-dialog.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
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
    <FormDialog
      open={isOpen}
      onOpenChange={(open) => !open && onClose()}
      title={t('dialogs.feedbackShare')}
      description={t('dialogs.feedbackDesc')}
    >
      <FeedbackForm />
    </FormDialog>
  );
}

function FeedbackForm() {
  const { t } = useI18n();
  const knownEmail = useKnownEmail();
  const sendFeedback = useSendFeedback();

  const submit = async ({ feedback = '', email = '' }: FormFields) => {
    if (!feedback.trim()) {
      toast.error(t('dialogs.feedbackRequired'));
      return false;
    }
    try {
      await sendFeedback(feedback, knownEmail || email.trim());
    } catch (error) {
      console.error('Failed to send feedback:', error);
      toast.error(t('dialogs.feedbackFailed'));
      return false;
    }
    toast.success(t('dialogs.feedbackThanks'));
    return true;
  };

  return (
    <DialogForm onSubmit={submit}>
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
      <FormFooter>
        <CancelButton />
        <SubmitButton>{t('dialogs.sendFeedback')}</SubmitButton>
      </FormFooter>
    </DialogForm>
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
