import { useState } from 'react';
import { Input, type InputProps } from '#renderer/kit/input.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

/** Two decimals, or none for a whole amount. */
export function formatAmountForInput(value: number | undefined): string {
  return value === undefined ? '' : value.toFixed(2).replace(/\.00$/, '');
}

/** The number that a text stands for; nothing for an empty one and `NaN` for one that is no number. */
export function parseDecimal(text: string): number | undefined {
  const decimal = text.trim().replace(',', '.');
  if (decimal === '') return undefined;
  return /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i.test(decimal) && Number.isFinite(Number(decimal))
    ? Number(decimal)
    : Number.NaN;
}

export interface DecimalInputProps extends Omit<InputProps, 'value' | 'onChange'> {
  value: number | undefined;
  /** Called when the field is left, with nothing when it was emptied. */
  onChange: (value: number | undefined) => void;
}

/** While it has the focus it holds what is typed; a text that is no number is forgotten. */
export function DecimalInput({ value, onChange, className, placeholder = '0', ...rest }: DecimalInputProps) {
  const [typed, setTyped] = useState<string>();
  return (
    <Input
      inputMode="decimal"
      autoComplete="off"
      placeholder={placeholder}
      className={mergeClassNames('tabular-nums', className)}
      {...rest}
      value={typed ?? formatAmountForInput(value)}
      onFocus={() => setTyped(value === undefined ? '' : String(value))}
      onChange={(event) => setTyped(event.target.value)}
      onBlur={() => {
        setTyped(undefined);
        const next = typed === undefined ? value : parseDecimal(typed);
        if (next !== value && !Number.isNaN(next)) onChange(next);
      }}
    />
  );
}
