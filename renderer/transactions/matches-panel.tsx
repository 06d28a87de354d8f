import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { DocumentListRow } from '#renderer/documents/list/document-list-row.tsx';
import { DocumentMenu } from '#renderer/documents/list/document-menu.tsx';
import { PageHeader } from '#renderer/kit/page-header.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface MatchesPanelProps {
  /** The likeliest first. Undefined while no transaction is open, and until it is known that there are none. */
  documents: readonly DocumentSummary[] | undefined;
  chosenId: string | undefined;
  onChoose: (document: DocumentSummary) => void;
}

/** Which documents the open transaction may pay. */
export function MatchesPanel({ documents, chosenId, onChoose }: MatchesPanelProps) {
  const { t } = useI18n();
  return (
    <>
      <PageHeader title={t('common.matches')} />
      {documents?.length === 0 && <p className="p-4 text-center text-ui text-muted">{t('integrations.noMatches')}</p>}
      <DocumentMenu actions={[]} findDocument={(id) => documents?.find((document) => document.id === id)}>
        <div role="listbox" aria-label={t('common.matches')} className="min-h-0 flex-1 overflow-y-auto py-1 *:h-13.5">
          {documents?.map((document) => (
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
