/** The beginning of a text, as a copy: a mere part of it would keep the whole text in memory. */
export const cutText = (text: string, length: number): string =>
  text.length > length ? Buffer.from(text.slice(0, length)).toString() : text;
