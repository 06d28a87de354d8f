import { simplify } from '#renderer/transactions/simplify-words.ts';

/** What companies of all kinds have in their names. */
const commonWords = new Set(
  'gmbh mbh ag kg kgaa ug ohg gbr se sa sas sarl srl sl bv nv ltd limited llc inc corp co plc pty ab as oy aps sro kft doo the und and de eu europe deutschland germany'.split(
    ' ',
  ),
);
const listNameWords = (name: string) =>
  simplify(name.toLowerCase())
    // "Müller" is "MUELLER" at many banks.
    .replaceAll(/(?<=[aou])e/g, '')
    .split(' ')
    .filter((word) => word && !commonWords.has(word));

/** "1&1" is in many names. */
const isWithin = (some: readonly string[], all: readonly string[]) =>
  some.some((word) => word.length > 1) && some.every((word) => all.includes(word));

/**
 * Whether two names are one beyond doubt: the same letters, or one with more words than the other. "Deutsche Bahn" is no
 * "Deutsche Bank".
 */
export function areNamesAlike(counterparty: string, vendor: string): boolean {
  const [words, others] = [listNameWords(counterparty), listNameWords(vendor)];
  return (words.length > 0 && words.join('') === others.join('')) || isWithin(words, others) || isWithin(others, words);
}
