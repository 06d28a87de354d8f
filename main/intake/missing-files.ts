import path from 'node:path';
import { Effect } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import type { Document } from '#main/data/shared/document.ts';
import { userDataFolder } from '#main/settings/user-data.ts';
import { openStore } from '#shell/native/store.ts';

interface ListedDocument {
  /** Of its record. */
  readonly id: string;
  /** Absent when it cannot be loaded. */
  readonly document?: Document | undefined;
}

/** Ids with spaces between them. The server would have to read all files for every run. */
const openWholeFiles = () => openStore<{ files: string }>(path.join(userDataFolder, 'whole-files.json'));

/**
 * Those documents of which others have the entry alone, or no file: the device that was sending it never came back.
 * Without a connection nothing is known to be missing.
 */
export const findDocumentsWithoutFile = Effect.fn('findDocumentsWithoutFile')(function* <Listed extends ListedDocument>(
  documents: readonly Listed[],
) {
  const store = yield* Effect.promise(openWholeFiles);
  const whole = new Set(store.get('files')?.split(' '));
  const needed = documents.map((listed) => ({
    listed,
    id: listed.document ? referencedId(listed.document, 'pdf') : listed.id,
  }));
  const asked = needed.flatMap(({ id }) => (id === undefined || whole.has(id) ? [] : [id]));
  const answers = yield* MainJazzClient.use((jazz) => jazz.findMissingRecords(asked));
  const found = asked.filter((id) => answers.get(id) === false);
  if (found.length > 0) {
    yield* Effect.try(() => store.set('files', [...whole, ...found].join(' '))).pipe(
      Effect.catch((error) => Effect.logWarning('Which files are whole is asked once more next time', error)),
    );
  }
  return needed.flatMap(({ listed, id }) => (id === undefined || answers.get(id) ? [listed] : []));
});
