import { expect, it } from 'vitest';
import { describeSite } from '#main/browser/shared/describe-site.ts';

it.each([
  { address: 'https://accounts.google.com@vendor.example:8443/sign-in', site: 'vendor.example:8443' },
  {
    address: `https://accounts.google.com.${'x'.repeat(60)}.vendor.example/`,
    site: `…${'x'.repeat(30)}.vendor.example`,
  },
  { address: 'blob:https://vendor.example/0b8c5a4e-7e0f-4a52-9d3c-2a4b6c8d0e1f', site: 'vendor.example' },
  { address: 'about:blank', site: 'about:blank' },
])('names the site of $address', ({ address, site }) => {
  expect(describeSite(address)).toBe(site);
});
