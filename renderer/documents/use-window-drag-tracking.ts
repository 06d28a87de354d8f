import { useEffect, useState } from 'react';

/** Whether something of this window is being dragged, such as a document on its way to the desktop. */
export function useWindowDragTracking(): boolean {
  const [isDragging, setIsDragging] = useState(false);

  useEffect(() => {
    const listening = new AbortController();
    const { signal } = listening;
    const end = () => setIsDragging(false);
    window.addEventListener('dragstart', () => setIsDragging(true), { signal });
    window.addEventListener('dragend', end, { signal });
    window.addEventListener('drop', end, { signal });
    window.addEventListener(
      'dragleave',
      ({ relatedTarget }) => {
        // The pointer has left the window; the end of the drag may never be told.
        if (!(relatedTarget instanceof Node && document.contains(relatedTarget))) end();
      },
      { signal },
    );
    return () => listening.abort();
  }, []);

  return isDragging;
}
