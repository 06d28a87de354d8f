/*
 * Checks the catalogue's way from encryption in the service to decryption and reading in the
 * program. One encrypted answer serves the whole first group, and each case spreads its changes
 * over a copy of it.
 */
import { describe, expect, it } from 'vitest';
import { decryptCatalogue, readCatalogue } from '#main/plugin-format/remote-catalogue.ts';
import { encryptCatalogue } from '#services/web-api/plugin-catalogue.ts';

/**
 * 8 digits repeated 8 times make 64, the 32 bytes that AES-256 needs.
 */
const key = 'c0ffee12'.repeat(8);
const plugin = { id: 'nordwind', name: 'Nordwind', checkAuth: [], startAuth: [], getDocuments: [] };
const published = { plugin, url: 'https://example.com/nordwind.json', lastUpdated: 0 };

describe('decryptCatalogue', () => {
  const answer = encryptCatalogue([published], key);
  // The 16-byte tag cut to its first 12 bytes.
  const shortTag = Buffer.from(answer.authTag, 'base64').subarray(0, 12).toString('base64');

  it('opens what was encrypted with the same key', async () => {
    expect(await decryptCatalogue(answer, key)).toEqual([published]);
  });

  // Cuts fall on multiples of four characters, so the texts stay whole base64: the 40 characters
  // kept are 30 bytes. Cases without a message of their own expect the general decryption error.
  it.each([
    { name: 'another key', changed: {}, otherKey: 'decaf000'.repeat(8) },
    { name: 'a key that is none', changed: {}, otherKey: 'secret', message: /64 hexadecimal digits/ },
    { name: 'a changed text', changed: { encrypted: `AAAA${answer.encrypted.slice(4)}` } },
    { name: 'half an answer', changed: { encrypted: answer.encrypted.slice(0, 40) } },
    { name: 'a short tag', changed: { authTag: shortTag }, message: /12 bytes instead of 16/ },
  ])('refuses $name', async ({ changed, otherKey = key, message = /operation/ }) => {
    await expect(decryptCatalogue({ ...answer, ...changed }, otherKey)).rejects.toThrow(message);
  });
});

// A plugin without getDocuments stays in the list with an error that names the field; the entry
// with only an id and the bare text vanish.
it('keeps plugins with a fault apart, and leaves out what is none', async () => {
  const { getDocuments: _, ...faulty } = plugin;
  const list = [published, { ...published, plugin: faulty }, { ...published, plugin: { id: 'nameless' } }, 'text'];
  const plugins = await readCatalogue(list);
  expect(plugins.map(({ plugin: { id }, error }) => [id, error])).toEqual([
    ['nordwind', undefined],
    ['nordwind', expect.stringContaining('"getDocuments"')],
  ]);
  await expect(readCatalogue({ message: 'Out of order' })).rejects.toThrow('not a list');
});
