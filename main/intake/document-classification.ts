import { invoiceKeywords, receiptKeywords, refundKeywords } from '#main/intake/document-keywords.ts';

export interface DocumentClassification {
  isInvoice: boolean;
  isReceipt: boolean;
  isRefund: boolean;
  /** As written in the document, with its symbol or currency code. */
  amount: string | null;
  textContent: string;
  /** The PDF file. */
  content: Uint8Array;
}

const letterForms: Record<string, string> = { ß: 'ss', æ: 'ae', œ: 'oe', ø: 'o', þ: 'th', ł: 'l', đ: 'd', ı: 'i' };

const normalizeKeywordText = (text: string) =>
  text
    .toLocaleLowerCase()
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[ßæœøþłđı]/g, (letter) => letterForms[letter] ?? letter)
    .replace(/\s+/g, ' ')
    .trim();

const keywords = (byLanguage: Record<string, string[]>) => [
  ...new Set(Object.values(byLanguage).flat().map(normalizeKeywordText)),
];

const invoiceWords = keywords(invoiceKeywords);
const receiptWords = keywords(receiptKeywords);
const refundWords = keywords(refundKeywords);

/** `text` must be normalised; a keyword counts inside longer words too. */
const containsAny = (text: string, words: string[]) => words.some((word) => text.includes(word));

export const hasInvoiceKeyword = (text: string) => containsAny(normalizeKeywordText(text), invoiceWords);

export function classifyDocumentText(text: string, content: Uint8Array): DocumentClassification {
  const normalized = normalizeKeywordText(text);
  const isRefund = containsAny(normalized, refundWords);
  return {
    // Refunds name the invoice that they correct.
    isInvoice: !isRefund && containsAny(normalized, invoiceWords),
    isReceipt: !isRefund && containsAny(normalized, receiptWords),
    isRefund,
    amount: guessAmount(text),
    textContent: text,
    content,
  };
}

/** Without a limit, a text full of such groups would hold up the program for seconds. */
const thousands = String.raw`\d{1,3}(?:[.,'’]\d{3}){1,5}`;
const number = String.raw`(?:${thousands}[.,]\d{2}|\d+(?:[.,]\d+)?)`;
const amountWithCurrency = new RegExp(
  [
    String.raw`(?:[$€£]|\b(?:USD|EUR|GBP|CHF))\s?${number}\b`,
    // A sign right before a digit belongs to the amount after it: "3 €4.50".
    String.raw`\b${number}\s*(?:[$€£](?!\d)|(?:USD|EUR|GBP|CHF|dollars|euros)\b)`,
  ].join('|'),
  'gi',
);
const amountWithCents = new RegExp(String.raw`\b(?:${thousands}|\d+)[.,]\d{2}\b`, 'g');
const thousandsSeparator = /[.,'’](?=\d{3}[.,'’])/g;

/** The last amount of the text: totals stand below what they add up. */
export function guessAmount(text: string): string | null {
  const amount = text.match(amountWithCurrency)?.at(-1) ?? text.match(amountWithCents)?.at(-1);
  return amount?.replaceAll(thousandsSeparator, '').replace(',', '.') ?? null;
}

const vatNumber = new RegExp(
  String.raw`\b(?:${[
    String.raw`EU\d{9}`,
    String.raw`ATU\d{8}`,
    String.raw`BE0\d{9}`,
    String.raw`BG\d{9,10}`,
    String.raw`CY\d{8}L`,
    String.raw`CZ\d{8,10}`,
    String.raw`DE\d{9}`,
    String.raw`DK\d{8}`,
    String.raw`EE\d{9}`,
    String.raw`(?:EL|GR)\d{9}`,
    String.raw`ES[\dA-Z]\d{7}[\dA-Z]`,
    String.raw`FI\d{8}`,
    String.raw`FR[\dA-Z]{2}\d{9}`,
    String.raw`GB(?:\d{9}(?:\d{3})?|[A-Z]{2}\d{3})`,
    String.raw`HU\d{8}`,
    String.raw`IE\dS\d{5}L`,
    String.raw`IT\d{11}`,
    String.raw`LT(?:\d{9}|\d{12})`,
    String.raw`LU\d{8}`,
    String.raw`LV\d{11}`,
    String.raw`MT\d{8}`,
    String.raw`NL\d{9}B\d{2}`,
    String.raw`PL\d{10}`,
    String.raw`PT\d{9}`,
    String.raw`RO\d{2,10}`,
    String.raw`SE\d{12}`,
    String.raw`SI\d{8}`,
    String.raw`SK\d{10}`,
  ].join('|')})\b`,
  'gi',
);

/** EU VAT numbers in the order of the text, repeats included. */
export const findVatNumbers = (text: string): string[] => text.match(vatNumber) ?? [];
