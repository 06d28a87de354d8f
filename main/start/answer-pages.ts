import os from 'node:os';
import { settings } from '#main/settings/settings.ts';
import { forgetSignInRecord, keepSignInRecord, readSignInRecord } from '#main/settings/sign-in-record.ts';
import { acknowledgeAuthCredentials, getPendingAuthCredentials } from '#main/start/deep-links.ts';
import type { MainWindowKeeper } from '#main/start/main-window.ts';
import type { OpenedFiles } from '#main/start/opened-files.ts';
import { version } from '#package.json';
import type { AppWindow } from '#shell/app-window.ts';
import type { Shell } from '#shell/shell.ts';

/** Answers what pages ask for by their bridge script, before and beside all procedures. */
export function answerPages(shell: Shell, { findMainWindow }: MainWindowKeeper, openedFiles: OpenedFiles): void {
  const { ipc } = shell;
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
  ipc.handle('get-chosen-language', () => settings.get('chosenLanguage') ?? null);
  ipc.handle('get-kept-views', () => settings.get('views') ?? {});
  answerForSignIn(shell, (window) => window === findMainWindow());
  ipc.handle('file-opened:count', () => openedFiles.count);
  ipc.handle('file-opened:take', (window) => (window === findMainWindow() ? openedFiles.take() : []));
}

function answerForSignIn(shell: Shell, isMainWindow: (window: AppWindow) => boolean): void {
  const { ipc } = shell;
  const demandMainWindow = (window: AppWindow) => {
    if (!isMainWindow(window)) throw new Error('Only the main window signs in and out');
  };
  // The system's key store may take as long as the browser to open.
  shell.once('browser-starting', () => void readSignInRecord(shell).catch(() => undefined));
  ipc.handle('sign-in:read', (window) => (isMainWindow(window) ? readSignInRecord(shell) : null));
  ipc.handle('sign-in:keep', (window, record) => {
    demandMainWindow(window);
    return keepSignInRecord(shell, record);
  });
  ipc.handle('sign-in:forget', (window) => {
    demandMainWindow(window);
    forgetSignInRecord(shell);
  });

  let storage: Record<string, string> = {};
  ipc.handle('page-storage:renew', (window, entries) => {
    demandMainWindow(window);
    storage = entries;
    return shell.forgetPages('entries');
  });
  ipc.handle('page-storage:take', (window) => {
    demandMainWindow(window);
    const entries = storage;
    storage = {};
    return entries;
  });
}
