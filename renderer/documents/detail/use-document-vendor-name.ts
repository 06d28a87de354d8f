import { useCoState } from 'jazz-tools/react';
import { getDocumentVendorName } from '#main/data/shared/document-rules.ts';
import { Document } from '#main/data/shared/document.ts';

const ifThere = { $onError: 'catch' } as const;

/** Who a document is from, followed as vendor and integration load or change their names. */
export const useDocumentVendorName = ({ $jazz }: Document): string =>
  getDocumentVendorName(useCoState(Document, $jazz.id, { resolve: { vendor: ifThere, instance: ifThere } }));
