import { mkdirSync, readdirSync, readFileSync, utimesSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { expect, it } from 'vitest';
import {
  appendLogLine,
  closeFileLogging,
  currentLogFile,
  logFolder,
  startFileLogging,
} from '#main/logging/log-file.ts';

const oldFiles = () => readdirSync(logFolder).filter((name) => /^quillkite-\d{1,2}\.log$/.test(name));

it('keeps the newest ten files, and starts another one when a file is full', async () => {
  mkdirSync(logFolder, { recursive: true });
  writeFileSync(path.join(logFolder, 'notes.txt'), 'of the user');
  for (let age = 1; age <= 12; age++) {
    const file = path.join(logFolder, `quillkite-${age}.log`);
    writeFileSync(file, '');
    utimesSync(file, new Date(), Date.now() / 1000 - age);
  }

  startFileLogging();
  expect(oldFiles()).toHaveLength(9);
  expect(oldFiles()).not.toContain('quillkite-10.log');
  startFileLogging();

  console.warn('\u001B[33mtwo %s\u001B[0m', 'words');
  const first = currentLogFile();
  appendLogLine('x'.repeat(10 * 1024 * 1024));
  appendLogLine('in the next file');
  const second = currentLogFile();
  await closeFileLogging();

  const [firstText, secondText] = [first, second].map((file) => readFileSync(file ?? '', 'utf8'));
  expect(firstText?.match(/^\[\S+Z\] \[WARN\] two words$/gm)).toHaveLength(1);
  expect(secondText).toMatch(/^={60}\nQuillkite Log[^]+={60}\n\[\S+Z\] in the next file\n$/);
  expect(readdirSync(logFolder)).toContain('notes.txt');
});
