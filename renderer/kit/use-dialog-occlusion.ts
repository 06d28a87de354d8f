import { useLayoutEffect } from 'react';
import { browserProcedures } from '#renderer/browser/browser-procedures.ts';
import { useBrowserSnapshot } from '#renderer/browser/browser-state.ts';

/** Open dialogs of this page that the vendor's page inside the main window would cover. */
let openDialogs = 0;

function sendOcclusion(): void {
  // Nothing is lost when this fails: the next dialog sends the state anew.
  browserProcedures.setOccluded({ occluded: openDialogs > 0 }).catch(() => undefined);
}

/**
 * A vendor's page inside the main window lies above everything that pages draw, dialogs too. While at least one
 * dialog is open, the main process hides it.
 */
export function useDialogOcclusion(): void {
  const isEmbedded = useBrowserSnapshot().mode === 'embedded';
  useLayoutEffect(() => {
    if (!isEmbedded) return undefined;
    openDialogs += 1;
    if (openDialogs === 1) sendOcclusion();
    return () => {
      openDialogs -= 1;
      if (openDialogs === 0) sendOcclusion();
    };
  }, [isEmbedded]);
}
