import { Separator } from 'react-resizable-panels';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Between two panels: a hairline that is easy to hit. */
export function ResizeHandle() {
  const { t } = useI18n();
  return (
    <Separator
      aria-label={t('shell.resize')}
      className="relative w-px bg-line outline-none after:absolute after:inset-y-0 after:-left-px after:w-[3px] after:transition-colors data-[separator=active]:after:bg-accent data-[separator=focus]:after:bg-accent data-[separator=hover]:after:bg-line-strong"
    />
  );
}
