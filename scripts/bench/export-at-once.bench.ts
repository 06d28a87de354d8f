/*
 * Counts documents that go missing or arrive twice when many exports start close together. The
 * shared end-to-end helper runs the exports and returns a list of received texts for each
 * destination, which is compared here with the expected 3 × 10 × 200 = 6000.
 */
import { exportAtOnce } from '#e2e/export-at-once.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const documentCount = 200;
const rounds = 10;

/** Two members send all documents to a folder, a webhook and DATEV at the same moment, to ten of each kind. */
const scenario: Scenario = {
  runs: 1,
  async measure() {
    const options = { documentCount, destinationsOfAKind: rounds, latestStartMs: 1500 };
    const { arrivals, results } = await exportAtOnce(options);
    const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
    const all = sum(arrivals.map(({ length }) => length));
    // Repeats are looked for within each destination, since the same document is meant to reach
    // all of them. A destination with 201 texts, 200 of them different, adds one to those sent
    // twice.
    const different = sum(arrivals.map((texts) => new Set(texts).size));
    // The set shows each message once, however many documents failed with it.
    const problems = new Set(results.flatMap(({ error, results: each }) => [error, ...each.map((one) => one.error)]));
    console.log('Problems:', [...problems].filter(Boolean));
    return [
      { name: 'documents to send', unit: '', value: 3 * rounds * documentCount },
      { name: 'of them missing', unit: '', value: 3 * rounds * documentCount - different, limit: '0' },
      { name: 'of them sent twice', unit: '', value: all - different, limit: '0' },
    ];
  },
};
export default scenario;
