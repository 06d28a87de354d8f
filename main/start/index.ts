import { once } from 'node:events';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { closeFileLogging, startFileLogging } from '#main/logging/log-file.ts';
import { isPackaged } from '#main/settings/build-kind.ts';
import { setServiceAddresses } from '#main/settings/service-addresses.ts';
import { openSettings, settings } from '#main/settings/settings.ts';
import { scheme } from '#main/settings/start-parameters.ts';
import { currentTranslator } from '#main/settings/translator.ts';
import { createUserDataFolder, userDataFolder, userDataParameters } from '#main/settings/user-data.ts';
import { answerPages } from '#main/start/answer-pages.ts';
import { removeOldCompileCaches } from '#main/start/compile-cache.ts';
import { findDeepLinkArgument } from '#main/start/deep-links.ts';
import { applyDevelopmentEnvironment } from '#main/start/development.ts';
import { waitForSpace } from '#main/start/disk-space.ts';
import { findServices } from '#main/start/local-services.ts';
import { createMainWindowKeeper } from '#main/start/main-window.ts';
import { installMenu } from '#main/start/menu.ts';
import { createOpenedFiles } from '#main/start/opened-files.ts';
import { carryOut, readWishes, receiveLaterStarts, startAgainWith } from '#main/start/starts.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';
import { shutdownApp } from '#main/system/shutdown.ts';
import { createUpdater } from '#main/updates/update-source.ts';
import { watchProgram } from '#main/updates/updates.ts';
import { hasDisplay } from '#shell/chromium.ts';
import { showMessage } from '#shell/native/show-message.ts';
import { findLastingFolder } from '#shell/native/start-command.ts';
import { removeLeftFolders } from '#shell/native/temporary-folders.ts';
import { Shell } from '#shell/shell.ts';
import { tryStartParameter } from '#shell/updater.ts';

/** Once it exists, later starts come to it. */
let startedShell: Shell | undefined;

/** Start-up, in the order in which it happens. */
async function start(): Promise<void> {
  // A link holds the secret of an account, and every user of the computer can list the command lines of all programs.
  if (findDeepLinkArgument(process.argv)) process.title = 'quillkite';
  const program = path.resolve(import.meta.dirname, '..');
  const { FILE_LOGGING, QUILLKITE_BROWSER_SWITCHES, QUILLKITE_HEADLESS, QUILLKITE_PAGES_URL } = process.env;
  createUserDataFolder();
  const shell = new Shell({
    name: 'quillkite',
    pages: QUILLKITE_PAGES_URL ?? path.join(program, 'renderer'),
    bridgeScript: await readFile(path.join(program, 'bridge', 'index.js'), 'utf8'),
    userData: userDataFolder,
    startParameters: userDataParameters,
    isPackaged,
    headless: QUILLKITE_HEADLESS === '1',
    switches: QUILLKITE_BROWSER_SWITCHES?.split(' '),
  });
  startedShell = shell;
  if (!(await shell.requestSingleInstance({ protocolUrl: findDeepLinkArgument(process.argv) }))) {
    console.log('Quillkite is already running and shows its window.');
    process.exit();
  }

  if (isPackaged || FILE_LOGGING === '1') startFileLogging();
  else console.log('[FileLogger] Skipping file logging in development mode');
  if (shell.isHeadless) console.log('Without a display Quillkite runs all the same, with no window to see.');
  if (!isPackaged) applyDevelopmentEnvironment();
  await openSettings();
  shell.setTheme(settings.get('theme') ?? 'system');

  // Each time: told twice, the program would else end before its work is stored.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => void shell.quit());
  // A test or another program that started this one with a channel has ended.
  process.once('disconnect', () => void shell.quit());
  shell.on('before-quit', (waitFor) => waitFor(shutdownApp()));
  shell.on('quit', () => void closeFileLogging().then(() => process.exit()));
  if (!(await waitForSpace(tell))) process.exit(1);

  watchProgram(findLastingFolder(program), () => {
    shell.startAgain();
    return shell.quit();
  });
  const mainWindow = createMainWindowKeeper(shell, await createUpdater(program));
  const openedFiles = createOpenedFiles(mainWindow.findMainWindow);
  answerPages(shell, mainWindow, openedFiles);
  installMenu({ shell, mainWindow, openedFiles });
  // Each process that starts before the browser keeps the window waiting.
  setServiceAddresses(once(shell, 'browser-starting').then(() => findServices(program, mainWindow.reload)));
  await tellWhenSlow(carryOut(readWishes(process.argv, process.cwd()), { mainWindow, openedFiles }));
  console.log('[STARTUP_SUCCESS] Quillkite app started successfully');

  receiveLaterStarts(shell, { mainWindow, openedFiles });
  removeLeftFolders('quillkite').catch((error: unknown) => console.warn('Temporary files stay', error));
  removeOldCompileCaches().catch((error: unknown) => console.warn('Compiled scripts of old versions stay', error));
  shell
    .registerScheme(scheme, 'Quillkite')
    .catch((error: unknown) => console.warn(`Links to the program will not open it. ${String(error)}`));
}

/** Where somebody sees it. Settles when that has closed the message. */
async function tell(text: string, signal?: AbortSignal): Promise<void> {
  console.error(text);
  const isStartedByClick = isPackaged && hasDisplay && !process.stderr.isTTY;
  if (isStartedByClick) await showMessage('Quillkite', text, signal).catch(() => undefined);
}

/** A browser that hangs is given up only after minutes. Who sees nothing for so long takes the program for broken. */
async function tellWhenSlow(opening: Promise<void>): Promise<void> {
  const opened = new AbortController();
  const slow = setTimeout(() => void tell(currentTranslator()('app.startsSlowly'), opened.signal), 30_000);
  await opening.finally(() => {
    clearTimeout(slow);
    opened.abort();
  });
}

/** Whoever starts the program again meanwhile has perhaps mended what was wrong: it tries anew. */
async function tellUntilNextStart(text: string): Promise<void> {
  const closing = new AbortController();
  startedShell?.on('second-instance', (argv, folder) => {
    if (startedShell) startAgainWith(startedShell, readWishes(argv, folder));
    closing.abort();
  });
  await tell(text, closing.signal);
}

process.on('uncaughtException', (error) => console.error('Uncaught exception:', error));
// The terminal may be closed before the program. Unheard, each line would fail and its failure be logged again, for ever.
for (const stream of [process.stdout, process.stderr]) stream.on('error', () => undefined);
if (process.argv.includes(tryStartParameter)) {
  // All that is imported above is there. The version before this one hears the outcome, and nobody else.
  await import('#main/start/start-services.ts').catch((error: unknown) => {
    console.error(error);
    process.exit(1);
  });
  process.exit();
}
try {
  await start();
} catch (error) {
  // The browser is missing, or a folder may not be written to; the text says what to do.
  await tellUntilNextStart(`Quillkite cannot start. ${getErrorMessage(error)}`);
  await closeFileLogging();
  process.exit(1);
}
