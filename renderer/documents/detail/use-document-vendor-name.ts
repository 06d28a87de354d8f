import { useCoState } from 'jazz-tools/react';
import { getDocumentVendorName } from '#main/data/shared/document-rules.ts';
import { Document } from '#main/data/shared/document.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { vendorLabel } from '#renderer/vendors/vendor-label.ts';

const ifThere = { $onError: 'catch' } as const;

/** Who a document is from, followed as vendor and integration load or change their names. */
export function useDocumentVendorName({ $jazz }: Document): string {
  const { t } = useI18n();
  const document = useCoState(Document, $jazz.id, { resolve: { vendor: ifThere, instance: ifThere } });
  return vendorLabel(getDocumentVendorName(document), t);
}
