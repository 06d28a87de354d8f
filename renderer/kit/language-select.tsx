import { LANGUAGE_NAMES, normalizeLocale } from '#i18n/locale.ts';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Switches the language of the whole program. A label beside it points at the id "language". */
export function LanguageSelect() {
  const { t, locale, setLocale } = useI18n();

  return (
    <Select value={locale} onValueChange={(chosen) => void setLocale(normalizeLocale(chosen))}>
      <SelectTrigger id="language" aria-label={t('common.language')} className="w-35">
        <SelectValue />
      </SelectTrigger>
      <SelectContent>
        {Object.entries(LANGUAGE_NAMES).map(([code, name]) => (
          <SelectItem key={code} value={code} lang={code}>
            {name}
          </SelectItem>
        ))}
      </SelectContent>
    </Select>
  );
}
