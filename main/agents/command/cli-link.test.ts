import { execFileSync } from 'node:child_process';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  readlinkSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import path from 'node:path';
import { beforeEach, expect, it } from 'vitest';
import { cliDataFolder, installAppImageCli, removeDeadAppImageCli } from '#main/agents/command/appimage-command.ts';
import { getCliLinkStatus, linkCli, unlinkCli } from '#main/agents/command/cli-link.ts';
import { userDataFolder } from '#main/settings/user-data.ts';

let folder: string;
let source: string;
let paths: { preferred: string; fallback: string };

beforeEach(() => {
  folder = mkdtempSync(path.join(userDataFolder, 'link-'));
  source = path.join(folder, 'program', 'quillkite');
  for (const name of ['program', 'bin']) mkdirSync(path.join(folder, name));
  writeFileSync(source, '');
  paths = { preferred: path.join(folder, 'bin/quillkite'), fallback: path.join(folder, 'home/bin/quillkite') };
});

it('links the command once, and takes away only its own link', async () => {
  expect(await getCliLinkStatus(source, paths)).toMatchObject({ linked: false, linkPath: paths.preferred });
  await linkCli(source, paths);
  await linkCli(source, paths);
  expect(readlinkSync(paths.preferred)).toBe(source);
  expect(existsSync(paths.fallback)).toBe(false);
  await unlinkCli(source, paths);
  expect(existsSync(paths.preferred)).toBe(false);
});

it.each([
  { reason: 'not-symlink', occupy: (place: string) => writeFileSync(place, 'other') },
  { reason: 'points-elsewhere', occupy: (place: string) => symlinkSync('/bin/sh', place) },
])('leaves what is there and $reason', async ({ reason, occupy }) => {
  occupy(paths.preferred);
  const found = readFileSync(paths.preferred);
  await linkCli(source, paths);
  const conflict = { path: paths.preferred, reason };
  expect(await getCliLinkStatus(source, paths)).toMatchObject({ linked: true, linkPath: paths.fallback, conflict });
  await unlinkCli(source, paths);
  expect(existsSync(paths.fallback)).toBe(false);

  occupy(paths.fallback);
  await expect(linkCli(source, paths)).rejects.toThrow(`Cannot link CLI because ${paths.preferred} already exists.`);
  await unlinkCli(source, paths);
  for (const place of Object.values(paths)) expect(readFileSync(place)).toEqual(found);
});

it('says why there is nothing to link', async () => {
  const unsupportedReason = 'CLI linking is only available in the packaged app.';
  for (const missing of [undefined, '/missing']) {
    expect(await getCliLinkStatus(missing, paths)).toMatchObject({ available: false, unsupportedReason });
  }
  await expect(linkCli('/missing', paths)).rejects.toThrow(unsupportedReason);
});

it('gives an AppImage a command that finds it by any name', async () => {
  process.env['XDG_DATA_HOME'] = folder;
  const appImage = path.join(folder, "Anna's $HOME.AppImage");
  const client = path.join(folder, 'client.mjs');
  writeFileSync(client, 'client');
  await installAppImageCli(appImage, client);
  const command = path.join(cliDataFolder(), 'quillkite');
  expect(() => execFileSync(command, { stdio: 'pipe' })).toThrow(`Quillkite was not found at ${appImage}.`);

  writeFileSync(appImage, '#!/bin/sh\necho "$QUILLKITE_RUN_SCRIPT" "$@"\n', { mode: 0o755 });
  const output = execFileSync(command, ['a b', "it's"], { encoding: 'utf8' });
  expect(output).toBe(`1 ${path.join(cliDataFolder(), 'client.mjs')} a b it's\n`);
});

it('takes the link of an AppImage out of the way once that is gone', async () => {
  process.env['XDG_DATA_HOME'] = folder;
  const appImage = path.join(folder, "Anna's $HOME.AppImage");
  const link = path.join(folder, 'bin', 'quillkite');
  for (const file of [appImage, path.join(folder, 'client.mjs')]) writeFileSync(file, '');
  await installAppImageCli(appImage, path.join(folder, 'client.mjs'));
  symlinkSync(path.join(cliDataFolder(), 'quillkite'), link);
  expect(await removeDeadAppImageCli(link)).toBe(false);
  rmSync(appImage);
  expect(await removeDeadAppImageCli(link)).toBe(true);
  expect(existsSync(link)).toBe(false);
});
