import type { Variables } from '#main/plugins/shared/run-state.ts';

/** In characters of JSON: what the large values of all steps of a run may take together. */
const budget = 1_000_000;
const previewLength = 300;

/**
 * Keeps the run state of a long run small enough to be sent and stored.
 *
 * Each step shows the variables it started with, and a list of 1,000 invoices in
 * one of them would come back 5,000 times. The first steps keep everything; once
 * the budget is spent, large values are shown by their beginning.
 */
export class SnapshotBudget {
  private spent = 0;
  private readonly measured = new WeakMap<object, { readonly length: number; readonly preview: string }>();

  shorten(variables: Variables): Variables {
    return Object.fromEntries(
      Object.entries(variables).map(([name, value]) => {
        const { length, preview } = this.measure(value);
        if (length <= previewLength) return [name, value];
        if (this.spent + length > budget) return [name, preview];
        this.spent += length;
        return [name, value];
      }),
    );
  }

  private measure(value: unknown) {
    if (typeof value !== 'object' || value === null) return describe(String(value));
    const known = this.measured.get(value) ?? describe(JSON.stringify(value));
    this.measured.set(value, known);
    return known;
  }
}

const describe = (text: string) => ({ length: text.length, preview: `${text.slice(0, previewLength)}…` });
