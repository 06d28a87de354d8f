import type { ReactNode } from 'react';
import { expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { DecimalInput, parseDecimal } from '#renderer/kit/decimal-input.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

/** So Tab stays within the page: out of it, each fifth comes back to the same field, as the browser counts on. */
const withNext = (field: ReactNode) => (
  <>
    {field}
    <button type="button">Next</button>
  </>
);

it.each([
  { typed: '12,5', stored: 12.5 },
  { typed: ' 1e3 ', stored: 1000 },
  { typed: '1.234.567,8', stored: 1_234_567.8 },
  { typed: '1,234.56', stored: 1234.56 },
  { typed: '1\u202F234,56', stored: 1234.56 },
  { typed: '1.234', stored: 1.234 },
  { typed: '1,234', stored: 1234 },
  { typed: '1,234,567', stored: 1_234_567 },
  { typed: '0,234', stored: 0.234 },
  { typed: '', stored: undefined },
])('stores "$typed" as $stored once the field is left', async ({ typed, stored }) => {
  const onChange = vi.fn<(value: number | undefined) => void>();
  await renderKit(withNext(<DecimalInput value={7} onChange={onChange} />));
  await userEvent.fill(page.getByRole('textbox'), typed);
  expect(onChange).not.toHaveBeenCalled();
  await userEvent.tab();
  expect(onChange).toHaveBeenCalledExactlyOnceWith(stored);
});

it.each([
  ['1.234', 'de', 1234],
  ['1,234', 'de', 1.234],
  ['1.234', 'es', 1234],
  ['1,234', 'fr', 1.234],
] as const)('%s means in %s what its lists mean by it', (text, locale, number) => {
  expect(parseDecimal(text, locale)).toBe(number);
});

it('forgets what is no number', async () => {
  const onChange = vi.fn<(value: number | undefined) => void>();
  await renderKit(withNext(<DecimalInput value={7.5} onChange={onChange} />));
  await userEvent.fill(page.getByRole('textbox'), '1,23,4');
  await userEvent.tab();
  expect(onChange).not.toHaveBeenCalled();
  await expect.element(page.getByRole('textbox')).toHaveValue('7.50');
});

it('takes what is typed after Tab in place of the old number', async () => {
  const onChange = vi.fn<(value: number | undefined) => void>();
  await renderKit(withNext(<DecimalInput value={7.5} onChange={onChange} />));
  await userEvent.tab();
  await userEvent.keyboard('60');
  await userEvent.tab();
  expect(onChange).toHaveBeenCalledExactlyOnceWith(60);
});

it.each([
  { stored: 7, expected: '7' },
  { stored: 'about 7' as unknown as number, expected: '' },
])('stores nothing when it was only entered, also when $stored changes meanwhile', async ({ stored, expected }) => {
  const onChange = vi.fn<(value: number | undefined) => void>();
  const { rerender } = await renderKit(withNext(<DecimalInput value={stored} onChange={onChange} />));
  await userEvent.tab();
  await expect.element(page.getByRole('textbox')).toHaveValue(expected);
  await rerender(withNext(<DecimalInput value={12.5} onChange={onChange} />));
  (page.getByRole('textbox').element() as HTMLElement).blur();
  expect(onChange).not.toHaveBeenCalled();
  await expect.element(page.getByRole('textbox')).toHaveValue('12.50');
});
