import { openLogFolder } from '#main/logging/log-file.ts';
import { languageEvents, menuText } from '#main/settings/language.ts';
import type { MainWindowKeeper } from '#main/start/main-window.ts';
import type { OpenedFiles } from '#main/start/opened-files.ts';
import { answerUpdateCheck } from '#main/updates/updates.ts';
import type { MenuItem } from '#shell/menu.ts';
import type { Shell } from '#shell/shell.ts';

interface MenuOptions {
  shell: Shell;
  mainWindow: MainWindowKeeper;
  openedFiles: OpenedFiles;
}

/** Sets the application's menu, and sets it anew in each language that the user chooses. */
export function installMenu(options: MenuOptions): void {
  const update = () => options.shell.setMenu(createMenu(options));
  update();
  languageEvents.on('change', update);
}

function createMenu({ shell, mainWindow, openedFiles }: MenuOptions): MenuItem[] {
  const importDocuments = async () => {
    const window = await mainWindow.ensureMainWindow();
    for (const file of await shell.chooseFiles(window, { extensions: ['pdf'], multiple: true })) openedFiles.add(file);
  };
  const openFeatureFlags = async () => {
    const window = await mainWindow.ensureMainWindow();
    await window.show();
    window.send('open-feature-flags');
  };

  const featureFlags = { label: 'Feature Flags…', shortcut: 'CmdOrCtrl+Shift+F', run: logged(openFeatureFlags) };
  const checkUpdates = { label: menuText('checkUpdates'), run: logged(answerUpdateCheck) };
  const openLogs = { label: menuText('openLogs'), run: logged(() => openLogFolder(shell)) };
  const quit = { label: menuText('quit'), shortcut: 'CmdOrCtrl+Q', run: logged(() => shell.quit()) };
  const importItem = {
    label: menuText('importDocumentsMenu'),
    shortcut: 'CmdOrCtrl+O',
    run: logged(importDocuments),
  };
  const menus: MenuItem[] = [
    { label: menuText('file'), items: [importItem, 'separator', quit] },
    ...(shell.isPackaged ? [] : [{ label: menuText('view'), items: [featureFlags] }]),
  ];
  // Only on macOS programs have a menu of their own name.
  return process.platform === 'darwin'
    ? [{ label: 'Quillkite', items: [checkUpdates, 'separator', openLogs] }, ...menus]
    : [...menus, checkUpdates, openLogs];
}

/** Nobody waits for a menu item: its failure goes to the log. */
function logged(run: () => Promise<unknown>): () => void {
  return () => {
    run().catch((error: unknown) => console.error('A menu item failed', error));
  };
}
