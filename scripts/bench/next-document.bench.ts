/*
 * Measures how long it takes after a press of the arrow key until the first page of the next
 * document can be seen. The program starts with twelve documents and opens the first; a listener
 * placed in the page then times each key press and collects the results in an array on `window`.
 * The test presses the next key once the previous time has been noted, so presses and times stay
 * in step.
 */
import { readFile } from 'node:fs/promises';
import { co } from 'jazz-tools';
import { launchApp } from '#e2e/launch-app.ts';
import { InvoiceDocument } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const documentCount = 12;

async function addDocuments(organization: Organization) {
  const { owner } = organization.$jazz;
  for (let index = 0; index < documentCount; index++) {
    // There are eight files for twelve documents: document 8 shows the first file again.
    const file = await readFile(`e2e/invoices/invoice-${index % 8}.pdf`);
    const pdf = await co
      .fileStream()
      .createFromArrayBuffer(new Uint8Array(file).buffer, 'application/pdf', undefined, { owner });
    const _id = `invoice-${index}`;
    const date = new Date(2024, 0, 1 + index);
    const document = InvoiceDocument.create(
      { type: 'invoice', provider: 'local', _id, invoiceId: _id, date, pdf },
      owner,
    );
    if (organization.invoices.$isLoaded) organization.invoices.$jazz.set(_id, document);
  }
}

/** In the page: the time from each key until another document's first page can be seen. */
function watchPages() {
  // The listener and `window` hold the same array, so what is pushed here can be read from outside
  // the page.
  const times: number[] = [];
  Object.assign(window, { pageTimes: times });
  // Several pages may be drawn at once, so it takes the first that is visible as well.
  const findPage = () =>
    [...document.querySelectorAll('canvas[data-drawn=true]')].find((canvas) =>
      canvas.checkVisibility({ visibilityProperty: true }),
    );
  // Listens while the event is on its way down, so the old page is noted before handlers further
  // inside can change it.
  window.addEventListener(
    'keydown',
    () => {
      const pressedAt = performance.now();
      const before = findPage();
      // Looks again in each frame until a different canvas element is visible; the old one still
      // showing does not count.
      const look = () => {
        const now = findPage();
        if (now && now !== before) times.push(performance.now() - pressedAt);
        else requestAnimationFrame(look);
      };
      look();
    },
    true,
  );
}

const readTimes = () => (window as unknown as { pageTimes: number[] }).pageTimes;

const scenario: Scenario = {
  runs: 3,
  async measure() {
    await using app = await launchApp({ addRecords: addDocuments });
    const { page } = app;
    await page.getByRole('option').first().click();
    await page.locator('canvas[data-drawn=true]').first().waitFor();
    await page.evaluate(watchPages);
    // The first document is open already, which leaves eleven presses for twelve documents.
    for (let opened = 1; opened < documentCount; opened++) {
      // As somebody does who looks at each.
      await page.waitForTimeout(2000);
      await page.keyboard.press('ArrowDown');
      await page.waitForFunction(
        (count) => (window as unknown as { pageTimes: number[] }).pageTimes.length >= count,
        opened,
      );
    }
    // Sorted, the middle of eleven times is at index 11 >> 1 = 5, and the slowest comes last.
    const times = (await page.evaluate(readTimes)).toSorted((a, b) => a - b);
    return [
      { name: 'page of the next document, median', unit: 'ms', value: times[times.length >> 1] ?? 0, limit: '150 ms' },
      { name: 'page of the next document, slowest', unit: 'ms', value: times.at(-1) ?? 0 },
    ];
  },
};
export default scenario;
