import type { ColumnMapping } from '#renderer/transactions/column-mapping.ts';
import {
  describeColumns,
  findParty,
  findPurpose,
  isCode,
  type Party,
  type StatementColumn,
} from '#renderer/transactions/describe-columns.ts';
import type { Statement, StatementRow } from '#renderer/transactions/read-statement.ts';

export interface PaymentTexts {
  description: string;
  /** Of the other side. */
  counterpartyName: string;
}

/** Spreadsheets are kept from changing a text by ="…" or an apostrophe, and forms have as many blanks as they had room. */
const tidy = (text = '') =>
  text
    .replace(/^="(.*)"$/, '$1')
    .replace(/^'(.*?)'?$/, '$1')
    .replaceAll(/\s+/g, ' ')
    .trim();

/** Without what another one says as well. */
const join = (texts: readonly string[]) => {
  const isSaid = (text: string, at: number) =>
    texts.some((other, index) => index !== at && other.includes(text) && (other !== text || index < at));
  return texts.filter((text, at) => text && !isSaid(text, at)).join(' ');
};

/** Where the bank writes all in one text, labels tell the name: "Auftraggeber: Ada Buchungstext: …", "/NAME/Ada/REMI/…". */
const labelledName =
  /(?:^|[\s/])(?:name|naam|nom|auftraggeber|absender|(?:zahlungs)?empf(?:ä|ae)nger|zahlungspflichtiger|nazwa (?:nadawcy|odbiorcy)|de|pour)(?:: *|\/)(.+?)(?=\/[A-Z]{3,4}\/|\s+(?:IBAN |BIC |ORIG )?[\p{L}/-]+:|$)/iu;

/** The columns of a mapping, and what others of the file add: banks spread names and purposes. */
export function createTextReader(
  statement: Statement,
  mapping: ColumnMapping,
): (row: StatementRow, amount: number) => PaymentTexts {
  const columns = describeColumns(statement);
  const find = (header: string) => (header ? columns.find((column) => column.header === header) : undefined);
  const [purpose, party] = [find(mapping.description), find(mapping.counterpartyName)];
  const readPurpose = createPurposeReader(columns, purpose, party !== undefined);
  const readName = createNameReader(columns, party);
  const descriptions = columns.filter((column) => column === purpose || findPurpose(column) === 'description');

  return (row, amount) => {
    const read = ({ at }: StatementColumn) => tidy(row.cells[at]);
    const description = readPurpose(row);
    const { name, isOwn } = readName(row, amount);
    const labelled = () =>
      [...descriptions.map(read), description].map((text) => labelledName.exec(text)?.[1]).find(Boolean);
    // "Hosting AG;8001 Zürich"
    const withAddress = () => /^([^;]{3,});(?! )/.exec(purpose ? read(purpose) : '')?.[1];
    const counterpartyName = name ?? labelled() ?? withAddress() ?? (isOwn && party ? read(purpose ?? party) : '');
    return { description, counterpartyName };
  };
}

function createNameReader(columns: readonly StatementColumn[], party: StatementColumn | undefined) {
  const listOf = (kind: Party) => columns.filter((column) => findParty(column) === kind);
  const [partners, payees, payers] = [listOf('partner'), listOf('payee'), listOf('payer')];
  const kind = party && findParty(party);
  return ({ cells }: StatementRow, amount: number): { name?: string | undefined; isOwn?: boolean } => {
    if (!party) return {};
    // Who pays is somebody here when money goes out.
    const isOwn = amount > 0 ? kind === 'payee' && payers.length > 0 : kind === 'payer';
    const others = [...partners, ...(amount > 0 ? payers : payees)];
    const names = [...(isOwn ? [] : [party]), ...others].map(({ at }) => tidy(cells[at]));
    return { name: names.find((text) => text && !isCode(text)), isOwn };
  };
}

const withoutNumber = (name: string) => name.replace(/ ?\d+$/, '');

function createPurposeReader(
  columns: readonly StatementColumn[],
  purpose: StatementColumn | undefined,
  hasParty: boolean,
): (row: StatementRow) => string {
  if (!purpose) return () => '';
  // "Omschrijving-1" and "Omschrijving-2" are one text.
  const isPart = ({ at, name, content }: StatementColumn) =>
    at === purpose.at ||
    (name !== '' &&
      content === 'words' &&
      name !== purpose.name &&
      withoutNumber(name) === withoutNumber(purpose.name));
  const parts = columns.filter(isPart);
  // Columns without a name go on with the one before them.
  const next = columns.slice(purpose.at + 1);
  const end = next.findIndex(({ header }) => header !== '');
  parts.push(...next.slice(0, end === -1 ? next.length : end).filter(({ content }) => content === 'words'));
  const listOf = (kind: ReturnType<typeof findPurpose>) =>
    columns.filter((column) => findPurpose(column) === kind && !parts.includes(column));
  const [messages, references, descriptions] = [listOf('message'), listOf('reference'), listOf('description')];
  // Without a column of names, the other side stands somewhere in the description.
  const isEnough = hasParty && findPurpose(purpose) === 'message';
  const added = [...(isEnough ? messages : [...descriptions, ...messages, ...references]), ...listOf('invoice')];
  return ({ cells }) => {
    const read = ({ at }: StatementColumn) => tidy(cells[at]);
    return join([...parts, ...added].map(read)) || join(descriptions.map(read));
  };
}
