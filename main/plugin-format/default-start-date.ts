import { utcDay } from '#main/data/shared/document-day.ts';

const dayMs = 86_400_000;

/** Runs look for no documents before it, unless they are told otherwise. */
export const defaultStartDate = (organization: { readonly startDate?: Date | undefined }): Date =>
  organization.startDate ?? utcDay(new Date(Date.now() - 90 * dayMs));
