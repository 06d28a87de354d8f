import { Select as Parts } from 'radix-ui';
import type { ReactNode } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Select, SelectContent, SelectValue } from '#renderer/kit/select.tsx';

interface CompactSelectProps {
  /** Names the choice; the trigger may show no text. */
  label: string;
  icon: ReactNode;
  value: string;
  defaultValue: string;
  onValueChange: (value: string) => void;
  /** In place of the chosen text, for a value that may not be among the choices. */
  valueText?: string;
  hideValue?: boolean;
  /** Shows the text only for another choice than the default. */
  hideDefaultValue?: boolean;
  /** Id of the list that the choice changes: there the keyboard goes on. */
  controls?: string | undefined;
  /** The edge of the trigger that the choices keep to. */
  align?: 'start' | 'end';
  className?: string;
  children: ReactNode;
}

/** A choice beside other controls, without a border of its own. */
export function CompactSelect({
  label,
  icon,
  value,
  defaultValue,
  onValueChange,
  valueText,
  hideValue = false,
  hideDefaultValue = false,
  controls,
  align = 'end',
  className,
  children,
}: CompactSelectProps) {
  const isTextHidden = hideValue || (hideDefaultValue && value === defaultValue);
  return (
    <Select value={value} onValueChange={onValueChange}>
      <Parts.Trigger
        aria-label={label}
        title={label}
        className={mergeClassNames(
          'flex h-7 min-w-7 shrink-0 items-center justify-center gap-1.5 rounded-sm px-1.5 text-small text-muted focus-ring hover:bg-hover data-[state=open]:bg-press [&_svg]:size-4 [&_svg]:shrink-0',
          className,
        )}
      >
        {icon}
        <span className={mergeClassNames('max-w-28 truncate', isTextHidden && 'hidden')}>
          <SelectValue>{valueText}</SelectValue>
        </span>
      </Parts.Trigger>
      <SelectContent
        align={align}
        className="max-h-[min(300px,var(--radix-select-content-available-height))]"
        onCloseAutoFocus={(event) => {
          const list = controls === undefined ? null : document.getElementById(controls);
          if (!list) return;
          event.preventDefault();
          list.focus();
        }}
      >
        {children}
      </SelectContent>
    </Select>
  );
}
