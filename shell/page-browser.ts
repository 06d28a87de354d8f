import { writeFileSync } from 'node:fs';
import { mkdir, readdir, readFile, rm } from 'node:fs/promises';
import path from 'node:path';
import type { WebSocket } from 'ws';
import { type Browser, headlessSwitch, launchBrowser } from '#shell/chromium.ts';
import { type DevToolsSession, evaluate } from '#shell/protocol.ts';
import type { Rect } from '#shell/shared/page-api.ts';
import { type UiServer, startUiServer } from '#shell/ui-server.ts';

interface PageBrowserOptions {
  host: string;
  /** Folder of the built pages, or the address of a development server. */
  pages: string;
  /** Runs in each of our pages before its own scripts. */
  bridgeScript: string;
  profile: string;
  isHeadless: boolean;
  switches: readonly string[];
  onStarting: () => void;
  /** `id` is the one of the page that opened the socket. */
  onSocket: (socket: WebSocket, id: string) => void;
}

export interface OpenPage {
  id: string;
  session: DevToolsSession;
  /** None of the page's scripts has run before. */
  start: () => Promise<void>;
}

export const isPrintDialog = (url: string) => url.startsWith('chrome://print');

/** What pages have kept: their small entries alone, or also their databases and the browser's own memory of them. */
export type PageStorage = 'entries' | 'everything';

const entriesFolder = path.join('Default', 'Local Storage');
const unwantedNote = 'unwanted-storage.txt';

/** The browser whose windows show our pages. It runs while there is a window and starts again with the next. */
export class PageBrowser {
  private readonly origin: string;
  private readonly options: PageBrowserOptions;
  private readonly pages = new Map<string, DevToolsSession>();
  private running: Browser | undefined;
  private server: UiServer | undefined;
  private lastOpening: Promise<unknown> = Promise.resolve();
  private takeNextPage: ((page: OpenPage) => void) | undefined;
  /** The browser's first page loads before we can speak with it. Its scripts wait for this. */
  private untilFirstStarts: Promise<void> = Promise.resolve();
  private tellFirstStarts = () => {};
  private colorScheme = '';

  constructor(options: PageBrowserOptions) {
    this.options = options;
    this.origin = `http://${options.host}`;
  }

  /** Opens a window with one of our pages, or with another address. */
  open(page: string, placement: Partial<Rect>): Promise<OpenPage> {
    // One after another: a page that we asked for is known by being the next one.
    const opening = this.lastOpening.then(() => this.openNext(new URL(page, this.origin).href, placement));
    this.lastOpening = opening.catch(() => undefined);
    return opening;
  }

  /** Any page, for questions about the system. */
  get anyPage(): DevToolsSession | undefined {
    return this.pages.values().next().value;
  }

  /** The engine's own, also when it runs unseen. */
  get userAgent(): string | undefined {
    return this.running?.userAgent.replace('HeadlessChrome', 'Chrome');
  }

  /** Speaks with a page of the browser's own, such as a dialog. */
  async attach(targetId: string): Promise<DevToolsSession> {
    if (!this.running) throw new Error('The browser has ended');
    const { connection } = this.running;
    const { sessionId } = await connection.browser.send('Target.attachToTarget', { targetId, flatten: true });
    return connection.session(sessionId);
  }

  /** Opens the browser's developer tools for a page that lives elsewhere. The returned function closes them. */
  async openTools(onSocket: (socket: WebSocket) => void): Promise<() => void> {
    if (!this.running || !this.server) throw new Error('The browser has ended');
    const { browser } = this.running.connection;
    const url = `devtools://devtools/bundled/inspector.html?ws=${this.server.expectSocket(onSocket)}`;
    const { targetId } = await browser.send('Target.createTarget', { url, newWindow: true });
    return () => browser.tell('Target.closeTarget', { targetId });
  }

  /** "light" or "dark" for all pages; an empty text leaves it to the system. */
  setColorScheme(colorScheme: string): void {
    this.colorScheme = colorScheme;
    for (const session of this.pages.values()) session.tell('Emulation.setEmulatedMedia', this.media);
  }

  /**
   * Has the next browser start without what pages have kept, however this one ends. Nothing else removes it for good: the
   * browser's files hold deleted texts for a long time.
   */
  forgetAtNextStart(storage: PageStorage): void {
    writeFileSync(path.join(this.options.profile, unwantedNote), storage, { flush: true });
  }

  async close(): Promise<void> {
    await this.running?.close();
    this.server?.close();
    this.server = undefined;
  }

  private async openNext(address: string, { x: left, y: top, width, height }: Partial<Rect>): Promise<OpenPage> {
    const created = new Promise<OpenPage>((resolve) => (this.takeNextPage = resolve));
    try {
      const opener = this.anyPage;
      if (opener) {
        const features = Object.entries({ width, height, left, top }).flatMap(([name, value]) =>
          value === undefined ? [] : `${name}=${value}`,
        );
        await openPopup(opener, address, features);
      } else await this.launch(address, [width, height]);
      return await Promise.race([created, this.failWhenItEnds()]);
    } finally {
      this.takeNextPage = undefined;
    }
  }

