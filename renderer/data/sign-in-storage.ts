import { type KvStore, KvStoreContext } from 'jazz-tools';
import { lastEditsRestored } from '#renderer/data/last-edits.ts';
import { toast } from '#renderer/kit/toast.ts';

/** The sync framework's name for the sign-in. */
const recordKey = 'jazz-logged-in-secret';

/** Before anybody signs in, the framework works with an account of its own, which opens nothing. */
const namelessKey = 'nameless-account';
const isNameless = (record: string) => (JSON.parse(record) as { provider?: string }).provider === 'anonymous';

async function forget(): Promise<void> {
  localStorage.removeItem(namelessKey);
  await window.api.forgetSignIn();
}

async function keep(record: string): Promise<void> {
  try {
    await window.api.keepSignIn(record);
  } catch (error) {
    // The account and its passphrase are right: whoever signs in has to know what else is wrong.
    toast.error((error as Error).message);
    throw error;
  }
}

/** The main process keeps the sign-in: the browser would write it seconds late, in the clear, and never quite remove it. */
const storage: KvStore = {
  get: async (key) =>
    key === recordKey ? ((await window.api.readSignIn()) ?? localStorage.getItem(namelessKey)) : null,
  async set(_key, record) {
    if (isNameless(record)) localStorage.setItem(namelessKey, record);
    else await keep(record);
  },
  delete: forget,
  clearAll: forget,
};
// The first one counts, and the framework's provider brings another.
KvStoreContext.getInstance().initialize(storage);

/**
 * A session takes changes of one writer only. A copy of this folder, or one that was restored from a backup, would write
 * on in the same one, and nobody would get its changes. So each page begins its own.
 */
function forgetSessions(): void {
  for (const key of Object.keys(localStorage)) {
    if (/^co_z\w+_\d+$|^jazz_session_dirty_/.test(key)) localStorage.removeItem(key);
  }
}

/** Earlier versions kept the sign-in in the browser. Its text leaves the disk only with the whole storage. */
async function moveEarlierSignIn(): Promise<void> {
  await lastEditsRestored;
  const { [recordKey]: record, ...entries } = Object.fromEntries(Object.entries<string>(localStorage));
  if (record !== undefined) {
    if (!isNameless(record) && (await window.api.readSignIn()) === null) await window.api.keepSignIn(record);
    // Ends this page.
    await window.api.renewPageStorage(entries);
  }
  const earlierEntries = Object.entries(await window.api.takePageStorage());
  if (earlierEntries.length === 0) {
    // The framework would not tell that it fails.
    await window.api.readSignIn();
    return;
  }
  for (const [key, value] of earlierEntries) localStorage.setItem(key, value);
  // Some have been read by now.
  location.reload();
  await new Promise(() => undefined);
}

forgetSessions();

/** Fails while the main process cannot open it. */
export const signInReady = moveEarlierSignIn();
signInReady.catch(() => undefined);

/**
 * Has the framework sign in while people still see the pages for signed-out ones: for these it takes a nameless account.
 * They change when its `AuthSecretStorage.set` ends, and what they tell then is on the disk.
 */
export const unseen = <Credentials extends object>(credentials: Credentials) => ({
  ...credentials,
  provider: 'anonymous' as const,
});
