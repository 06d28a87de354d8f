import { Card } from '#renderer/kit/card.tsx';
import { Table, TableBody, TableCell, TableHead, TableHeader, TableRow } from '#renderer/kit/table.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { transactionFields } from '#renderer/transactions/column-mapping.ts';
import { fieldLabelKeys } from '#renderer/transactions/csv-column-mapping-form.tsx';
import type { PreviewRow } from '#renderer/transactions/read-payments.ts';

const formatCell = (value: string | number | undefined) => (value === '' || value === 0 ? '-' : (value ?? '-'));

/** The first transactions as they would be imported. */
export function TransactionPreviewTable({ data }: { data: readonly PreviewRow[] }) {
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
          {data.map(({ number, mapped }) => (
            <TableRow key={number}>
              {transactionFields.map((field) => (
                <TableCell key={field} className="truncate tabular-nums">
                  {formatCell(mapped[field])}
                </TableCell>
              ))}
            </TableRow>
          ))}
        </TableBody>
      </Table>
    </Card>
  );
}
