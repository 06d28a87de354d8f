import { AnimatePresence, motion } from 'motion/react';
import type { ReactNode } from 'react';

interface FoldingProps {
  open: boolean;
  children: ReactNode;
  onUnfolded?: () => void;
}

/** Lets rows come and go without a jump of those below. */
export function Folding({ open, children, onUnfolded }: FoldingProps) {
  return (
    <AnimatePresence initial={false}>
      {open && (
        <motion.div
          initial={{ height: 0, opacity: 0 }}
          animate={{ height: 'auto', opacity: 1 }}
          exit={{ height: 0, opacity: 0 }}
          transition={{ duration: 0.2 }}
          // Rows may draw their focus outside themselves once they stand.
          className="overflow-hidden focus-within:overflow-visible"
          // For people who want no motion it comes before the rows have their height.
          onAnimationComplete={onUnfolded && (() => requestAnimationFrame(onUnfolded))}
        >
          {children}
        </motion.div>
      )}
    </AnimatePresence>
  );
}
