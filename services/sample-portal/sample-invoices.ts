export const contracts = {
  'web-space': { label: 'Web space', cents: 1290 },
  domains: { label: 'Domains', cents: 475 },
} as const;
type Contract = keyof typeof contracts;

interface SampleInvoice {
  readonly number: string;
  readonly contract: Contract;
  /** Such as "2026-12-01". */
  readonly date: string;
  readonly total: string;
}

/** One for each contract and month of the last year, the newest first: there is always something to collect. */
export function listSampleInvoices(today = new Date()): SampleInvoice[] {
  return Array.from({ length: 12 }, (_, monthsAgo) => {
    const month = new Date(Date.UTC(today.getFullYear(), today.getMonth() - monthsAgo, 1));
    const date = month.toISOString().slice(0, 10);
    return (['web-space', 'domains'] as const).map((contract) => ({
      number: `${contract === 'domains' ? 'D' : 'W'}-${date.slice(0, 7)}`,
      contract,
      date,
      total: `${(contracts[contract].cents / 100).toFixed(2)} EUR`,
    }));
  }).flat();
}
