import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

// oxfmt-ignore
const SUPPORTED_CURRENCIES = [
  'EUR', 'USD', 'GBP', 'CHF', 'SEK', 'NOK', 'DKK', 'PLN', 'CZK', 'HUF',
  'CAD', 'JPY', 'CNY', 'AUD', 'KRW', 'INR', 'BRL', 'CLP', 'ZAR',
];

/** What can be chosen. Records may hold other currencies, which then stay a choice. */
export const listCurrencies = (current: string): readonly string[] =>
  !current || SUPPORTED_CURRENCIES.includes(current) ? SUPPORTED_CURRENCIES : [current, ...SUPPORTED_CURRENCIES];

interface CurrencySelectProps {
  /** The choice to start with. It is not followed afterwards. */
  defaultValue?: string | undefined;
  /** In place of a default: the choice as a record holds it. */
  value?: string;
  onChange?: (currency: string) => void;
  /** Joins a field on the left. */
  attached?: boolean;
}

export function CurrencySelect({ defaultValue = 'EUR', value, onChange, attached = false }: CurrencySelectProps) {
  const { t } = useI18n();
  return (
    <Select
      name="currency"
      {...(value === undefined ? { defaultValue } : { value })}
      onValueChange={(currency) => onChange?.(currency)}
    >
      <SelectTrigger
        aria-label={t('transactions.currency')}
        className={mergeClassNames('w-22 shrink-0 tabular-nums', attached && 'rounded-l-none')}
      >
        <SelectValue placeholder="USD" />
      </SelectTrigger>
      <SelectContent>
        {listCurrencies(value ?? defaultValue).map((currency) => (
          <SelectItem key={currency} value={currency}>
            {currency}
          </SelectItem>
        ))}
      </SelectContent>
    </Select>
  );
}
