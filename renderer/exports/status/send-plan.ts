import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { isAutomaticDestination, isEligibleForDestination } from '#main/exports/shared/eligibility.ts';
import type { ExportTarget } from '#renderer/exports/status/export-targets.ts';

type Target = Pick<ExportTarget, 'id' | 'rules' | 'exports'>;

export interface SendPlan {
  readonly toSend: readonly DocumentSummary[];
  readonly alreadySent: readonly DocumentSummary[];
  readonly notAccepted: readonly DocumentSummary[];
  readonly missingPdf: readonly DocumentSummary[];
}

/** As long as it is not known, nothing may be sent a second time. */
function isSent({ exports }: Target, { id }: DocumentSummary): boolean {
  const status = exports.get(id)?.status;
  return status === 'completed' || status === 'loading';
}

/** What a destination would get of documents that the user has chosen. */
export function planDestinationSend(
  documents: readonly DocumentSummary[],
  target: Target,
  { includeAlreadySent }: { includeAlreadySent: boolean },
): SendPlan {
  const plan = { toSend: [], alreadySent: [], notAccepted: [], missingPdf: [] } as Record<
    keyof SendPlan,
    DocumentSummary[]
  >;
  for (const document of documents) {
    if (!isEligibleForDestination(document, target.rules, { skipDateCheck: true })) plan.notAccepted.push(document);
    else if (!document.hasPdf) plan.missingPdf.push(document);
    else {
      const wasSent = isSent(target, document);
      if (wasSent) plan.alreadySent.push(document);
      if (!wasSent || includeAlreadySent) plan.toSend.push(document);
    }
  }
  return plan;
}

/**
 * How many documents each automatic destination still has to get, and how many different ones these are. Destinations of
 * which that is not known yet are only in `dueIds`: their sync looks for itself. Documents without a PDF can't go out.
 */
export function countUnsynced(
  documents: readonly DocumentSummary[],
  targets: readonly Target[],
  { isLoading = false } = {},
) {
  const counts = new Map<string, number>();
  const unsynced = new Set<string>();
  const dueIds = new Set<string>();
  const withoutPdf = new Set<DocumentSummary>();
  for (const { id, rules, exports } of targets) {
    if (!isAutomaticDestination(rules)) continue;
    let count = 0;
    let isUnknown = isLoading;
    for (const document of documents) {
      const status = exports.get(document.id)?.status;
      if (status === 'completed' || !isEligibleForDestination(document, rules)) continue;
      if (!document.hasPdf) {
        if (status !== 'loading') withoutPdf.add(document);
        continue;
      }
      dueIds.add(id);
      if (status === 'loading') {
        isUnknown = true;
        continue;
      }
      count++;
      unsynced.add(document.id);
    }
    if (count > 0 || !isUnknown) counts.set(id, count);
  }
  return {
    unsyncedCounts: counts as ReadonlyMap<string, number>,
    totalUnsynced: unsynced.size,
    dueIds: dueIds as ReadonlySet<string>,
    withoutPdf: [...withoutPdf] as readonly DocumentSummary[],
  };
}
