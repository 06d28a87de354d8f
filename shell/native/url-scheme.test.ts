import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, it, vi } from 'vitest';
import { registerScheme } from '#shell/native/url-scheme.ts';

it.runIf(process.platform === 'linux')('desktops that do not understand quotes open links, too', async () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'scheme-'));
  vi.stubEnv('XDG_DATA_HOME', folder);
  vi.stubEnv('XDG_CONFIG_HOME', folder);
  const program = path.join(folder, `Anna's "new" programs`, 'start');
  mkdirSync(path.dirname(program));
  writeFileSync(program, '#!/bin/sh\nprintf "%s\\n" "$@"\n', { mode: 0o755 });

  // Without the tool that makes it the usual program for the links, the entry is there all the same.
  await registerScheme('x-trial', { name: 'trial', title: 'Trial', command: [program, '--data=a b'] }).catch(() => {});

  const entry = readFileSync(path.join(folder, 'applications', 'trial-links.desktop'), 'utf8');
  const [command = '', ...parameters] = /^Exec=(.*)$/m.exec(entry)?.[1]?.split(' ') ?? [];
  expect(parameters).toEqual(['%u']);
  expect(execFileSync(command, ['x-trial://a'], { encoding: 'utf8' })).toBe('--data=a b\nx-trial://a\n');
  vi.unstubAllEnvs();
  rmSync(folder, { recursive: true });
});
