import { expect, it } from 'vitest';
import { isoDay } from '#main/data/shared/document-day.ts';
import { guessCsvMapping } from '#renderer/transactions/guess-mapping.ts';
import { findDoubtfulAmount, readRows } from '#renderer/transactions/read-payments.ts';
import { readStatement } from '#renderer/transactions/read-statement.ts';
import { statementForms } from '#renderer/transactions/test-statement-forms.ts';

/** What a decoder reads, written. */
function encode(text: string, charset = 'utf-8'): Uint8Array<ArrayBuffer> {
  if (charset === 'utf-8') return new TextEncoder().encode(text);
  if (charset === 'utf-16le') return new Uint8Array(Uint16Array.from(text, (letter) => letter.charCodeAt(0)).buffer);
  const letters = new TextDecoder(charset).decode(Uint8Array.from({ length: 256 }, (_, byte) => byte));
  return Uint8Array.from(text, (letter) => letters.indexOf(letter));
}

it.each(statementForms)(
  '$bank',
  async ({ file, charset, currency = 'EUR', payments, others = 0, unreadable = [], isDoubtful = false }) => {
    const statement = await readStatement(new Blob([encode(file, charset)]));
    const mapping = guessCsvMapping(statement, currency);
    const read = await readRows(statement, mapping, { currency });
    expect({
      payments: read.readable.map(
        ({ date, row, counterpartyName, description }) =>
          `${isoDay(date)} ${row.amount} ${counterpartyName}: ${description}`,
      ),
      others: read.otherCount,
      unreadable: read.unreadable.map(({ field, text }) => `${field} ${text}`),
      isDoubtful: findDoubtfulAmount(statement, mapping) !== undefined,
    }).toEqual({ payments, others, unreadable, isDoubtful });
  },
);
