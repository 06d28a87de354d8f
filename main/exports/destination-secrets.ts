/*
 * Gathers the secret values in a destination's settings, chosen by its type, and builds one mask
 * from them. Credentials that are sent encoded count in that form too. Destinations without
 * secrets get a function that returns its input unchanged.
 */
import type { DestinationSettings } from '#main/exports/destinations/delivery.ts';
import { encodeBasic, splitAddress } from '#main/exports/destinations/webhook.ts';
import { createSecretMask, type SecretMask } from '#main/logging/shared/secret-mask.ts';

/** Services repeat in their answers what they were sent, and answers are shown, logged and shared. */
export function createDestinationMask(destination: DestinationSettings): SecretMask {
  switch (destination.type) {
    case 'buchhaltungsbutler': {
      const { apiClient, apiSecret, apiKey } = destination;
      // An echoed Authorization header shows neither client nor secret as such, so the encoded
      // pair must be masked as well.
      const basicToken = Buffer.from(`${apiClient}:${apiSecret}`).toString('base64');
      return createSecretMask({ apiSecret, apiKey, basicToken });
    }
    case 'sevdesk':
    case 'lexware':
      return createSecretMask({ apiKey: destination.apiKey });
    case 'paperless':
      return createSecretMask({ apiToken: destination.apiToken });
    case 'datev': {
      const { accessToken, refreshToken } = destination;
      return createSecretMask({ accessToken, refreshToken });
    }
    case 'webhook': {
      // An address that cannot be parsed gives null here, and the defaults stand in for its parts.
      const { password = '', searchParams = [] } = URL.parse(destination.url) ?? {};
      const { credentials = '' } = splitAddress(destination.url);
      // A header "Bearer abcdefghijkl" yields the whole text and "abcdefghijkl"; "Bearer", with
      // six characters, is dropped as a part.
      const texts = [
        password,
        credentials.slice(credentials.indexOf(':') + 1),
        encodeBasic(credentials),
        ...Object.values(destination.headers ?? {}),
        ...Array.from(searchParams, ([, value]) => value),
      ];
      // "Bearer" alone is no secret; what follows is.
      const secrets = texts.flatMap((text) => [text, ...text.split(' ').filter((part) => part.length > 8)]);
      return createSecretMask(Object.fromEntries(secrets.map((text, index) => [`secret${index}`, text])));
    }
    case 'email':
    case 'filesystem':
      return (value) => value;
  }
}
