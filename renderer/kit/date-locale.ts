import { de } from 'react-day-picker/locale/de';
import { enUS } from 'react-day-picker/locale/en-US';
import { es } from 'react-day-picker/locale/es';
import { fr } from 'react-day-picker/locale/fr';
import type { AppLocale } from '#i18n/locale.ts';

/** Month names, distances in words and the labels of the calendar. */
export const dateLocales = { en: enUS, de, fr, es } satisfies Record<AppLocale, unknown>;
