import { ChevronRightIcon } from 'lucide-react';
import { type ReactNode, useRef } from 'react';
import { Folding } from '#renderer/kit/folding.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { sidebarLinkClass } from '#renderer/kit/sidebar-classes.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useLocalStorageState } from '#renderer/kit/use-local-storage-state.ts';

export function ArchivedIntegrationsGroup({ count, children }: { count: number; children: ReactNode }) {
  const { t } = useI18n();
  const [isOpen, setIsOpen] = useLocalStorageState('sidebar-archived-open', false);
  const group = useRef<HTMLDivElement>(null);
  const wasOpened = useRef(false);

  return (
    <div ref={group} className="mt-2">
      <button
        type="button"
        aria-expanded={isOpen}
        className={mergeClassNames(sidebarLinkClass({ isActive: false }), 'group/archived text-muted')}
        onClick={() => {
          wasOpened.current = !isOpen;
          setIsOpen(!isOpen);
        }}
      >
        <span className="grid size-5 place-items-center">
          <ChevronRightIcon className={mergeClassNames('transition-transform', isOpen && 'rotate-90')} />
        </span>
        <span className="flex-1 text-left">{t('integrations.archivedGroup')}</span>
        <span className="text-small tabular-nums opacity-0 group-hover/archived:opacity-100 group-focus-visible/archived:opacity-100">
          {count}
        </span>
      </button>
      <Folding
        open={isOpen}
        onUnfolded={() => {
          if (wasOpened.current) group.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
          wasOpened.current = false;
        }}
      >
        {children}
      </Folding>
    </div>
  );
}
