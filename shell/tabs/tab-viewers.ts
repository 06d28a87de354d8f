import type { DevToolsSession } from '#shell/protocol.ts';
import type { DialogAnswer, PageDialog } from '#shell/shared/tab-view-messages.ts';
import type { Download } from '#shell/tabs/tab-downloads.ts';

/** More than anybody reads. */
const maxMessageLength = 5000;
const deafMs = 2000;

/** A page of ours in which a tab is drawn. */
export interface TabViewer {
  readonly isFocused: boolean;
  /** When the person last moved the pointer in it or pressed a key. */
  readonly usedAt: number;
  focus: () => void;
  /** Keeps its picture for a moment: the browser darkens a page while one that it opens waits at its start. */
  freeze: () => void;
  /** The person's answer, or none if the viewer ends before. */
  ask: (dialog: PageDialog) => Promise<DialogAnswer | undefined>;
  /** Its question has no meaning any more. */
  endQuestion: () => void;
  /** Something that the page did at that time came of what the person did in it. */
  hasAskedAt: (time: number) => boolean;
  /** Where a download goes that the person has asked for. */
  saveDownload: (download: Download) => string | undefined;
  end: () => void;
}

/** Whoever shows a tab has its keyboard and answers its dialogs; nobody else does so at the same time. */
export class TabViewers {
  /** A dialog of the page is open. */
  isAsking = false;
  private current: TabViewer | undefined;
  private wantsFocus = false;
  private deafUntil = 0;
  private lastAnswer: Promise<unknown> = Promise.resolve();

  get isFocused(): boolean {
    return this.current?.isFocused ?? false;
  }

  get usedAt(): number {
    return this.current?.usedAt ?? 0;
  }

  /** A page that nobody sees yet gets the keyboard as soon as it is shown. */
  focus(): void {
    this.current?.focus();
    this.wantsFocus = !this.current;
  }

  freeze(): void {
    this.current?.freeze();
  }

  /** Takes the place of the one before. */
  add(viewer: TabViewer): void {
    this.current?.end();
    this.current = viewer;
    if (this.wantsFocus) this.focus();
  }

  /** False if another one shows the tab by now. */
  remove(viewer: TabViewer): boolean {
    if (this.current !== viewer) return false;
    this.current = undefined;
    return true;
  }

  end(): void {
    this.current?.end();
  }

  /** One question after another: frames may ask at the same time. */
  ask(dialog: PageDialog): Promise<DialogAnswer | undefined> {
    const answer = this.lastAnswer.then(() => this.current?.ask(dialog));
    this.lastAnswer = answer;
    return answer;
  }

  /** For a page that is being left. What it asks right after this is not heard either. */
  endQuestions(): void {
    this.deafUntil = Date.now() + deafMs;
    this.current?.endQuestion();
  }

  hasAskedAt(time: number): boolean {
    return this.current?.hasAskedAt(time) ?? false;
  }

  saveDownload(download: Download): string | undefined {
    return this.current?.saveDownload(download);
  }

  answerDialogs(session: DevToolsSession, mainFrameId: string): void {
    session.on('Page.frameStartedNavigating', ({ frameId }) => {
      if (frameId === mainFrameId) this.current?.endQuestion();
    });
    session.on('Page.javascriptDialogOpening', ({ type, url, message, defaultPrompt: defaultText = '' }) => {
      // Leaving a page is never held up.
      const isLeft = type === 'beforeunload' || Date.now() < this.deafUntil;
      if (isLeft) session.tell('Page.handleJavaScriptDialog', { accept: true });
      else void this.answerDialog(session, { type, url, message: message.slice(0, maxMessageLength), defaultText });
    });
  }

  /** A page stands still until its dialog is answered. Unseen ones get the answer that lets them go on. */
  private async answerDialog(session: DevToolsSession, dialog: PageDialog): Promise<void> {
    this.isAsking = true;
    const answer = (await this.ask(dialog)) ?? { accept: dialog.type === 'alert' };
    this.isAsking = false;
    session.tell('Page.handleJavaScriptDialog', { accept: answer.accept, promptText: answer.text });
  }
}
