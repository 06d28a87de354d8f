import os from 'node:os';
import { acknowledgeAuthCredentials, getPendingAuthCredentials } from '#main/start/deep-links.ts';
import type { MainWindowKeeper } from '#main/start/main-window.ts';
import type { OpenedFiles } from '#main/start/opened-files.ts';
import { version } from '#package.json';
import type { Shell } from '#shell/shell.ts';

/** Answers what pages ask for by their bridge script, before and beside all procedures. */
export function answerPages({ ipc }: Shell, { findMainWindow }: MainWindowKeeper, openedFiles: OpenedFiles): void {
  ipc.handle('get-app-version', () => version);
  ipc.handle('get-app-info', () => ({
    appVersion: version,
    platform: process.platform,
    osVersion: os.release(),
    arch: process.arch,
  }));
  ipc.handle('auth-credentials:get-pending', (window) =>
    window === findMainWindow() ? getPendingAuthCredentials() : null,
  );
  ipc.handle('auth-credentials:acknowledge', (window, accountID) => {
    if (window === findMainWindow()) acknowledgeAuthCredentials(accountID);
  });
  ipc.handle('file-opened:take', (window) => (window === findMainWindow() ? openedFiles.take() : []));
}
