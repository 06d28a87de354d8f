import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { DocumentListRow } from '#renderer/documents/list/document-list-row.tsx';
import { DocumentMenu } from '#renderer/documents/list/document-menu.tsx';
import { PageHeader } from '#renderer/kit/page-header.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export interface MatchesPanelProps {
  /** The likeliest first. */
  documents: readonly DocumentSummary[];
  chosenId: string | undefined;
  onChoose: (document: DocumentSummary) => void;
}

/** Which documents the open transaction may pay. */
export function MatchesPanel({ documents, chosenId, onChoose }: MatchesPanelProps) {
  const { t } = useI18n();
  return (
    <>
      <PageHeader title={t('common.matches')} />
      <DocumentMenu actions={[]} findDocument={(id) => documents.find((document) => document.id === id)}>
        <div role="listbox" aria-label={t('common.matches')} className="min-h-0 flex-1 overflow-y-auto py-1 *:h-13.5">
          {documents.map((document) => (
            <DocumentListRow
              key={document.id}
              invoice={document}
              active={document.id === chosenId}
              onClick={onChoose}
            />
          ))}
        </div>
      </DocumentMenu>
    </>
  );
}
