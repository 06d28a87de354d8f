import type { PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useState } from 'react';

interface OpenedPdf {
  bytes: Uint8Array;
  file?: PDFDocumentProxy;
  problem?: 'password' | 'damage' | undefined;
}

/** Every PDF ends so. Of one that is cut off the engine draws what it can, which may be white pages. */
const isCutOff = (bytes: Uint8Array) => !new TextDecoder('latin1').decode(bytes.subarray(-2048)).includes('%%EOF');

/** Opens a file for drawing. What cannot be opened has no `file`; the log tells why. */
export function usePdfDocument(bytes: Uint8Array | undefined): Omit<OpenedPdf, 'bytes'> {
  const [opened, setOpened] = useState<OpenedPdf>();
  useEffect(() => {
    if (!bytes) return undefined;
    let isCurrent = true;
    let close: (() => void) | undefined;
    void (async () => {
      try {
        const { openPdf } = await import('#renderer/pdf/engine.ts');
        if (!isCurrent) return;
        // The engine takes the bytes away to its own thread.
        const task = openPdf({ data: bytes.slice() });
        close = task.close;
        const file = await task.document;
        if (isCurrent) setOpened({ bytes, file, problem: isCutOff(bytes) ? 'damage' : undefined });
      } catch (error) {
        if (!isCurrent) return;
        const errorName = error instanceof Error ? error.name : '';
        console.error('Failed to render PDF', error, { errorName });
        setOpened({ bytes, problem: errorName.includes('PasswordException') ? 'password' : 'damage' });
      }
    })();
    return () => {
      isCurrent = false;
      close?.();
    };
  }, [bytes]);
  return opened && opened.bytes === bytes ? opened : {};
}
