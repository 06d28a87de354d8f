import { redactSecrets } from '#main/logging/shared/redact-secrets.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import type { ConfigSchema } from '#main/plugin-format/plugin-format.ts';
import { escapeRegExp } from '#main/system/shared/escape-reg-exp.ts';

/** Gives the same value with each secret in its texts replaced. What holds none keeps its identity. */
export type SecretMask = <Value>(value: Value) => Value;

/** A shorter text is no secret worth the name, and would be found in half of all words. */
const minimumLength = 4;
/** As long as tokens are. Letters of a shorter one stand in this order by chance. */
const tokenLength = 16;

/**
 * Hides what an instance's configuration keeps secret, wherever it turns up: in
 * log lines, errors and the run state. Scripts of a portal may put a password anywhere.
 */
export function createSecretMask(config: PluginConfig = {}, schema: ConfigSchema = {}): SecretMask {
  const redacted = redactSecrets(config) as PluginConfig;
  const secrets = Object.entries(config).flatMap(([key, value]) => {
    const isSecret = schema[key]?.type === 'password' || redacted[key] === '<redacted>';
    return isSecret && typeof value === 'string' ? [value] : [];
  });
  return maskSecrets(secrets);
}

/** Hides these texts, however they are written down. */
export function maskSecrets(secrets: readonly string[]): SecretMask {
  const spellings = secrets.filter(({ length }) => length >= minimumLength).flatMap(listSpellings);
  if (!spellings.length) return (value) => value;

  const longestFirst = spellings.toSorted((a, b) => b.length - a.length);
  const secret = new RegExp(longestFirst.map(escapeRegExp).join('|'), 'g');
  const spacedOut = secrets.map(matchSpacedOut).filter((pattern) => pattern !== undefined);
  const respelled = spacedOut.length > 0 ? new RegExp(spacedOut.join('|'), 'gi') : undefined;
  const maskText = (text: string) => {
    const masked = text.replaceAll(secret, '<redacted>');
    return respelled ? masked.replaceAll(respelled, '<redacted>') : masked;
  };
  const masked = new WeakMap<object, unknown>();

  const mask = (value: unknown): unknown => {
    if (typeof value === 'string') return maskText(value);
    if (!isPlain(value)) return value;
    if (!masked.has(value)) {
      masked.set(value, value); // stands in for the value should it contain itself
      masked.set(value, maskEntries(value));
    }
    return masked.get(value);
  };
  const maskEntries = (value: object) => {
    const entries = Object.entries(value).map(
      ([key, entry]: [string, unknown]) => [maskText(key), mask(entry)] as const,
    );
    const isClean = entries.every(([key, entry]) => (value as Record<string, unknown>)[key] === entry);
    if (isClean) return value;
    return Array.isArray(value) ? entries.map(([, entry]) => entry) : Object.fromEntries(entries);
  };
  return mask as SecretMask;
}

/** Also in capitals, and with something between its letters, such as the commas of a list. */
function matchSpacedOut(secret: string): string | undefined {
  const parts = secret.match(/[a-z\d][^a-z\d]*/gi) ?? [];
  if (secret.length < tokenLength || parts.length < tokenLength / 2) return undefined;
  const last = parts.pop()?.[0] ?? '';
  return parts.map((part) => `${part[0]}[^a-z\\d]{0,${8 * part.length}}`).join('') + last;
}

/** What the secret becomes inside of any text in base64: there it may begin at each of three places in a group. */
function listBase64(secret: string): string[] {
  const bytes = new TextEncoder().encode(secret);
  const whole = [0, 1, 2].map((offset) => {
    const text = btoa('\0'.repeat(offset) + String.fromCodePoint(...bytes));
    return text.slice(Math.ceil((offset * 8) / 6), Math.floor(((offset + bytes.length) * 8) / 6));
  });
  return whole.flatMap((text) => [text, text.replaceAll('+', '-').replaceAll('/', '_')]);
}

/** As typed, and as it stands in the parts of addresses, in sent forms, in JSON and in the HTML of a page. */
function listSpellings(secret: string): string[] {
  const url = new URL('http://localhost');
  url.search = secret;
  url.hash = secret;
  const form = new URLSearchParams({ '': secret }).toString().slice(1);
  const html = secret.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
  const json = JSON.stringify(secret).slice(1, -1);
  const inAddresses = [encodeURIComponent(secret), form, url.search.slice(1), url.hash.slice(1)];
  const coded = secret.length < tokenLength ? [] : listBase64(secret);
  const all = new Set([secret, ...inAddresses, json, html, html.replaceAll('"', '&quot;'), ...coded]);
  return [...all].filter((text) => text.length >= minimumLength);
}

function isPlain(value: unknown): value is object {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null || Array.isArray(value);
}
