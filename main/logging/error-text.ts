import { z } from 'zod';
import { cutText } from '#main/logging/cut-text.ts';

/** Pages may throw whole documents; nobody reads more than this. */
const longestText = 10_000;

/** What a failure says, for logs and for the author of a plugin. */
export const formatErrorText = (error: unknown): string => cutText(findErrorText(error), longestText);

function findErrorText(error: unknown): string {
  if (typeof error === 'string') return error;
  if (error instanceof z.ZodError) return error.issues.map(formatProblem).join(', ');
  const { cause, message } = Object(error) as { cause?: unknown; message?: unknown };
  if (cause !== undefined) return findErrorText(cause);
  return typeof message === 'string' && message ? message : String(error);
}

function formatProblem({ message, input }: z.core.$ZodIssue): string {
  const received = typeof input === 'string' ? input : (JSON.stringify(input) ?? 'undefined');
  return `${message}: Received "${received}"`;
}

const technicalText = new RegExp(
  [
    'cannot read propert',
    'undefined is not',
    'null is not',
    'typeerror',
    'referenceerror',
    'syntaxerror',
    'cannot set property',
    'object is not',
    'has no method',
    'property .* of undefined',
    'exception',
    'stack',
    'trace',
    'error code',
    'at line',
    'at position',
    'in module',
    'internal server error',
    'unhandled exception',
    'memory address',
    '0x[0-9a-f]+',
    String.raw`\bat [\w.]+ ?\(`,
    String.raw`\.js:\d+:\d+`,
    String.raw`\w://\w`,
    'file://',
    String.raw`path:.*\.\w`,
    'error',
    'something went wrong',
    'failed',
    String.raw`\w\.\w`,
    String.raw`\w\s*\(`,
    String.raw`\)`,
  ].join('|'),
  'i',
);

const usefulNumber = new RegExp(
  [
    String.raw`minimum \d+ characters`,
    String.raw`at least \d+ years old`,
    String.raw`must be \d+ or older`,
    String.raw`choose between \d+ and \d+`,
    String.raw`maximum \d+ attempts`,
    String.raw`retry after \d+ seconds`,
  ].join('|'),
  'i',
);

/** Whether a text from a vendor's page was written for people, such as "The password is wrong". */
export function isUserFacingErrorMessage(error: string): boolean {
  const text = error.trim();
  if (text.length < 10 || text.length > 500 || technicalText.test(text)) return false;
  return !/\d/.test(text) || usefulNumber.test(text);
}
