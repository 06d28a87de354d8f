import type { WebSocket } from 'ws';
import { openPath } from '#shell/native/open-with-system.ts';
import { findDownloadsFolder } from '#shell/native/save-download.ts';
import type { DevToolsSession } from '#shell/protocol.ts';
import type {
  DialogAnswer,
  GuestEvent,
  PageDialog,
  PageTrouble,
  TabViewEvent,
  TabViewInput,
} from '#shell/shared/tab-view-messages.ts';
import guestControls from '#shell/tabs/guest-controls.js?raw';
import guestScript from '#shell/tabs/guest-script.js?raw';
import { PageDrag } from '#shell/tabs/page-drag.ts';
import { PageOutput } from '#shell/tabs/page-output.ts';
import type { PrintRequest } from '#shell/tabs/print-page.ts';
import type { Download } from '#shell/tabs/tab-downloads.ts';
import { TabFrames } from '#shell/tabs/tab-frames.ts';
import type { TabViewer } from '#shell/tabs/tab-viewers.ts';
import type { Tab } from '#shell/tabs/tab.ts';

const frozenMs = 150;
const firstPictureMs = 1000;
/** Those of the browser. */
const zoomLevels = [0.25, 0.33, 0.5, 0.67, 0.75, 0.8, 0.9, 1, 1.1, 1.25, 1.5, 1.75, 2, 2.5, 3, 4, 5];

interface ViewSize {
  width: number;
  height: number;
  /** Of the screen. */
  scale: number;
}

export interface TabViewOptions extends Omit<PrintRequest, 'pdf'> {
  /** To the page of ours that shows the tab. */
  socket: WebSocket;
}

/** Sends pictures of a tab to one of our pages, and what the person does there back to the tab. */
export class TabView implements TabViewer {
  isFocused = false;
  usedAt = 0;
  private readonly tab: Tab;
  private readonly socket: WebSocket;
  private readonly output: PageOutput;
  /** The page is there to be shown. */
  private isOpen = false;
  private isFrozen = false;
  private thaw: NodeJS.Timeout | undefined;
  private firstPicture: NodeJS.Timeout | undefined;
  private readonly undrawnFrames: number[] = [];
  private session: DevToolsSession | undefined;
  private drag: PageDrag | undefined;
  private size: ViewSize | undefined;
  private zoom = 1;
  private answerDialog: ((answer?: DialogAnswer) => void) | undefined;
  private pick: ((value: number | string) => void) | undefined;
  private fileField: number | undefined;

  constructor({ tab, socket, ...browser }: TabViewOptions) {
    this.tab = tab;
    this.socket = socket;
    this.output = new PageOutput({ tab, ...browser }, (outcome) => this.tell({ type: 'outcome', outcome }));
    socket.on('message', (data: Buffer) => this.receive(JSON.parse(data.toString()) as TabViewInput));
    socket.once('close', () => this.end());
    tab.on('trouble', this.reportTrouble);
    this.reportTrouble(tab.trouble);
  }

  focus(): void {
    this.tell({ type: 'focus' });
  }

  ask(dialog: PageDialog): Promise<DialogAnswer | undefined> {
    this.tell({ type: 'dialog', dialog });
    return new Promise((resolve) => (this.answerDialog = resolve));
  }

  endQuestion(): void {
    if (!this.answerDialog) return;
    this.answerDialog();
    this.answerDialog = undefined;
    this.tell({ type: 'dialog' });
  }

  hasAskedAt(time: number): boolean {
    return this.output.followsPressAt(time);
  }

  saveDownload(download: Download): string | undefined {
    return this.output.save(download);
  }

  freeze(): void {
    this.isFrozen = true;
    clearTimeout(this.thaw);
    this.thaw = setTimeout(() => {
      this.isFrozen = false;
      // Begins with a new picture.
      this.resize();
    }, frozenMs);
  }

  end(): void {
    clearTimeout(this.thaw);
    clearTimeout(this.firstPicture);
    this.isFocused = false;
    this.answerDialog?.();
    this.socket.close();
    this.tab.off('trouble', this.reportTrouble);
    this.tab.hideFrom(this);
    this.session?.detach().catch(() => undefined);
    this.session = undefined;
  }

  private readonly reportTrouble = (trouble?: PageTrouble) => {
    this.tell({ type: 'trouble', trouble });
    const isAlive = trouble !== 'crashed';
    if (isAlive && !this.isOpen) this.open();
    if (!isAlive) {
      this.session = undefined;
      this.endQuestion();
    }
    this.isOpen = isAlive;
  };

  /** A protocol session of its own takes with it, when it ends, all that only a shown page needs. */
  private open(): void {
    const start = async () => {
      const session = await this.tab.openProtocol();
      await this.start(session);
      this.session = session;
      this.resize();
    };
    start().catch((error: unknown) => {
      if (!this.tab.isClosed) console.error('A tab could not be shown', error);
      this.end();
    });
  }

  private tell(event: TabViewEvent): void {
    this.socket.send(JSON.stringify(event));
  }

