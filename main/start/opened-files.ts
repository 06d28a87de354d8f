import type { AppWindow } from '#shell/app-window.ts';

export type OpenedFiles = ReturnType<typeof createOpenedFiles>;

/** Documents to import, from the menu or the system. They wait here until the main window's page takes them. */
export function createOpenedFiles(findMainWindow: () => AppWindow | undefined) {
  let waiting: string[] = [];
  return {
    add(file: string): void {
      console.log('[ImportDocuments] Sending selected file to renderer', file);
      waiting.push(file);
      findMainWindow()?.send('file-opened');
    },
    take(): string[] {
      const files = waiting;
      waiting = [];
      return files;
    },
  };
}
