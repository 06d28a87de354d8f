import { setTimeout } from 'node:timers/promises';
import { test } from 'vitest';
import { addLongRecords } from '#e2e/crowded-organization.ts';
import { expect } from '#e2e/expect.ts';
import { findLayoutFaults } from '#e2e/find-layout-faults.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { visitPlaces } from '#e2e/places.ts';
import { translations } from '#i18n/translations.ts';

test('nothing is cut off or lies over another in a small window, in any language', async () => {
  await using app = await launchApp({ addRecords: addLongRecords });
  const faults: Record<string, string[]> = {};
  await visitPlaces(app.page, async (name, locale) => {
    const find = () => app.page.evaluate(findLayoutFaults, Object.values(translations[locale]));
    let found = await find();
    // A page may still be taking its shape.
    for (let look = 0; found.length > 0 && look < 10; look++) {
      await setTimeout(100);
      found = await find();
    }
    if (found.length > 0) faults[`${name} (${locale})`] = found;
  });
  expect(faults).toEqual({});
});
