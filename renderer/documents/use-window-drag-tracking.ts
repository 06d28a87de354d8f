import { useEffect } from 'react';

/** Goes with everything that is dragged out of a window of ours, also out of the window and back. */
const ownDragType = 'application/x-quillkite-drag';

/** Marks what is dragged from here, such as a document on its way to the desktop; the result tells it from the rest. */
export function useWindowDragTracking(): (drag: DataTransfer) => boolean {
  useEffect(() => {
    const mark = ({ dataTransfer }: DragEvent) => dataTransfer?.setData(ownDragType, 'own');
    window.addEventListener('dragstart', mark);
    return () => window.removeEventListener('dragstart', mark);
  }, []);
  return ({ types }) => types.includes(ownDragType);
}
