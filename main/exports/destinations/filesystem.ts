import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { Effect } from 'effect';
import { type Deliver, DeliveryError } from '#main/exports/destinations/delivery.ts';
import { numberPath, resolveExportFilePath } from '#main/exports/shared/export-path.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';
import { toSystemPath, writeNewFile } from '#main/system/write-file.ts';

/** Writes the PDF below the chosen folder, and answers where. What lies there already stays as it is. */
export const exportToFilesystem: Deliver<'filesystem'> = ({ destination, document, patterns, pdf, isTaken }) =>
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
        if ((await writeNewFile(file, pdf)) || (await holds(file, pdf))) return file;
        others.add(file);
      }
    },
    catch: (error) => new DeliveryError({ message: getErrorMessage(error) }),
  });

/** The document was written there before: its status got lost, or the destination was set up anew. */
const holds = (file: string, pdf: Uint8Array): Promise<boolean> =>
  readFile(toSystemPath(file)).then(
    (content) => content.equals(pdf),
    () => false,
  );
