import { once } from 'node:events';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { z } from 'zod';
import { readJsonFile, writeJsonFile } from '#services/json-file.ts';

/**
 * On the port of the last time, else on a free one. Links that people have sent each other go on opening, and devices
 * know the server again: a new one they would tell of all their records.
 */
export async function listenAsBefore(http: Server, portFile: string): Promise<number> {
  const listen = async (port: number) => {
    http.listen(port, '127.0.0.1');
    await once(http, 'listening');
  };
  const lastPort = await readJsonFile(portFile, z.number());
  await listen(lastPort ?? 0).catch((error: unknown) => {
    console.warn(`Port ${lastPort} is taken; links from before open nothing.`, error);
    return listen(0);
  });
  const { port } = http.address() as AddressInfo;
  if (port !== lastPort) await writeJsonFile(portFile, port);
  return port;
}
