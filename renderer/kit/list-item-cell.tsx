import { CheckIcon } from 'lucide-react';
import type { CSSProperties, ComponentProps, ReactNode } from 'react';
import { formatDay } from '#renderer/kit/format-values.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { ToolbarIconButton } from '#renderer/kit/toolbar-icon-button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import type { ModifierKeys } from '#renderer/kit/use-keyboard-selection.ts';

interface ListItemCellProps extends Omit<ComponentProps<'div'>, 'title' | 'onSelect'> {
  icon: ReactNode;
  title: ReactNode;
  /** Right of the title. */
  primaryContent?: ReactNode;
  descriptionContent?: ReactNode;
  date?: Date | undefined;
  /** In place of the date. */
  bottomRightContent?: ReactNode;
  active?: boolean;
  selected?: boolean;
  /** Gives the row a checkbox. */
  onSelect?: ((event: ModifierKeys) => void) | undefined;
  /** Buttons that show while the pointer is on the row. */
  actions?: readonly { title: string; icon: ReactNode; onClick: () => void }[];
  /** One of the maker's own invoices. */
  isQuillkite?: boolean;
  /** AI extraction waits for it, or reads it. */
  aiState?: 'queued' | 'processing' | undefined;
}

/** A row of two lines in a long list. Memoise what renders it: lists draw themselves anew at every key. */
export function ListItemCell({
  icon,
  title,
  primaryContent,
  descriptionContent,
  date,
  bottomRightContent,
  active = false,
  selected = false,
  onSelect,
  actions,
  isQuillkite = false,
  aiState,
  className,
  ...rest
}: ListItemCellProps) {
  const { locale } = useI18n();
  const bottomRight = bottomRightContent ?? formatDay(date, locale);
  return (
    <div
      role="option"
      aria-selected={active || selected}
      data-active={active || undefined}
      data-selected={selected || undefined}
      className={mergeClassNames(
        'group/row relative mx-2 flex h-full items-center gap-2.5 rounded-md px-2 outline-2 -outline-offset-2 outline-transparent hover:bg-hover in-[[role=listbox]:focus-visible]:data-active:outline-accent/70',
        isQuillkite && 'bg-success-soft/50 hover:bg-success-soft',
        selected && 'bg-accent-softer hover:bg-accent-softer',
        active && 'bg-press hover:bg-press',
        active && selected && 'bg-accent-soft hover:bg-accent-soft',
        className,
      )}
      {...rest}
    >
      {aiState && <span aria-hidden className="absolute inset-y-1.5 left-0 w-0.5 rounded-full bg-ai" />}
      {aiState === 'processing' && (
        <span aria-hidden className="pointer-events-none absolute inset-0 overflow-hidden rounded-md">
          <span className="block h-full w-full animate-loading-slide bg-linear-to-r from-transparent via-ai/12 to-transparent" />
        </span>
      )}
      {onSelect && (
        // Lighter than the kit's own: a screen has dozens of them, and they come and go while it scrolls.
        <button
          type="button"
          role="checkbox"
          // The row itself tells by ear whether it is selected.
          aria-hidden
          aria-checked={selected}
          tabIndex={-1}
          className={mergeClassNames(
            'grid size-4 shrink-0 place-items-center rounded-xs text-white shadow-control',
            selected ? 'bg-checked' : 'bg-field opacity-0 group-hover/row:opacity-100',
          )}
          onClick={(event) => {
            event.stopPropagation();
            onSelect(event);
          }}
        >
          {selected && <CheckIcon className="size-3 stroke-3" />}
        </button>
      )}
      <span aria-hidden className="contents">
        {icon}
      </span>
      <div
        className={mergeClassNames(
          'flex min-w-0 flex-1 flex-col gap-0.5',
          // Makes way for the buttons. The row that is open stays readable beside them.
          actions &&
            (active
              ? 'group-hover/row:pr-(--actions)'
              : 'group-hover/row:mask-[linear-gradient(to_left,transparent_var(--actions),black_calc(var(--actions)+2rem))]'),
        )}
        style={actions && ({ '--actions': `${actions.length * 2}rem` } as CSSProperties)}
      >
        <div className="flex items-baseline gap-2">
          <span className="min-w-0 flex-1 truncate text-ui font-medium">{title}</span>
          <span className="max-w-3/4 shrink-0 truncate text-ui font-medium tabular-nums">{primaryContent}</span>
        </div>
        <div className="flex items-baseline justify-between gap-2 text-small text-muted">
          <span className="max-w-3/5 truncate only:max-w-full">{descriptionContent}</span>
          {bottomRight && <span className="shrink-0 tabular-nums">{bottomRight}</span>}
        </div>
      </div>
      {actions && (
        <div className="absolute inset-y-0 right-1 hidden items-center group-hover/row:flex">
          {actions.map((action) => (
            <ToolbarIconButton key={action.title} {...action} />
          ))}
        </div>
      )}
    </div>
  );
}
