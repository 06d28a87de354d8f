import { CheckIcon } from 'lucide-react';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { documentDisplayId, documentVendorName } from '#main/exports/shared/export-order.ts';
import type { SendPlan } from '#renderer/exports/status/send-plan.ts';
import { WithoutPdfNotice } from '#renderer/exports/status/without-pdf-notice.tsx';
import { formatDay } from '#renderer/kit/format-values.ts';
import { DocumentIcon } from '#renderer/kit/icons.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { vendorLabel } from '#renderer/vendors/vendor-label.ts';

const SEND_PLAN_ROW_LIMIT = 50;

/** What will go to a destination, and how many documents stay behind for which reason. */
export function SendPlanSummary({ plan, includeAlreadySent }: { plan: SendPlan; includeAlreadySent: boolean }) {
  const { t } = useI18n();
  const { toSend, alreadySent, notAccepted, missingPdf } = plan;
  const sent = new Set(alreadySent);
  const notes = [
    !includeAlreadySent && alreadySent.length > 0 && t('export.alreadySentSkipped', { count: alreadySent.length }),
    notAccepted.length > 0 && t('export.notAcceptedByDestination', { count: notAccepted.length }),
  ].filter((note) => note !== false);
  return (
    <section className="flex min-h-0 flex-1 flex-col rounded-lg bg-press text-ui">
      <h3 className="px-4 pt-3 pb-1 text-small font-medium text-muted">
        {t('export.documentsToSend', { count: toSend.length })}
      </h3>
      <ul className="min-h-0 flex-1 overflow-y-auto px-4 pb-3">
        {toSend.length === 0 && <li className="py-1 text-muted">{t('export.nothingToSend')}</li>}
        {toSend.slice(0, SEND_PLAN_ROW_LIMIT).map((document, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- a document may be chosen twice
          <SendPlanDocumentRow key={`${document.id} ${index}`} document={document} alreadySent={sent.has(document)} />
        ))}
        {toSend.length > SEND_PLAN_ROW_LIMIT && (
          <li className="py-1 text-muted">
            {t('export.andMoreDocuments', { count: toSend.length - SEND_PLAN_ROW_LIMIT })}
          </li>
        )}
      </ul>
      {notes.length + missingPdf.length > 0 && (
        <div className="border-t border-line px-4 py-2 text-small text-muted">
          {notes.map((note) => (
            <p key={note}>{note}</p>
          ))}
          {missingPdf.length > 0 && <p>{t('export.missingPdfSkipped', { count: missingPdf.length })}</p>}
          <WithoutPdfNotice documents={missingPdf} />
        </div>
      )}
    </section>
  );
}

function SendPlanDocumentRow({ document, alreadySent }: { document: DocumentSummary; alreadySent: boolean }) {
  const { t, locale } = useI18n();
  return (
    <li className="flex h-7 items-center gap-2">
      <DocumentIcon className="size-4 shrink-0 text-muted" />
      <span className="min-w-0 flex-1 truncate">
        {vendorLabel(documentVendorName(document), t)}{' '}
        <span className="text-muted">· {documentDisplayId(document)}</span>
      </span>
      {alreadySent && <CheckIcon aria-label={t('export.alreadySent')} className="size-4 shrink-0 text-success-ink" />}
      <span className="shrink-0 text-small text-muted">{formatDay(document.date, locale)}</span>
    </li>
  );
}
