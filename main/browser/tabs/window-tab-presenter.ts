import { placeBrowserWindow, sharedArea } from '#main/browser/tabs/place-browser-window.ts';
import { languageEvents, menuText } from '#main/settings/language.ts';
import { settings } from '#main/settings/settings.ts';
import type { AppWindow } from '#shell/app-window.ts';
import type { Shell } from '#shell/shell.ts';

interface WindowTabPresenterOptions {
  shell: Shell;
  findMainWindow: () => AppWindow | undefined;
  /** The user has closed the window. */
  onUserHide: () => void;
}

/** Shows the tabs in a window of their own. Its page draws whatever the latest snapshot says. */
export class WindowTabPresenter {
  private readonly options: WindowTabPresenterOptions;
  private window: AppWindow | undefined;
  private isWanted = false;
  private lastStep: Promise<unknown> = Promise.resolve();

  constructor(options: WindowTabPresenterOptions) {
    this.options = options;
    languageEvents.on('change', () => this.setTitle());
  }

  get isFocused(): boolean {
    return this.window?.isFocused ?? false;
  }

  shows(window: AppWindow): boolean {
    return window === this.window;
  }

  reveal({ focus }: { focus: boolean }): void {
    this.isWanted = true;
    this.step(async () => {
      if (!this.isWanted) return;
      if (this.window?.isMinimized) await this.window.restore();
      if (this.window?.isVisible) await this.window.focus();
      else await this.open(focus);
    });
  }

  conceal(): void {
    this.isWanted = false;
    this.step(async () => {
      const { window } = this;
      if (this.isWanted || !window || window.isClosed) return;
      const hadFocus = window.isFocused;
      await window.hide();
      if (hadFocus) await this.options.findMainWindow()?.focus();
    });
  }

  /** A window takes a moment to open and to close; one has to end before the other begins. */
  private step(action: () => Promise<unknown>): void {
    this.lastStep = this.lastStep
      .then(action)
      .catch((error: unknown) => console.error('The browser window could not be shown or hidden', error));
  }

  private async open(wantsFocus: boolean): Promise<void> {
    const { shell, findMainWindow } = this.options;
    const main = findMainWindow();
    const mainBounds = main?.isVisible ? main.bounds : undefined;
    const place = placeBrowserWindow(await shell.displays(), settings.get('browserWindowBounds'), mainBounds);
    // The main window would cover it otherwise.
    const focus = wantsFocus || (mainBounds !== undefined && sharedArea({ ...mainBounds, ...place }, mainBounds) > 0);
    if (this.window) {
      await this.window.setBounds(place);
      await this.window.show({ focus });
      return;
    }
    const { x, y, width = 1000, height = 760 } = place;
    const window = await shell.openWindow({
      page: `browser/index.html?platform=${process.platform}`,
      size: [width, height],
      minSize: [560, 420],
      position: x === undefined || y === undefined ? undefined : [x, y],
      focus,
    });
    this.window = window;
    window.on('ready', () => this.setTitle());
    window.on('crashed', () => void window.reload().catch((error: unknown) => console.error(error)));
    window.on('closed', () => {
      if (this.isWanted) this.options.onUserHide();
    });
    window.on('bounds-changed', (browserWindowBounds, byUser) => {
      if (byUser) settings.set({ browserWindowBounds });
    });
  }

  private setTitle(): void {
    const script = `document.title = ${JSON.stringify(menuText('browserTitle'))}`;
    if (this.window?.isVisible) this.window.evaluate(script).catch(() => undefined);
  }
}
