import { afterEach, expect, test } from 'vitest';
import { applyTheme, followStoredTheme, readStoredTheme } from '#renderer/data/theme.ts';

afterEach(() => localStorage.removeItem('quillkite-theme'));

test.each([
  [null, 'system'],
  ['dark', 'dark'],
  ['light', 'light'],
  ['Dark', 'system'],
])('a stored %s reads as %s', (stored, theme) => {
  if (stored !== null) localStorage.setItem('quillkite-theme', stored);
  expect(readStoredTheme()).toBe(theme);
});

test('a theme chosen in the other window is taken up without a reload', async () => {
  applyTheme('light');
  followStoredTheme();
  const otherWindow = document.body.appendChild(document.createElement('iframe'));
  otherWindow.contentWindow?.localStorage.setItem('quillkite-theme', 'dark');
  await expect.poll(() => document.documentElement.className).toBe('dark');
  otherWindow.remove();
});
