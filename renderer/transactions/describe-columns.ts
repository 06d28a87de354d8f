import { readDirection, readMark } from '#renderer/transactions/payment-direction.ts';
import { findCurrency, isAmountText } from '#renderer/transactions/read-amount.ts';
import { isDateText } from '#renderer/transactions/read-day.ts';
import { hasDateAndAmount, type Statement } from '#renderer/transactions/read-statement.ts';
import { simplify } from '#renderer/transactions/simplify-words.ts';

/** One column of a statement: what its header says, and what stands in it. */
export interface StatementColumn {
  readonly at: number;
  /** As the bank writes it; empty for a column without a name. */
  readonly header: string;
  /** The same, simplified. */
  readonly name: string;
  readonly texts: readonly string[];
  readonly content: 'nothing' | 'dates' | 'amounts' | 'currencies' | 'marks' | 'codes' | 'words';
}

const sampledRows = 200;
/** An IBAN, or a number in groups as in Hungary. */
export const isAccountNumber = (text: string): boolean =>
  /^(?:[A-Z]{2}\d{2} ?[A-Z\d]{4}[A-Z\d ]{6,}|\d{6,}-\d{6,}(?:-\d+)?)$/.test(text);

/** Numbers of accounts, long references, mail addresses: nothing that somebody would call a name or a purpose. */
export const isCode = (text: string): boolean =>
  isAccountNumber(text) ||
  !/\p{L}{2}/u.test(text) ||
  /^\S+@\S+$/.test(text) ||
  /^'?(?=.*\d)[A-Z\d]{16,}'?$/i.test(text);

function findContent(texts: readonly string[]): StatementColumn['content'] {
  const areMostly = (test: (text: string) => boolean) => texts.filter(test).length > texts.length * 0.6;
  if (texts.length === 0) return 'nothing';
  if (areMostly(isDateText)) return 'dates';
  if (areMostly(isAmountText)) return 'amounts';
  if (areMostly((text) => text.length === 3 && findCurrency(text.toUpperCase()) !== undefined)) return 'currencies';
  // Of some types of payments the word alone would say so: "Purchase" beside "Payment".
  if (texts.every((text) => readMark(text) !== undefined)) return 'marks';
  return areMostly(isCode) ? 'codes' : 'words';
}

const knownColumns = new WeakMap<Statement, readonly StatementColumn[]>();

export function describeColumns(statement: Statement): readonly StatementColumn[] {
  const known = knownColumns.get(statement);
  if (known) return known;
  // Whatever else the bank writes below its payments would blur the picture.
  const payments = statement.rows.values().filter(hasDateAndAmount).take(sampledRows).toArray();
  const rows = payments.length > 0 ? payments : statement.rows.slice(0, sampledRows);
  const columns = statement.headers.map((header, at): StatementColumn => {
    const texts = rows.map(({ cells }) => cells[at] ?? '').filter(Boolean);
    return { at, header, name: statement.hasHeader ? simplify(header) : '', texts, content: findContent(texts) };
  });
  knownColumns.set(statement, columns);
  return columns;
}

/** Whose name stands in a column: of the other side, of whoever receives the money, or of whoever pays it. */
export type Party = 'partner' | 'name' | 'payee' | 'payer';

const payee =
  /payee|recipient|beneficiar|empf(?:a|ae)nger|beg(?:u|ue)nstigt|destinat|ontvang|odbiorc|prijemc|mottag|mottak|modtag|saaja|target name|^to$|creditor name|kedvezmenyezett|gavejas|sanemejs|prejemnik|primatelj/;
const payer =
  /payer|sender|auftraggeber|zahlungspflicht|ordenante|ordonnateur|donneur|nadawc|avsand|avsend|afsend|maksaja|platce|mittente|remitente|^from$|opdrachtgever|source name|debtor name|moketojas|maksatajs|placnik|platitelj/;
const partner =
  /counter ?part|partner|tegenpart|tegenrekeninghouder|contre ?part|contra ?part|contro ?part|protistran|protiuct|merchant|vendor|supplier|tiers\b|beteiligte|gegenpartei|kontrahent|obchodni misto|simplifie/;
const anyName = /name\b|\bnom\b|nombre|naam|nazwa|nazev|\bnimi\b|navn|namn|\bnome\b|\bneve?\b|naziv/;
/** The account itself, or its owner. "Auftraggeber/Zahlungsempfänger" stands beside "Empfänger/Zahlungspflichtiger". */
const own =
  /account (?:name|holder|owner|label)|kontoname|kontoinhaber|auftragskonto|auftraggeber zahlungsempf|card ?(?:holder|member|label)|name on card|karteninhaber|titular|nom du compte|szamla neve|naam (?:van de )?rekening|bank|file|user|created|categor|kategor|\btype?\b|produ[ck]t|\bbic\b|\biban\b|\bid\b|number|nummer|\bcode\b/;

export function findParty(column: StatementColumn): Party | undefined {
  const { name, content } = column;
  if (own.test(name) || message.test(name) || (content !== 'words' && content !== 'nothing')) return undefined;
  const [isPayee, isPayer] = [payee.test(name), payer.test(name)];
  if (isPayee !== isPayer) return isPayee ? 'payee' : 'payer';
  if (isPayee || partner.test(name)) return 'partner';
  return anyName.test(name) ? 'name' : undefined;
}

