/*
 * Offers a page two ways to send data and get it back, to compare their speed: a call through the
 * RPC client with bytes, and a bare message port with a string. The functions go on the window,
 * where a script outside this module can call them.
 */
import { syncPeerMessage } from '#main/rpc/shared/bridge.ts';
import { rpcClient } from '#renderer/rpc.ts';

const client = rpcClient as unknown as { echo: (bytes: Uint8Array) => Promise<Uint8Array> };
const { port1, port2 } = new MessageChannel();
// Hands the other end of the channel to whoever listens on this window for the message type. A
// transferred port can no longer be used here.
window.postMessage({ type: syncPeerMessage, message: null }, '*', [port2]);
// Needed because addEventListener, unlike onmessage, does not start a port.
port1.start();

const callEcho = async (bytes: number) => {
  const answer = await client.echo(new Uint8Array(bytes));
  if (answer.length !== bytes) throw new Error('Bytes were lost');
};

const postEcho = (bytes: number) =>
  new Promise((resolve) => {
    // Any message on the port settles the call, so calls must run one after another, as they do in
    // time.
    port1.addEventListener('message', resolve, { once: true });
    port1.postMessage('x'.repeat(bytes));
  });

/** Milliseconds for one call, after one that does not count. */
async function time(call: (bytes: number) => Promise<unknown>, bytes: number, repeats: number): Promise<number> {
  await call(bytes);
  const start = performance.now();
  for (let repeat = 0; repeat < repeats; repeat++) await call(bytes);
  return (performance.now() - start) / repeats;
}

Object.assign(window, { callEcho, postEcho, time });
