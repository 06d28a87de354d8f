import { os } from '@orpc/server';
import { Group } from 'jazz-tools';
import { createJazzTestAccount } from 'jazz-tools/testing';
import { expect, it } from 'vitest';
import { AppAccount } from '#main/data/shared/account.ts';
import { createOrganization } from '#main/data/shared/organization.ts';
import { answerCalls } from '#renderer/answer-calls.ts';
import type { ColumnMapping } from '#renderer/transactions/column-mapping.ts';
import { createBankAccount } from '#renderer/transactions/create-bank-account.ts';
import { guessCsvMapping } from '#renderer/transactions/guess-mapping.ts';
import { importStatement } from '#renderer/transactions/import-transactions.ts';
import { readRows } from '#renderer/transactions/read-payments.ts';
import { readStatement } from '#renderer/transactions/read-statement.ts';

answerCalls({ app: { beginChange: os.handler(() => null), endChange: os.handler(() => null) } });

const cardStatement = `Buchungsdatum;Originalbetrag;Originalwährung;Buchungsbetrag;Buchungswährung;Transaktionsbeschreibung
20.03.2026;-50,00;USD;-45,20;EUR;HOSTING INC
19.03.2026;-33,87;EUR;-33,87;EUR;HOSTING GMBH`;

it('lets members with earlier versions know a payment that was corrected by another column', async () => {
  const account = await createJazzTestAccount({ AccountSchema: AppAccount, isCurrentActiveAccount: true });
  const organization = createOrganization({ name: 'Acme' }, Group.create({ owner: account }));
  const statement = await readStatement(new Blob([cardStatement]));
  const currency = 'EUR';
  const mapping = guessCsvMapping(statement, currency);
  const mistaken = { ...mapping, amount: 'Originalbetrag' };
  /** By what earlier versions know the payments after these imports. */
  const importBy = async (...mappings: ColumnMapping[]) => {
    const { transactions, $jazz } = createBankAccount(organization, { name: 'Card', currency });
    for (const [index, columns] of mappings.entries()) {
      const { readable } = await readRows(statement, columns, { former: mappings[index - 1] });
      await importStatement($jazz.id, readable);
    }
    return transactions.map(({ uid, amount }) => ({ uid, amount }));
  };

  expect(await importBy(mistaken, mapping)).toEqual(await importBy(mapping));
});
