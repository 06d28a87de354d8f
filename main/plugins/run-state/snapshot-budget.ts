import { cutText } from '#main/logging/cut-text.ts';
import type { Variables } from '#main/plugin-format/run-state.ts';
import type { ShortenedValue } from '#main/plugin-format/shortened-value.ts';

/** In characters of JSON: what the large values of all steps of a run may take together. */
const budget = 1_000_000;
const previewLength = 300;

/**
 * Keeps the run state of a long run small enough to be sent and stored.
 *
 * Each step shows the variables it started with, and a list of 1,000 invoices in
 * one of them would come back 5,000 times. The first steps keep everything; once
 * the budget is spent, only the beginning of large values is kept.
 */
export class SnapshotBudget {
  private spent = 0;
  private readonly measured = new WeakMap<object, { readonly length: number; readonly preview: string }>();

  shorten(variables: Variables): Variables {
    return Object.fromEntries(Object.entries(variables).map(([name, value]) => [name, this.keep(value)]));
  }

  /** The value, or what stands for it. */
  keep(value: unknown): unknown {
    const { length, preview } = this.measure(value);
    if (length <= previewLength) return value;
    if (this.spent + length > budget) return { shortenedTo: preview } satisfies ShortenedValue;
    this.spent += length;
    return value;
  }

  private measure(value: unknown) {
    if (typeof value !== 'object' || value === null) return describe(String(value));
    const known = this.measured.get(value) ?? describe(JSON.stringify(value));
    this.measured.set(value, known);
    return known;
  }
}

const describe = (text: string) => ({ length: text.length, preview: `${cutText(text, previewLength)}…` });
