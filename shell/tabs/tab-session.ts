import { randomUUID } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Protocol } from 'devtools-protocol';
import { type Browser, launchBrowser } from '#shell/chromium.ts';
import type { DevToolsConnection } from '#shell/protocol.ts';
import { copyDatabases } from '#shell/tabs/copy-databases.ts';
import { type FetchedBytes, fetchBytes } from '#shell/tabs/fetch-bytes.ts';
import {
  beginWatchedProfile,
  bringStorage,
  listCookiesOfServers,
  originOf,
  runAtSite,
  type SignInSource,
} from '#shell/tabs/sign-in-source.ts';
import { TabDownloads } from '#shell/tabs/tab-downloads.ts';
import type { TabHost, TabPage } from '#shell/tabs/tab-page.ts';
import { Tab } from '#shell/tabs/tab.ts';
import { unlessAborted } from '#shell/tabs/unless-aborted.ts';

/** A process without tabs is kept this long for the next one. */
const idleMs = 60_000;

const cookiesLimitMs = 5000;
const pulseMs = 10_000;
/** Many on a busy machine. */
const maxMissedPulses = 3;

/** What they ask servers for goes on outside the pages, where nobody can look at the requests. */
const unwatchedFeatures = ['BackgroundFetch', 'FedCm'];

const emptyPageLoaded = `new Promise((done) => document.readyState === 'complete' ? done() : addEventListener('load', done))`;

/**
 * Vendor tabs that share cookies and storage, which outlast the program.
 *
 * Each session has a headless browser process with a profile of its own, from its first tab to its last.
 */
export class TabSession {
  private readonly folder: string;
  private readonly findSwitches: () => Promise<string[]>;
  private readonly downloads: TabDownloads;
  private readonly tabs = new Set<Tab>();
  private readonly attached = new Map<string, string>();
  private readonly host: TabHost & { isEnding: boolean } = {
    userAgent: { native: '', engine: '' },
    isEnding: false,
  };
  /** Pages that are no tabs, for the next who needs one: a new one takes ten times as long as a download. */
  private readonly sparePages: TabPage[] = [];
  private running: Promise<Browser> | undefined;
  private ending: Promise<void> | undefined;
  private idleTimer: NodeJS.Timeout | undefined;
  /** Cookies without an expiry date, which the browser forgets when its process ends. */
  private sessionCookies: Protocol.Network.CookieParam[] = [];
  private openCopies = 0;
  private readonly source: SignInSource | undefined;

  /**
   * `findSwitches` gives further command-line switches for the browser. With a source the session is one apart: what
   * scripts do there stays there, and its pages reach servers by requests alone.
   */
  constructor(folder: string, findSwitches: () => Promise<string[]> = async () => [], source?: SignInSource) {
    this.folder = folder;
    this.findSwitches = findSwitches;
    this.source = source;
    this.downloads = new TabDownloads(path.join(folder, 'downloads'));
  }

  /** Answers at once; calls on the tab wait until its process has started. */
  openTab(): Tab {
    const tab = new Tab(() => this.createPage());
    this.follow(tab);
    return tab;
  }

  findTab(id: string): Tab | undefined {
    return [...this.tabs].find((tab) => tab.id === id);
  }

  /** What an address answers to a request with this session's cookies, and with the user agent of the given tab. */
  async fetchBytes(
    url: string,
    { headers = {}, tab, signal }: { headers?: Record<string, string>; tab?: Tab; signal?: AbortSignal } = {},
  ): Promise<FetchedBytes> {
    const chooseUserAgent = tab?.userAgentRules.choose ?? (() => undefined);
    return this.withPage((page) => unlessAborted(fetchBytes(page, url, headers, chooseUserAgent), signal));
  }

  /** Forgets everything that sites have stored, cookies included. */
  async clear(): Promise<void> {
    await this.withPage(({ session }) =>
      session.send('Storage.clearDataForOrigin', { origin: '*', storageTypes: 'all' }),
    );
  }

  /**
   * A session that begins with the cookies of this one, and with the databases of the wanted sites, for work that must
   * leave nothing behind here. Whoever opens it discards it.
   */
  async openCopy(isWanted: (origin: string) => boolean): Promise<TabSession> {
    const copies = path.join(this.folder, 'copies');
    // Of a program that did not get to discard them.
    if (this.openCopies === 0) await rm(copies, { recursive: true, force: true, maxRetries: 5 });
    this.openCopies++;
    const copy = new TabSession(path.join(copies, randomUUID()), this.findSwitches, { session: this, isWanted });
    try {
      await copy.browser();
    } catch (error) {
      await this.discardCopy(copy);
      throw error;
    }
    return copy;
  }

