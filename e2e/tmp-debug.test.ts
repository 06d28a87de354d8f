import { mkdtemp, readFile, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { test } from 'vitest';
import { dragFiles } from '#e2e/drop-files.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';

test('debug', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'documents-'));
  const dropped = await Promise.all(Array.from({ length: 40 }, async (_, index) => { const f = path.join(folder, `late-${index}.pdf`); await writeFile(f, makePdf({ text: `Total: ${index + 10}.00`, size: [200, 200] })); return f; }));
  await using app = await launchApp({ env: { FILE_LOGGING: '1' } });
  const drop = await dragFiles(app.page, dropped);
  await drop();
  await expect(app.page.getByText(`Adding 40 documents`)).toBeVisible();
  if (app.processId !== undefined) process.kill(app.processId, 'SIGKILL');
  await app.quit();
  const show = async (name: string) => console.log(name, (await readFile(path.join(app.userData, 'begun-work', `${name}.jsonl`), 'utf8').catch(() => '')).split('\n').filter(Boolean).length);
  await show('import'); await show('reading');
  await using restarted = await launchApp({ userData: app.userData, env: { FILE_LOGGING: '1' } });
  const { page } = restarted;
  page.on('console', (m) => console.log('PAGE', m.text().slice(0, 300)));
  await page.getByRole('button', { name: 'Spreadsheet' }).click();
  const start = Date.now();
  for (let i = 0; i < 12; i++) {
    console.log(Date.now() - start, page.url(), (await page.locator('body').innerText()).replaceAll('\n', ' ').slice(0, 700));
    await show('import'); await show('reading');
    await sleep(4000);
  }
}, 300_000);
