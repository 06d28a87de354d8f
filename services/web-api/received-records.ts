import { appendFile, mkdir } from 'node:fs/promises';
import path from 'node:path';

/** Keeps what the program sends: one file for each kind, one line for each record. Nobody here needs the passwords. */
export function openReceivedRecords(folder: string) {
  return async (kind: string, record: unknown): Promise<void> => {
    await mkdir(folder, { recursive: true, mode: 0o700 });
    const line = JSON.stringify({ receivedAt: new Date(), ...(record as object) }, (key, value: unknown) =>
      key === 'password' ? undefined : value,
    );
    await appendFile(path.join(folder, `${kind}.jsonl`), `${line}\n`, { mode: 0o600 });
  };
}
export type KeepRecord = ReturnType<typeof openReceivedRecords>;
