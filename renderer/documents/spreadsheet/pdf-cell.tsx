import { useCoState } from 'jazz-tools/react';
import { FileTextIcon } from 'lucide-react';
import { HoverCard } from 'radix-ui';
import { useState } from 'react';
import { Document } from '#main/data/shared/document.ts';
import { DocumentPreview, type DocumentPreviewProps } from '#renderer/documents/detail/document-preview.tsx';
import type { SpreadsheetRow } from '#renderer/documents/spreadsheet/spreadsheet-rows.ts';
import { Dialog, DialogContent, DialogHeader, DialogTitle } from '#renderer/kit/dialog.tsx';
import { popupClasses } from '#renderer/kit/popup.ts';

interface PdfCellProps {
  row: SpreadsheetRow;
  /** The grid gives the focus to what can take it in a cell. */
  tabIndex: number;
}

/** The name of the file, with a look at its first page and, after a click, at all of it. */
export function PdfCell({ row: { id, pdfFilename }, tabIndex }: PdfCellProps) {
  const [isHovered, setIsHovered] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  if (pdfFilename === '') return '-';
  return (
    <>
      <HoverCard.Root open={isHovered} onOpenChange={setIsHovered} openDelay={250} closeDelay={80}>
        <HoverCard.Trigger asChild>
          <button
            type="button"
            tabIndex={tabIndex}
            className="flex h-6 max-w-full items-center gap-1.5 rounded-sm bg-hover px-2 text-small hover:bg-press"
            onClick={(event) => {
              event.stopPropagation();
              setIsHovered(false);
              setIsOpen(true);
            }}
          >
            <FileTextIcon className="size-3.5 shrink-0 text-muted" />
            <span className="truncate">{pdfFilename}</span>
          </button>
        </HoverCard.Trigger>
        <HoverCard.Portal>
          <HoverCard.Content side="right" sideOffset={8} collisionPadding={8} className={`${popupClasses} w-55 p-2`}>
            <RowPreview documentId={id} renderMode="image-only" maxPagesToRender={1} />
          </HoverCard.Content>
        </HoverCard.Portal>
      </HoverCard.Root>
      <Dialog open={isOpen} onOpenChange={setIsOpen}>
        <DialogContent className="max-w-3xl" aria-describedby={undefined}>
          <DialogHeader>
            <DialogTitle className="truncate">{pdfFilename}</DialogTitle>
          </DialogHeader>
          <div className="max-h-[70vh] overflow-y-auto bg-sunken p-6">
            <RowPreview documentId={id} maxPagesToRender={5} />
          </div>
        </DialogContent>
      </Dialog>
    </>
  );
}

function RowPreview({ documentId, ...rest }: { documentId: string } & Omit<DocumentPreviewProps, 'invoice' | 'pdfId'>) {
  const document = useCoState(Document, documentId);
  return document.$isLoaded && <DocumentPreview invoice={document} pdfId={document.$jazz.refs.pdf?.id} {...rest} />;
}
