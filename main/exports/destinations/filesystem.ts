import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { Effect } from 'effect';
import { type Deliver, DeliveryError } from '#main/exports/destinations/delivery.ts';
import { resolveExportFilePath } from '#main/exports/shared/export-path.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';
import { numberPath } from '#main/system/shared/number-path.ts';
import { toSystemPath, writeNewFile } from '#main/system/write-file.ts';

/** What this process has written, with the ids of the documents: the records say so a moment later. */
const written = new Map<string, string>();

/** Writes the PDF below the chosen folder, and answers where. What lies there already stays as it is. */
export const exportToFilesystem: Deliver<'filesystem'> = ({
  destination,
  document,
  patterns,
  pdf,
  isTaken,
  isOfOthers,
}) =>
  Effect.tryPromise({
    try: async () => {
      const { directoryPath } = destination;
      const relativePath = resolveExportFilePath(document, patterns);
      // Made anew, the folder of a drive that is not plugged in would lie on this disk, where nobody looks.
      const folder = await stat(directoryPath).catch(() => undefined);
      if (!folder?.isDirectory()) throw new Error(`The folder ${directoryPath} is not there`);
      const others = new Set<string>();
      for (;;) {
        const isOther = (file: string) => others.has(file) || isTaken(file);
        const file = numberPath(path.join(directoryPath, ...relativePath.split('/')), isOther);
        if (await writeNewFile(file, pdf)) {
          written.set(file, document.id);
          return file;
        }
        const isOwn = async () =>
          written.has(file) ? written.get(file) === document.id : !(await isOfOthers?.(file, document.id));
        // It was written there before: its status got lost, or the destination was set up anew.
        if ((await holds(file, pdf)) && (await isOwn())) return file;
        others.add(file);
      }
    },
    catch: (error) => new DeliveryError({ message: getErrorMessage(error) }),
  });

const holds = (file: string, pdf: Uint8Array): Promise<boolean> =>
  readFile(toSystemPath(file)).then(
    (content) => content.equals(pdf),
    () => false,
  );
