import { afterEach, expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { useLocalStorageState } from '#renderer/kit/use-local-storage-state.ts';

const key = 'test-view-mode';
afterEach(() => localStorage.removeItem(key));

test.each([
  { name: 'nothing', stored: null, value: 'AddedDate' },
  { name: 'a value', stored: '"Vendor"', value: 'Vendor' },
  { name: 'a damaged text', stored: '{"Vend', value: 'AddedDate' },
])('starts from $name and keeps what is chosen', async ({ stored, value }) => {
  if (stored !== null) localStorage.setItem(key, stored);
  const { result, act } = await renderHook(() => useLocalStorageState(key, 'AddedDate'));
  expect(result.current[0]).toBe(value);

  await act(() => result.current[1]((previous) => `${previous}!`));
  expect(localStorage.getItem(key)).toBe(JSON.stringify(`${value}!`));
});
