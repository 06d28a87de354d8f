import { CheckIcon, XIcon } from 'lucide-react';
import { type ReactElement, useState } from 'react';
import type { Document } from '#main/data/shared/document.ts';
import { mayChange } from '#main/data/shared/record-defaults.ts';
import { isEligibleForDestination } from '#main/exports/shared/eligibility.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import {
  destinationDisplayName,
  exportDestinationRegistry,
} from '#renderer/exports/destinations/destination-registry.ts';
import { type DocumentExport, markArrived, useExportTargets } from '#renderer/exports/status/export-targets.ts';
import { WithoutPdfNotice } from '#renderer/exports/status/without-pdf-notice.tsx';
import { Button, type ButtonProps } from '#renderer/kit/button.tsx';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** How far a document has come to each destination that takes it, and the way to send it there again. */
export function ExportStatusList({ invoice }: { invoice: Document }) {
  const { t } = useI18n();
  const documentId = invoice.$jazz.id;
  const { send, isSending } = useDocumentSending(documentId);
  // Documents of the inbox and the trash are not sent.
  const saved = useDocumentCollection('invoices').rows.find(({ id }) => id === documentId);
  const targets = useExportTargets().filter(({ rules }) =>
    isEligibleForDestination(invoice, rules, { skipDateCheck: true }),
  );
  if (targets.length === 0) return null;
  if (saved?.hasPdf === false) return <WithoutPdfNotice documents={[saved]} />;
  return (
    <ul aria-label={t('export.exportDestinations')} className="grid grid-cols-1 gap-1 text-ui">
      {targets.map(({ id, record, rules, exports }) => {
        const { Icon } = exportDestinationRegistry[rules.type];
        const name = destinationDisplayName(record, t);
        const sent = findCutOff(exports.get(documentId));
        const action = saved && mayChange(record) ? describeAction(sent) : undefined;
        return (
          <li key={id} className="group flex h-7 items-center gap-2">
            <Icon className="size-4 shrink-0" />
            <span title={name} className="min-w-0 flex-1 truncate">
              {name}
            </span>
            <span className="grid shrink-0 items-center justify-items-end *:col-start-1 *:row-start-1">
              <span className={action && 'group-focus-within:opacity-0 group-hover:opacity-0'}>
                <StatusMark sent={sent} />
              </span>
              {action && (
                <span className="flex gap-1">
                  {sent?.status === 'cut-off' && (
                    <RowButton onClick={() => void markArrived(record, invoice)}>{t('export.hasArrived')}</RowButton>
                  )}
                  <FailureTooltip sent={sent}>
                    <RowButton disabled={isSending} onClick={() => void send(id)}>
                      {t(action)}
                    </RowButton>
                  </FailureTooltip>
                </span>
              )}
            </span>
          </li>
        );
      })}
    </ul>
  );
}

/** Shows while the pointer is on its row. */
const RowButton = (properties: ButtonProps) => (
  <Button
    variant="outline"
    size="sm"
    className="h-6 px-2 opacity-0 group-focus-within:opacity-100 group-hover:opacity-100"
    {...properties}
  />
);

/** Longer than a document may take. */
const longestSendMs = 600_000;

type SentDocument = DocumentExport | { readonly status: 'cut-off' };

/** A program that ended in the middle has left its document on its way, and nobody knows whether it has arrived. */
function findCutOff(sent: DocumentExport | undefined): SentDocument | undefined {
  // Somebody was about to send it.
  if (sent?.status === 'pending' && sent.isSending !== undefined) return undefined;
  // A time that is as far ahead comes from a clock that was wrong.
  const isStale = sent?.status === 'in-progress' && Math.abs(Date.now() - Number(sent.timestamp)) > longestSendMs;
  const isLeftToUser = sent?.status === 'failed' && sent.mayHaveArrived === true;
  return isStale || isLeftToUser ? { status: 'cut-off' } : sent;
}

function describeAction(sent: SentDocument | undefined) {
  switch (sent?.status) {
    case undefined:
      return 'export.syncNow';
    case 'completed':
    case 'cut-off':
      return 'export.sendAgain';
    case 'failed':
      return 'export.retry';
    case 'in-progress':
    case 'pending':
    case 'loading':
      return undefined;
  }
}

/** Says why a document has not arrived. */
function FailureTooltip({ sent, children }: { sent: SentDocument | undefined; children: ReactElement }) {
  const { t } = useI18n();
  const failure = sent?.status === 'failed' ? sent.errorMessage : undefined;
  const reason = sent?.status === 'cut-off' ? t('export.sendingCutOff') : failure;
  if (!reason) return children;
  return <WithTooltip content={<span className="line-clamp-8">{reason}</span>}>{children}</WithTooltip>;
}

function StatusMark({ sent }: { sent: SentDocument | undefined }) {
  const { t } = useI18n();
  switch (sent?.status) {
    case undefined:
      return <span className="text-small text-muted">{t('export.notSynced')}</span>;
    case 'completed':
      return <CheckIcon aria-label={t('export.alreadySent')} className="size-4 text-success-ink" />;
    case 'failed':
      return (
        <FailureTooltip sent={sent}>
          <span className="flex items-center gap-1 text-small text-danger-ink">
            {t('export.failed')}
            <XIcon className="size-4" />
          </span>
        </FailureTooltip>
      );
    case 'cut-off':
      return (
        <FailureTooltip sent={sent}>
          <span className="text-small text-warning-ink">{t('export.mayHaveArrived')}</span>
        </FailureTooltip>
      );
    case 'in-progress':
      return (
        <span className="flex items-center gap-1.5 text-small text-muted">
          <Spinner />
          {t('export.sending')}
        </span>
      );
    case 'pending':
    case 'loading':
      return null;
  }
}

function useDocumentSending(documentId: string) {
  const { t } = useI18n();
  const organizationId = useCurrentOrgId();
  const [isSending, setIsSending] = useState(false);
  const send = async (destinationId: string) => {
    if (organizationId === undefined) return;
    const id = 'export-invoice';
    toast.loading(t('export.exportingInvoice'), { id });
    setIsSending(true);
    try {
      const invoiceIds = [documentId];
      const result = await rpcClient.exports.syncAllUnsynced({ organizationId, destinationId, invoiceIds });
      const error = result.error ?? result.results[0]?.error ?? t('export.unknownError');
      if (result.success > 0) toast.success(t('export.invoiceExported'), { id });
      else toast.error(t('export.invoiceExportFailed', { error }), { id });
    } catch (error) {
      console.error('Export invoice error:', error);
      toast.error(t('export.error', { error: error instanceof Error ? error.message : t('export.unknownError') }), {
        id,
      });
    } finally {
      setIsSending(false);
    }
  };
  return { send, isSending };
}