  async discardCopy(copy: TabSession): Promise<void> {
    copy.host.isEnding = true;
    const browser = await copy.running?.catch(() => undefined);
    await browser?.kill();
    await rm(copy.folder, { recursive: true, force: true, maxRetries: 5 });
    this.openCopies--;
  }

  /** Ends the process in order: a killed browser loses the last seconds of cookies and storage. */
  async end(): Promise<void> {
    clearTimeout(this.idleTimer);
    if (!this.running) return;
    this.ending ??= this.endProcess(this.running).finally(() => (this.ending = undefined));
    await this.ending;
  }

  private async endProcess(running: Promise<Browser>): Promise<void> {
    this.host.isEnding = true;
    const browser = await running.catch(() => undefined);
    const cookies = browser ? await readCookies(browser) : [];
    this.sessionCookies = cookies.filter(({ session }) => session).map(toCookieParam);
    await browser?.close();
  }

  private follow(tab: Tab): void {
    clearTimeout(this.idleTimer);
    this.tabs.add(tab);
    tab.prependListener('child', (child) => this.follow(child));
    tab.once('closed', () => {
      this.tabs.delete(tab);
      if (this.tabs.size > 0) return;
      if (this.source?.origins) void this.returnCookies(this.source);
      this.idleTimer = setTimeout(() => void this.end(), idleMs).unref();
    });
  }

  /** Once, before the first start: from then on the session has sign-ins of its own. */
  private async bringSignIns(source: SignInSource, profile: string): Promise<void> {
    const { session, isWanted, isUnwanted } = source;
    // Without a limit: whoever begins without them is signed out for good.
    const { cookies } = await (await session.browser()).connection.browser.send('Storage.getCookies', {});
    this.sessionCookies = cookies.filter((cookie) => !isUnwanted?.(originOf(cookie))).map(toCookieParam);
    await beginWatchedProfile(profile);
    await copyDatabases(path.join(session.folder, 'profile'), profile, isWanted);
  }

  /** What pages have stored at a site. */
  async readStorage(origin: string): Promise<object> {
    const read = this.withPage(({ session }) => runAtSite(session, origin, '({ ...localStorage })'));
    return (await read.catch(() => undefined)) ?? {};
  }

  private async returnCookies(source: SignInSource): Promise<void> {
    const own = await this.running?.then(readCookies).catch(() => undefined);
    const cookies = listCookiesOfServers(source, own ?? []).map(toCookieParam);
    const { session } = source;
    const browser = await session.running?.catch(() => undefined);
    if (browser && !session.ending) browser.connection.browser.tell('Storage.setCookies', { cookies });
    else session.sessionCookies.push(...cookies);
  }

  /** One that opens in front hides the tabs, and the browser takes no picture of a hidden one. */
  private async createPage({ background = false } = {}): Promise<TabPage> {
    const { connection } = await this.browser();
    return this.openPage(connection, background);
  }

  private async openPage(connection: DevToolsConnection, background: boolean): Promise<TabPage> {
    const { targetId } = await connection.browser.send('Target.createTarget', { url: 'about:blank', background });
    const sessionId = this.attached.get(targetId);
    if (!sessionId) throw new Error('The new page was not attached');
    const session = connection.session(sessionId);
    // Its empty document must be there first: it would end a load that began before, and its load event would
    // seem to be that of the first address.
    await session.send('Runtime.runIfWaitingForDebugger');
    await session.send('Runtime.evaluate', { expression: emptyPageLoaded, awaitPromise: true });
    return { connection, session, targetId, host: this.host };
  }

  /** Does something in a page that is no tab. */
  private async withPage<Result>(work: (page: TabPage) => Promise<Result>): Promise<Result> {
    const page = this.sparePages.pop() ?? (await this.createPage({ background: true }));
    try {
      const result = await work(page);
      this.sparePages.push(page);
      return result;
    } catch (error) {
      page.connection.browser.tell('Target.closeTarget', { targetId: page.targetId });
      throw error;
    }
  }

  private async browser(): Promise<Browser> {
    await this.ending;
    const browser = await this.running;
    // One that has just died holds the profile a moment longer.
    if (browser?.connection.isClosed) await browser.exited;
    this.running ??= this.launch();
    return this.running;
  }

