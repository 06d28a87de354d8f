import { createTranslator, type Translate } from '#i18n/translations.ts';
import { currentLanguage } from '#main/settings/language.ts';

/** For texts that the pages have as well, in the language that the user has chosen by now. */
export const currentTranslator = (): Translate => createTranslator(currentLanguage());
