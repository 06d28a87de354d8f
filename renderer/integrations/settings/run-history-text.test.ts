import { expect, it } from 'vitest';
import { createTranslator } from '#i18n/translations.ts';
import {
  formatRunDuration,
  formatRunError,
  formatRunTime,
  getRunBadges,
  getRunTime,
  type ShownRun,
} from '#renderer/integrations/settings/run-history-text.ts';

const t = createTranslator('en');

it.each([
  [undefined, 'No timing'],
  [0, 'No timing'],
  [59_400, '59s'],
  [59_500, '1m'],
  [125_000, '2m 5s'],
])('%s ms read %s', (duration, text) => {
  expect(formatRunDuration(duration, t)).toBe(text);
});

it.each([
  { name: 'nothing', error: undefined, text: '' },
  { name: 'an error without a message', error: new Error(''), text: 'Unknown error' },
  { name: 'a record', error: { code: 7 }, text: '{"code":7}' },
  { name: 'an empty record', error: {}, text: '[object Object]' },
  { name: 'what the site says', error: 'Wrong password', text: 'Wrong password' },
  {
    name: 'a site that is not there',
    error: 'PDF download failed: net::ERR_NAME_NOT_RESOLVED',
    text: 'PDF download failed: This site was not found. Check its address and your internet connection.',
  },
  {
    name: 'a site that keeps silent',
    error: 'Timeout navigating to https://example.com/invoices',
    text: 'This site does not answer. It may be down for a moment: try again later.',
  },
])('$name as the reason of a failure reads "$text"', ({ error, text }) => {
  expect(formatRunError(error, t)).toBe(text);
});

const labelsOf = (run: ShownRun) => getRunBadges(run, t).map(({ label, tone }) => `${label} (${tone})`);

it('tells what a run did with the documents, and leaves out what it saw none of', () => {
  const invoices = { new: 0, alreadyExist: 3, outOfRange: 0, failed: 1 };
  expect(labelsOf({ result: 'success', documentsFound: { invoices } })).toEqual([
    'No new invoices found (neutral)',
    '3 already existed (neutral)',
    '1 failed (danger)',
  ]);
  expect(labelsOf({ result: 'error' })).toEqual(['No invoices yielded (neutral)']);
});

it('shows when a run began if nobody saw it end, with the year unless it is this one', () => {
  expect(getRunTime({ startedAt: '2020-03-01T10:00:00Z', finishedAt: 'never' })?.getTime()).toBe(1_583_056_800_000);
  expect(formatRunTime(new Date(2020, 2, 1, 9, 5), 'en', t)).toContain('2020');
  expect(formatRunTime(new Date(new Date().getFullYear(), 2, 1), 'en', t)).not.toContain('20');
  expect(formatRunTime(undefined, 'en', t)).toBe('Unknown time');
});
