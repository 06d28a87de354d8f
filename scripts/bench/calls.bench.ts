import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { RPCHandler } from '@orpc/server/message-port';
import { build } from 'vite';
import { z } from 'zod';
import { byteArrays } from '#main/rpc/byte-arrays.ts';
import { procedure, type RpcContext } from '#main/rpc/procedure.ts';
import type { Figure, Scenario } from '#scripts/bench/scenario.ts';
import { Shell } from '#shell/shell.ts';

const sizes = [
  { text: '1 kB', bytes: 1000, repeats: 200, limit: '1 ms' },
  { text: '5 MB', bytes: 5_000_000, repeats: 3, limit: '250 ms' },
];

const router = { echo: procedure.input(z.instanceof(Uint8Array)).handler(({ input }) => input) };

/** A page that offers `callEcho` and `postEcho`, made with the very client of our pages. */
async function buildPage(outDir: string): Promise<void> {
  await build({
    configFile: false,
    root: path.resolve('scripts/bench/echo-page'),
    logLevel: 'warn',
    build: { outDir, emptyOutDir: true, target: 'chrome140' },
  });
}

const scenario: Scenario = {
  runs: 5,
  async measure() {
    const folder = await mkdtemp(path.join(tmpdir(), 'calls-'));
    const pages = path.join(folder, 'page');
    await buildPage(pages);
    const bridgeScript = await readFile('dist/bridge/index.js', 'utf8');
    const shell = new Shell({ name: 'quillkite', pages, bridgeScript, userData: folder, headless: true });
    const handler = new RPCHandler(router, { customJsonSerializers: [byteArrays] });
    shell.ipc.onPort('quillkite:orpc', (mainWindow, _message, port) => {
      handler.upgrade(port, { context: { mainWindow, shell, source: 'renderer' } as RpcContext });
      port.start();
    });
    // The bare minimum: the same amount of text through a port, with nothing around it.
    shell.ipc.onPort('jazz-peer', (_window, _message, port) => port.on('message', (text) => port.postMessage(text)));

    const window = await shell.openWindow({ page: 'index.html', size: [400, 300] });
    await new Promise((resolve) => window.once('ready', () => resolve(undefined)));
    const time = async (call: string, bytes: number, repeats: number) =>
      Number(await window.evaluate(`time(${call}, ${bytes}, ${repeats})`));
    const figures: Figure[] = [];
    for (const { text, bytes, repeats, limit } of sizes) {
      const bareValue = await time('postEcho', bytes, repeats);
      const value = await time('callEcho', bytes, repeats);
      figures.push({ name: `call with ${text} there and back`, unit: 'ms', value, bareValue, limit });
    }
    await shell.quit();
    await rm(folder, { recursive: true, force: true, maxRetries: 5 });
    return figures;
  },
};
export default scenario;
