import { CircleAlertIcon } from 'lucide-react';
import { memo } from 'react';
import { PAYMENT_PROCESSOR_LABELS } from '#main/data/shared/document-rules.ts';
import { type DocumentSummary, getSummaryTitle } from '#main/data/shared/document-summary.ts';
import type { AiProcessingEntry } from '#renderer/documents/ai/ai-processing-state.ts';
import { getSourceName, type PluginInfo } from '#renderer/documents/document-sources.ts';
import { DocumentAmount } from '#renderer/documents/list/document-amount.tsx';
import { Favicon } from '#renderer/kit/favicon.tsx';
import { ListItemCell } from '#renderer/kit/list-item-cell.tsx';
import type { RowState } from '#renderer/kit/searchable-list.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface DocumentListRowProps extends Partial<RowState<DocumentSummary>> {
  invoice: DocumentSummary;
  /** What collected it, from the catalogue. */
  plugin?: PluginInfo | undefined;
  aiStatus?: AiProcessingEntry['status'] | undefined;
  /** It has just been collected. */
  shouldAnimateIn?: boolean;
  onArrived?: (key: string) => void;
}

/** Takes all it shows from its list: rows come and go many times a second. */
export const DocumentListRow = memo(function DocumentListRow({
  invoice,
  plugin,
  aiStatus,
  shouldAnimateIn = false,
  onArrived,
  active,
  selected,
  onClick,
  onSelectToggle,
}: DocumentListRowProps) {
  const { id, key, vendor, instance, provider, amount, currency, type, date, paymentService } = invoice;
  const { t } = useI18n();
  const service = vendor && paymentService ? ` (${PAYMENT_PROCESSOR_LABELS[paymentService]})` : '';

  return (
    <ListItemCell
      id={id}
      icon={
        <Favicon
          url={vendor?.domain ?? plugin?.homepage}
          provider={instance?.pluginId ?? provider}
          containerClassName="size-7"
        />
      }
      title={`${getSummaryTitle(invoice, getSourceName(provider, plugin, t))}${service}`}
      primaryContent={<DocumentAmount amount={amount} currency={currency} type={type} />}
      descriptionContent={
        <>
          {aiStatus === 'error' && (
            <CircleAlertIcon role="img" className="mr-1 inline size-3.5 align-[-0.15em] text-danger-ink">
              <title>{t('app.extractFailed')}</title>
            </CircleAlertIcon>
          )}
          {invoice.invoiceId ?? invoice.documentId}
        </>
      }
      date={date}
      active={active}
      selected={selected}
      isQuillkite={provider === 'quillkite'}
      aiState={aiStatus === 'queued' || aiStatus === 'processing' ? aiStatus : undefined}
      className={shouldAnimateIn ? 'animate-arrive' : undefined}
      onAnimationEnd={({ target, currentTarget }) => {
        if (target === currentTarget) onArrived?.(key);
      }}
      onClick={(event) => onClick?.(invoice, event)}
      onContextMenu={(event) => {
        // The actions of the menu are then for this document; on the active one they are for all that are selected.
        if (!active) onClick?.(invoice, event);
      }}
      onSelect={onSelectToggle && ((event) => onSelectToggle(invoice, event))}
    />
  );
});
