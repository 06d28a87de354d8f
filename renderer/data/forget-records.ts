const noteKey = 'forget-records';

/** Loads the page anew, with nothing left in its storage. A database that is open could not be deleted. */
export function reloadWithoutRecords(): void {
  localStorage.clear();
  sessionStorage.clear();
  localStorage.setItem(noteKey, 'true');
  location.reload();
}

export const areRecordsUnwanted = (): boolean => localStorage.getItem(noteKey) !== null;

async function forgetRecords(): Promise<void> {
  if (!areRecordsUnwanted()) return;
  const deletions = (await indexedDB.databases()).map(async ({ name = '' }) => {
    const request = indexedDB.deleteDatabase(name);
    await new Promise<void>((resolve, reject) => {
      request.addEventListener('success', () => resolve());
      request.addEventListener('error', () => reject(request.error ?? new Error(`${name} is still there`)));
    });
  });
  await Promise.all(deletions);
  localStorage.removeItem(noteKey);
}

/** Ends before any record may be opened; at most starts there is nothing to do. */
export const recordsForgotten = forgetRecords().catch((error: unknown) =>
  console.error('Records of a deleted account are still on this device', error),
);
