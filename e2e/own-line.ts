import { once } from 'node:events';
import { connect, createServer, type Socket } from 'node:net';
import { Transform } from 'node:stream';
import { findFreePort } from '#services/find-free-port.ts';

/**
 * A line to the sync server for one device alone, so that it can be away while its colleagues go on. All that the
 * device sends shares `bytesPerSecond`.
 */
export async function openOwnLine(syncServer: string, bytesPerSecond = Number.POSITIVE_INFINITY) {
  const { port: serverPort } = new URL(syncServer);
  const sockets = new Set<Socket>();
  let sentBytes = 0;
  let freeAt = 0;
  const createSlowPart = () =>
    new Transform({
      transform(piece: Buffer, _encoding, done) {
        sentBytes += piece.length;
        freeAt = Math.max(freeAt, Date.now()) + (piece.length / bytesPerSecond) * 1000;
        setTimeout(() => done(null, piece), freeAt - Date.now());
      },
    });
  const line = createServer((device) => {
    const server = connect(Number(serverPort), '127.0.0.1');
    for (const socket of [device, server]) {
      sockets.add(socket);
      socket.on('error', () => undefined);
      socket.once('close', () => {
        sockets.delete(socket);
        device.destroy();
        server.destroy();
      });
    }
    // The server answers only requests for its own port.
    device.once('data', (head) => {
      server.write(head.toString('latin1').replace(/^(host: 127\.0\.0\.1:)\d+/im, `$1${serverPort}`), 'latin1');
      device.pipe(createSlowPart()).pipe(server);
    });
    server.pipe(device);
  });
  const port = await findFreePort();
  const open = () => once(line.listen(port, '127.0.0.1'), 'listening');
  await open();
  return {
    url: `ws://127.0.0.1:${port}`,
    countSentBytes: () => sentBytes,
    async cut() {
      const closed = once(line, 'close');
      line.close();
      for (const socket of sockets) socket.destroy();
      await closed;
    },
    reopen: open,
  };
}
