import { afterEach, expect, onTestFinished, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { cdp } from 'vitest/browser';
import { applyTheme, followStoredTheme, readStoredTheme, useTheme } from '#renderer/data/theme.ts';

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

const changeSystem = (value: string) =>
  cdp().send('Emulation.setEmulatedMedia', { features: [{ name: 'prefers-color-scheme', value }] });

test("each change of the system's theme is taken up, whatever else the page draws at that moment", async () => {
  const { result, act, rerender } = await renderHook(useTheme);
  // Tests before may have chosen another one.
  await act(() => result.current.setTheme('system'));
  const drawing = setInterval(() => void rerender());
  onTestFinished(async () => {
    clearInterval(drawing);
    await changeSystem('');
  });
  for (const theme of ['dark', 'light', 'dark', 'light']) {
    await changeSystem(theme);
    await expect.poll(() => document.documentElement.className).toBe(theme);
  }
});
