import { expect, it } from 'vitest';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import type { DocumentExport } from '#renderer/exports/status/export-targets.ts';
import { countUnsynced, planDestinationSend } from '#renderer/exports/status/send-plan.ts';

const document = (id: string, fields: Partial<DocumentSummary> = {}): DocumentSummary => ({
  id,
  key: id,
  type: 'invoice',
  provider: 'shop',
  addedAt: new Date(),
  date: new Date(2024, 5, 1),
  hasPdf: true,
  ...fields,
});
const documents = [
  document('new'),
  document('failed'),
  document('sent'),
  document('unknown'),
  document('old', { date: new Date(2020, 0, 1) }),
  document('other', { type: 'other' }),
  document('bare', { hasPdf: false }),
];
const rules = {
  type: 'filesystem',
  enabled: true,
  manualOnly: false,
  startDate: new Date(2024, 0, 1),
  documentTypes: undefined,
} as const;
const exports = new Map<string, DocumentExport>([
  ['failed', { status: 'failed', errorMessage: 'Full', timestamp: new Date() } as const],
  ['sent', { status: 'completed', errorMessage: undefined, timestamp: new Date() } as const],
  ['unknown', { status: 'loading' } as const],
]);
const target = { id: 'folder', rules, exports };
const idsOf = (list: readonly DocumentSummary[]) => list.map(({ id }) => id);

it('sorts chosen documents by what will become of them', () => {
  const { toSend, alreadySent, notAccepted, missingPdf } = planDestinationSend(documents, target, {
    includeAlreadySent: false,
  });
  expect([toSend, alreadySent, notAccepted, missingPdf].map(idsOf)).toEqual([
    ['new', 'failed', 'old'],
    ['sent', 'unknown'],
    ['other'],
    ['bare'],
  ]);
  const again = planDestinationSend(documents, target, { includeAlreadySent: true });
  expect(idsOf(again.toSend)).toEqual(['new', 'failed', 'sent', 'unknown', 'old']);
});

it('counts what automatic destinations still have to get', () => {
  const manual = { ...target, id: 'manual', rules: { ...rules, manualOnly: true } };
  const empty = { ...target, id: 'empty', exports: new Map() };
  const complete = { ...target, id: 'complete', exports: { get: () => exports.get('sent') } };
  const loading = { ...target, id: 'loading', exports: { get: () => exports.get('unknown') } };
  const found = countUnsynced(documents, [target, manual, empty, complete, loading]);
  expect(Object.fromEntries(found.unsyncedCounts)).toEqual({ folder: 2, empty: 4, complete: 0 });
  expect(found.totalUnsynced).toBe(4);
  expect(idsOf(found.withoutPdf)).toEqual(['bare']);
  expect([...found.dueIds]).toEqual(['folder', 'empty', 'loading']);
});
