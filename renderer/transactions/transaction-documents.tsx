import { Group, Panel } from 'react-resizable-panels';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { DocumentPages } from '#renderer/documents/detail/document-pages.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { PageHeader } from '#renderer/kit/page-header.tsx';
import { ResizeHandle } from '#renderer/kit/resize-handle.tsx';
import { useHotkey } from '#renderer/kit/use-hotkey.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { MatchesPanel } from '#renderer/transactions/matches-panel.tsx';
import { linkDocuments, unlinkTransaction } from '#renderer/transactions/transaction-links.ts';
import type { TransactionSummary } from '#renderer/transactions/transaction-summary.ts';
import { useChosenDocument } from '#renderer/transactions/use-chosen-document.ts';

interface TransactionDocumentsProps {
  /** The open one. */
  transaction: TransactionSummary | undefined;
  invoices: readonly DocumentSummary[];
  areDocumentsLoading: boolean;
  /** Tells the person when the answer is no. */
  mayChange: () => boolean;
}

/** The document that a transaction pays, or those that it may pay. */
export function TransactionDocuments({
  transaction,
  invoices,
  areDocumentsLoading,
  mayChange,
}: TransactionDocumentsProps) {
  const { t } = useI18n();
  const { matches, chosenId, choose } = useChosenDocument(transaction, invoices);
  const linkedId = transaction?.documentId;
  const linkSelectedDocument = () => {
    if (transaction && !linkedId && chosenId !== undefined && mayChange()) {
      void linkDocuments([{ transaction, documentId: chosenId }]);
    }
  };
  useHotkey('enter', linkSelectedDocument);

  return (
    <Group id="transaction-documents">
      {linkedId === undefined && (
        <>
          <Panel id="matches" defaultSize="31" minSize={220} maxSize="50" className="flex flex-col">
            <MatchesPanel
              documents={transaction && (matches.length > 0 || !areDocumentsLoading) ? matches : undefined}
              chosenId={chosenId}
              onChoose={choose}
            />
          </Panel>
          <ResizeHandle />
        </>
      )}
      <Panel id="detail" defaultSize="69" minSize="40" className="flex flex-col">
        {transaction && linkedId !== undefined ? (
          <PageHeader title={t('common.linkedInvoice')}>
            <Button variant="outline" size="sm" onClick={() => mayChange() && void unlinkTransaction(transaction)}>
              {t('transactions.unlink')}
            </Button>
          </PageHeader>
        ) : (
          <PageHeader className="justify-end">
            <Button size="sm" disabled={chosenId === undefined} onClick={linkSelectedDocument}>
              {t('transactions.accept')}
            </Button>
          </PageHeader>
        )}
        <OpenDocument documentId={linkedId ?? chosenId} />
      </Panel>
    </Group>
  );
}

function OpenDocument({ documentId }: { documentId: string | undefined }) {
  return documentId === undefined ? (
    <div className="flex-1 bg-sunken" />
  ) : (
    <div className="flex min-h-0 flex-1">
      <DocumentPages documentId={documentId} />
    </div>
  );
}
