/** A port to a page, as the shell hands it over. Messages that come before anyone listens are kept. */
export interface PagePort {
  on(event: 'message', listener: (message: unknown) => void): unknown;
  on(event: 'close', listener: () => void): unknown;
  postMessage(message: unknown): void;
  close(): void;
}

/** The same port in the form that the sync framework expects. */
export function asMessagePort(port: PagePort) {
  const events = new EventTarget();
  let isOpen = true; // the framework still posts and closes after "close"
  port.on('message', (data) => events.dispatchEvent(new MessageEvent('message', { data })));
  port.on('close', () => {
    isOpen = false;
    events.dispatchEvent(new Event('close'));
  });
  return {
    postMessage(message: unknown) {
      if (isOpen) port.postMessage(message);
    },
    close() {
      if (isOpen) port.close();
    },
    addEventListener: (type: string, listener: (event: never) => void) =>
      events.addEventListener(type, listener as (event: Event) => void),
    removeEventListener: (type: string, listener: (event: never) => void) =>
      events.removeEventListener(type, listener as (event: Event) => void),
  };
}
