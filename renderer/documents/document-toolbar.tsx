import type { ReactNode } from 'react';
import type { DocumentAction } from '#renderer/documents/document-action.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { ToolbarIconButton } from '#renderer/kit/toolbar-icon-button.tsx';

interface DocumentToolbarProps {
  actions: readonly DocumentAction[];
  /** Left of the buttons. */
  children?: ReactNode;
  className?: string;
}

/** Above an open document. It moves the window, too. */
export function DocumentToolbar({ actions, children, className }: DocumentToolbarProps) {
  return (
    <div
      className={mergeClassNames(
        'flex h-[55px] shrink-0 items-center gap-1 border-b border-line bg-surface px-3 draggable',
        className,
      )}
    >
      <span className="min-w-0 flex-1 truncate px-1 text-ui font-medium">{children}</span>
      {actions.map(({ id, title, icon, action, renderButton }) => (
        <span key={id} className="contents">
          {renderButton?.({}) ?? <ToolbarIconButton title={title} icon={icon} onClick={action} />}
        </span>
      ))}
    </div>
  );
}
