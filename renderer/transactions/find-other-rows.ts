import type { ColumnMapping } from '#renderer/transactions/column-mapping.ts';
import type { Statement, StatementRow } from '#renderer/transactions/read-statement.ts';
import { simplify } from '#renderer/transactions/simplify-words.ts';

const balance = [
  '(?:anfangs|end|schluss|alter |neuer )(?:saldo|(?:konto)?stand)|saldo ?vortrag|saldo (?:am|per|vom) \\d|kontostand|(?:umsatz|zwischen|gesamt)?summe$',
  '(?:open|opening|close|closing|beginning|ending|starting|final|account) balance|balance (?:brought|carried|forward|[bc] f)',
  '(?:ancien|nouveau) solde|solde (?:initial|final|precedent|crediteur|debiteur|(?:au|en) \\d)',
  'saldo (?:inicial|final|anterior|do dia|iniziale|finale|poczatkowe|koncowe)|(?:begin|eind|begyndelses|slut)saldo|s a l d o$',
  '(?:ingaende|utgaende) saldo|(?:pocatecni|konecny) zustatek|(?:nyito|zaro) ?egyenleg|algsaldo|loppsaldo|kaive$',
  '(?:sakuma|beigu) atlikums|apgrozijums$|(?:pradinis|galutinis) likutis|likutis (?:pradziai|pabaigai)|apyvarta$',
];
const refused = [
  'declined|failed|reverted|rejected|refused|denied|cancel+ed|voided|expired',
  'abgelehnt|fehlgeschlagen|storniert|zuruckgewiesen|ruckgangig gemacht',
  'refusee?|rejetee?|annulee?|echouee?|echec|rechazad[oa]|cancelad[oa]|fallid[oa]|anulad[oa]',
  'rifiutat[oa]|respint[oa]|annullat[oa]|recusad[oa]|geweigerd|geannuleerd|mislukt',
  'odrzucon[aey]|anulowan[aey]|zamitnut[oa]|zruseno?|avvisad|makulerad|afvist|avvist|hylatty|elutasitva',
];
/** In place of a day. */
const total = /^(?:grand |sub)?(?:total[ei]?|totaal|summe|somme|suma|summa|soma)\b/;
const other = new RegExp(`^(?:${balance.join('|')}|(?:${refused.join('|')})$)`);

/** Tells the rows that are no payments: balances, and what was declined or failed. */
export function createOtherCheck(statement: Statement, mapping: ColumnMapping): (row: StatementRow) => boolean {
  // Companies are called like that too.
  const party = mapping.counterpartyName ? statement.headers.indexOf(mapping.counterpartyName) : -1;
  const known = new Map<string, boolean>();
  const isOther = (cell: string) => {
    const result = known.get(cell) ?? other.test(simplify(cell));
    known.set(cell, result);
    return result;
  };
  const date = mapping.date ? statement.headers.indexOf(mapping.date) : -1;
  return ({ cells }) =>
    total.test(cells[date]?.toLowerCase() ?? '') ||
    cells.some((cell, at) => at !== party && cell.length > 4 && cell.length < 80 && isOther(cell));
}
