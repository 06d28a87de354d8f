import { CheckIcon, XIcon } from 'lucide-react';
import { documentDay } from '#main/data/shared/document-day.ts';
import type { Document } from '#main/data/shared/document.ts';
import { getGroupName, type InboxGroup } from '#renderer/documents/inbox/inbox-groups.ts';
import { Badge } from '#renderer/kit/badge.tsx';
import { Favicon } from '#renderer/kit/favicon.tsx';
import { formatCurrencyAmount } from '#renderer/kit/format-values.ts';
import { MailIcon } from '#renderer/kit/icons.tsx';
import { ListItemCell } from '#renderer/kit/list-item-cell.tsx';
import type { RowState } from '#renderer/kit/searchable-list.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { firstSenderFromDetectRules } from '#renderer/vendors/vendor-detect-rules.ts';

export function InboxVendorRow({ group, active, onClick }: RowState<InboxGroup> & { group: InboxGroup }) {
  const { t } = useI18n();
  const { key, vendor, documents } = group;
  return (
    <ListItemCell
      id={key}
      icon={<Favicon url={vendor?.domain} fallbackIcon={MailIcon} containerClassName="size-7" />}
      title={
        <>
          {getGroupName(group) || t('common.unknown')}
          {vendor?.hasInteracted === false && (
            <Badge tone="accent" className="ml-2">
              {t('app.new')}
            </Badge>
          )}
        </>
      }
      primaryContent={<Badge>{documents.length}</Badge>}
      descriptionContent={firstSenderFromDetectRules(vendor?.detectRules) ?? vendor?.domain}
      active={active}
      onClick={(event) => onClick(group, event)}
    />
  );
}

interface InboxDocumentRowProps extends RowState<Document> {
  document: Document;
  onAccept: () => void;
  onReject: () => void;
}

export function InboxDocumentRow({ document, active, onClick, onAccept, onReject }: InboxDocumentRowProps) {
  const { t, locale } = useI18n();
  const { subject = '' } = document.metadata?.email ?? {};
  const { $jazz, amount, currency, date, invoiceId, documentId } = document;
  return (
    <ListItemCell
      id={$jazz.id}
      icon={<MailIcon className="size-4 shrink-0 text-muted" />}
      title={subject || t('common.invoice')}
      primaryContent={amount ? formatCurrencyAmount(amount, currency ?? 'USD', locale) : '-'}
      descriptionContent={[invoiceId, documentId].find(Boolean) ?? t('app.unknownId')}
      date={date && documentDay(date)}
      active={active}
      onClick={(event) => onClick(document, event)}
      actions={[
        { title: t('app.acceptInvoice'), icon: <CheckIcon />, onClick: onAccept },
        { title: t('app.ignoreInvoice'), icon: <XIcon />, onClick: onReject },
      ]}
    />
  );
}
