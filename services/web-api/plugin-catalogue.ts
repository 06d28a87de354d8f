import { createCipheriv, createHash, randomBytes } from 'node:crypto';
import { SharedSecrets, type MainProcessAccount } from '#main/data/shared/account.ts';
import type { EncryptedCatalogue } from '#main/plugin-format/remote-catalogue.ts';
import { createSamplePlugin } from '#services/sample-portal/sample-plugin.ts';

/** A plugin counts as new for a day; the sample isn't. */
const publishedAt = Date.UTC(2026, 8, 1);

/** Answers with the published plugins, readable only with the key that the maker shares with its accounts. */
export function createCatalogueAnswer(sharedSecretsId: string, maker: MainProcessAccount) {
  let answer: EncryptedCatalogue | undefined;
  return async ({ url }: Request): Promise<Response> => {
    if (!answer) {
      const secrets = await SharedSecrets.load(sharedSecretsId, { loadAs: maker });
      if (!secrets.$isLoaded) throw new Error('The key of the plugin catalogue cannot be loaded');
      const { origin } = new URL(url);
      const plugin = createSamplePlugin(origin);
      // A repair made on a device ends with the version that it was made for.
      const hash = createHash('sha256').update(JSON.stringify(plugin)).digest('hex');
      const list = [{ plugin, url: `${origin}/plugins/${plugin.id}.json`, lastUpdated: publishedAt, hash }];
      // Encrypted once: programs take an answer that they know for no news.
      answer = encryptCatalogue(list, secrets.latestBuildHash);
    }
    return Response.json(answer);
  };
}

export function encryptCatalogue(list: readonly unknown[], key: string): EncryptedCatalogue {
  const iv = randomBytes(12);
  const cipher = createCipheriv('aes-256-gcm', Buffer.from(key, 'hex'), iv);
  const encrypted = Buffer.concat([cipher.update(JSON.stringify(list), 'utf8'), cipher.final()]);
  return {
    encrypted: encrypted.toString('base64'),
    iv: iv.toString('base64'),
    authTag: cipher.getAuthTag().toString('base64'),
  };
}
