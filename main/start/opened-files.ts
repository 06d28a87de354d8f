import { z } from 'zod';
import { BegunWork } from '#main/system/begun-work.ts';
import type { AppWindow } from '#shell/app-window.ts';

export type OpenedFiles = ReturnType<typeof createOpenedFiles>;

/**
 * Documents to import, from the menu or the system. They wait here until a page of an organization takes them, also for a
 * later start: perhaps nobody has signed in yet.
 */
export function createOpenedFiles(findMainWindow: () => AppWindow | undefined) {
  const waiting = new BegunWork('opened-file', z.string());
  return {
    add(file: string): void {
      console.log('[ImportDocuments] Sending selected file to renderer', file);
      waiting.add(file, file).catch((error: unknown) => console.warn('An opened file waits only until the end', error));
      findMainWindow()?.send('file-opened');
    },
    get count(): number {
      return waiting.all.size;
    },
    take(): string[] {
      const files = [...waiting.all.values()];
      for (const file of files) waiting.finish(file);
      return files;
    },
  };
}
