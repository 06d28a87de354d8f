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

/** A page that takes them may still be loading. */
const patienceMs = 1500;

export function onOpenedFilesWait(callback: () => void): () => void {
  let timer: number | undefined;
  const look = () => {
    window.clearTimeout(timer);
    timer = window.setTimeout(async () => {
      if (callbacks.size === 0 && (await invoke('file-opened:count')) > 0) callback();
    }, patienceMs);
  };
  look();
  const endListening = listen('file-opened', look);
  return () => {
    window.clearTimeout(timer);
    endListening();
  };
}
