import type { Protocol } from 'devtools-protocol';
import type { DevToolsSession } from '#shell/protocol.ts';
import type { MouseInput } from '#shell/shared/tab-view-messages.ts';

/** A page that nobody sees cannot drag by itself: it hands over what is dragged, and is told where that is. */
export class PageDrag {
  private readonly session: DevToolsSession;
  private data: Protocol.Input.DragData | undefined;
  private hasEntered = false;

  constructor(session: DevToolsSession) {
    this.session = session;
    session.on('Input.dragIntercepted', ({ data }) => {
      this.data = data;
      this.hasEntered = false;
    });
    session.tell('Input.setInterceptDrags', { enabled: true });
  }

  /** Takes what the mouse does while something is dragged. */
  take({ type, x, y, modifiers }: MouseInput): boolean {
    const { data } = this;
    if (!data || type === 'mouseWheel') return false;
    const tell = (event: Protocol.Input.DispatchDragEventRequest['type']) =>
      this.session.tell('Input.dispatchDragEvent', { type: event, x, y, modifiers, data });
    if (!this.hasEntered) tell('dragEnter');
    this.hasEntered = true;
    tell('dragOver');
    if (type !== 'mouseMoved') {
      tell('drop');
      this.data = undefined;
    }
    return true;
  }

  /** True if there was something to drop. */
  cancel(): boolean {
    const { data } = this;
    if (data) this.session.tell('Input.dispatchDragEvent', { type: 'dragCancel', x: 0, y: 0, data });
    this.data = undefined;
    return data !== undefined;
  }
}
