import { expect, it } from 'vitest';
import { matchVendorByName } from '#renderer/vendors/match-vendor.ts';

const vendors = [
  { name: 'Northwind Traders', aliases: ['NWT GmbH'] },
  { name: 'Lumen Studio AB' },
  { name: 'Lumen Studio AG' },
];

it.each([
  { name: 'knows a vendor by an alias', names: ['NWT GmbH'], vendor: 0, shouldAutoSet: true },
  { name: 'takes the first of two that fit as well', names: ['Lumen Studio'], vendor: 1, shouldAutoSet: true },
  { name: 'asks about a name of just 0.8', names: ['Northwind Trading'], vendor: 0, shouldAutoSet: false },
  { name: 'finds none below 0.7', names: ['Northwind'], vendor: undefined },
  { name: 'finds none without a name', names: [], vendor: undefined },
])('$name', ({ names, vendor, shouldAutoSet }) => {
  const match = matchVendorByName(names, vendors);
  expect(match?.vendor).toBe(vendor === undefined ? undefined : vendors[vendor]);
  expect(match?.shouldAutoSet).toBe(shouldAutoSet);
});
