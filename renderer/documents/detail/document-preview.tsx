import { co } from 'jazz-tools';
import { Image, useCoState } from 'jazz-tools/react';
import { ClockIcon, FileWarningIcon, FileXIcon, LockIcon, type LucideIcon } from 'lucide-react';
import { type CSSProperties, type ReactNode, useState } from 'react';
import type { Document } from '#main/data/shared/document.ts';
import { isAiProcessing, useAiProcessingState } from '#renderer/documents/ai/ai-processing-state.ts';
import { usePdfBytes } from '#renderer/documents/detail/use-pdf-bytes.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { A4_ASPECT_RATIO, PdfPageFrame } from '#renderer/pdf/pdf-page-frame.tsx';
import { PdfViewerPortal } from '#renderer/pdf/pdf-zoom-viewer.tsx';
import { PreviewPage } from '#renderer/pdf/preview-page.tsx';
import { usePdfDocument } from '#renderer/pdf/use-pdf-document.ts';

export interface DocumentPreviewProps {
  invoice: Document;
  /** Id of the document's file. */
  pdfId: string | undefined;
  className?: string;
  style?: CSSProperties;
  /** Drawn after the pages. */
  children?: ReactNode;
  /** The stored picture of the first page is all there is to see, and no file is loaded. */
  renderMode?: 'auto' | 'image-only';
  maxPagesToRender?: number;
}

export function DocumentPreview({ renderMode = 'auto', ...rest }: DocumentPreviewProps) {
  return renderMode === 'auto' ? <PdfPreview key={rest.invoice.$jazz.id} {...rest} /> : <PicturePreview {...rest} />;
}

/** The stored picture of the first page and its shape. */
function useFirstPagePicture(invoice: Document) {
  const { t } = useI18n();
  const imageId = invoice.$jazz.raw.get('pdfImage');
  const image = useCoState(co.image(), typeof imageId === 'string' ? imageId : undefined);
  const [width, height] = image.$isLoaded ? image.originalSize : [];
  return {
    aspectRatio: width && height ? width / height : A4_ASPECT_RATIO,
    picture: image.$isLoaded ? (
      <Image
        imageId={image.$jazz.id}
        width={width}
        height={height}
        alt={t('dialogs.invoicePreview')}
        draggable={false}
        className="absolute inset-0 size-full object-contain"
      />
    ) : undefined,
  };
}

const useShimmer = (invoice: Document) => isAiProcessing(useAiProcessingState(invoice.$jazz.id));

function PicturePreview({ invoice, className, style, children }: DocumentPreviewProps) {
  const { aspectRatio, picture } = useFirstPagePicture(invoice);
  return (
    <PdfPageFrame aspectRatio={aspectRatio} className={className} style={style} shimmer={useShimmer(invoice)}>
      {picture}
      {children}
    </PdfPageFrame>
  );
}

/** Lies over the first page, where it is seen in a small window too. */
const Notice = ({ icon: Icon, children }: { icon: LucideIcon; children: string }) => (
  <p className="absolute inset-x-0 top-20 mx-auto flex w-fit items-center gap-2 rounded-full bg-raised px-4 py-2 text-ui font-medium shadow-popover">
    <Icon className="size-4 text-muted" />
    {children}
  </p>
);

function PdfPreview({ invoice, pdfId, className, style, children, maxPagesToRender = 5 }: DocumentPreviewProps) {
  const { t } = useI18n();
  const { aspectRatio, picture } = useFirstPagePicture(invoice);
  const { bytes, isLate } = usePdfBytes(pdfId);
  const { file, problem } = usePdfDocument(bytes);
  const [isDrawn, setIsDrawn] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const shimmer = useShimmer(invoice);
  const [viewer, setViewer] = useState({ isOpen: false, pageIndex: 0, originRect: new DOMRect() });
  /** The page that the viewer has taken out of the column. */
  const [hiddenPage, setHiddenPage] = useState<number>();
  const openViewer = (pageIndex: number, frame: HTMLElement) => {
    setViewer({ isOpen: true, pageIndex, originRect: frame.getBoundingClientRect() });
    setHiddenPage(pageIndex);
  };
  const pageCount = file?.numPages ?? Math.max(invoice.pdfPageCount ?? 1, 1);

  return (
    <div data-document-preview={invoice.$jazz.id} className={className} style={style}>
      <div className="relative grid gap-4">
        {Array.from({ length: Math.min(pageCount, maxPagesToRender) }, (_, index) => (
          <PdfPageFrame
            key={index}
            index={index}
            aspectRatio={aspectRatio}
            shimmer={shimmer}
            className={hiddenPage === index ? 'opacity-0' : undefined}
            onClick={isDrawn ? ({ currentTarget }) => openViewer(index, currentTarget) : undefined}
          >
            <PreviewPage
              pdf={file}
              pageIndex={index}
              imagePlaceholder={index === 0 && picture}
              onPdfRenderSuccess={index === 0 && !isDrawn ? () => setIsDrawn(true) : undefined}
              onPdfRenderFailure={() => setHasFailed(true)}
            />
          </PdfPageFrame>
        ))}
        {!pdfId && <Notice icon={FileXIcon}>{t('dialogs.noPdf')}</Notice>}
        {isLate && <Notice icon={ClockIcon}>{t('dialogs.pdfOnItsWay')}</Notice>}
        {problem === 'password' && <Notice icon={LockIcon}>{t('dialogs.passwordProtected')}</Notice>}
        {(problem === 'damage' || hasFailed) && <Notice icon={FileWarningIcon}>{t('dialogs.pdfDamaged')}</Notice>}
      </div>
      {children}
      {file && (
        <PdfViewerPortal
          isOpen={viewer.isOpen}
          pdf={file}
          initialPage={viewer.pageIndex}
          pageCount={pageCount}
          aspectRatio={aspectRatio}
          originRect={viewer.originRect}
          imagePlaceholder={picture}
          onClose={() => setViewer({ ...viewer, isOpen: false })}
          onExited={() => setHiddenPage(undefined)}
        />
      )}
    </div>
  );
}
