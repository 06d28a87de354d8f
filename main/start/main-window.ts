import { setTimeout as sleep } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import type { CliServerControl } from '#main/rpc/procedure.ts';
import { createCliServerControl } from '#main/rpc/scripts/cli-server-control.ts';
import { settings } from '#main/settings/settings.ts';
import { createReloadPauses } from '#main/start/reload-pauses.ts';
import type { startServices } from '#main/start/start-services.ts';
import {
  getDownloadedUpdateVersion,
  initAutoUpdater,
  installUpdateNow,
  runUpdateCheck,
} from '#main/updates/updates.ts';
import type { AppWindow } from '#shell/app-window.ts';
import type { Shell } from '#shell/shell.ts';
import type { Updater } from '#shell/updater.ts';

export type MainWindowKeeper = ReturnType<typeof createMainWindowKeeper>;

/** Keeps the one main window: opens it when needed, and brings its page back when that dies. */
export function createMainWindowKeeper(shell: Shell, updater: Updater | undefined) {
  let current: { window: AppWindow; cliServerControl: CliServerControl } | undefined;
  let creation: Promise<AppWindow> | undefined;
  /** What belonged to the window before must have ended before the next one starts its own. */
  let closing: Promise<unknown> = Promise.resolve();

  let services: ReturnType<typeof startServices> | undefined;
  /** What pages call while they load waits. */
  const useServices = () =>
    (services ??= import('#main/start/start-services.ts').then((module) =>
      module.startServices(shell, { findMainWindow, reveal }),
    ));
  const countRuns = async () => (await useServices()).countRuns();
  // The browser needs as long to start as they do.
  shell.once('browser-starting', () => void useServices().catch(() => undefined));

  async function createMainWindow(): Promise<AppWindow> {
    await closing;
    const size = settings.get('mainWindowSize') ?? [1360, 900];
    const window = await shell.openWindow({ page: '', size, minSize: [900, 500] });
    keepInSight(shell, window).catch(ignoreClosedWindow);
    const cliServerControl = createCliServerControl(async () => {
      const { startCliRpcServer } = await import('#main/rpc/scripts/cli-rpc-server.ts');
      return startCliRpcServer(await findContext());
    });
    const findContext = async () => {
      const { collectionBrowser, flagOverrides } = await useServices();
      return { cliServerControl, collectionBrowser, flagOverrides, mainWindow: window, shell };
    };
    current = { window, cliServerControl };
    // Not only in the end: a killed program has none. While somebody drags an edge the size changes all the time.
    let resting: NodeJS.Timeout | undefined;
    window.on('bounds-changed', () => {
      clearTimeout(resting);
      resting = setTimeout(() => rememberSize(window), restMs);
    });
    window.once('closed', () => {
      current = undefined;
      clearTimeout(resting);
      rememberSize(window);
      closing = cliServerControl.stopCliServer();
      // The browser's window may still be open.
      if (process.platform !== 'darwin') void shell.quit();
    });
    window.on('ready', () => {
      const classes = `'electron', 'electron-platform-${process.platform}'`;
      window.evaluate(`document.documentElement.classList.add(${classes})`).catch(ignoreClosedWindow);
    });
    if (updater) window.once('ready', () => initAutoUpdater(updater));
    const nextPauseMs = createReloadPauses();
    window.on('crashed', (reason) => {
      bringBack(window, reason, nextPauseMs(), countRuns).catch((error: unknown) => {
        console.error(`Quillkite ends, as its window does not open again. ${String(error)}`);
        void shell.quit();
      });
    });

    const { collectionBrowser, restoreAgentAccess, serveRendererRpc } = await useServices();
    collectionBrowser.visibility.followMainWindow(window);
    window.once('closed', serveRendererRpc(await findContext()));
    if (settings.get('cliEnabled')) await startCliServer();
    void restoreAgentAccess();
    return window;
  }

  /** Never fails: without the server the window works all the same. */
  async function startCliServer(): Promise<void> {
    try {
      await current?.cliServerControl.startCliServer();
    } catch (error) {
      console.error('The server for scripts could not start', error);
    }
  }

  const findMainWindow = () => current?.window;

  /** Opens the window when there is none; callers at the same time get the same one. */
  async function ensureMainWindow(): Promise<AppWindow> {
    if (current) return current.window;
    creation ??= createMainWindow().finally(() => (creation = undefined));
    return creation;
  }

  async function reveal(): Promise<void> {
    const window = await ensureMainWindow();
    await window.show();
  }

  /** Shows the vendor's page that asks for the user, if there is one, else the main window. */
  async function revealWhatWaits(): Promise<void> {
    await ensureMainWindow();
    const { collectionBrowser } = await useServices();
    if (collectionBrowser.visibility.hasPendingAttention) collectionBrowser.visibility.show();
    else await reveal();
  }

  const reload = () => void current?.window.reload().catch(ignoreClosedWindow);

  return { findMainWindow, ensureMainWindow, reload, reveal, revealWhatWaits, startCliServer };
}

/** On a small screen the edges of a larger window would be out of reach. */
async function keepInSight(shell: Shell, window: AppWindow): Promise<void> {
  const { width, height } = window.bounds;
  const displays = await shell.displays();
  const fits = displays.some(({ workArea }) => width <= workArea.width && height <= workArea.height);
  if (!fits && !shell.isHeadless) await window.maximize();
}

const restMs = 300;

function rememberSize({ bounds: { width, height } }: AppWindow): void {
  // As at each start. Storing it holds this process up.
  if (isDeepStrictEqual(settings.get('mainWindowSize'), [width, height])) return;
  try {
    settings.set({ mainWindowSize: [width, height] });
  } catch (error) {
    console.warn('The size of the window is not remembered', error);
  }
}

/** Fails when the browser has died and no other one starts. */
async function bringBack(
  window: AppWindow,
  reason: string,
  pauseMs: number,
  countRuns: () => Promise<number>,
): Promise<void> {
  console.error('[Renderer] render-process-gone:', { reason, reloadsAfterMs: pauseMs });
  await sleep(pauseMs);
  if (window.isClosed) return;
  const reloaded = window.reload();
  await (reason === 'browser-ended' ? reloaded : reloaded.catch(ignoreClosedWindow));

  // A newer version may be the cure. Nobody is there to ask whether runs may be cut off for it.
  const version = getDownloadedUpdateVersion();
  try {
    if (version && reason !== 'clean-exit' && (await countRuns()) === 0) {
      console.log('[Updater] Renderer crashed, installing downloaded update', version);
      installUpdateNow();
    } else await runUpdateCheck();
  } catch (error) {
    console.warn('[Updater] No update after the crash', error);
  }
}

function ignoreClosedWindow(error: unknown): void {
  console.warn('The main window closed meanwhile', error);
}
