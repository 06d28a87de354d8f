import { currentTranslator } from '#main/settings/translator.ts';
import type { Store } from '#shell/native/store.ts';
import type { Shell } from '#shell/shell.ts';

const name = 'sign-in';

/** One for all callers: each would else put a damaged file aside. */
let opening: Promise<Store<{ record: string }>> | undefined;

async function open(shell: Shell) {
  try {
    opening ??= shell.openStore(name, { encrypted: true });
    return await opening;
  } catch (cause) {
    // The user may unlock the key store.
    opening = undefined;
    const t = currentTranslator();
    // The page shows it as it is.
    throw new Error(`${t('integrations.credentialsLocked')}. ${t('integrations.credentialsLockedHint')}`, { cause });
  }
}

/**
 * The account's sign-in, in the sync framework's own form. It opens all that the account may see, so it lies with the
 * other secrets and reaches nobody but the main window's page. Fails while the system's key store is locked.
 */
export const readSignInRecord = async (shell: Shell): Promise<string | null> =>
  shell.hasSealedStore(name) ? ((await open(shell)).get('record') ?? null) : null;

/** Whatever ends the program after this, the next start is signed in. */
export const keepSignInRecord = async (shell: Shell, record: string): Promise<void> =>
  (await open(shell)).set('record', record);

/** Whatever ends the program after this, the next start is signed out. Needs neither a key nor room on the disk. */
export function forgetSignInRecord(shell: Shell): void {
  opening = undefined;
  shell.removeStore(name);
}
