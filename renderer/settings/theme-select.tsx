import { type Theme, useTheme } from '#renderer/data/theme.ts';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Switches the look of the whole program. A label beside it points at the id "theme". */
export function ThemeSelect() {
  const { t } = useI18n();
  const { theme, setTheme } = useTheme();
  return (
    <Select value={theme} onValueChange={(chosen) => setTheme(chosen as Theme)}>
      <SelectTrigger id="theme" aria-label={t('common.theme')} className="w-35">
        <SelectValue />
      </SelectTrigger>
      <SelectContent>
        <SelectItem value="system">{t('common.system')}</SelectItem>
        <SelectItem value="light">{t('common.light')}</SelectItem>
        <SelectItem value="dark">{t('common.dark')}</SelectItem>
      </SelectContent>
    </Select>
  );
}
