// What people download: npm run package [-- linux-x64 linux-arm64 win-x64 darwin-x64 darwin-arm64], into release/.
import { execFileSync } from 'node:child_process';
import { mkdirSync, rmSync } from 'node:fs';
import path from 'node:path';
import { runIn } from '#scripts/packages/files.ts';
import { makeAppImage, makeDebianPackage } from '#scripts/packages/linux.ts';
import { makeMacApplication } from '#scripts/packages/mac.ts';
import { isWindows, type Target, targets } from '#scripts/packages/node-runtime.ts';
import { assembleFolder, assembleProgram } from '#scripts/packages/program-folder.ts';
import { releaseFolder, version, workFolder } from '#scripts/packages/release.ts';
import { makeArchive, makeUpdate, nameUpdateSource, readUpdateSource } from '#scripts/packages/updates.ts';

const source = readUpdateSource();
if (!source)
  console.log('These packages will not update themselves: RELEASE_FEED_URL and RELEASE_KEY_FILE are not set.');

function makePackages(target: Target): void {
  const program = assembleProgram(target);
  if (target.startsWith('linux')) {
    if (source) nameUpdateSource(target, program, source, source.feedFolder);
    makeDebianPackage(target, program);
    if (target === 'linux-x64') makeAppImage(program);
  }
  if (source) nameUpdateSource(target, program, source);
  const folder = path.join(workFolder, target, `quillkite-${version}`);
  assembleFolder(target, program, folder);
  if (source) makeUpdate(target, folder, source);
  if (target.startsWith('linux')) makeArchive(target, folder);
  const zip = (folder: string, name: string) =>
    runIn(folder, 'zip', '-qry9', path.join(releaseFolder, `quillkite-${version}-${target}.zip`), name);
  if (isWindows(target)) zip(path.dirname(folder), path.basename(folder));
  if (target.startsWith('darwin')) zip(makeMacApplication(target, folder), 'Quillkite.app');
}

const wishes = process.argv.slice(2);
const unknown = wishes.find((wish) => !targets.some((target) => target === wish));
if (unknown !== undefined) throw new Error(`${unknown} is none of ${targets.join(', ')}`);

rmSync(releaseFolder, { recursive: true, force: true });
mkdirSync(workFolder, { recursive: true });
execFileSync('npm', ['run', 'build'], { stdio: 'inherit', env: { ...process.env, VITE_PACKAGED: '1' } });
for (const target of targets.filter((target) => wishes.length === 0 || wishes.includes(target))) {
  console.log(target);
  makePackages(target);
}
rmSync(workFolder, { recursive: true });
