import { expect, test } from 'vitest';
import { createTranslator } from '#i18n/translations.ts';
import type { RunHistoryEntry } from '#main/data/shared/document.ts';
import type { PluginRunStatus } from '#main/plugin-format/run-state.ts';
import { classifyInstanceStatus, needsUser } from '#renderer/integrations/collect/instance-standing.ts';

test.each<{ status: PluginRunStatus; isSignInOpen?: boolean; kind: string; isWaiting: boolean }>([
  { status: 'start-auth', isSignInOpen: true, kind: 'running', isWaiting: true },
  { status: 'needs-dynamic-configuration', kind: 'needs-answer', isWaiting: true },
  // The run before has failed, and the next attempt has not begun.
  { status: 'error', kind: 'running', isWaiting: false },
])('a repair hides nothing for which its run waits: $status', ({ status, isSignInOpen = false, kind, isWaiting }) => {
  const repair = { status: 'running', attempt: 1, maxAttempts: 5 } as const;
  const standing = { status, runs: [], isSignInOpen, ready: true, repair };
  expect(classifyInstanceStatus(standing, createTranslator('en'), 'en').kind).toBe(kind);
  expect(needsUser(standing)).toBe(isWaiting);
});

test.each([
  { name: 'minutes', aheadMs: 300_000, kind: 'up-to-date' },
  { name: 'days', aheadMs: 2 * 86_400_000, kind: 'ready' },
])('goes by a run whose clock was ahead by $name', ({ aheadMs, kind }) => {
  const finishedAt = new Date(Date.now() + aheadMs);
  const run: unknown = { result: 'success', finishedAt, documentsFound: {} };
  const standing = {
    status: 'ready',
    runs: [run as RunHistoryEntry],
    isSignInOpen: false,
    ready: true,
    repair: undefined,
  } as const;
  expect(classifyInstanceStatus(standing, createTranslator('en'), 'en').kind).toBe(kind);
});
