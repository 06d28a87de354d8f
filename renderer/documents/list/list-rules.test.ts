import { expect, test } from 'vitest';
import { createTranslator } from '#i18n/translations.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { searchDocuments } from '#main/data/shared/search-documents.ts';
import { filterDocuments } from '#renderer/documents/filter-documents.ts';
import { groupDocuments } from '#renderer/documents/list/group-documents.ts';
import { getEffectiveViewMode } from '#renderer/documents/list/view-mode.ts';

const make = (id: string, fields: Partial<DocumentSummary> = {}): DocumentSummary => ({
  id,
  key: `source||${id}`,
  type: 'invoice',
  provider: 'hosting',
  date: new Date(2024, 2, 5),
  addedAt: new Date(2024, 5, 1, 9),
  hasPdf: true,
  ...fields,
});
const ids = (documents: readonly DocumentSummary[]) => documents.map(({ id }) => id).join(' ');

const vendor = { id: 'v1', name: 'Nordwind' };
const instance = { id: 'i1', name: 'Hosting', pluginId: 'hosting' };
const documents = [
  make('old', { date: new Date(2023, 0, 1), vendor, instance }),
  make('undated', { date: undefined, vendor: { ...vendor, id: 'v2' } }),
  make('new', { date: new Date(2024, 11, 31, 23, 59), amount: 12.5, note: 'E-\u2060Mail' }),
];

test.each([
  { name: 'everything, newest first, undated last', filter: {}, expected: 'new old undated' },
  { name: 'a period leaves undated documents out', filter: { period: { type: 'year', year: 2024 } }, expected: 'new' },
  { name: 'an integration has only its own', filter: { instanceId: 'i1' }, expected: 'old' },
  { name: 'a vendor also has those without one', filter: { vendorId: 'v1' }, expected: 'new old' },
] as const)('filter: $name', ({ filter, expected }) => {
  expect(ids(filterDocuments(documents, { period: { type: 'all' }, ...filter }))).toBe(expected);
});

test.each([
  { search: '  ', expected: 'old undated new' },
  { search: '12,5', expected: 'new' },
  { search: '12.50', expected: 'new' },
  { search: 'NORDWIND', expected: 'old undated' },
  { search: 'e-mail', expected: 'new' },
  { search: '2024-12', expected: 'new' },
  { search: 'january 1', expected: 'old' },
  { search: 'january', expected: '' },
  { search: 'customer 7', expected: 'undated' },
  { search: 'cu', expected: '' },
  { search: 'harbour', expected: 'undated new' },
])('search: "$search" finds "$expected"', ({ search, expected }) => {
  const pdfTexts = new Map([['undated', 'for customer 7']]);
  const plugins = new Map([['hosting', { name: 'Harbour Hosting' }]]);
  expect(ids(searchDocuments(documents, search, { pdfTexts, plugins }))).toBe(expected);
});

const group = (viewMode: string, list: readonly DocumentSummary[], locale: 'en' | 'de' = 'en') =>
  groupDocuments(list, {
    viewMode,
    locale,
    t: createTranslator(locale),
    getTimestamp: ({ addedAt }) => addedAt,
    timestampLabel: 'Added',
  }).map(({ header, items }) => `${header}: ${ids(items)}`);

test('groups of values count like people, and those without a value come last', () => {
  const values = [undefined, '10', 'b', '2', '10'].map((status, index) =>
    make(String(index), { pluginMetadata: status === undefined ? {} : { status } }),
  );
  expect(group('status', values)).toEqual(['2: 3', '10: 1 4', 'b: 2', 'Unknown: 0']);
  const flags = [true, false].map((isPrivate, index) => make(String(index), { customAttributes: { isPrivate } }));
  expect(group('attr:isPrivate', flags, 'de')).toEqual(['Ja: 0', 'Nein: 1']);
  expect(group('UnknownVendor', [make('a', { vendor }), make('b')])).toEqual(['Unknown: b']);
});

test('documents added on the same day share a group, the latest day first', () => {
  const list = [make('a', { addedAt: new Date(2024, 5, 1, 9) }), make('b', { addedAt: new Date(2024, 5, 2) })];
  expect(group('AddedDate', [...list, make('c')])).toEqual(['Added June 2, 2024: b', 'Added June 1, 2024: a c']);
});

test('a view mode holds only while what it groups by is there', () => {
  expect(getEffectiveViewMode('status', ['status'], [])).toBe('status');
  expect(getEffectiveViewMode('status', [], [])).toBe('AddedDate');
  expect(getEffectiveViewMode('attr:project', [], [{ key: 'project' }])).toBe('attr:project');
});
