import { z } from 'zod';
import { allPeriod, documentPeriodSchema } from '#renderer/documents/document-period.ts';
import { jsonField, useUrlState } from '#renderer/kit/use-url-state.ts';

const fields = {
  period: jsonField(documentPeriodSchema, allPeriod),
  /** Documents of one integration only. */
  instanceId: jsonField(z.string().optional(), undefined),
  /** Documents of one vendor only. */
  vendorId: jsonField(z.string().optional(), undefined),
  /** The inbox in place of the accepted documents. */
  unsorted: jsonField(z.boolean(), false),
};

export type DocumentFilter = ReturnType<typeof useDocumentFilter>[0];

/** Which documents of the organization are shown; kept in the address, so that any page can set it by a link. */
export const useDocumentFilter = () => useUrlState(fields);
