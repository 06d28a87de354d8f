import type { ReactNode } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

interface RadioCardProps<Value extends string> {
  id: string;
  value: Value;
  checked: boolean;
  icon: ReactNode;
  title: ReactNode;
  description: ReactNode;
  onChange: (value: Value) => void;
}

/** One of several choices that need a sentence each. */
export function RadioCard<Value extends string>({
  id,
  value,
  checked,
  icon,
  title,
  description,
  onChange,
}: RadioCardProps<Value>) {
  return (
    <label
      htmlFor={id}
      className={mergeClassNames(
        'relative flex flex-col items-center gap-3 rounded-lg border border-line-strong p-4 text-center transition-colors duration-75 has-focus-visible:outline-2 has-focus-visible:outline-offset-1 has-focus-visible:outline-accent/70',
        checked ? 'border-ink bg-hover' : 'hover:border-faint',
      )}
    >
      <input
        id={id}
        type="radio"
        value={value}
        checked={checked}
        onChange={() => onChange(value)}
        className="sr-only"
      />
      <span
        className={mergeClassNames(
          'grid size-8 place-items-center rounded-full transition-colors duration-75 [&_svg]:size-4',
          checked ? 'bg-ink text-surface' : 'bg-press text-muted',
        )}
      >
        {icon}
      </span>
      <span className="grid gap-1">
        <span className="text-body font-medium">{title}</span>
        <span className="text-small text-balance text-muted">{description}</span>
      </span>
    </label>
  );
}
