import { TOTP } from 'otpauth';

/** Users paste a secret as the vendor shows it: in groups of letters, or as the address behind its QR code. */
function parseOtpSecret(text: string): string {
  if (text.startsWith('otpauth://')) {
    const secret = new URL(text).searchParams.get('secret');
    if (secret) return secret;
  }
  return text.replaceAll(/\s/g, '');
}

/** The six digits that count at that time. Fails if the text is no secret. */
export const generateOneTimePassword = (secretText: string, timestamp = Date.now()): string =>
  new TOTP({ secret: parseOtpSecret(secretText) }).generate({ timestamp });

/** Whether one-time passwords can be made of it. */
export function isValidOtpSecret(text: string): boolean {
  try {
    return parseOtpSecret(text) !== '' && generateOneTimePassword(text) !== '';
  } catch {
    return false;
  }
}
