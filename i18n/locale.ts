/** The locales of the interface, each with its name in its own language. */
export const LANGUAGE_NAMES = { en: 'English', de: 'Deutsch', fr: 'Français', es: 'Español' } as const;

export type AppLocale = keyof typeof LANGUAGE_NAMES;

/** The texts of one key namespace. */
export type TranslationDictionary = Readonly<Record<AppLocale, Readonly<Record<string, string>>>>;

/** Takes a stored value or a language tag such as "de-AT"; languages that we do not speak become English. */
export function normalizeLocale(tag: string): AppLocale {
  const language = tag.toLowerCase().split(/[-_]/, 1)[0] ?? '';
  return Object.hasOwn(LANGUAGE_NAMES, language) ? (language as AppLocale) : 'en';
}
