import type { TabViewEvent, TabViewInput } from '#shell/shared/tab-view-messages.ts';

export interface TabConnection {
  send: (input: TabViewInput) => void;
  close: () => void;
}

/** Draws a tab's pictures on a canvas for as long as it is connected. */
export function connectTab(
  tabId: string,
  canvas: HTMLCanvasElement,
  onEvent: (event: TabViewEvent) => void,
): TabConnection {
  const context = canvas.getContext('2d', { alpha: false, desynchronized: true });
  const socket = new WebSocket(`ws://${location.host}/${tabId}`);
  socket.binaryType = 'arraybuffer';
  const waiting: string[] = [];

  const send = (input: TabViewInput) => {
    const text = JSON.stringify(input);
    if (socket.readyState === WebSocket.CONNECTING) waiting.push(text);
    else if (socket.readyState === WebSocket.OPEN) socket.send(text);
  };
  const draw = async (picture: ArrayBuffer) => {
    const frame = await createImageBitmap(new Blob([picture]));
    // Setting a size clears the canvas, even if it is the same.
    if (canvas.width !== frame.width) canvas.width = frame.width;
    if (canvas.height !== frame.height) canvas.height = frame.height;
    context?.drawImage(frame, 0, 0);
    frame.close();
    // Until now there was nothing but black to see.
    canvas.classList.remove('invisible');
  };

  socket.addEventListener('open', () => {
    for (const text of waiting) socket.send(text);
  });
  socket.addEventListener('message', ({ data }: MessageEvent<string | ArrayBuffer>) => {
    if (typeof data === 'string') onEvent(JSON.parse(data) as TabViewEvent);
    // The next picture comes when this one is drawn, also if it could not be.
    else void draw(data).finally(() => send({ type: 'drawn' }));
  });
  return { send, close: () => socket.close() };
}
