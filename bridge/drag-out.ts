import { notify } from '#bridge/shell-connection.ts';
import type { ShellPageApi } from '#shell/shared/page-api.ts';

let expected: string | undefined;
let prepared: { key: string; files: FileList } | undefined;

export const startDrag: ShellPageApi['startDrag'] = ({ files }) => {
  expected = files.map(({ fileName, data }) => `${fileName} ${data.length}`).join('\n');
  // The last try may have begun before they were ready.
  if (prepared?.key === expected) return;
  notify('ondragstart', { files: files.map(({ fileName, data }) => ({ fileName, data: data.toBase64() })) });
};

window.addEventListener('shell:drag-files', (event) => {
  if (expected) prepared = { key: expected, files: (event as CustomEvent<FileList>).detail };
});

// Each press begins anew; a drag of something else carries no files.
window.addEventListener('pointerdown', () => (expected = undefined), true);

window.addEventListener('dragstart', (event) => {
  if (!expected) return;
  if (prepared?.key !== expected || !event.dataTransfer) {
    event.preventDefault();
    return;
  }
  event.dataTransfer.effectAllowed = 'copy';
  for (const file of prepared.files) event.dataTransfer.items.add(file);
});

// The next drag gets files of its own.
window.addEventListener('dragend', () => (prepared = undefined));
