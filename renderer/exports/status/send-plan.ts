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

/** How many documents each automatic destination still has to get, and how many different ones these are. */
export function countUnsynced(documents: readonly DocumentSummary[], targets: readonly Target[]) {
  const counts = new Map(targets.map(({ id }) => [id, 0]));
  const unsynced = new Set<string>();
  for (const target of targets) {
    if (!isAutomaticDestination(target.rules)) continue;
    for (const document of documents) {
      if (isSent(target, document) || !isEligibleForDestination(document, target.rules)) continue;
      counts.set(target.id, (counts.get(target.id) ?? 0) + 1);
      unsynced.add(document.id);
    }
  }
  return { unsyncedCounts: counts as ReadonlyMap<string, number>, totalUnsynced: unsynced.size };
}
