import type { TranslationDictionary } from '#i18n/locale.ts';

/** What a desktop draws by itself, and our shell has to draw in a page: menus and dialogs of vendor sites. */
export const shellMessages = {
  en: {
    'shell.cut': 'Cut',
    'shell.copy': 'Copy',
    'shell.paste': 'Paste',
    'shell.selectAll': 'Select all',
    'shell.copyLink': 'Copy link address',
    'shell.siteSays': '{site} says',
    'shell.acceptDialog': 'OK',
    'shell.pageCrashed': 'This page has stopped working.',
  },
  de: {
    'shell.cut': 'Ausschneiden',
    'shell.copy': 'Kopieren',
    'shell.paste': 'Einfügen',
    'shell.selectAll': 'Alles auswählen',
    'shell.copyLink': 'Linkadresse kopieren',
    'shell.siteSays': '{site} meldet',
    'shell.acceptDialog': 'OK',
    'shell.pageCrashed': 'Diese Seite funktioniert nicht mehr.',
  },
  fr: {
    'shell.cut': 'Couper',
    'shell.copy': 'Copier',
    'shell.paste': 'Coller',
    'shell.selectAll': 'Tout sélectionner',
    'shell.copyLink': 'Copier l’adresse du lien',
    'shell.siteSays': '{site} indique',
    'shell.acceptDialog': 'OK',
    'shell.pageCrashed': 'Cette page a cessé de fonctionner.',
  },
  es: {
    'shell.cut': 'Cortar',
    'shell.copy': 'Copiar',
    'shell.paste': 'Pegar',
    'shell.selectAll': 'Seleccionar todo',
    'shell.copyLink': 'Copiar la dirección del enlace',
    'shell.siteSays': '{site} dice',
    'shell.acceptDialog': 'Aceptar',
    'shell.pageCrashed': 'Esta página ha dejado de funcionar.',
  },
} as const satisfies TranslationDictionary;
