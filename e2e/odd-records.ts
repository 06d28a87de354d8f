import { isDeepStrictEqual } from 'node:util';
import { type JsonValue, RawCoList, RawCoMap, type RawCoID } from 'cojson';
import {
  BankAccount,
  BankAccountList,
  BankTransaction,
  BankTransactionList,
  CsvMapping,
  MatchedDocument,
  MatchedDocumentList,
} from '#main/data/shared/bank-account.ts';
import { OrgServerState, RunHistoryEntry } from '#main/data/shared/document.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { CreatedPlugin, CreatedPluginMap, Organization } from '#main/data/shared/organization.ts';

/** What a member may have besides long records: of each kind one. */
export function addFurtherRecords(organization: Organization): void {
  const { invoices, pluginInstances, runHistory, $jazz } = organization;
  const { owner } = $jazz;
  const [document] = invoices.$isLoaded ? listLoaded(Object.values(invoices)) : [];
  const [instance] = pluginInstances?.$isLoaded ? listLoaded(pluginInstances) : [];
  if (!document || !instance?.runHistory.$isLoaded || !runHistory?.$isLoaded) throw new Error('unreachable');

  const csvMapping = CsvMapping.create(
    { date: 'Date', amount: 'Amount', description: '', counterpartyName: '' },
    owner,
  );
  const [transactions, matchedDocuments] = [
    BankTransactionList.create([], owner),
    MatchedDocumentList.create([], owner),
  ];
  const fields = { name: 'Giro', currency: 'EUR', transactions, matchedDocuments, csvMapping };
  const bankAccount = BankAccount.create(fields, owner);
  const texts = { uid: '1', description: 'Coffee', counterpartyName: 'Nordwind' };
  const payment = { ...texts, date: new Date('2026-09-30'), amount: -5, bankAccount };
  const transaction = BankTransaction.create(payment, owner);
  transactions.$jazz.push(transaction);
  matchedDocuments.$jazz.push(MatchedDocument.create({ transaction, document }, owner));
  $jazz.set('bankAccounts', BankAccountList.create([bankAccount], owner));

  const run = RunHistoryEntry.create(
    {
      startedAt: new Date(),
      finishedAt: new Date(),
      duration: 5000,
      result: 'success',
      pluginId: 'sample-portal',
      runOptions: { startDate: 'Wed Jan 31 2024', debug: false, healWithAgent: undefined, config: undefined },
      documentsFound: { invoices: { alreadyExist: 1, failed: 0, new: 1, outOfRange: 0 } },
    },
    owner,
  );
  for (const history of [runHistory, instance.runHistory]) history.$jazz.push(run);
  const made = { plugin: '{}', domain: 'example.com', status: 'created', createdAt: new Date() } as const;
  $jazz.set('createdPlugins', CreatedPluginMap.create({ made: CreatedPlugin.create(made, owner) }, owner));
  $jazz.set('serverState', OrgServerState.create({ orgId: $jazz.id, orgName: 'Acme' }, owner));
}

/** Each schema of a record has some of these. */
interface Schema {
  /** Of one with fields. */
  readonly shape?: Readonly<Record<string, Schema>>;
  /** Of one that holds others. */
  readonly element?: Schema;
  readonly catchAll?: Schema;
  readonly innerType?: Schema;
  readonly getDefinition?: () => { readonly options?: readonly Schema[] };
  /** The names that a field may have. */
  readonly values?: ReadonlySet<unknown>;
}

const oddValues: readonly JsonValue[] = [5, 'constructor', null, true, { constructor: 5 }, [null, 5]];
const oddKeys = ['constructor', '__proto__', 'toString', 'hasOwnProperty', 'then', ''];

function listFields(schema: Schema, record: RawCoMap): string[] {
  const kinds = schema.getDefinition?.().options ?? [schema];
  const nameOf = ({ shape = {} }: Schema) => shape['type'] ?? shape['model'];
  const type = record.get('type') ?? record.get('model');
  const kind = kinds.length > 1 ? kinds.find((each) => nameOf(each)?.values?.has(type)) : schema;
  return Object.keys(kind?.shape ?? {});
}

/**
 * Stores in an organization what the program of somebody else might: odd keys in each record, and beside each one in a
 * list or map others like it, with one odd value each. Follows the schemas. Tells which values somebody has changed since.
 */
export function addOddRecords({ $jazz: { raw: organization } }: Organization): () => string[] {
  const { node } = organization.core;
  const visited = new Set<string>();
  const stored: { record: RawCoMap; field: string; value: JsonValue }[] = [];

  const find = (id: unknown) => {
    const core = typeof id === 'string' ? node.getCoValue(id as RawCoID) : undefined;
    return core?.isAvailable() ? core.getCurrentContent() : undefined;
  };

  const copyOddly = (id: unknown, schema: Schema): string[] => {
    const record = find(id);
    if (!(record instanceof RawCoMap)) return [];
    const sound = record.toJSON() as Record<string, JsonValue>;
    return listFields(schema, record).flatMap((field) =>
      oddValues.map((value) => {
        const copy = organization.group.createMap({ ...sound, [field]: value });
        stored.push({ record: copy, field, value });
        return copy.id;
      }),
    );
  };

  const visit = (id: unknown, { shape = {}, element, catchAll }: Schema): void => {
    const record = find(id);
    if (!record || visited.has(record.id)) return;
    visited.add(record.id);
    if (record instanceof RawCoList && element) {
      const ids: readonly unknown[] = record.asArray();
      for (const each of ids) visit(each, element);
      for (const value of [...ids.flatMap((each) => copyOddly(each, element)), ...oddValues]) record.append(value);
    }
    if (!(record instanceof RawCoMap)) return;
    const ids = catchAll ? record.keys().map((key): unknown => record.get(key)) : [];
    if (catchAll) {
      for (const each of ids) visit(each, catchAll);
      for (const copy of ids.flatMap((each) => copyOddly(each, catchAll))) record.set(`odd ${copy}`, copy);
      for (const [index, value] of oddValues.entries()) record.set(`odd ${index}`, value);
    }
    for (const [key, field] of Object.entries(shape)) visit(record.get(key), field.innerType ?? field);
    for (const key of oddKeys) record.set(key, ids[0] ?? 5);
  };

  visit(organization.id, Organization as unknown as Schema);
  for (const [index, field] of Object.keys(Organization.shape).entries()) {
    const value = oddValues[index % oddValues.length] ?? null;
    organization.set(field, value);
    stored.push({ record: organization, field, value });
  }
  return () =>
    stored.flatMap(({ record, field, value }) => {
      const latest = record.lastEditAt(field)?.value;
      return isDeepStrictEqual(latest, value) ? [] : `${field}: ${JSON.stringify([value, latest])}`;
    });
}
