import { randomBytes } from 'node:crypto';
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { runCommand, runPowerShell } from '#shell/native/run-command.ts';
import { StoreKey } from '#shell/native/store-key.ts';

/** A place of the operating system that keeps a short secret for this user. */
interface KeyStore {
  /** Undefined when it holds none; fails when the store is locked or missing. */
  find(): Promise<string | undefined>;
  /** False when the system has no such store. */
  keep(secret: string): Promise<boolean>;
}

/** Stands in the key file when the key itself lies in the system's key store. */
const inKeyStore = 'system';

/** The key of all sealed files of a folder: from the system's key store, else from a file that only the user may read. */
export async function loadSystemKey(name: string, folder: string): Promise<StoreKey> {
  const file = path.join(folder, 'store.key');
  const kept = await readFile(file, 'utf8').catch((error: NodeJS.ErrnoException) => {
    if (error.code === 'ENOENT') return undefined;
    throw error;
  });
  if (kept && kept !== inKeyStore) {
    try {
      const key = new StoreKey(decodeKey(kept));
      console.log(keyInFile(file));
      return key;
    } catch (error) {
      console.warn(`${file} is damaged`, error);
    }
  }
  const store = keyStoreOf(name, folder);
  // It may also hold the key whose file is damaged or gone.
  const known = await store.find().catch((error: unknown) => {
    // It is locked: a new key now would shut the user out of everything stored.
    if (kept === inKeyStore) throw error;
    return undefined;
  });
  const secret = known ? decodeKey(known) : randomBytes(32);
  if (known && kept === inKeyStore) return new StoreKey(secret);

  const text = secret.toString('base64');
  await mkdir(folder, { recursive: true, mode: 0o700 });
  const isKept = await store.keep(text);
  await writeFile(file, isKept ? inKeyStore : text, { mode: 0o600, flush: true });
  if (!isKept) console.log(keyInFile(file));
  return new StoreKey(secret);
}

const keyInFile = (file: string) =>
  `Without a key store of the system, the key of the stored credentials lies in a file that only you can read: ${file}`;

function decodeKey(text: string): Buffer {
  const key = Buffer.from(text.trim(), 'base64');
  if (key.length !== 32) throw new Error('The key of the stored credentials is damaged');
  return key;
}

function keyStoreOf(name: string, folder: string): KeyStore {
  if (process.platform === 'darwin') return keychain(name, folder);
  if (process.platform === 'win32') return dataProtection(folder);
  return secretService(name, folder);
}

function secretService(name: string, folder: string): KeyStore {
  const attributes = ['application', name, 'folder', path.resolve(folder)];
  return {
    async find() {
      const { exitCode, output, errors } = await runCommand('secret-tool', ['lookup', ...attributes]);
      if (exitCode === 0) return output;
      // "Not found" is the one silent failure.
      if (exitCode !== undefined && !errors) return undefined;
      throw new Error(`The system's key store does not open: ${errors.trim()}`);
    },
    async keep(secret) {
      const { exitCode } = await runCommand('secret-tool', ['store', `--label=${name}`, ...attributes], secret);
      return exitCode === 0;
    },
  };
}

function keychain(name: string, folder: string): KeyStore {
  const item = `-a ${JSON.stringify(path.resolve(folder))} -s ${JSON.stringify(name)}`;
  const notFound = /could not be found/;
  return {
    async find() {
      const { output, errors } = await runCommand('security', ['-i'], `find-generic-password ${item} -w\n`);
      if (output.trim()) return output;
      if (notFound.test(errors)) return undefined;
      throw new Error(`The keychain is locked: ${errors.trim()}`);
    },
    async keep(secret) {
      // Commands on standard input: parameters could be read by other users.
      const { errors } = await runCommand('security', ['-i'], `add-generic-password ${item} -w ${secret}\n`);
      return errors.trim() === '';
    },
  };
}

function convertProtected(method: 'Protect' | 'Unprotect', base64: string) {
  return runPowerShell(
    `Add-Type -AssemblyName System.Security; [Convert]::ToBase64String([Security.Cryptography.ProtectedData]::${method}([Convert]::FromBase64String(($input | Out-String).Trim()), $null, 'CurrentUser'))`,
    base64,
  );
}

/** Windows seals the key for this user; the sealed text lies in a file of ours. */
function dataProtection(folder: string): KeyStore {
  const file = path.join(folder, 'store.key.sealed');
  return {
    async find() {
      const sealed = await readFile(file, 'utf8').catch(() => undefined);
      if (sealed === undefined) return undefined;
      const { exitCode, output, errors } = await convertProtected('Unprotect', sealed);
      if (exitCode !== 0) throw new Error(`Windows did not open the key of the stored credentials: ${errors.trim()}`);
      return output;
    },
    async keep(secret) {
      const { exitCode, output } = await convertProtected('Protect', secret);
      if (exitCode !== 0) return false;
      await writeFile(file, output.trim());
      return true;
    },
  };
}