  private launch(): Promise<Browser> {
    return this.launchProcess().catch((error: unknown) => {
      this.running = undefined;
      throw error;
    });
  }

  private async launchProcess(): Promise<Browser> {
    this.host.isEnding = false;
    const profile = path.join(this.folder, 'profile');
    await mkdir(profile, { recursive: true, mode: 0o700 });
    const { source } = this;
    const note = path.join(this.folder, 'signed-in.txt');
    const isNew = source !== undefined && !existsSync(note);
    if (isNew) await this.bringSignIns(source, profile);
    const browser = await launchBrowser(profile, [
      '--headless=new',
      '--no-startup-window',
      // Sites open windows long after the click that asked for them. Their number is limited by each tab.
      '--disable-popup-blocking',
      // Its dialog would open unseen, and a PDF's page dies of it. Prints go through a dialog of ours.
      '--disable-print-preview',
      // Of each vendor; the browser's own limit is half a gigabyte and more.
      '--disk-cache-size=50000000',
      // Their dialogs cannot be drawn in a picture of the page. Sites without them ask for the password instead.
      `--disable-blink-features=${['WebBluetooth', 'WebAuth', ...(source ? unwatchedFeatures : [])].join(',')}`,
      ...(await this.findSwitches()),
    ]);
    const { connection, userAgent, exited } = browser;
    void exited.then(() => this.forgetProcess());
    Object.assign(this.host.userAgent, {
      native: userAgent,
      engine: userAgent.replace('HeadlessChrome', 'Chrome'),
    });
    endWhenSilent(browser);
    await this.prepare(connection);
    // Stays open: with its last page the browser would forget all cookies without an expiry date.
    const page = this.openPage(connection, true);
    page.catch(() => undefined);
    if (isNew) {
      if (source.origins) await bringStorage(source, (await page).session);
      await writeFile(note, '');
    }
    return browser;
  }

  private forgetProcess(): void {
    this.running = undefined;
    this.attached.clear();
    this.sparePages.length = 0;
    this.downloads.interrupt();
  }

  private async prepare(connection: DevToolsConnection): Promise<void> {
    const { browser } = connection;
    browser.on('Target.attachedToTarget', ({ sessionId, targetInfo: { targetId, openerId } }) => {
      // A second session of a page that is known.
      if (this.attached.has(targetId)) return;
      this.attached.set(targetId, sessionId);
      const session = connection.session(sessionId);
      session.once('detached', () => this.attached.delete(targetId));
      if (!openerId) return;
      const opener = [...this.tabs].find((tab) => tab.ownsFrame(openerId));
      if (opener) opener.takePopup({ connection, session, targetId, host: this.host });
      else browser.tell('Target.closeTarget', { targetId });
    });
    await Promise.all([
      browser.send('Target.setAutoAttach', {
        autoAttach: true,
        waitForDebuggerOnStart: true,
        flatten: true,
        filter: [{ type: 'page' }],
      }),
      browser.send('Storage.setCookies', { cookies: this.sessionCookies }),
      this.downloads.watch(browser, (frameId, download) =>
        [...this.tabs].find((tab) => tab.ownsFrame(frameId))?.beginDownload(download),
      ),
    ]);
  }
}

async function readCookies({ connection }: Browser): Promise<Protocol.Network.Cookie[]> {
  const asked = connection.browser.send('Storage.getCookies', {}).catch(() => undefined);
  // A page can keep its browser from answering.
  const stored = await Promise.race([asked, sleep(cookiesLimitMs, undefined, { ref: false })]);
  return stored?.cookies ?? [];
}

function toCookieParam({
  size: _size,
  session: isOfSession,
  expires,
  ...cookie
}: Protocol.Network.Cookie): Protocol.Network.CookieParam {
  return isOfSession ? cookie : { ...cookie, expires };
}

/** A page can keep the whole browser busy for ever, which meanwhile fills the memory and closes no tab. */
function endWhenSilent(browser: Browser): void {
  let missed = 0;
  const pulse = setInterval(() => {
    if (missed === maxMissedPulses) {
      console.warn('A browser of vendors’ pages no longer answers, and is ended');
      void browser.close();
    }
    missed++;
    const answer = browser.connection.browser.send('Browser.getVersion');
    answer.then(() => (missed = 0)).catch(() => undefined);
  }, pulseMs).unref();
  void browser.exited.then(() => clearInterval(pulse));
}
