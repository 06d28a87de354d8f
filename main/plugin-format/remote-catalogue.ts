import { z } from 'zod';
import { type PluginDefinition, readPluginDefinition } from '#main/plugin-format/plugin-definition.ts';

/** What the maker answers instead of the list itself: only programs with the catalogue's key can read it. */
export const encryptedCatalogueFormat = z.object({
  encrypted: z.string(),
  iv: z.string(),
  authTag: z.string(),
  /** Which key opens it, of one that was kept. */
  kid: z.string().optional(),
});
export type EncryptedCatalogue = z.infer<typeof encryptedCatalogueFormat>;

export type RemotePluginEntry = PluginDefinition & {
  /** Where the definition is published. */
  readonly url: string;
  readonly lastUpdated: Date;
  readonly hash?: string | undefined;
};

/** Tells the maker which key the answer is to be encrypted with. */
export const getPluginKeyId = (key: string): string => key.slice(0, 8);

export const catalogueQuery = (key: string): string => `/plugins.json?v=2&c=1&kid=${getPluginKeyId(key)}`;

/** Reads the maker's answer, encrypted or not. Of one under another key nothing: the next comes with the right one. */
export async function openCatalogue(answer: unknown, key: string | undefined): Promise<RemotePluginEntry[]> {
  const { data: sealed } = encryptedCatalogueFormat.safeParse(answer);
  if (!sealed) return readCatalogue(answer);
  if (!key || (sealed.kid !== undefined && sealed.kid !== getPluginKeyId(key))) return [];
  return readCatalogue(await decryptCatalogue(sealed, key));
}

/** AES-256-GCM. The key is in hexadecimal, all else in base64. */
export async function decryptCatalogue({ encrypted, iv, authTag }: EncryptedCatalogue, key: string): Promise<unknown> {
  const tag = decodeBase64(authTag);
  // A shorter one would be far easier to forge.
  if (tag.length !== 16) throw new Error(`The catalogue's authentication tag has ${tag.length} bytes instead of 16`);
  const text = decodeBase64(encrypted);
  const sealed = new Uint8Array(text.length + tag.length);
  sealed.set(text);
  sealed.set(tag, text.length);
  const aesKey = await crypto.subtle.importKey('raw', decodeHex(key), 'AES-GCM', false, ['decrypt']);
  const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: decodeBase64(iv) }, aesKey, sealed);
  return JSON.parse(new TextDecoder().decode(plain));
}

function decodeBase64(base64: string): Uint8Array<ArrayBuffer> {
  const text = atob(base64);
  const bytes = new Uint8Array(text.length);
  for (let index = 0; index < text.length; index++) bytes[index] = text.charCodeAt(index);
  return bytes;
}

function decodeHex(hex: string): Uint8Array<ArrayBuffer> {
  if (!/^[\da-f]{64}$/i.test(hex)) throw new Error('The key of the plugin catalogue must have 64 hexadecimal digits');
  return Uint8Array.from(hex.match(/../g) ?? [], (digits) => Number.parseInt(digits, 16));
}

const entryFormat = z.object({
  plugin: z.unknown(),
  url: z.string(),
  lastUpdated: z.number(),
  hash: z.string().optional(),
});

/** Reads a decrypted catalogue. Pauses between its plugins, so that thousands of them hold nobody up. */
export async function readCatalogue(value: unknown): Promise<RemotePluginEntry[]> {
  if (!Array.isArray(value)) throw new Error('The plugin catalogue is not a list');
  const entries: RemotePluginEntry[] = [];
  let pauseAt = performance.now() + 8;
  for (const element of value as unknown[]) {
    const entry = readEntry(element);
    if (entry) entries.push(entry);
    else console.warn('The plugin catalogue has an entry without a name or an address');
    if (performance.now() < pauseAt) continue;
    await letOthersWork();
    pauseAt = performance.now() + 8;
  }
  return entries;
}

/** Unlike a timer, a message is not held back while the window is in the background. */
const letOthersWork = () =>
  new Promise<void>((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.addEventListener('message', () => {
      port1.close();
      resolve();
    });
    port1.start();
    port2.postMessage(null);
  });

function readEntry(element: unknown): RemotePluginEntry | undefined {
  const { data } = entryFormat.safeParse(element);
  const definition = readPluginDefinition(data?.plugin);
  return (
    data && definition && { ...definition, url: data.url, lastUpdated: new Date(data.lastUpdated), hash: data.hash }
  );
}
