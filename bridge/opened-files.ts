import { invoke, listen } from '#bridge/shell-connection.ts';

const callbacks = new Set<(path: string) => void>();
let taken: string[] = [];

/** The main process keeps opened documents until a page that listens takes them. */
async function deliver(): Promise<void> {
  if (callbacks.size === 0) return;
  taken.push(...(await invoke('file-opened:take')));
  // Whoever listened may be gone by now; the next listener gets them then.
  if (callbacks.size === 0) return;
  const files = taken;
  taken = [];
  for (const file of files) for (const callback of callbacks) callback(file);
}

listen('file-opened', () => void deliver());

export function onFileOpened(callback: (path: string) => void): () => void {
  callbacks.add(callback);
  void deliver();
  return () => void callbacks.delete(callback);
}