  private async start(session: DevToolsSession): Promise<void> {
    const { targetInfo } = await session.send('Target.getTargetInfo', {});
    const frames = new TabFrames(session, targetInfo.targetId, {
      onSession: (frameSession) => this.listenToGuest(frameSession),
    });
    void frames.addScript({ source: guestScript + guestControls, worldName, runImmediately: true });
    this.drag = new PageDrag(session);
    session.on('Page.screencastFrame', ({ sessionId, data }) => {
      clearTimeout(this.firstPicture);
      if (this.isFrozen) {
        session.tell('Page.screencastFrameAck', { sessionId });
        return;
      }
      this.undrawnFrames.push(sessionId);
      this.socket.send(Buffer.from(data, 'base64'));
    });
    session.on('Page.fileChooserOpened', ({ backendNodeId, mode }) => {
      if (!this.output.followsPress) return;
      this.fileField = backendNodeId;
      this.tell({ type: 'choose-files', multiple: mode === 'selectMultiple' });
    });
    session.tell('Page.setInterceptFileChooserDialog', { enabled: true });
  }

  private listenToGuest(session: DevToolsSession): void {
    session.on('Runtime.bindingCalled', ({ name, payload, executionContextId: contextId }) => {
      if (name !== 'shellTell') return;
      const event = JSON.parse(payload) as GuestEvent;
      if (event.type === 'picker' || event.type === 'suggestions') {
        this.pick = (value) => {
          session.tell('Runtime.evaluate', { expression: `shellPick(${JSON.stringify(value)})`, contextId });
        };
      }
      this.hear(event);
    });
    session.tell('Runtime.enable');
    session.tell('Runtime.addBinding', { name: 'shellTell', executionContextName: worldName });
  }

  private hear(event: GuestEvent): void {
    // Our own scripts make the browser believe that a person has asked for it.
    if (event.type === 'copied' && !this.output.followsPress) return;
    if (event.type === 'zoom') this.changeZoom(event.step);
    else if (event.type === 'print') void this.output.print(event.pdf);
    else if ('place' in event) {
      const { dx, dy, width, height } = event.place;
      const { zoom } = this;
      this.tell({ ...event, place: { dx: dx * zoom, dy: dy * zoom, width: width * zoom, height: height * zoom } });
    } else this.tell(event);
  }

  private changeZoom(step: -1 | 0 | 1): void {
    const level = step === 0 ? zoomLevels.indexOf(1) : zoomLevels.indexOf(this.zoom) + step;
    this.zoom = zoomLevels[level] ?? this.zoom;
    this.resize();
  }

  private receive(input: TabViewInput): void {
    const { session } = this;
    if (input.type === 'mouse' || input.type === 'key') this.usedAt = Date.now();
    switch (input.type) {
      case 'size':
        this.size = input;
        this.resize();
        break;
      case 'focused':
        this.isFocused = input.isFocused;
        break;
      case 'reload':
        this.tab.reload();
        break;
      case 'stop':
        this.tab.stop();
        break;
      case 'drawn':
        session?.tell('Page.screencastFrameAck', { sessionId: this.undrawnFrames.shift() ?? 0 });
        break;
      case 'mouse':
        if (input.mouse.type === 'mousePressed') this.output.notePress();
        if (!this.drag?.take(input.mouse)) session?.tell('Input.dispatchMouseEvent', input.mouse);
        break;
      case 'key':
        this.output.notePress();
        if (input.key.key === 'Escape' && this.drag?.cancel()) break;
        session?.tell('Input.dispatchKeyEvent', input.key);
        break;
      case 'insert':
        session?.tell('Input.insertText', { text: input.text });
        break;
      case 'compose': {
        const { text } = input;
        session?.tell('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
        break;
      }
      case 'edit':
        this.output.notePress();
        // A key without a name does nothing else than its command.
        session?.tell('Input.dispatchKeyEvent', { type: 'rawKeyDown', commands: [input.command] });
        session?.tell('Input.dispatchKeyEvent', { type: 'keyUp' });
        break;
      case 'pick':
        this.pick?.(input.value);
        break;
      case 'files':
        session?.tell('DOM.setFileInputFiles', { files: input.paths, backendNodeId: this.fileField });
        break;
      case 'show-downloads':
        openPath(findDownloadsFolder()).catch((error: unknown) => console.warn(error));
        break;
      case 'answer':
        this.answerDialog?.(input);
        this.answerDialog = undefined;
        break;
    }
  }

  private resize(): void {
    const { session, size } = this;
    if (!session || !size) return;
    // The other way round the first picture would have the size of before.
    this.tab.resize(size, this.zoom).then(
      () => this.startPictures(session, size),
      () => undefined,
    );
  }

  private startPictures(session: DevToolsSession, { width, height, scale }: ViewSize): void {
    const [maxWidth, maxHeight] = [Math.round(width * scale), Math.round(height * scale)];
    // While there are pictures already, their size would stay.
    session.tell('Page.stopScreencast');
    session.tell('Page.startScreencast', { format: 'jpeg', quality: 80, maxWidth, maxHeight });
    // A busy browser may lose the first one, and a page at rest has no second.
    clearTimeout(this.firstPicture);
    this.firstPicture = setTimeout(() => this.resize(), firstPictureMs);
  }
}

/** Pages cannot reach the guest script's own world. */
const worldName = 'shell';
