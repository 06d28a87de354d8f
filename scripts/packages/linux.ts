import { mkdirSync, readFileSync, symlinkSync } from 'node:fs';
import path from 'node:path';
import { copy, runIn, write } from '#scripts/packages/files.ts';
import { iconFile } from '#scripts/packages/icons.ts';
import type { Target } from '#scripts/packages/node-runtime.ts';
import { description, releaseFolder, version, workFolder } from '#scripts/packages/release.ts';

const createDesktopEntry = (program: string) => `[Desktop Entry]
Type=Application
Name=Quillkite
Comment=${description}
Exec=${program} %U
Icon=quillkite
Categories=Office;Finance;
MimeType=x-scheme-handler/quillkite;application/pdf;
StartupWMClass=quillkite.localhost
`;

/** Installs to /opt and is replaced by the system's own installer. */
export function makeDebianPackage(target: Target, program: string): void {
  const root = path.join(workFolder, target, 'deb');
  const architecture = target === 'linux-x64' ? 'amd64' : 'arm64';
  copy(program, path.join(root, 'opt/quillkite'));
  mkdirSync(path.join(root, 'usr/bin'), { recursive: true });
  symlinkSync('/opt/quillkite/resources/cli/quillkite', path.join(root, 'usr/bin/quillkite'));
  const completion = runIn('.', process.execPath, path.join(program, 'resources/cli/client.mjs'), 'completion', 'bash');
  write(path.join(root, 'usr/share/bash-completion/completions/quillkite'), `${completion}\n`);
  write(path.join(root, 'usr/share/applications/quillkite.desktop'), createDesktopEntry('/opt/quillkite/quillkite'));
  copy(iconFile, path.join(root, 'usr/share/icons/hicolor/scalable/apps/quillkite.svg'));
  const [size] = runIn('.', 'du', '-sk', root).split('\t');
  write(
    path.join(root, 'DEBIAN/control'),
    `Package: quillkite
Version: ${version}
Architecture: ${architecture}
Maintainer: Quillkite <packages@quillkite.example>
Installed-Size: ${size}
Depends: libc6 (>= 2.28), libstdc++6 (>= 5), chromium (>= 140) | google-chrome-stable (>= 140) | microsoft-edge-stable (>= 140)
Recommends: xdg-utils, zenity | kdialog
Section: misc
Priority: optional
Description: ${description}
 Fetches invoices and receipts from vendor portals and mailboxes and keeps
 them in one shared store.
`,
  );
  runIn('.', 'dpkg-deb', '--root-owner-group', '-Zxz', '--build', root, releaseFolder);
}

/** One file that runs on any Linux: its own start with the program's folder as a read-only image behind it. */
export function makeAppImage(program: string): void {
  const root = path.join(workFolder, 'AppDir');
  copy(program, root);
  symlinkSync('quillkite', path.join(root, 'AppRun'));
  write(path.join(root, 'quillkite.desktop'), createDesktopEntry('quillkite'));
  copy(iconFile, path.join(root, 'quillkite.svg'));
  symlinkSync('quillkite.svg', path.join(root, '.DirIcon'));
  const image = path.join(workFolder, 'image');
  const wishes = '-all-root -noappend -quiet -no-progress -comp zstd -Xcompression-level 19';
  runIn('.', 'mksquashfs', root, image, ...wishes.split(' '));

  const start = path.join(workFolder, 'appimage-start');
  const source = path.resolve(import.meta.dirname, 'appimage-start.c');
  const libraries = '-lsquashfuse_ll -lsquashfuse -lfuse3 -lzstd -llz4 -llzo2 -llzma -lz';
  runIn('.', 'gcc', '-Os', '-s', '-static', '-w', source, '-o', start, ...libraries.split(' '));
  const bytes = readFileSync(start);
  // Tells that this is an AppImage, of the kind with a squashfs.
  bytes.set([0x41, 0x49, 2], 8);
  const file = path.join(releaseFolder, `quillkite-${version}-x86_64.AppImage`);
  write(file, Buffer.concat([bytes, readFileSync(image)]), 0o755);
}
