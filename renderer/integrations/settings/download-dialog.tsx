import { subMonths } from 'date-fns';
import { useState } from 'react';
import { documentDay } from '#main/data/shared/document-day.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { Button } from '#renderer/kit/button.tsx';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '#renderer/kit/dialog.tsx';
import { formatMonth } from '#renderer/kit/format-values.ts';
import { PageLink } from '#renderer/kit/page-link.tsx';
import { StartDateChoice } from '#renderer/kit/start-date-choice.tsx';
import { resolveStartDate, type StartDateMode, startOfMonth } from '#renderer/kit/start-date.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface DownloadDialogProps {
  isOpen: boolean;
  onClose: () => void;
  /** Collects the documents since that date. */
  onStart: (startDate: Date) => void;
}

/** One run for documents older than those that the organization usually collects. */
export function DownloadDialog({ isOpen, onClose, onStart }: DownloadDialogProps) {
  const { t, locale } = useI18n();
  const organization = useCurrentOrganization();
  const [mode, setMode] = useState<StartDateMode>('all');
  const [date, setDate] = useState(() => startOfMonth(subMonths(new Date(), 6)));
  if (!organization.$isLoaded) return null;

  const usualStart =
    formatMonth(organization.startDate && documentDay(organization.startDate), locale) ||
    t('integrations.yourStartDate');
  const chosenMonth = documentDay(date).toLocaleDateString(locale, { month: 'short', year: 'numeric' });

  return (
    <Dialog open={isOpen} onOpenChange={(open) => !open && onClose()}>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t('integrations.downloadInvoices')}</DialogTitle>
          <DialogDescription>
            {t('integrations.organizationSettingsPrefix')}{' '}
            <PageLink
              to={`/org/${organization.$jazz.id}/settings/general`}
              className="text-ink underline underline-offset-2 focus-ring"
              onClick={onClose}
            >
              {t('integrations.organizationSettings')}
            </PageLink>{' '}
            {t('integrations.skipInvoicesBefore', { date: usualStart })} {t('integrations.overrideOneTime')}
          </DialogDescription>
        </DialogHeader>
        <StartDateChoice
          action="download"
          mode={mode}
          date={date}
          onModeChange={setMode}
          onDateChange={setDate}
          className="border-t-0 pt-0"
        />
        <DialogFooter>
          <Button variant="outline" onClick={onClose}>
            {t('integrations.cancel')}
          </Button>
          <Button
            onClick={() => {
              onClose();
              onStart(resolveStartDate(mode, date));
            }}
          >
            {mode === 'all' ? t('integrations.startAllInvoices') : t('integrations.startSince', { date: chosenMonth })}
          </Button>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}
