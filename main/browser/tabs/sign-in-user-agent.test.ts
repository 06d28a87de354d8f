import { expect, it } from 'vitest';
import { isGoogleSignInUrl } from '#main/browser/tabs/sign-in-user-agent.ts';

it.each([
  ['https://accounts.google.com/v3/signin', true],
  ['https://www.google.com/accounts/Login', true],
  ['https://www.google.com/search?q=login', false],
  ['https://ads.google.com/nav/login', true],
  ['https://ads.google.com/loginpage', false],
  ['https://google.com/login', false],
  ['https://accounts.google.com.vendor.example/signin', false],
  ['about:blank', false],
  ['not an address', false],
])('%s is a sign-in page of Google: %s', (url, expected) => {
  expect(isGoogleSignInUrl(url)).toBe(expected);
});
