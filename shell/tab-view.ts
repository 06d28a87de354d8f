/*
 * Joins a web socket to a DevTools session of one tab. Screencast pictures go out as binary
 * messages and events as JSON text; JSON input comes back and mostly becomes protocol commands.
 * The session opens unless the tab has crashed, and after a crash the next report of another state
 * opens a new one. The last size and the callbacks of an open dialog or picker wait in fields, so
 * that later input finds what it belongs to. Closing the socket ends the view.
 */
import type { WebSocket } from 'ws';
import guestScript from '#shell/guest-script.js?raw';
import type { DevToolsSession } from '#shell/protocol.ts';
import type { PageDialog, PageTrouble, TabViewEvent, TabViewInput } from '#shell/shared/tab-view-messages.ts';
import { TabFrames } from '#shell/tab-frames.ts';
import type { TabViewer } from '#shell/tab-viewers.ts';
import type { Tab } from '#shell/tab.ts';

const frozenMs = 150;

type Answer = Extract<TabViewInput, { type: 'answer' }>;

/** Sends pictures of a tab to one of our pages, and what the person does there back to the tab. */
export class TabView implements TabViewer {
  isFocused = false;
  private readonly tab: Tab;
  private readonly socket: WebSocket;
  /** The page is there to be shown. */
  private isOpen = false;
  private isFrozen = false;
  private thaw: NodeJS.Timeout | undefined;
  /**
   * Ids of pictures sent but not yet drawn, oldest first; a `drawn` input acknowledges one, which
   * holds the browser to the pace of the page.
   */
  private readonly undrawnFrames: number[] = [];
  private session: DevToolsSession | undefined;
  private size: { width: number; height: number; scale: number } | undefined;
  private answerDialog: ((answer?: Answer) => void) | undefined;
  private pick: ((value: number | string) => void) | undefined;
  private fileField: number | undefined;

  constructor(tab: Tab, socket: WebSocket) {
    this.tab = tab;
    this.socket = socket;
    socket.on('message', (data: Buffer) => this.receive(JSON.parse(data.toString()) as TabViewInput));
    socket.once('close', () => this.end());
    tab.on('trouble', this.reportTrouble);
    // Trouble from before this view sends no event any more, so the present state is reported by
    // hand; unless it is a crash, this also opens the session.
    this.reportTrouble(tab.trouble);
  }

  focus(): void {
    this.tell({ type: 'focus' });
  }

  /**
   * Settles through an `answer` input or, with undefined, through `end`; `TabViewers` then accepts
   * an alert and declines the other types.
   */
  ask(dialog: PageDialog): Promise<Answer | undefined> {
    this.tell({ type: 'dialog', dialog });
    return new Promise((resolve) => (this.answerDialog = resolve));
  }

  freeze(): void {
    this.isFrozen = true;
    // A further call starts the time anew: one at 0 ms and one at 100 ms thaw at 250 ms.
    clearTimeout(this.thaw);
    this.thaw = setTimeout(() => {
      this.isFrozen = false;
      // Begins with a new picture.
      this.resize();
    }, frozenMs);
  }

  /**
   * Can run twice, since closing the socket calls it again; by then the dialog's promise is
   * settled and the session cleared.
   */
  end(): void {
    clearTimeout(this.thaw);
    this.isFocused = false;
    this.answerDialog?.();
    this.socket.close();
    this.tab.off('trouble', this.reportTrouble);
    this.tab.hideFrom(this);
    this.session?.detach().catch(() => undefined);
    this.session = undefined;
  }

  /**
   * As a field it is the same function for `on` and `off` and keeps `this`. Without trouble the
   * key drops out of the JSON, which tells the page that all is well again. A crash gives up the
   * session, so that the next other report opens one.
   */
  private readonly reportTrouble = (trouble?: PageTrouble) => {
    this.tell({ type: 'trouble', trouble });
    const isAlive = trouble !== 'crashed';
    if (isAlive && !this.isOpen) this.open();
    if (!isAlive) this.session = undefined;
    this.isOpen = isAlive;
  };

  /** A protocol session of its own takes with it, when it ends, all that only a shown page needs. */
  private open(): void {
    const start = async () => {
      const session = await this.tab.openProtocol();
      await this.start(session);
      // Set only now: mouse and key input that comes during the start is dropped, but the last
      // size was kept and is applied next.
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
    const frames = new TabFrames(session, targetInfo.targetId, (frameSession) => this.listenToGuest(frameSession));
    void frames.addScript({ source: guestScript, worldName, runImmediately: true });
    session.on('Page.screencastFrame', ({ sessionId, data }) => {
      if (this.isFrozen) {
        // The browser waits for acknowledgements, so without this one the pictures would stop
        // coming.
        session.tell('Page.screencastFrameAck', { sessionId });
        return;
      }
      this.undrawnFrames.push(sessionId);
      this.socket.send(Buffer.from(data, 'base64'));
    });
    session.on('Page.fileChooserOpened', ({ backendNodeId, mode }) => {
      this.fileField = backendNodeId;
      this.tell({ type: 'choose-files', multiple: mode === 'selectMultiple' });
    });
    session.tell('Page.setInterceptFileChooserDialog', { enabled: true });
  }

  private listenToGuest(session: DevToolsSession): void {
    session.on('Runtime.bindingCalled', ({ name, payload, executionContextId: contextId }) => {
      if (name !== 'shellTell') return;
      const event = JSON.parse(payload) as TabViewEvent;
      if (event.type === 'picker') {
        // Keeps the frame session and context that asked, so the choice goes back there.
        // Stringifying makes it a literal: the text 2024-05 arrives in quotes, the index 3 as a
        // number.
        this.pick = (value) => {
          session.tell('Runtime.evaluate', { expression: `shellPick(${JSON.stringify(value)})`, contextId });
        };
      }
      this.tell(event);
    });
    session.tell('Runtime.enable');
    session.tell('Runtime.addBinding', { name: 'shellTell', executionContextName: worldName });
  }

  private receive(input: TabViewInput): void {
    const { session } = this;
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
        session?.tell('Input.dispatchMouseEvent', input.mouse);
        break;
      case 'key':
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
      case 'answer':
        this.answerDialog?.(input);
        break;
    }
  }

  private resize(): void {
    const { session, size } = this;
    if (!session || !size) return;
    // The picture is measured in real pixels: a width of 801 at scale 1.25 gives 1001.25, rounded
    // to 1001.
    const maxWidth = Math.round(size.width * size.scale);
    const maxHeight = Math.round(size.height * size.scale);
    // The other way round the first picture would have the size of before.
    this.tab.resize(size).then(
      () => session.tell('Page.startScreencast', { format: 'jpeg', quality: 80, maxWidth, maxHeight }),
      () => undefined,
    );
  }
}

/** Pages cannot reach the guest script's own world. */
const worldName = 'shell';
