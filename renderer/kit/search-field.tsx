import { SearchIcon, XIcon } from 'lucide-react';
import { type ComponentProps, useRef } from 'react';
import { Button } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useHotkey } from '#renderer/kit/use-hotkey.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface SearchFieldProps extends Pick<ComponentProps<'input'>, 'onKeyDown' | 'className'> {
  value: string;
  onChange: (value: string) => void;
  placeholder: string;
}

/** Narrows what the page lists. The key for searching leads here. */
export function SearchField({ value, onChange, placeholder, className, ...rest }: SearchFieldProps) {
  const { t } = useI18n();
  const field = useRef<HTMLInputElement>(null);
  const focus = () => {
    field.current?.focus();
    field.current?.select();
  };
  useHotkey('mod+f', focus, { inFields: true });
  return (
    <label
      className={mergeClassNames(
        'flex h-8 items-center gap-2 rounded-md px-2 text-muted focus-within:bg-hover hover:bg-hover',
        className,
      )}
    >
      <SearchIcon className="size-4 shrink-0" />
      <input
        ref={field}
        aria-label={placeholder}
        placeholder={placeholder}
        className="min-w-0 flex-1 text-ui text-ellipsis text-ink outline-none"
        value={value}
        onChange={({ target }) => onChange(target.value)}
        // A menu around the list is for its rows; this field has the browser's own.
        onContextMenu={(event) => event.stopPropagation()}
        {...rest}
      />
      {value !== '' && (
        <Button
          variant="ghost"
          size="icon-sm"
          className="-mr-1 size-6"
          aria-label={t('common.clearSearch')}
          onClick={() => onChange('')}
        >
          <XIcon />
        </Button>
      )}
    </label>
  );
}
