// Runs in a process of its own, so that the memory is the main process's alone.
import { ManagedRuntime } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { setServiceAddresses } from '#main/settings/service-addresses.ts';
import type { LargeOrganization } from '#scripts/bench/large-organization.ts';

export interface LoadFigures {
  keysMs: number;
  allMs: number;
  megabytes: number;
}

const megabytesInUse = () => process.memoryUsage().rss / 1_000_000;

process.once('message', async ({ syncServer, credentials, orgId }: LargeOrganization & { syncServer: string }) => {
  setServiceAddresses(Promise.resolve({ syncServer }));
  const runtime = ManagedRuntime.make(MainJazzClient.layer);
  await runtime.runPromise(MainJazzClient.use((jazz) => jazz.setCredentials(credentials)));
  // The account is loaded before the clock starts, so that signing in counts neither as time nor
  // as memory.
  await runtime.runPromise(MainJazzClient.use((jazz) => jazz.getAccount));

  const memoryBefore = megabytesInUse();
  const start = performance.now();
  // Asks for the record of invoices without its entries; the documents themselves follow in the
  // second call.
  await runtime.runPromise(MainJazzClient.use((jazz) => jazz.loadOrganization(orgId, { invoices: true })));
  const keysMs = performance.now() - start;
  const everything = { invoices: { $each: { $onError: 'catch' } } } as const;
  await runtime.runPromise(MainJazzClient.use((jazz) => jazz.loadOrganization(orgId, everything)));
  // Counts from the same start, so it includes `keysMs`: 200 ms for the keys and 800 ms for the
  // rest give 1000.
  const allMs = performance.now() - start;
  const figures: LoadFigures = { keysMs, allMs, megabytes: megabytesInUse() - memoryBefore };
  // Exits in the callback, as the figures might not have been sent yet if it ended right away.
  process.send?.(figures, () => process.exit());
});
