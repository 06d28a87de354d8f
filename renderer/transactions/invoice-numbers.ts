import { escapeRegExp } from '#main/system/shared/escape-reg-exp.ts';
import { isDateText } from '#renderer/transactions/read-day.ts';

/** Neither within a longer number nor within a date: "2026-03" does not stand in "2026-03-05". */
const alone = (pattern: string) => String.raw`(?<![\p{L}\d]|\d[-./])(?:${pattern})(?![\p{L}\d]|[-./]\d)`;

const invoiceWord = String.raw`(?:#|\b(?:rechnungs?|invoice|inv|facture|fact|factura|fattura|factuur|faktura|fv|rech|re|rg|re?-?nr|bill)(?=[\s.:#\d-])[\s.:#-]*(?:(?:nr|no|num(?:ber|mer)?|n°)[\s.:#-]*)?)`;
/** Months and years stand there as well: "Rechnung 03/2026". */
const period = /^(?:20\d\d[-./](?:0?[1-9]|1[0-2])|(?:(?:0?[1-9]|1[0-2])[-./]?)?(?:20)?\d\d)$/;
const namedNumber = new RegExp(String.raw`${invoiceWord}([\p{L}\d][\p{L}\d/_-]*)`, 'giu');

const strip = (text: string) => text.toLowerCase().replaceAll(/[^\p{L}\d]/gu, '');

/** Whether a purpose names an invoice. A short number may be a day, a year, a postal code or a part of something else. */
export function namesInvoice(purpose: string, invoiceId: string): boolean {
  const id = invoiceId.replace(/^#/, '');
  if (id.length === 0 || !purpose.includes(id)) return false;
  const isClear = id.length > 3 && !/^\d{4,5}$/.test(id) && !period.test(id);
  return new RegExp((isClear ? '' : invoiceWord) + alone(escapeRegExp(id)), 'iu').test(purpose);
}

/** Whether it names another invoice: after a word for one, or with a number that is made like this one's. */
export function namesOtherInvoice(purpose: string, invoiceId: string): boolean {
  const id = invoiceId.replace(/^#/, '');
  if (!/\d/.test(id) || namesInvoice(purpose, invoiceId)) return false;
  const own = strip(id);
  const named = purpose.matchAll(namedNumber).map(([, number = '']) => number);
  const isOther = (number: string) =>
    /\d{2}/.test(number) &&
    !period.test(number) &&
    !isDateText(number) &&
    !own.includes(strip(number)) &&
    !strip(number).includes(own);
  if (named.some(isOther)) return true;
  // Numbers without letters look like many things: only those that begin alike.
  const form = /^\d+$/.test(id)
    ? String.raw`${id.slice(0, Math.ceil(id.length / 2))}\d{${Math.floor(id.length / 2)}}`
    : escapeRegExp(id).replaceAll(/\d+/g, String.raw`\d+`);
  return id.length > 3 && new RegExp(alone(form), 'iu').test(purpose);
}
