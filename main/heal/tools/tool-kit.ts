import type { AutomationBrowser } from '#main/browser/automation-browser.ts';
import type { HealGuard } from '#main/heal/guard/heal-guard.ts';
import { formatErrorText } from '#main/logging/error-text.ts';
import type { SecretMask } from '#main/logging/shared/secret-mask.ts';

/** What the tools of one session work with. */
export interface ToolKit {
  readonly browser: AutomationBrowser['Service'];
  readonly guard: HealGuard;
  /** Hides what the agent must not learn. Comes before a text is cut: half a password is one too many. */
  readonly mask: SecretMask;
}

/** No secret is longer, so that a text may be cut to its length and this before it is masked. */
export const longestSecret = 10_000;

/** The beginning of a value as JSON, with the length of the whole. */
export function jsonPreview(value: unknown, { mask }: Pick<ToolKit, 'mask'>, limit = 12_000): string | undefined {
  if (value === undefined) return undefined;
  const text = describeValue(value);
  const shown = mask(text.slice(0, limit + longestSecret));
  return text.length > limit ? `${shown.slice(0, limit)}… (${text.length} chars)` : shown;
}

function describeValue(value: unknown): string {
  try {
    return JSON.stringify(value) ?? String(value);
  } catch {
    return String(value);
  }
}

export function toolErrorText(failure: unknown): string {
  const { cause } = Object(failure) as { cause?: unknown };
  return typeof cause === 'string' ? cause : formatErrorText(failure);
}
