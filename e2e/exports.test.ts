import { readdir, readFile } from 'node:fs/promises';
import path from 'node:path';
import { test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { prepareFolderExport } from '#e2e/folder-export.ts';

test('every document arrives once, however often the program is killed meanwhile', async () => {
  await using device = await prepareFolderExport(200);
  const { folder } = device;
  for (let killed = 0; killed < 4; killed++) {
    const { app, exportAll } = await device.launch();
    const { length } = await readdir(folder);
    void exportAll().catch(() => undefined);
    const enough = length + 1 + Math.random() * 40;
    await expect.poll(async () => (await readdir(folder)).length, { intervals: [10] }).toBeGreaterThan(enough);
    process.kill(Number(app.processId), 'SIGKILL');
    await app.quit();
  }
  const { app, exportAll } = await device.launch();
  expect(await exportAll()).toMatchObject({ failed: 0 });
  await app.quit();

  const numbers = Array.from({ length: 200 }, (_, index) => `R-${index}`);
  expect((await readdir(folder)).toSorted()).toEqual(numbers.map((number) => `${number}.pdf`).toSorted());
  for (const number of numbers) {
    expect(await readFile(path.join(folder, `${number}.pdf`), 'utf8')).toBe(`PDF of ${number}`);
  }
}, 180_000);
