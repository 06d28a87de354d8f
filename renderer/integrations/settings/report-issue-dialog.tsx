import { TriangleAlertIcon } from 'lucide-react';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useKnownEmail } from '#renderer/feedback/use-known-email.ts';
import { formatRunError } from '#renderer/integrations/settings/run-history-text.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Checkbox } from '#renderer/kit/checkbox.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { DialogForm, FormDialog, type FormFields, SubmitButton } from '#renderer/kit/form-dialog.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { Textarea } from '#renderer/kit/textarea.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { postJson } from '#renderer/web-api.ts';

interface IssueReportProps {
  /** Why the last run failed. */
  error: string | undefined;
  pluginName: string;
  pluginId: string | undefined;
  /** The vendor's page as the run left it. */
  htmlContent: string | undefined;
  /** Lets the agent repair the integration, told by the user what is wrong. */
  onInvestigateWithAgent?: ((description: string) => void) | undefined;
}

interface ReportIssueDialogProps extends IssueReportProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Tells the maker what is wrong with an integration. */
export function ReportIssueDialog({ isOpen, onClose, ...report }: ReportIssueDialogProps) {
  const { t } = useI18n();
  return (
    <FormDialog
      open={isOpen}
      onOpenChange={(open) => !open && onClose()}
      className="max-w-[425px]"
      title={
        <span className="flex items-center gap-2">
          <TriangleAlertIcon className="size-5 shrink-0 text-danger-ink" />
          {t('integrations.reportFor', { name: report.pluginName })}
        </span>
      }
      description={t('integrations.reportDescription')}
    >
      <IssueReportForm {...report} />
    </FormDialog>
  );
}

function IssueReportForm(report: IssueReportProps) {
  const { t } = useI18n();
  const { error, htmlContent, onInvestigateWithAgent } = report;
  const knownEmail = useKnownEmail();
  const sendReport = useSendReport(report);
  const optional = <span className="font-normal text-muted">{t('integrations.optionalField')}</span>;

  const submit = async (fields: FormFields) => {
    const { description = '', email = '', intent } = fields;
    const isForAgent = onInvestigateWithAgent !== undefined && intent === 'investigate';
    const sending = sendReport({
      description,
      email: knownEmail || email.trim(),
      includesPage: 'include-content' in fields,
      isForAgent,
    });
    // The agent needs nothing of what the maker is told.
    if (!isForAgent) return sending;
    onInvestigateWithAgent(description);
    return true;
  };

  return (
    <DialogForm onSubmit={submit}>
      {error && (
        <FieldGroup>
          <p className="text-body font-medium">{t('integrations.errorOccurred')}</p>
          <p className="max-h-32 overflow-y-auto rounded-md bg-danger-soft px-3 py-2 text-ui break-words text-danger-ink select-text">
            {formatRunError(error, t)}
          </p>
        </FieldGroup>
      )}
      <FieldGroup>
        <Label htmlFor="description">
          {error ? (
            <>
              {t('integrations.additionalInfo')} {optional}
            </>
          ) : (
            t('integrations.issueDescription')
          )}
        </Label>
        <Textarea
          id="description"
          name="description"
          rows={4}
          autoFocus
          placeholder={t('integrations.issueDetailsPlaceholder')}
        />
      </FieldGroup>
      {!knownEmail && (
        <FieldGroup>
          <Label htmlFor="email">
            {t('integrations.email')} {optional}
          </Label>
          <Input id="email" name="email" type="email" placeholder={t('integrations.yourEmail')} />
        </FieldGroup>
      )}
      {htmlContent && (
        <div className="flex gap-2.5">
          <Checkbox id="include-content" name="include-content" defaultChecked className="mt-0.5" />
          <Label htmlFor="include-content" className="grid gap-0.5">
            {t('integrations.includePageContent')}
            <span className="text-ui font-normal text-muted">{t('integrations.sensitiveInfo')}</span>
          </Label>
        </div>
      )}
      {onInvestigateWithAgent ? (
        <div className="grid gap-2">
          <p className="text-ui text-pretty text-muted">{t('integrations.reportInvestigateHint')}</p>
          <SubmitButton size="lg" name="intent" value="investigate">
            {t('integrations.reportAndInvestigate')}
          </SubmitButton>
          <Button variant="ghost">{t('integrations.reportOnly')}</Button>
        </div>
      ) : (
        <SubmitButton>{t('integrations.submitReport')}</SubmitButton>
      )}
    </DialogForm>
  );
}

interface Report {
  description: string;
  email: string;
  includesPage: boolean;
  isForAgent: boolean;
}

/** Sends a report under a toast that tells how it went; false when it could not be sent. */
function useSendReport({ error, pluginName, pluginId, htmlContent }: IssueReportProps) {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const organization = useCurrentOrganization();

  return async ({ description, email, includesPage, isForAgent }: Report): Promise<boolean> => {
    track('Report Issue', {
      description,
      pluginName,
      includeContent: includesPage ? 'yes' : 'no',
      errorMessage: error,
      aiInvestigation: isForAgent ? 'yes' : 'no',
    });
    const sending = postJson('/feedback', {
      type: 'reported-issue',
      pluginId: pluginId ?? pluginName,
      errorMessage: error,
      description: description || undefined,
      email: email || undefined,
      html: includesPage ? htmlContent : undefined,
      ...(organization.$isLoaded && {
        orgId: organization.$jazz.id,
        orgName: organization.name,
        orgGroupId: organization.$jazz.owner.$jazz.id,
      }),
      aiInvestigation: isForAgent || undefined,
    });
    toast.promise(sending, {
      loading: t('integrations.sendReport'),
      success: (
        <>
          <strong>{t('integrations.reportThanks')}</strong>
          <br />
          {t('integrations.weWillLookIntoIt')}
        </>
      ),
      error: t('integrations.reportFailed'),
      duration: 5000,
    });
    try {
      await sending;
      return true;
    } catch (failure) {
      console.error('Failed to send notification:', failure);
      return false;
    }
  };
}
