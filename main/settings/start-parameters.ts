/** Web pages reach the program by addresses that begin with it. */
export const scheme = 'quillkite';

const isLink = (parameter: string) => parameter.toLowerCase().startsWith(`${scheme}:`);

/**
 * What a start was given by the person. A link ends it: any web page can open one, and where a system splits it at a blank
 * or a quotation mark, the rest of it arrives as further parameters.
 */
export function readStartParameters(argv: readonly string[]): readonly string[] {
  const link = argv.findIndex(isLink);
  return link === -1 ? argv : argv.slice(0, link + 1);
}
