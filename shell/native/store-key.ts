import { createCipheriv, createDecipheriv, createHash, randomBytes } from 'node:crypto';

interface SealedText {
  /** Tells which key sealed it. */
  key: string;
  nonce: string;
  tag: string;
  text: string;
}

/** Seals texts with AES-256-GCM. */
export class StoreKey {
  private readonly secret: Buffer;
  private readonly id: string;

  constructor(secret: Buffer) {
    this.secret = secret;
    this.id = createHash('sha256').update(secret).digest('hex').slice(0, 16);
  }

  seal(text: string): string {
    const nonce = randomBytes(12);
    const cipher = createCipheriv('aes-256-gcm', this.secret, nonce);
    const sealed = Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]);
    return JSON.stringify({
      key: this.id,
      nonce: nonce.toString('base64'),
      tag: cipher.getAuthTag().toString('base64'),
      text: sealed.toString('base64'),
    } satisfies SealedText);
  }

  open(sealed: string): string {
    const { key, nonce, tag, text } = JSON.parse(sealed) as SealedText;
    if (key !== this.id) throw new Error('The file was sealed with a key that is gone');
    const decipher = createDecipheriv('aes-256-gcm', this.secret, Buffer.from(nonce, 'base64'));
    decipher.setAuthTag(Buffer.from(tag, 'base64'));
    return Buffer.concat([decipher.update(Buffer.from(text, 'base64')), decipher.final()]).toString();
  }
}
