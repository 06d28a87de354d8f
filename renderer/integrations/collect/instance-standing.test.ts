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

const hourMs = 3_600_000;
const documentsFound = { invoices: { failed: 2 } };

test.each([
  { name: 'its clock was ahead by minutes', runs: [{ ageMs: -hourMs / 12 }], kind: 'up-to-date' },
  { name: 'its clock was ahead by days', runs: [{ ageMs: -48 * hourMs }], kind: 'ready' },
  { name: 'stopped after a success', runs: [{ result: 'cancelled' }, {}], kind: 'up-to-date' },
  {
    name: 'stopped after documents were missing',
    runs: [{ result: 'cancelled' }, { documentsFound }],
    kind: 'stopped',
  },
  { name: 'stopped after a failure', runs: [{ result: 'cancelled' }, { result: 'error' }, {}], kind: 'stopped' },
])('goes by the runs before: $name', ({ runs, kind }) => {
  const entries: unknown = runs.map(({ ageMs = 0, ...run }: { ageMs?: number }) => ({
    result: 'success',
    finishedAt: new Date(Date.now() - ageMs),
    documentsFound: {},
    ...run,
  }));
  const standing = {
    status: 'ready',
    runs: entries as RunHistoryEntry[],
    isSignInOpen: false,
    ready: true,
    repair: undefined,
  } as const;
  expect(classifyInstanceStatus(standing, createTranslator('en'), 'en').kind).toBe(kind);
});
