import path from 'node:path';
import { copy, write } from '#scripts/packages/files.ts';
import { drawIcon } from '#scripts/packages/icons.ts';
import type { Target } from '#scripts/packages/node-runtime.ts';
import { version, workFolder } from '#scripts/packages/release.ts';

/** Gives the folder that holds the application. Unsigned, and never started by us. */
export function makeMacApplication(target: Target, program: string): string {
  const folder = path.join(workFolder, target);
  const contents = path.join(folder, 'Quillkite.app/Contents');
  copy(program, path.join(contents, 'Resources/program'));
  const icons = Object.entries({ ic07: 128, ic08: 256, ic09: 512 }).map(([type, size]) =>
    createBlock(type, drawIcon(size)),
  );
  write(path.join(contents, 'Resources/icon.icns'), createBlock('icns', Buffer.concat(icons)));
  // Ends at once: macOS would not start again what it believes to be running, and a second start shows the window.
  const start = '#!/bin/sh\n"$(dirname "$0")/../Resources/program/quillkite" "$@" > /dev/null 2>&1 &\n';
  write(path.join(contents, 'MacOS/quillkite'), start, 0o755);
  const entries = {
    CFBundleName: 'Quillkite',
    CFBundleIdentifier: 'example.quillkite',
    CFBundleExecutable: 'quillkite',
    CFBundleIconFile: 'icon',
    CFBundlePackageType: 'APPL',
    CFBundleShortVersionString: version,
    CFBundleVersion: version,
    LSMinimumSystemVersion: '13.5',
  };
  const lines = Object.entries(entries).map(([name, value]) => `  <key>${name}</key><string>${value}</string>\n`);
  const type = '<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">';
  write(
    path.join(contents, 'Info.plist'),
    `<?xml version="1.0" encoding="UTF-8"?>\n${type}\n<plist version="1.0"><dict>\n${lines.join('')}</dict></plist>\n`,
  );
  return folder;
}

/** A part of an icon file: its type, its length with this head, its content. */
function createBlock(type: string, content: Buffer): Buffer {
  const head = Buffer.alloc(8, type, 'latin1');
  head.writeUInt32BE(content.length + head.length, 4);
  return Buffer.concat([head, content]);
}
