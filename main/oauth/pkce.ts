import { createHash, randomBytes } from 'node:crypto';

/** What only the program that began a sign-in can know when it ends. */
export const randomHex = (): string => randomBytes(32).toString('hex');

/** The verifier stays here; the service gets its challenge, and later the verifier as proof. */
export function generatePKCECodes(): { verifier: string; challenge: string } {
  const verifier = randomHex();
  return { verifier, challenge: createHash('sha256').update(verifier).digest('base64url') };
}
