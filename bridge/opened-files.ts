import { invoke, listen } from '#bridge/shell-connection.ts';

const callbacks = new Set<(path: string) => void>();
const taken: string[] = [];

/** The main process keeps opened documents until a page that listens takes them. */
async function deliver(): Promise<void> {
  if (callbacks.size === 0) return;
  const files = await invoke('file-opened:take');
  // Others may have come while this waited.
  taken.push(...files);
  // Whoever listened may be gone by now; the next listener gets them then.
  if (callbacks.size === 0) return;
  for (const file of taken.splice(0)) for (const callback of callbacks) callback(file);
}

listen('file-opened', () => void deliver());

export function onFileOpened(callback: (path: string) => void): () => void {
  callbacks.add(callback);
  void deliver();
  return () => void callbacks.delete(callback);
}
