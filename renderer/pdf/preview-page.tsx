import type { PDFDocumentProxy } from 'pdfjs-dist';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';

interface PreviewPageProps {
  /** Nothing while the file is opened. */
  pdf: PDFDocumentProxy | undefined;
  pageIndex: number;
  /** Shown until the page is drawn. */
  imagePlaceholder?: ReactNode;
  onPdfRenderSuccess?: () => void;
  onPdfRenderFailure?: () => void;
  /** Drawn so many times larger than shown, for views that zoom in. */
  oversampling?: number;
}

/** A picture of a poster would take gigabytes. */
const maxPixels = 16_000_000;

/** One page, fitted into the frame around it. */
export function PreviewPage({
  pdf,
  pageIndex,
  imagePlaceholder,
  onPdfRenderSuccess,
  onPdfRenderFailure,
  oversampling = 1,
}: PreviewPageProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [frameWidth, setFrameWidth] = useState(0);
  const [isDrawn, setIsDrawn] = useState(false);
  const reportDrawn = useEffectEvent(() => onPdfRenderSuccess?.());
  const reportFailure = useEffectEvent(() => onPdfRenderFailure?.());

  useEffect(() => {
    if (!canvas.current) return undefined;
    const observer = new ResizeObserver(([entry]) => setFrameWidth(Math.round(entry?.contentRect.width ?? 0)));
    observer.observe(canvas.current);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    const shown = canvas.current;
    if (!pdf || !shown || !frameWidth) return undefined;
    let isCurrent = true;
    let cancel: (() => void) | undefined;
    void (async () => {
      const page = await pdf.getPage(pageIndex + 1);
      if (!isCurrent) return;
      const natural = page.getViewport({ scale: 1 });
      const fit = Math.min(shown.clientWidth / natural.width, shown.clientHeight / natural.height);
      const sharpest = Math.sqrt(maxPixels / (natural.width * natural.height));
      const viewport = page.getViewport({ scale: Math.min(fit * devicePixelRatio * oversampling, sharpest) });
      // Drawn aside and copied in one step, so the old picture stays until the new one is complete.
      const buffer = new OffscreenCanvas(Math.ceil(viewport.width), Math.ceil(viewport.height));
      const task = page.render({
        canvas: null,
        // Without a graphics card an accelerated picture takes many times longer.
        canvasContext: buffer.getContext('2d', {
          alpha: false,
          willReadFrequently: true,
        }) as unknown as CanvasRenderingContext2D,
        viewport,
      });
      cancel = () => task.cancel();
      await task.promise;
      if (!isCurrent) return;
      // The picture takes the shape of its canvas, whatever its own is.
      shown.width = buffer.width;
      shown.height = buffer.height;
      shown.getContext('bitmaprenderer')?.transferFromImageBitmap(buffer.transferToImageBitmap());
      setIsDrawn(true);
      reportDrawn();
    })().catch((error: unknown) => {
      if (!isCurrent) return;
      console.error('Failed to render PDF', error);
      reportFailure();
    });
    return () => {
      isCurrent = false;
      cancel?.();
    };
  }, [pdf, pageIndex, frameWidth, oversampling]);

  return (
    <>
      {!isDrawn && imagePlaceholder}
      <canvas ref={canvas} data-drawn={isDrawn} className="absolute inset-0 size-full object-contain" />
    </>
  );
}
