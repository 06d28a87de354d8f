import path from 'node:path';
import { type Command, demand, type OptionValue, UsageError } from '#cli/command.ts';
import { formatRecord, formatTable } from '#cli/format.ts';

const documents = { name: 'document', kind: 'document', isList: true } as const;
const document = { name: 'document', kind: 'document' } as const;

const toNumber = (value: OptionValue | undefined) => (value === undefined ? undefined : Number(value));

/** "key=value"; without a value "key" alone. */
function readPair(option: OptionValue | undefined): { key: string; value: string | undefined } | undefined {
  if (typeof option !== 'string') return undefined;
  const at = option.indexOf('=');
  return at === -1 ? { key: option, value: undefined } : { key: option.slice(0, at), value: option.slice(at + 1) };
}

function readAttribute(option: OptionValue | undefined) {
  const pair = readPair(option);
  if (!pair) return undefined;
  const { key, value } = pair;
  return value === undefined ? { op: 'unset' as const, key } : { op: 'eq' as const, key, value };
}

function readMetadata(option: OptionValue | undefined) {
  const pair = readPair(option);
  if (pair && pair.value === undefined) throw new UsageError('--metadata needs a name and a value, such as account=7');
  return pair && { key: pair.key, value: pair.value ?? '' };
}

const collections = ['invoices', 'unsortedInvoices', 'deletedDocuments'] as const;

export const documentCommands: readonly Command[] = [
  {
    name: 'docs search',
    summary: 'Find documents by vendor, number, amount, date or the text of their files',
    parameters: [{ name: 'words', kind: 'text', isOptional: true, isList: true }],
    options: {
      limit: { value: 'number', hint: 'At most so many, up to 500 (50)' },
      offset: { value: 'number', hint: 'Leave out so many' },
      collection: { value: 'name', hint: `Only ${collections.join(', ')}`, choices: collections },
      trash: { hint: 'Look in the trash too' },
      integration: { value: 'id', hint: 'Only what this integration has collected', kind: 'integration' },
      attribute: { value: 'key=value', hint: 'Only with this custom attribute; a key alone finds those without it' },
      metadata: { value: 'key=value', hint: 'Only with this field of the integration' },
      sort: { value: 'by', hint: 'date, added, amount, attr:<key> or meta:<key> (date)' },
      ascending: { hint: 'Smallest or oldest first' },
    },
    async run({ rpc, findOrgId, parameters, options }) {
      const answer = demand(
        await rpc.dev.searchDocuments({
          orgId: await findOrgId(),
          query: parameters.join(' '),
          limit: toNumber(options['limit']),
          offset: toNumber(options['offset']),
          collection: collections.find((name) => name === options['collection']),
          includeDeleted: options['trash'] === true,
          instanceId: options['integration'] as string | undefined,
          attribute: readAttribute(options['attribute']),
          metadata: readMetadata(options['metadata']),
          sort: options['sort'] as string | undefined,
          order: options['ascending'] ? 'asc' : 'desc',
        }),
      );
      const rows = answer.documents.map(({ id, date, vendor, invoiceId, amount, currency = '', status }) => {
        return [date, vendor, invoiceId, amount === undefined ? '' : `${amount.toFixed(2)} ${currency}`, status, id];
      });
      const table = formatTable(['DATE', 'VENDOR', 'NUMBER', 'AMOUNT', 'STATUS', 'ID'], rows, 'No documents found');
      const rest =
        answer.nextOffset === null
          ? ''
          : `\n\n${answer.count} of ${answer.total}; more with --offset ${answer.nextOffset}`;
      const missing = 'notLoaded' in answer ? `\n\n${answer.notLoaded} more documents could not be loaded yet` : '';
      return { data: answer, text: table + rest + missing };
    },
  },
  {
    name: 'docs show',
    summary: 'All that is known of a document',
    parameters: [document],
    options: { text: { hint: 'Also the text of its file' } },
    async run({ rpc, findOrgId, parameters: [documentId = ''], options }) {
      const includeText = options['text'] === true;
      const answer = demand(await rpc.dev.getDocument({ orgId: await findOrgId(), documentId, includeText }));
      const { pdfExtracted, ...values } = answer.document;
      const { text, ...found } = pdfExtracted;
      return { data: answer, text: formatRecord({ ...values, ...found }) + (text ? `\n\n${text}` : '') };
    },
  },
  {
    name: 'docs export',
    summary: 'Save the PDF of a document, which then counts as exported',
    parameters: [document, { name: 'file', kind: 'file' }],
    options: {
      overwrite: { hint: 'Replace a file that is there' },
      'dry-run': { hint: 'Only tell what would happen' },
    },
    async run({ rpc, findOrgId, parameters: [invoiceId = '', file = ''], options }) {
      const answer = demand(
        await rpc.exports.exportInvoiceFile({
          organizationId: await findOrgId(),
          invoiceId,
          filePath: path.resolve(file),
          overwrite: options['overwrite'] === true,
          dryRun: options['dry-run'] === true,
        }),
      );
      const isReplaced = 'wouldOverwrite' in answer && answer.wouldOverwrite;
      const verb = 'dryRun' in answer ? (isReplaced ? 'Would replace' : 'Would save') : 'Saved';
      return { data: answer, text: `${verb} ${answer.filePath}` };
    },
  },
  {
    name: 'docs delete',
    summary: 'Move documents to the trash, where they stay for 30 days',
    parameters: [documents],
    options: {
      permanent: { hint: 'For good, and never collect them again' },
      'allow-redownload': { hint: 'For good, but let integrations collect them again' },
    },
    async run({ rpc, findOrgId, parameters, options }) {
      const { permanent, 'allow-redownload': allowRedownload } = options;
      if (permanent && allowRedownload) throw new UsageError('Choose one of --permanent and --allow-redownload');
      const mode = permanent ? 'permanent' : allowRedownload ? 'allowRedownload' : 'trash';
      const answer = demand(
        await rpc.documents.delete({ orgId: await findOrgId(), documentIds: [...parameters], mode }),
      );
      const rows = answer.documents.map(({ id, vendor, invoiceId, result }) => [vendor, invoiceId, result, id]);
      return { data: answer, text: formatTable(['VENDOR', 'NUMBER', 'RESULT', 'ID'], rows, '') };
    },
  },
  {
    name: 'docs restore',
    summary: 'Bring documents back from the trash',
    parameters: [{ ...documents, kind: 'trashed document' }],
    async run({ rpc, findOrgId, parameters }) {
      const answer = demand(await rpc.documents.restore({ orgId: await findOrgId(), documentIds: [...parameters] }));
      const rows = answer.documents.map(({ id, vendor, invoiceId, status }) => [vendor, invoiceId, status, id]);
      return { data: answer, text: formatTable(['VENDOR', 'NUMBER', 'STATUS', 'ID'], rows, '') };
    },
  },
];
