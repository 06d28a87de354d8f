import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { type AppLocale, normalizeLocale } from '#i18n/locale.ts';
import { createTranslator } from '#i18n/translations.ts';
import { I18nContext, localeStorageKey, readStoredLocale } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** Gives the page its language. Mounted once per window, above everything that shows text. */
export function I18nProvider({ children }: { children: ReactNode }) {
  const [locale, setCurrentLocale] = useState(readStoredLocale);

  useEffect(() => {
    document.documentElement.lang = locale;
    rpcClient.app.setLanguage(locale).catch((error: unknown) => {
      console.error('Failed to update native app language', error);
    });
  }, [locale]);

  useEffect(() => {
    const followOtherWindow = ({ key, newValue }: StorageEvent) => {
      if (key === localeStorageKey) setCurrentLocale(normalizeLocale(newValue ?? navigator.language));
    };
    window.addEventListener('storage', followOtherWindow);
    return () => window.removeEventListener('storage', followOtherWindow);
  }, []);

  const i18n = useMemo(() => {
    const setLocale = async (chosen: AppLocale) => {
      await rpcClient.app.chooseLanguage(chosen).catch((error: unknown) => {
        console.error('The next start may speak the language before', error);
      });
      localStorage.setItem(localeStorageKey, chosen);
      setCurrentLocale(chosen);
    };
    return { locale, setLocale, t: createTranslator(locale) };
  }, [locale]);

  return <I18nContext value={i18n}>{children}</I18nContext>;
}
