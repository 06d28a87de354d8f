import { Card } from '#renderer/kit/card.tsx';
import { Table, TableBody, TableCell, TableHead, TableHeader, TableRow } from '#renderer/kit/table.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { fieldLabelKeys } from '#renderer/transactions/csv-column-mapping-form.tsx';
import { type MappedTransactionRow, transactionFields } from '#renderer/transactions/read-statement.ts';

/** The first transactions as they would be imported. */
export function TransactionPreviewTable({ data }: { data: readonly MappedTransactionRow[] }) {
  const { t } = useI18n();
  return (
    <Card className="overflow-x-auto">
      <Table className="table-fixed">
        <TableHeader>
          <TableRow>
            {transactionFields.map((field) => (
              <TableHead key={field}>{t(fieldLabelKeys[field])}</TableHead>
            ))}
          </TableRow>
        </TableHeader>
        <TableBody>
          {data.map((row, index) => (
            <TableRow key={index}>
              {transactionFields.map((field) => (
                <TableCell key={field} className="truncate tabular-nums">
                  {row[field] || '-'}
                </TableCell>
              ))}
            </TableRow>
          ))}
        </TableBody>
      </Table>
    </Card>
  );
}
