import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { expect, it } from 'vitest';

/** From the top down. docs/how-it-works.md tells what each does. */
const floors = [
  ['start'],
  ['rpc'],
  ['agents'],
  ['actions'],
  ['runs'],
  ['heal', 'exports', 'mail'],
  ['plugins'],
  ['intake', 'oauth'],
  ['browser'],
  ['logging'],
  ['plugin-format'],
  ['data'],
  ['settings', 'system', 'updates'],
];
const floorOf = (folder: string) => floors.findIndex((folders) => folders.includes(folder));

/** Tests may join what the program keeps apart. */
const isTest = (file: string) => /(?:\.test|(?:^|\/)test-[^/]+)\.ts$/.test(file);

it('no folder of the main process uses one on a floor above it', () => {
  const files = readdirSync(import.meta.dirname, { recursive: true, encoding: 'utf8' })
    .map((file) => file.replaceAll(path.sep, '/'))
    .filter((file) => file.includes('/') && file.endsWith('.ts') && !isTest(file));
  const climbing = files.flatMap((file) => {
    const floor = floorOf(file.slice(0, file.indexOf('/')));
    const text = readFileSync(path.join(import.meta.dirname, file), 'utf8');
    return Array.from(text.matchAll(/'#main\/([^/']+)\/[^']+'/g))
      .filter(([, folder = '']) => floorOf(folder) < floor)
      .map(([used]) => `${file} uses ${used}`);
  });
  expect(climbing).toEqual([]);
  expect(files.filter((file) => floorOf(file.slice(0, file.indexOf('/'))) === -1)).toEqual([]);
});
