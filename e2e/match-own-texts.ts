import { translations } from '#i18n/translations.ts';

/** The source of an expression that matches what the program itself says in a language, whatever the numbers in it. */
export function matchOwnTexts(locale: keyof typeof translations): string {
  const texts = Object.values(translations[locale]).flatMap((text) => {
    const pattern = text
      .replaceAll(/[$()*+.?[\\\]^|]/g, String.raw`\$&`)
      .replaceAll('{count}', String.raw`[\d.,]+`)
      .replaceAll(/\{count, plural, one \{(.*?)\} other \{(.*?)\}\}/g, '(?:$1|$2)');
    // Names stand in the others.
    return pattern.includes('{') ? [] : [pattern];
  });
  return `^(?:${texts.join('|')})$`;
}
