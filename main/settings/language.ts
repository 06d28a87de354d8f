import { EventEmitter } from 'node:events';
import { menuTexts } from '#i18n/menu.ts';
import { type Language, settings } from '#main/settings/settings.ts';

/** Tells menus, windows and pages that the user has chosen another language. */
export const languageEvents = new EventEmitter<{ change: [Language] }>();

export function currentLanguage(): Language {
  return settings.get('language') ?? 'en';
}

export function setLanguage(language: Language): void {
  if (settings.get('language') === language) return;
  settings.set({ language });
  languageEvents.emit('change', language);
}

/** The next start speaks it too, whatever ends this one. */
export function chooseLanguage(language: Language): void {
  settings.set({ chosenLanguage: language });
  setLanguage(language);
}

/** A text that only the main process shows. */
export function menuText(key: keyof typeof menuTexts.en): string {
  return menuTexts[currentLanguage()][key];
}
