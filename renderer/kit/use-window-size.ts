import { useEffect, useState } from 'react';

const readSize = () => ({ width: window.innerWidth, height: window.innerHeight });

/** Of the page's part of the window, kept current. */
export function useWindowSize(): { width: number; height: number } {
  const [size, setSize] = useState(readSize);
  useEffect(() => {
    const update = () => setSize(readSize());
    window.addEventListener('resize', update);
    return () => window.removeEventListener('resize', update);
  }, []);
  return size;
}
