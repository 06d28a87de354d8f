import path from 'node:path';
import { runIn, write } from '#scripts/packages/files.ts';
import { drawIcon } from '#scripts/packages/icons.ts';
import { workFolder } from '#scripts/packages/release.ts';

/** `quillkite.exe`, which starts the program without a console window. */
export function addWindowsLauncher(folder: string, versionFolder: string): void {
  const icon = drawIcon(256);
  const header = Buffer.alloc(22);
  // One picture of 256 × 256 points, which is written as 0.
  header.set([0, 0, 1, 0, 1, 0, 0, 0, 0, 0, 1, 0, 32, 0]);
  header.writeUInt32LE(icon.length, 14);
  header.writeUInt32LE(header.length, 18);
  write(path.join(workFolder, 'icon.ico'), Buffer.concat([header, icon]));
  write(path.join(workFolder, 'icon.rc'), '1 ICON "icon.ico"\n');
  runIn(workFolder, 'x86_64-w64-mingw32-windres', 'icon.rc', 'icon.o');
  const source = path.resolve(import.meta.dirname, 'windows-launcher.c');
  const parameters = ['-Os', '-s', '-municode', '-mwindows', `-DVERSION_FOLDER=L"${versionFolder}"`, source, 'icon.o'];
  runIn(workFolder, 'x86_64-w64-mingw32-gcc', ...parameters, '-o', path.join(folder, 'quillkite.exe'));
}
