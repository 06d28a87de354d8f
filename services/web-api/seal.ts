import { createCipheriv, createDecipheriv, randomBytes, scrypt } from 'node:crypto';
import { promisify } from 'node:util';

const deriveKey = promisify<string, Buffer, number, Buffer>(scrypt);

/** Encrypts a text so that only the password opens it. */
export async function seal(text: string, password: string): Promise<string> {
  const salt = randomBytes(16);
  const nonce = randomBytes(12);
  const cipher = createCipheriv('aes-256-gcm', await deriveKey(password, salt, 32), nonce);
  const sealed = Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]);
  return Buffer.concat([salt, nonce, cipher.getAuthTag(), sealed]).toString('base64');
}

/** Undefined when the password is wrong. */
export async function unseal(sealed: string, password: string): Promise<string | undefined> {
  const data = Buffer.from(sealed, 'base64');
  const key = await deriveKey(password, data.subarray(0, 16), 32);
  const decipher = createDecipheriv('aes-256-gcm', key, data.subarray(16, 28));
  decipher.setAuthTag(data.subarray(28, 44));
  try {
    return Buffer.concat([decipher.update(data.subarray(44)), decipher.final()]).toString('utf8');
  } catch {
    return undefined; // the authentication tag does not fit
  }
}
