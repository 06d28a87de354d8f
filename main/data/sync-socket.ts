import { WebSocket } from 'ws';

/** An attempt to connect may still fail after the framework has given it up; nobody listens then. */
export class SyncSocket extends WebSocket {
  constructor(url: string | URL) {
    super(url);
    this.on('error', () => {});
  }
}
