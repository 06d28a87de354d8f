import { useCoState } from 'jazz-tools/react';
import { useEffect, useState } from 'react';
import { Document } from '#main/data/shared/document.ts';
import { DocumentPreview } from '#renderer/documents/detail/document-preview.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useScrollOverflow } from '#renderer/kit/use-scroll-overflow.ts';

/** Whoever walks through the list by holding a key needs none of the pages that pass by. */
const restMs = 300;

const noIds: readonly string[] = [];

interface DocumentPagesProps {
  documentId: string;
  /** The documents beside it in the list: their first pages are drawn unseen, so that they are there when opened. */
  neighbourIds?: readonly string[] | undefined;
}

export function DocumentPages({ documentId, neighbourIds = noIds }: DocumentPagesProps) {
  const wanted = [documentId, ...neighbourIds].join(' ');
  const [prepared, setPrepared] = useState(documentId);
  useEffect(() => {
    const timer = setTimeout(() => setPrepared(wanted), restMs);
    return () => clearTimeout(timer);
  }, [wanted]);

  return (
    <div className="relative min-w-0 flex-1 bg-sunken">
      {[...new Set([documentId, ...prepared.split(' ')])].map((id) => (
        <Pages key={id} documentId={id} isOpen={id === documentId} />
      ))}
    </div>
  );
}

function Pages({ documentId, isOpen }: { documentId: string; isOpen: boolean }) {
  const document = useCoState(Document, documentId);
  const { ref, above } = useScrollOverflow();
  return (
    <div className={mergeClassNames('absolute inset-0', !isOpen && 'invisible')}>
      <div ref={ref} className="h-full overflow-y-auto">
        {document.$isLoaded && (
          <DocumentPreview
            invoice={document}
            pdfId={document.$jazz.refs.pdf?.id}
            maxPagesToRender={isOpen ? undefined : 1}
            className="mx-auto max-w-190 p-8"
          />
        )}
      </div>
      {/* The shadow of the toolbar, under which the pages pass. */}
      <div
        aria-hidden
        className={mergeClassNames(
          'pointer-events-none absolute inset-x-0 top-0 h-3 bg-linear-to-b from-line to-transparent transition-opacity',
          !above && 'opacity-0',
        )}
      />
    </div>
  );
}
