import { afterEach, expect, it, vi } from 'vitest';
import { beginWebSignIn, endWebSignIn } from '#main/settings/web-sign-in.ts';
import {
  acknowledgeAuthCredentials,
  getPendingAuthCredentials,
  handleDeepLink,
  parseAuthDeepLink,
} from '#main/start/deep-links.ts';

const credentials = { accountID: 'co_ada', accountSecret: 'secret' };
const query = (value: unknown) => `?credentials=${encodeURIComponent(JSON.stringify(value))}`;

afterEach(endWebSignIn);

it.each([
  { name: 'signs in', url: `quillkite://auth${query(credentials)}`, expected: credentials },
  { name: 'signs in below auth', url: `quillkite://auth/done${query(credentials)}`, expected: credentials },
  { name: 'leaves a longer host alone', url: `quillkite://author${query(credentials)}`, expected: null },
  { name: 'leaves another scheme alone', url: `https://auth/${query(credentials)}`, expected: null },
  {
    name: 'refuses a foreign account id',
    url: `quillkite://auth${query({ ...credentials, accountID: 'x' })}`,
    expected: null,
  },
  { name: 'refuses null', url: `quillkite://auth${query(null)}`, expected: null },
])('$name', ({ url, expected }) => {
  expect(parseAuthDeepLink(url)).toEqual(expected);
});

it('keeps credentials until their own account is acknowledged, also when a stranger opens a link, and logs no secret', () => {
  const log = [vi.spyOn(console, 'log'), vi.spyOn(console, 'error')];
  handleDeepLink(`quillkite://auth${query(credentials)}&state=${beginWebSignIn()}`);
  handleDeepLink('quillkite://auth?credentials={"accountSecret":"secret"');
  handleDeepLink('quillkite://%?secret');

  handleDeepLink(`quillkite://auth${query({ ...credentials, accountID: 'co_stranger' })}`);
  acknowledgeAuthCredentials('co_other');
  expect(getPendingAuthCredentials()).toEqual({ ...credentials, isExpected: true });
  acknowledgeAuthCredentials('co_ada');
  expect(getPendingAuthCredentials()).toBeNull();
  expect(JSON.stringify(log.flatMap(({ mock }) => mock.calls))).not.toContain('secret');
});

const open = (state: string) => {
  handleDeepLink(`quillkite://auth${query(credentials)}${state}`);
  const isExpected = getPendingAuthCredentials()?.isExpected;
  acknowledgeAuthCredentials(credentials.accountID);
  return isExpected;
};

it('expects the account of its own sign-in alone, and goes on expecting it when another link comes before', () => {
  expect(open('&state=')).toBe(false);
  const state = beginWebSignIn();
  expect(open('')).toBe(false);
  expect(open('&state=guessed')).toBe(false);
  vi.useFakeTimers({ now: Date.now() + 2 * 3_600_000 });
  expect(open(`&state=${state}`)).toBe(false);
  vi.useRealTimers();
  expect(beginWebSignIn()).toBe(state);
  expect(open(`&state=${state}`)).toBe(true);
  expect(open(`&state=${state}`)).toBe(false);
});
