/** Stands in a run state for a value that is too large to be kept. */
export interface ShortenedValue {
  readonly shortenedTo: string;
}

export const isShortened = (value: unknown): value is ShortenedValue =>
  typeof value === 'object' && value !== null && 'shortenedTo' in value;