const message =
  /zweck|\bvwz|purpose|payment reference|zahlungsreferenz|remittance|\bmemo|mitteilung|nachricht|mededeling|communication|message|\bmessag|meddel|viesti|zprava|poznamka|sprava|tytul|kozlemeny|zahlungsgrund|motif|mensaje|\bnotes?\b|betreff|subject|item title|artikelbezeichnung|selgitus|paaiskinim|informaci|informations complementaires|\bref ?\d/;
const described =
  /description|booking details|details?\b|dettagli|operazione|buchungs ?(?:text|info|details)|avisierungstext|narrative|libell|\blabel\b|omschrijving|beschreibung|concepto|descri[pzc]|causale|\btexte?\b|tekst|\bopis\b|popis|beskriv|forklar|rubrik|otsikko|selite|selitys|transa[ck]tion$|movimiento|mas datos|szczegoly|reszletek|historico|lancamento|αιτιολογια|aciklama|назначение|摘要/;

const invoiceNumber = /rechnungsnummer|invoice (?:number|id\b|no\b)|numero (?:de |di )?(?:la )?fa[ct]t|factuurnummer/;

type Purpose = 'message' | 'invoice' | 'reference' | 'description' | 'words';

/** Whether a column holds what the payer wrote, a reference, how the bank describes the payment, or other words. */
export function findPurpose(column: StatementColumn): Purpose | undefined {
  const { name, content } = column;
  if (invoiceNumber.test(name)) return 'invoice';
  // People write numbers of invoices there.
  const isWritten = content === 'codes' && (message.test(name) || described.test(name));
  if (content !== 'words' && content !== 'nothing' && !isWritten) return undefined;
  if (own.test(name) || /mandat|glaubiger|kundenreferenz|sammler|end to end|gestructureerd/.test(name))
    return undefined;
  if (message.test(name)) return 'message';
  if (described.test(name)) return 'description';
  if (/^(?:reference|referenz|referens)$/.test(name)) return 'reference';
  return content === 'words' && findParty(column) === undefined ? 'words' : undefined;
}

const aside =
  /balance|saldo|solde|kontostand|guthaben|disponib|zustatek|zostatok|egyenleg|jaak|atlikum|likut|υπολοιπ|bakiye|остаток|残高|余额|\bfees?\b|gebuhr|gebuehr|entgelt|frais|comisi|commission|poplat|prowizj|\brate\b|kurs|\btaux\b|cambio|cashback|reward|points|refunded|anzahl|number|nummer|numero|\bnr\b|\bn[o°]\b|iban|\bbic\b|\bblz\b|sort code|\bid\b|\bcode\b/;
/** In the currency of a shop abroad, or a part of the whole. */
const foreign =
  /orig|foreign|fremd|local|ursprung|ursprunglich|oorspr|puvodni|abweichend|einzel|detail|francs|lokal|utlandsk|devise|excl|\btax|\bof vat|steuer|montant tva/;
const amount =
  /amount|betrag|umsatz|montant|import[eo]?\b|bedrag|belopp|belob|belop|kwota|castka|ciastka|suma|summa|\bsum\b|osszeg|maara|iznos|znesek|valor|monto|value|gross|brutto|quantia|montante|cantidad|\btotal\b|ποσο|tutar|сумма|金額|金额|objem|upphad/;

export const isForeignAmount = ({ name }: StatementColumn): boolean => foreign.test(name);

/** How unlikely a column of numbers holds the amounts, by its name; nothing for one that never does. */
export function rateAmountName(column: StatementColumn): number | undefined {
  const name = column.name.replace('after fees', '');
  if (readDirection(name) === undefined && aside.test(name) && !/soll haben|debit credit/.test(name)) return undefined;
  return (isForeignAmount(column) ? 2 : 0) + (amount.test(name) ? 0 : 4);
}

const currencyWords =
  /^(?:curr|wahr|waehr|walu|devis|divis|valut|moned|mena|munt|whg|amou|betr|umsa|mont|impo|bedr|belo|kwot|cast|summ|suma|valo|valu)/;
const listStems = (name: string) =>
  name
    .split(' ')
    .filter((word) => word.length > 3 && !currencyWords.test(word))
    .map((word) => word.slice(0, 4));

/** "Orig currency" is that of "Orig amount", and "Waluta rachunku" that of "Kwota w walucie rachunku". */
export function findCurrencyColumn(
  amounts: StatementColumn,
  columns: readonly StatementColumn[],
): StatementColumn | undefined {
  const stems = (column: StatementColumn) => new Set(listStems(column.name));
  const currencies = columns.filter(({ content }) => content === 'currencies');
  const related = currencies.filter((column) => stems(column).intersection(stems(amounts)).size > 0);
  const money = columns.filter(({ content }) => content === 'amounts');
  const neutral = currencies.filter(
    (column) =>
      !foreign.test(column.name) && money.every((other) => stems(column).intersection(stems(other)).size === 0),
  );
  const distance = ({ at }: StatementColumn) => Math.abs(at - amounts.at);
  return (related.length > 0 ? related : neutral).toSorted((a, b) => distance(a) - distance(b))[0];
}
