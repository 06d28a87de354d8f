import { Command as Parts, defaultFilter } from 'cmdk';
import { SearchIcon } from 'lucide-react';
import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { popupItemClasses } from '#renderer/kit/popup.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** A search field over rows: typing filters them, arrow keys move, Enter chooses. */
export function Command({ className, ...rest }: ComponentProps<typeof Parts>) {
  return (
    <Parts filter={scoreMatch} className={mergeClassNames('flex min-h-0 flex-col outline-none', className)} {...rest} />
  );
}

const scatteredScore = 0.05;

/** Letters that are merely scattered over an item are no match: ids hold nearly all of them. */
const scoreMatch: typeof defaultFilter = (value, search, keywords = []) => {
  const [first = value, ...others] = keywords;
  // Blanks around the search would otherwise count as letters to be found.
  const score = defaultFilter(first, search.trim(), others);
  return score < scatteredScore ? 0 : score;
};

export function CommandInput({ className, ...rest }: ComponentProps<typeof Parts.Input>) {
  return (
    <div className="flex shrink-0 items-center gap-2 border-b border-line px-3">
      <SearchIcon className="size-4 shrink-0 opacity-50" />
      <Parts.Input
        className={mergeClassNames('h-10 min-w-0 flex-1 bg-transparent text-ui outline-none select-text', className)}
        {...rest}
      />
    </div>
  );
}

export function CommandList({ className, ...rest }: ComponentProps<typeof Parts.List>) {
  const { t } = useI18n();
  return (
    <Parts.List
      label={t('shell.suggestions')}
      className={mergeClassNames('max-h-75 scroll-py-1 overflow-y-auto overscroll-contain p-1', className)}
      {...rest}
    />
  );
}

export function CommandEmpty({ className, ...rest }: ComponentProps<typeof Parts.Empty>) {
  return <Parts.Empty className={mergeClassNames('px-3 py-6 text-center text-ui text-muted', className)} {...rest} />;
}

export function CommandGroup({ className, ...rest }: ComponentProps<typeof Parts.Group>) {
  return (
    <Parts.Group
      className={mergeClassNames(
        '[&_[cmdk-group-heading]]:px-2 [&_[cmdk-group-heading]]:pt-1.5 [&_[cmdk-group-heading]]:pb-1 [&_[cmdk-group-heading]]:text-micro [&_[cmdk-group-heading]]:font-medium [&_[cmdk-group-heading]]:text-muted',
        className,
      )}
      {...rest}
    />
  );
}

export function CommandItem({ className, ...rest }: ComponentProps<typeof Parts.Item>) {
  return <Parts.Item className={mergeClassNames(popupItemClasses, 'aria-selected:bg-press', className)} {...rest} />;
}
