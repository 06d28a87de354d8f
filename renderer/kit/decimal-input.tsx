import { useState } from 'react';
import type { AppLocale } from '#i18n/locale.ts';
import { Input, type InputProps } from '#renderer/kit/input.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Two decimals, or none for a whole amount. Other versions and programs may have stored what is no number. */
function formatAmountForInput(value: number | undefined, locale: AppLocale): string {
  if (typeof value !== 'number' || Number.isNaN(value)) return '';
  return writeDecimal(value.toFixed(2).replace(/\.00$/, ''), locale);
}

/** Of our languages only English has a point before the decimals. */
export const writeDecimal = (value: number | string, locale: AppLocale): string =>
  locale === 'en' ? String(value) : String(value).replace('.', ',');

/** The sign that the lists of a language put between thousands. */
const groupSign = (locale: AppLocale) =>
  new Intl.NumberFormat(locale).formatToParts(1_234_567).find(({ type }) => type === 'group')?.value;

const blanks = /(?<=\d)['’\s](?=\d)/g;
/** One sign between thousands, and perhaps another one before the decimals. */
const grouped = /^([+-]?[1-9]\d{0,2})(([.,])\d{3}(?:\3\d{3})*)(?:(?!\3)[.,](\d*))?$/;

/**
 * The number that a text stands for; nothing for an empty one and `NaN` for one that is no number. "1,234" is what the
 * lists of the language mean by it.
 */
export function parseDecimal(text: string, locale: AppLocale): number | undefined {
  const plain = text.trim().replaceAll(blanks, '');
  if (plain === '') return undefined;
  const [, first = '', thousands = '', sign, decimals] = grouped.exec(plain) ?? [];
  const isGrouped = decimals !== undefined || thousands.length > 4 || (sign && sign === groupSign(locale));
  const decimal = isGrouped ? `${first}${thousands.replaceAll(/\D/g, '')}.${decimals ?? ''}` : plain.replace(',', '.');
  return /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i.test(decimal) && Number.isFinite(Number(decimal))
    ? Number(decimal)
    : Number.NaN;
}

interface DecimalInputProps extends Omit<InputProps, 'value' | 'onChange'> {
  value: number | undefined;
  /** Called when the field is left, with nothing when it was emptied. */
  onChange: (value: number | undefined) => void;
}

/** While it has the focus it holds what is typed; a text that is no number is forgotten. */
export function DecimalInput({ value, onChange, className, placeholder = '0', ...rest }: DecimalInputProps) {
  const { locale } = useI18n();
  const [isFocused, setIsFocused] = useState(false);
  const [typed, setTyped] = useState<string>();
  const exactText = typeof value === 'number' ? writeDecimal(value, locale) : '';
  return (
    <Input
      inputMode="decimal"
      autoComplete="off"
      placeholder={placeholder}
      className={mergeClassNames('tabular-nums', className)}
      {...rest}
      value={typed ?? (isFocused ? exactText : formatAmountForInput(value, locale))}
      onFocus={({ target }) => {
        const isAllSelected = target.selectionEnd !== target.selectionStart;
        setIsFocused(true);
        // The new text undoes the selection that Tab makes; digits would then follow the old ones.
        if (isAllSelected) queueMicrotask(() => target.select());
      }}
      onChange={(event) => setTyped(event.target.value)}
      onBlur={() => {
        setIsFocused(false);
        setTyped(undefined);
        // Whoever only looked leaves what others, or AI, have stored meanwhile.
        if (typed === undefined) return;
        const next = parseDecimal(typed, locale);
        if (next !== value && !Number.isNaN(next)) onChange(next);
      }}
    />
  );
}
