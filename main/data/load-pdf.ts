import { Effect, Schedule } from 'effect';
import { co } from 'jazz-tools';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { findMemoryParts } from '#main/data/shared/framework-parts.ts';

const FileStream = co.fileStream();

/** A file that has been completely uploaded. */
async function loadFile(id: string, account: MainProcessAccount): Promise<Uint8Array | undefined> {
  const { localNode } = account.$jazz;
  const rawId = id as `co_z${string}`;
  const wasThere = localNode.hasCoValue(rawId);
  const blob = await FileStream.loadAsBlob(id, { loadAs: account });
  const bytes = blob && new Uint8Array(await blob.arrayBuffer());
  // Thousands would fill the memory. One that was there before may still be on its way to the server.
  if (!wasThere && localNode.getCoValue(rawId).listeners.size === 0) {
    findMemoryParts(localNode)?.internalDeleteCoValue(rawId);
  }
  return bytes;
}

/** Without a connection only what is on this device can come, and thousands may be missing. */
const offlinePatienceMs = 1000;

/** Waits a little for a file that is still on its way; gives none when it does not come. */
export const loadPdf = Effect.fn('loadPdf')(function* (id: string, account: MainProcessAccount) {
  const isConnected = yield* MainJazzClient.use((jazz) => jazz.isConnected);
  const load = Effect.tryPromise({
    try: async () => {
      const bytes = await loadFile(id, account);
      if (!bytes) throw new Error('PDF not loaded yet');
      return bytes;
    },
    catch: (error) => error,
  });
  return yield* load.pipe(
    Effect.retry({ times: 5, schedule: Schedule.spaced('500 millis') }),
    Effect.timeout(isConnected ? '5 seconds' : offlinePatienceMs),
    Effect.tapError((error) => Effect.logWarning('A PDF could not be loaded', id, error)),
    Effect.orElseSucceed(() => undefined),
  );
});
