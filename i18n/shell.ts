import type { TranslationDictionary } from '#i18n/locale.ts';

/** What a desktop draws by itself, and our shell has to draw in a page: menus, dialogs and failures of vendor sites. */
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
    'shell.offline': 'There is no connection to this site. Check your internet connection and try again.',
    'shell.siteNotFound': 'This site was not found. Check its address and your internet connection.',
    'shell.siteNotSafe':
      'This site could not prove that it is the right one, so it was not opened. Check the date of your computer, or ask the vendor.',
    'shell.siteSilent': 'This site does not answer. It may be down for a moment: try again later.',
    'shell.pageFailed': 'This page could not be opened. Try again in a moment.',
    'shell.siteSlow': 'This site is taking long to answer.',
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
    'shell.offline':
      'Es besteht keine Verbindung zu dieser Website. Prüfe deine Internetverbindung und versuche es erneut.',
    'shell.siteNotFound': 'Diese Website wurde nicht gefunden. Prüfe ihre Adresse und deine Internetverbindung.',
    'shell.siteNotSafe':
      'Diese Website konnte nicht beweisen, dass sie die richtige ist, und wurde deshalb nicht geöffnet. Prüfe das Datum deines Computers oder frage den Anbieter.',
    'shell.siteSilent': 'Diese Website antwortet nicht. Vielleicht ist sie gerade gestört: Versuche es später erneut.',
    'shell.pageFailed': 'Diese Seite konnte nicht geöffnet werden. Versuche es gleich noch einmal.',
    'shell.siteSlow': 'Diese Website braucht lange, um zu antworten.',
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
    'shell.offline': 'Il n’y a pas de connexion à ce site. Vérifiez votre connexion internet et réessayez.',
    'shell.siteNotFound': 'Ce site est introuvable. Vérifiez son adresse et votre connexion internet.',
    'shell.siteNotSafe':
      'Ce site n’a pas pu prouver qu’il est le bon et n’a donc pas été ouvert. Vérifiez la date de votre ordinateur ou demandez au fournisseur.',
    'shell.siteSilent': 'Ce site ne répond pas. Il est peut-être momentanément indisponible : réessayez plus tard.',
    'shell.pageFailed': 'Cette page n’a pas pu être ouverte. Réessayez dans un instant.',
    'shell.siteSlow': 'Ce site met du temps à répondre.',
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
    'shell.offline': 'No hay conexión con este sitio. Comprueba tu conexión a internet e inténtalo de nuevo.',
    'shell.siteNotFound': 'No se ha encontrado este sitio. Comprueba su dirección y tu conexión a internet.',
    'shell.siteNotSafe':
      'Este sitio no ha podido demostrar que es el correcto, así que no se ha abierto. Comprueba la fecha de tu ordenador o pregunta al proveedor.',
    'shell.siteSilent': 'Este sitio no responde. Puede que no esté disponible en este momento: inténtalo más tarde.',
    'shell.pageFailed': 'No se ha podido abrir esta página. Inténtalo de nuevo en un momento.',
    'shell.siteSlow': 'Este sitio tarda en responder.',
  },
} as const satisfies TranslationDictionary;
