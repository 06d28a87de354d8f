import { Effect } from 'effect';
import { AutomationBrowserError } from '#main/browser/automation-browser.ts';

const headBytes = 1024;
const tailBytes = 2048;

const readHead = (bytes: Uint8Array) => Buffer.from(bytes.subarray(0, headBytes)).toString();

/** What a portal has sent in place of a PDF, as far as its beginning tells. */
export function sniffPayload(bytes: Uint8Array): 'empty' | 'PDF' | 'HTML' | 'JSON-like' | 'unknown' {
  if (!bytes.length) return 'empty';
  const head = readHead(bytes).trimStart().toLowerCase();
  if (head.includes('%pdf-')) return 'PDF';
  if (/^<!doctype html|^<html|<body/.test(head)) return 'HTML';
  return /^[{[]/.test(head) ? 'JSON-like' : 'unknown';
}

/** Keeps error pages and broken downloads out of the user's documents. */
export function validatePdfBytes(
  bytes: Uint8Array,
  source: string,
  detail?: string,
): Effect.Effect<Uint8Array, AutomationBrowserError> {
  const fail = (reason: string) =>
    new AutomationBrowserError({ cause: `Invalid PDF from ${source}: ${reason}${detail ? ` | ${detail}` : ''}` });
  if (bytes.length < 128) return fail(`file is empty or too small (${bytes.length} bytes)`);
  if (!readHead(bytes).includes('%PDF-')) return fail('missing PDF header');
  if (!Buffer.from(bytes.subarray(-tailBytes)).includes('%%EOF')) return fail('missing EOF marker');
  return Effect.succeed(bytes);
}
