import { XIcon } from 'lucide-react';
import { AnimatePresence, motion } from 'motion/react';
import type { DocumentAction } from '#renderer/documents/document-action.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface SelectionBarProps {
  selectedCount: number;
  actions: readonly DocumentAction[];
  onClear: () => void;
}

const spring = { type: 'spring', stiffness: 500, damping: 36 } as const;

/** Floats over the page while documents are selected. */
export function SelectionBar({ selectedCount, actions, onClear }: SelectionBarProps) {
  const { t } = useI18n();
  return (
    <AnimatePresence>
      {selectedCount > 0 && (
        <motion.div
          role="toolbar"
          aria-label={t('dialogs.selected')}
          initial={{ y: 24, opacity: 0 }}
          animate={{ y: 0, opacity: 1 }}
          exit={{ y: 24, opacity: 0 }}
          transition={spring}
          className="absolute inset-x-0 bottom-[calc(1.5rem+var(--dock-inset))] z-20 mx-auto flex w-fit items-center gap-1 rounded-full bg-raised py-1.5 pr-1.5 pl-4 shadow-popover"
        >
          <span className="mr-2 text-ui font-medium tabular-nums">
            {selectedCount} {t('dialogs.selected')}
          </span>
          {actions.map(({ id, title, icon, action, renderButton }) => (
            <WithTooltip key={id} content={id === 'ai' ? t('dialogs.aiEnhance') : title} delayDuration={0}>
              <span className="inline-flex">
                {renderButton?.({ compact: true, className: 'rounded-full' }) ?? (
                  <Button
                    variant="ghost"
                    size="icon"
                    aria-label={title}
                    className={mergeClassNames(
                      'rounded-full text-muted',
                      id === 'delete' && 'hover:bg-danger-soft hover:text-danger-ink',
                    )}
                    onClick={action}
                  >
                    {icon}
                  </Button>
                )}
              </span>
            </WithTooltip>
          ))}
          <WithTooltip content={t('dialogs.clearSelection')} delayDuration={0}>
            <Button
              variant="ghost"
              size="icon"
              aria-label={t('dialogs.clearSelection')}
              className="rounded-full text-muted"
              onClick={onClear}
            >
              <XIcon />
            </Button>
          </WithTooltip>
        </motion.div>
      )}
    </AnimatePresence>
  );
}
