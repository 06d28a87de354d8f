import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { renderKit } from '#renderer/kit/render-kit.tsx';
import { isAllTimeStart, resolveStartDate } from '#renderer/kit/start-date.ts';
import { StartMonthPicker } from '#renderer/kit/start-month-picker.tsx';

// The year list is made when the program starts, so the tests stay in the current year.
const year = new Date().getFullYear();
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(year, 4, 21, 12) }));
afterEach(() => void vi.useRealTimers());

async function choose(field: 'Month' | 'Year', option: string) {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: option }).click();
}

test('reports the first day of the month once month and year are chosen', async () => {
  const onChange = vi.fn<(date: Date) => void>();
  await renderKit(<StartMonthPicker onChange={onChange} hideFutureDates />);
  await choose('Month', 'May');
  expect(onChange).not.toHaveBeenCalled();
  await choose('Year', String(year));
  expect(onChange).toHaveBeenLastCalledWith(new Date(Date.UTC(year, 4)));
  await expect.element(page.getByText('Only invoices from the last 21 days will be imported')).toBeVisible();

  await choose('Month', 'June');
  await expect.element(page.getByText('Selected date is in the future')).toBeVisible();
  expect(onChange).toHaveBeenCalledOnce();

  await choose('Month', 'April');
  await expect.element(page.getByText(/Only invoices|future/)).not.toBeInTheDocument();
});

test('a start date is a whole month, or the beginning of time', () => {
  const date = new Date('2026-07-17T15:30Z');
  expect(resolveStartDate('specific', date)).toEqual(new Date('2026-07-01'));
  expect(isAllTimeStart(resolveStartDate('all', date))).toBe(true);
});
