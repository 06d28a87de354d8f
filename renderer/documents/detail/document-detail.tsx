import type { MaybeLoaded } from 'jazz-tools';
import { useCoState } from 'jazz-tools/react';
import { PlusIcon } from 'lucide-react';
import { Document } from '#main/data/shared/document.ts';
import { DocumentFields } from '#renderer/documents/detail/document-fields.tsx';
import { DocumentPages } from '#renderer/documents/detail/document-pages.tsx';
import { AddIntegrationPicker } from '#renderer/integrations/add-integration-picker.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { DocumentIllustration } from '#renderer/kit/document-illustration.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface DocumentDetailProps {
  /** The document that is open. */
  invoice: MaybeLoaded<Document> | undefined;
  /** Those that are likely to be opened next. */
  neighbourIds?: readonly string[] | undefined;
  isInTrash?: boolean;
}

/** The open document: its pages, and beside them what is known of it. Every edit holds at once, for all members. */
export function DocumentDetail({ invoice, neighbourIds, isInTrash = false }: DocumentDetailProps) {
  const document = useCoState(Document, invoice?.$jazz.id);
  if (!document.$isLoaded) return <NoDocument isInTrash={isInTrash} />;
  return (
    <div className="@container h-full">
      {/* Where both do not fit beside each other, the pages stand above the fields. */}
      <section className="flex h-full flex-col bg-surface @min-[520px]:flex-row">
        <DocumentPages documentId={document.$jazz.id} neighbourIds={neighbourIds} />
        <div
          key={document.$jazz.id}
          className="shrink-0 overflow-y-auto border-line pb-(--dock-inset) @max-[520px]:h-3/5 @max-[520px]:border-t @min-[520px]:w-70 @min-[520px]:border-l"
        >
          <DocumentFields invoice={document} />
        </div>
      </section>
    </div>
  );
}

function NoDocument({ isInTrash }: { isInTrash: boolean }) {
  const { t } = useI18n();
  return (
    <div className="relative grid h-full place-content-center place-items-center gap-4">
      <div className="absolute inset-x-0 top-0 h-16 draggable" />
      <DocumentIllustration />
      <p className="text-body text-muted">{t('common.chooseInvoice')}</p>
      {!isInTrash && (
        <AddIntegrationPicker align="center" maxHeight={230}>
          <Button variant="outline">
            <PlusIcon />
            {t('common.addIntegration')}
          </Button>
        </AddIntegrationPicker>
      )}
    </div>
  );
}
