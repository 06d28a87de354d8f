import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { workFolder } from '#scripts/packages/release.ts';
import { findBrowser } from '#shell/find-browser.js';

export const iconFile = 'renderer/icon.svg';

/** The program's icon as a PNG file of so many points. */
export function drawIcon(size: number): Buffer {
  const browser = findBrowser();
  if (!browser) throw new Error('Icons are drawn by a browser, and none was found');
  const file = path.join(workFolder, `icon-${size}.png`);
  const picture = `data:image/svg+xml;base64,${readFileSync(iconFile, 'base64')}`;
  const page = `data:text/html,<body style="margin:0"><img width=${size} src="${picture}">`;
  const switches = ['--headless', '--no-sandbox', '--hide-scrollbars', '--default-background-color=00000000'];
  const parameters = [...switches, `--window-size=${size},${size}`, `--screenshot=${file}`, page];
  execFileSync(browser, parameters, { stdio: 'ignore' });
  return readFileSync(file);
}
