import { EventEmitter } from 'node:events';
import { expect, test, vi } from 'vitest';
import type { PageTrouble } from '#shell/shared/tab-view-messages.ts';
import { followTrouble } from '#shell/tabs/tab-trouble.ts';
import type { Tab } from '#shell/tabs/tab.ts';

test('a site that takes long to answer is reported until it answers or is given up', () => {
  vi.useFakeTimers();
  const tab = new EventEmitter() as unknown as Tab;
  followTrouble(tab, (trouble) => (tab.trouble = trouble));
  const wait = (): PageTrouble | undefined => {
    vi.advanceTimersByTime(11_000);
    return tab.trouble;
  };

  tab.emit('navigation-start', 'https://example.com');
  expect(wait()).toBe('slow');
  tab.emit('navigated', 'https://example.com', false);
  expect(wait()).toBeUndefined();

  tab.emit('navigation-start', 'https://example.com/invoices');
  expect(wait()).toBe('slow');
  tab.emit('loading', false);
  expect(wait()).toBeUndefined();
  vi.useRealTimers();
});
