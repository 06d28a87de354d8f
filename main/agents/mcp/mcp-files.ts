import { randomBytes } from 'node:crypto';
import { chmod, mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import os from 'node:os';
import path from 'node:path';
import { writeWholeFile } from '#main/system/write-file.ts';

const isWindows = process.platform === 'win32';
const findFile = (name: string) => path.join(os.homedir(), '.quillkite', name);
const tokenFile = (orgId: string) => findFile(`mcp-token-${encodeURIComponent(orgId)}`);
const announcementFile = (orgId: string) => findFile(`mcp-server-${encodeURIComponent(orgId)}.json`);

/** The token that an organization keeps: agents were set up with it. Deleting its file gives it another one. */
export async function loadOrCreateToken(orgId: string): Promise<string> {
  const file = tokenFile(orgId);
  const folder = path.dirname(file);
  await mkdir(folder, { recursive: true, mode: 0o700 });
  if (!isWindows) await chmod(folder, 0o700);
  const token = randomBytes(16).toString('base64url');
  try {
    await writeFile(file, token, { flag: 'wx', mode: 0o600 });
    return token;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
  }
  if (!isWindows) await chmod(file, 0o600);
  const text = (await readFile(file, 'utf8')).trim();
  if (text !== '') return readToken(text);
  // A full disk or a power cut has left nothing in it.
  await writeFile(file, token);
  return token;
}

function readToken(text: string): string {
  if (/^[\w-]{22}$/.test(text)) return text;
  // Files of older versions hold 64 hex digits; only their first 16 bytes are the token.
  if (/^[\da-f]{64}$/.test(text)) return Buffer.from(text.slice(0, 32), 'hex').toString('base64url');
  throw new Error('Invalid MCP token file');
}

/** Tells tools on this computer where the server of an organization listens. Gives the file's path. */
export async function announceServer(orgId: string, port: number): Promise<string> {
  const file = announcementFile(orgId);
  const announcement = {
    name: `quillkite-${orgId}`,
    instanceId: orgId,
    transport: 'http',
    host: 'localhost',
    port,
    pid: process.pid,
    startedAt: new Date().toISOString(),
    version: '1.0.0',
  };
  await writeWholeFile(file, Buffer.from(JSON.stringify(announcement, null, 2)));
  return file;
}

export async function withdrawAnnouncement(orgId: string): Promise<void> {
  await rm(announcementFile(orgId), { force: true }).catch((error: unknown) => {
    console.warn('The MCP server is gone, but its announcement stays', error);
  });
}
