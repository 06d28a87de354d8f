import type { DevToolsSession } from '#shell/protocol.ts';
import type { PageDialog } from '#shell/shared/tab-view-messages.ts';

/** A page of ours in which a tab is drawn. */
export interface TabViewer {
  readonly isFocused: boolean;
  focus: () => void;
  /** Keeps its picture for a moment: the browser darkens a page while one that it opens waits at its start. */
  freeze: () => void;
  /** The person's answer, or none if the viewer ends before. */
  ask: (dialog: PageDialog) => Promise<{ accept: boolean; text?: string } | undefined>;
  end: () => void;
}

/** Whoever shows a tab has its keyboard and answers its dialogs; nobody else does so at the same time. */
export class TabViewers {
  /** A dialog of the page is open. */
  isAsking = false;
  private current: TabViewer | undefined;
  private wantsFocus = false;

  get isFocused(): boolean {
    return this.current?.isFocused ?? false;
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

  answerDialogs(session: DevToolsSession): void {
    session.on('Page.javascriptDialogOpening', ({ type, url, message, defaultPrompt: defaultText = '' }) => {
      // Leaving a page is never held up.
      if (type === 'beforeunload') session.tell('Page.handleJavaScriptDialog', { accept: true });
      else void this.answerDialog(session, { type, url, message, defaultText });
    });
  }

  /** A page stands still until its dialog is answered. Unseen ones get the answer that lets them go on. */
  private async answerDialog(session: DevToolsSession, dialog: PageDialog): Promise<void> {
    this.isAsking = true;
    const answer = (await this.current?.ask(dialog)) ?? { accept: dialog.type === 'alert' };
    this.isAsking = false;
    session.tell('Page.handleJavaScriptDialog', { accept: answer.accept, promptText: answer.text });
  }
}
