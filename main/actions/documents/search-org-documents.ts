import { Data, Effect } from 'effect';
import { z } from 'zod';
import { toDocumentView } from '#main/actions/documents/document-view.ts';
import { loadOrgDocuments } from '#main/actions/documents/org-documents.ts';
import type { FoundDocument } from '#main/data/find-document.ts';
import { KeptRecords } from '#main/data/kept-records.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import { parseAttributeValue } from '#main/data/shared/attribute-value.ts';
import { compareByDateDesc, type DocumentSummary } from '#main/data/shared/document-summary.ts';
import { PdfExtraction } from '#main/data/shared/document.ts';
import type { CustomAttributeDefinition } from '#main/data/shared/organization.ts';
import { readEntry } from '#main/data/shared/read-entry.ts';
import { isSearchingPdfs, normalizeSearchText, searchDocuments } from '#main/data/shared/search-documents.ts';

const attributeFilter = z.discriminatedUnion('op', [
  z.object({ op: z.literal('eq'), key: z.string(), value: z.string() }),
  z.object({ op: z.literal('unset'), key: z.string() }),
]);

const documentFilterSchema = z.object({
  attribute: attributeFilter
    .optional()
    .describe('Filter by a custom attribute value, or by a custom attribute without a value'),
  instanceId: z.string().optional().describe('Only documents collected by this integration'),
  metadata: z
    .object({ key: z.string(), value: z.string() })
    .optional()
    .describe('Exact match on an integration metadata field, e.g. AccountId'),
  sort: z
    .string()
    .regex(/^(?:date|added|amount|attr:.+|meta:.+)$/, 'Use date, added, amount, attr:<key>, or meta:<key>')
    .optional()
    .describe('Sort by date (default), added, amount, attr:<custom attribute key>, or meta:<metadata key>'),
  order: z
    .enum(['asc', 'desc'])
    .optional()
    .describe('Sort order, desc by default. Documents without a value are always last'),
});

/** What agents and scripts may ask for, with what holds when they leave it out. */
export const documentSearchFormat = z.object({
  query: z.string().default(''),
  limit: z.int().min(1).max(500).default(50),
  offset: z.int().min(0).default(0),
  includeUnsorted: z.boolean().default(true),
  includeDeleted: z.boolean().default(false),
  collection: z.enum(['invoices', 'unsortedInvoices', 'deletedDocuments']).optional(),
  ...documentFilterSchema.shape,
});

type DocumentSearch = z.infer<typeof documentSearchFormat>;

class SearchRefusedError extends Data.TaggedError('SearchRefusedError')<{ readonly message: string }> {}

type Definitions = readonly CustomAttributeDefinition[];
type SortValue = string | number | undefined;

function findDefinition(definitions: Definitions, key: string): CustomAttributeDefinition {
  const definition = definitions.find((candidate) => candidate.key === key);
  if (!definition) throw new Error(`Unknown custom attribute: ${key}`);
  return definition;
}

function createAttributeFilter(filter: DocumentSearch['attribute'], definitions: Definitions) {
  if (!filter) return () => true;
  const definition = findDefinition(definitions, filter.key);
  const isBoolean = definition.type === 'boolean';
  if (filter.op === 'unset' && isBoolean) throw new Error('Use false for boolean attributes');
  const wanted = filter.op === 'unset' ? undefined : parseAttributeValue(definition, filter.value);
  return ({ customAttributes }: DocumentSummary) =>
    (readEntry(customAttributes, filter.key) ?? (isBoolean ? false : undefined)) === wanted;
}

function createSortValue(sort: string, definitions: Definitions): (document: DocumentSummary) => SortValue {
  const key = sort.slice('attr:'.length);
  if (sort.startsWith('meta:')) {
    return ({ pluginMetadata }) => {
      const value = readEntry(pluginMetadata, key);
      return value === '' ? undefined : value;
    };
  }
  if (sort.startsWith('attr:')) {
    const isBoolean = findDefinition(definitions, key).type === 'boolean';
    return ({ customAttributes }) => {
      const value = readEntry(customAttributes, key);
      if (isBoolean) return Number(value === true);
      return typeof value === 'boolean' || value === '' ? undefined : value;
    };
  }
  if (sort === 'added') return ({ addedAt }) => addedAt.getTime();
  return sort === 'amount' ? ({ amount }) => amount : ({ date }) => date?.getTime();
}

