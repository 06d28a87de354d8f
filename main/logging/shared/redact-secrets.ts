/** A key that contains one of these words names a secret. */
const secretWords = ['password', 'key', 'token', 'secret', 'apikey', 'auth', 'credential', 'pass', 'pwd', '_autofill'];

/** A copy without the secrets: everything plain that lies under a secret's name is replaced. */
export function redactSecrets(value: unknown, words: readonly string[] = secretWords): unknown {
  return redact(value, words, false);
}

/** The same for the headers of web requests. */
export const redactSecretsAndCookies = (value: unknown): unknown => redactSecrets(value, [...secretWords, 'cookie']);

function redact(value: unknown, words: readonly string[], isSecret: boolean): unknown {
  if (value === null || value === undefined) return value;
  if (typeof value !== 'object') return isSecret ? '<redacted>' : value;
  if (value instanceof Date) return value;
  if (Array.isArray(value)) return value.map((item) => redact(item, words, isSecret));
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]) => {
      const name = key.toLowerCase();
      return [
        key,
        redact(
          entry,
          words,
          words.some((word) => name.includes(word)),
        ),
      ];
    }),
  );
}
