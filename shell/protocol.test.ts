/*
 * Plays the browser's side of a DevTools connection over two in-memory streams and checks that an
 * oversized message harms only its own command or page.
 */
import { PassThrough } from 'node:stream';
import { expect, test } from 'vitest';
import { DevToolsConnection } from '#shell/protocol.ts';

/** The browser writes it in pieces, as through a pipe. */
function* writeLarge(start: string, end: string) {
  yield start;
  const piece = 'x'.repeat(1_000_000);
  // The bound is inclusive, so 101 pieces of a million characters make 101,000,000 in one message.
  for (let count = 0; count <= 100; count++) yield piece;
  yield `${end}\0`;
}

test('what a page makes too large ends its own command or the page, and nothing else', async () => {
  const [commands, answers] = [new PassThrough(), new PassThrough()];
  const connection = new DevToolsConnection(commands, answers);
  const { browser } = connection;
  // Caught at once, the failure becomes text to compare below.
  const large = browser.send('Runtime.evaluate', { expression: 'document.body.outerHTML' }).catch(String);
  const small = browser.send('Browser.getVersion');

  for (const part of writeLarge('{"id":1,"result":{"value":"', '"}}')) answers.write(part);
  expect(await large).toContain('The answer of the page is too large');
  // An event has no id whose command could fail; its session id stands at the very end, after all
  // the large text.
  for (const part of writeLarge('{"method":"Runtime.consoleAPICalled","params":"', '","sessionId":"A1"}')) {
    answers.write(part);
  }
  answers.write('{"id":2,"result":{"product":"Chromium"}}\0');
  await expect(small).resolves.toEqual({ product: 'Chromium' });
  const sent = String(commands.read()).split('\0').filter(Boolean);
  expect(sent.map((text) => JSON.parse(text) as unknown)).toContainEqual(
    expect.objectContaining({ method: 'Page.crash', sessionId: 'A1' }),
  );
});
