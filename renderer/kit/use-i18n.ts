import { createContext, use } from 'react';
import { type AppLocale, normalizeLocale } from '#i18n/locale.ts';
import type { Translate } from '#i18n/translations.ts';

/** What a function needs that puts texts, dates and amounts together. */
export interface Translator {
  readonly locale: AppLocale;
  readonly t: Translate;
}

interface I18n extends Translator {
  /** Ends when all speak it. */
  readonly setLocale: (locale: AppLocale) => Promise<void>;
}

export const I18nContext = createContext<I18n | undefined>(undefined);

/** The texts and the locale of this page; every component that uses it follows a change of the language. */
export function useI18n(): I18n {
  const i18n = use(I18nContext);
  if (!i18n) throw new Error('useI18n must be used inside I18nProvider');
  return i18n;
}

/** Both windows share this entry, so that a choice made in one reaches the other. */
export const localeStorageKey = 'quillkite-locale';

/** The language chosen before, else that of the system. */
export function readStoredLocale(): AppLocale {
  return normalizeLocale(localStorage.getItem(localeStorageKey) ?? navigator.language);
}

/** Before a page reads it. The browser writes its storage seconds late, and a killed program would speak the language before. */
export async function restoreChosenLocale(): Promise<void> {
  const chosen = await window.api.getChosenLanguage();
  if (chosen) localStorage.setItem(localeStorageKey, chosen);
}