const texts = new Intl.Collator(undefined, { numeric: true });

/** What has no value comes last, whatever the direction. */
function compareSortValues(a: SortValue, b: SortValue, direction: 1 | -1): number {
  if (a === undefined || b === undefined) return Number(a === undefined) - Number(b === undefined);
  const difference = typeof a === 'number' && typeof b === 'number' ? a - b : texts.compare(String(a), String(b));
  return difference * direction;
}

/** Fails by throwing when an attribute does not allow what is asked of it. */
function prepareSearch({ attribute, metadata, instanceId, sort = 'date', order }: DocumentSearch, known: Definitions) {
  const hasAttribute = createAttributeFilter(attribute, known);
  const sortValue = createSortValue(sort, known);
  const direction = order === 'asc' ? 1 : -1;
  return {
    matches: ({ summary, ...found }: FoundDocument) =>
      (instanceId === undefined || found.instanceId === instanceId) &&
      (!metadata || readEntry(summary.pluginMetadata, metadata.key) === metadata.value) &&
      hasAttribute(summary),
    compare: (a: FoundDocument, b: FoundDocument) =>
      compareSortValues(sortValue(a.summary), sortValue(b.summary), direction) ||
      compareByDateDesc(a.summary, b.summary) * (sort === 'date' ? -direction : 1),
  };
}

function isInScope({ collection }: FoundDocument, search: DocumentSearch): boolean {
  if (search.collection) return collection === search.collection;
  if (collection === 'unsortedInvoices') return search.includeUnsorted;
  return collection === 'invoices' || search.includeDeleted;
}

const pdfTexts = new KeptRecords(PdfExtraction, (_id, pdf) => normalizeSearchText(pdf.$isLoaded ? pdf.text : ''));

const loadPdfTexts = Effect.fnUntraced(function* (documents: readonly FoundDocument[]) {
  const account = yield* MainJazzClient.use((jazz) => jazz.getAccount);
  const textIds = documents.map(({ document }) => referencedId(document, 'pdfExtracted'));
  const loaded = yield* Effect.promise(() => pdfTexts.loadNamed(textIds, account));
  return new Map(documents.map(({ id }, index) => [id, loaded[index]]));
});

/** Finds as the program's own search does, and filters, sorts and pages besides. */
export const searchOrgDocuments = Effect.fn('searchOrgDocuments')(
  function* (orgId: string, search: DocumentSearch) {
    const { documents, missingCount, attributeDefinitions, plugins } = yield* loadOrgDocuments(orgId);
    const { matches, compare } = yield* Effect.try({
      try: () => prepareSearch(search, attributeDefinitions),
      catch: (error) => new SearchRefusedError({ message: (error as Error).message }),
    });
    const { query, offset, limit } = search;
    const searched = documents.filter((found) => isInScope(found, search));
    const sources = {
      plugins,
      pdfTexts: isSearchingPdfs(searched.length, query) ? yield* loadPdfTexts(searched) : new Map<string, string>(),
    };
    const summaries = searched.map(({ summary }) => summary);
    const hits = new Set(searchDocuments(summaries, query, sources));
    const found = searched.filter((each) => hits.has(each.summary) && matches(each)).toSorted(compare);
    const page = found.slice(offset, offset + limit);
    const views = yield* Effect.forEach(page, (each) =>
      toDocumentView(each, { attributeDefinitions, pluginName: plugins.get(each.summary.provider)?.name }),
    );
    const next = offset + page.length;
    return {
      success: true as const,
      query,
      count: page.length,
      total: found.length,
      nextOffset: next < found.length ? next : null,
      documents: views,
      // Whoever reads the numbers must know that there is more.
      ...(missingCount > 0 && { notLoaded: missingCount }),
    };
  },
  Effect.catchTag('SearchRefusedError', ({ message }) => Effect.succeed({ success: false as const, error: message })),
);