  private async failWhenItEnds(): Promise<never> {
    const reason = await this.running?.exited;
    throw new Error(`The browser ended while it opened a window. ${reason}`);
  }

  private async launch(address: string, size: readonly (number | undefined)[]): Promise<void> {
    // The last window may just have closed; its browser holds the profile until it has ended.
    await this.running?.exited;
    const { host, pages, profile, isHeadless, switches, onStarting, onSocket } = this.options;
    this.server ??= await startUiServer({
      host,
      pages,
      onSocket,
      untilBridged: () => this.untilFirstStarts,
      rootClass: () => this.colorScheme,
    });
    this.untilFirstStarts = new Promise((resolve) => (this.tellFirstStarts = resolve));
    await mkdir(profile, { recursive: true, mode: 0o700 });
    await removeUnwanted(profile).catch((error: unknown) => {
      console.warn('What pages have kept is removed at the next start', error);
    });
    const parameters = [
      `--app=${address}`,
      // Its window would open in another size first. Later ones get theirs by a command, a moment after they open.
      `--window-size=${size.join()}`,
      `--proxy-server=http=127.0.0.1:${this.server.port}`,
      // Names below localhost would go past the proxy. Services on this machine and secure sockets must.
      '--proxy-bypass-list=<-loopback>;127.0.0.1;localhost;wss://*',
      ...(isHeadless && !switches.includes(headlessSwitch) ? [headlessSwitch] : []),
      ...switches,
    ];
    const browser = await launchBrowser(profile, parameters, {
      colorScheme: this.colorScheme,
      onSpawned: onStarting,
    });
    this.running = browser;
    const { browser: control } = browser.connection;
    control.on('Target.attachedToTarget', ({ sessionId, targetInfo: { targetId, url } }) => {
      this.adopt(targetId, browser.connection.session(sessionId), url);
    });
    await Promise.all([
      control.send('Storage.setCookies', {
        cookies: [{ ...this.server.cookie, url: this.origin, httpOnly: true, sameSite: 'Strict' }],
      }),
      control.send('Browser.grantPermissions', {
        origin: this.origin,
        // All others are refused from then on.
        permissions: ['durableStorage', 'clipboardReadWrite', 'clipboardSanitizedWrite', 'notifications'],
      }),
      control.send('Target.setAutoAttach', {
        autoAttach: true,
        waitForDebuggerOnStart: true,
        flatten: true,
        filter: [{ type: 'page' }],
      }),
    ]);
  }

  private adopt(id: string, session: DevToolsSession, url: string): void {
    const take = this.takeNextPage;
    this.takeNextPage = undefined;
    if (!take) {
      const isTool = url.startsWith('devtools:') || isPrintDialog(url);
      if (!isTool) {
        console.warn('Closed a window that nobody asked for');
        session.tell('Page.close');
      }
      session.tell('Runtime.runIfWaitingForDebugger');
      return;
    }
    this.pages.set(id, session);
    session.once('detached', () => {
      this.pages.delete(id);
      // With a display it ends by itself.
      if (this.pages.size === 0) void this.running?.close();
    });
    take({ id, session, start: () => this.start(id, session) });
  }

  private async start(id: string, session: DevToolsSession): Promise<void> {
    await Promise.all([
      session.send('Page.enable'),
      session.send('Emulation.setEmulatedMedia', this.media),
      session.send('Page.addScriptToEvaluateOnNewDocument', { source: this.bridgeFor(id), runImmediately: true }),
      session.send('Runtime.runIfWaitingForDebugger'),
    ]);
    this.tellFirstStarts();
  }

  private get media() {
    return { features: [{ name: 'prefers-color-scheme', value: this.colorScheme }] };
  }

  /** Only top frames of our own pages get the bridge script. `shellSocketUrl` tells it where its socket is. */
  private bridgeFor(id: string): string {
    const { host, bridgeScript } = this.options;
    return `if (window === top && location.origin === '${this.origin}') {
      const shellSocketUrl = 'ws://${host}/${id}';
      ${bridgeScript}
    }`;
  }
}

async function removeUnwanted(profile: string): Promise<void> {
  const storage = await readFile(path.join(profile, unwantedNote), 'utf8').catch(() => undefined);
  if (storage === undefined) return;
  const names = storage === 'everything' ? await readdir(profile) : [entriesFolder];
  // The note last: a killed program goes on with it.
  for (const name of [...names.filter((other) => other !== unwantedNote), unwantedNote]) {
    await rm(path.join(profile, name), { recursive: true, force: true, maxRetries: 5 });
  }
}

/** In a world of its own, as the bridge script replaces the page's `open`. */
async function openPopup(opener: DevToolsSession, address: string, features: string[]): Promise<void> {
  const script = `void open(${JSON.stringify(address)}, '_blank', 'popup,noopener,${features.join()}')`;
  const open = async () => {
    const { frameTree } = await opener.send('Page.getFrameTree');
    const { executionContextId } = await opener.send('Page.createIsolatedWorld', { frameId: frameTree.frame.id });
    await evaluate(opener, script, executionContextId);
  };
  // The world is gone when the opener has only now got its document.
  await open().catch(open);
}
