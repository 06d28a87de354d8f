import { createWriteStream, mkdirSync, readdirSync, readFileSync, rmSync, statSync, type WriteStream } from 'node:fs';
import path from 'node:path';
import { format, stripVTControlCharacters } from 'node:util';
import { userDataFolder } from '#main/settings/user-data.ts';
import { version } from '#package.json';
import { findBrowser } from '#shell/find-browser.js';
import type { Shell } from '#shell/shell.ts';

const maxFileBytes = 10 * 1024 * 1024;
const maxFiles = 10;
/** After a file that took nothing, as on a full disk: each further one would cost an old one its place. */
const pauseMs = 60_000;
const rule = '='.repeat(60);

export const logFolder = path.join(userDataFolder, 'logs');

const consoleLevels = ['log', 'info', 'warn', 'error', 'debug'] as const;

/** The console as it was before it was mirrored: the logger's own failures must not come back to it. */
const plainConsole = {
  log: console.log.bind(console),
  info: console.info.bind(console),
  warn: console.warn.bind(console),
  error: console.error.bind(console),
  debug: console.debug.bind(console),
};

let current: { file: string; stream: WriteStream; bytes: number } | undefined;
/** All files that have been ended are on the disk. */
let stored: Promise<unknown> = Promise.resolve();
let isOn = false;
let pausedUntil = 0;
let isMirrored = false;

export function currentLogFile(): string | undefined {
  return current?.file;
}

/** From now on everything that the main process logs is also written to a file, for the support to read. */
export function startFileLogging(): void {
  isOn = true;
  openLogFile();
  if (current) console.log(`[FileLogger] Logging to: ${current.file}`);
  mirrorConsoleToLogFile();
}

/** Writes one line, in a new file when the current one has grown too large. Does nothing while file logging is off. */
export function appendLogLine(line: string): void {
  if (!isOn) return;
  if (current && current.bytes > maxFileBytes) endLogFile();
  openLogFile();
  write(`[${new Date().toISOString()}] ${stripVTControlCharacters(line)}\n`);
}

/** Ends file logging; resolves when the last line is on the disk. */
export async function closeFileLogging(): Promise<void> {
  isOn = false;
  endLogFile();
  await stored;
}

function endLogFile(): void {
  const stream = current?.stream;
  current = undefined;
  if (stream) stored = Promise.all([stored, new Promise<void>((resolve) => stream.once('close', resolve).end())]);
}

function openLogFile(): void {
  if (current || Date.now() < pausedUntil) return;
  try {
    createLogFolder();
    pruneOldLogFiles(logFolder);
  } catch (error) {
    pause(error);
    return;
  }
  const file = path.join(logFolder, `quillkite-${new Date().toISOString().replaceAll(/[:.]/g, '-')}.log`);
  const stream = createWriteStream(file, { flags: 'a', mode: 0o600 });
  stream.once('error', (error) => {
    if (current?.stream === stream) current = undefined;
    if (stream.bytesWritten > 0) {
      plainConsole.error('File logger error:', error);
      return;
    }
    pause(error);
    rmSync(file, { force: true });
  });
  current = { file, stream, bytes: 0 };
  const header = [
    rule,
    `Quillkite Log - Started at ${new Date().toISOString()}`,
    `Version: ${version}`,
    `Platform: ${process.platform}`,
    `Browser: ${findBrowser() ?? 'none'} ${findBrowserVersion()}`.trimEnd(),
    `Node: ${process.versions.node}`,
    rule,
  ];
  write(`${header.join('\n')}\n`);
}

function pause(error: unknown): void {
  pausedUntil = Date.now() + pauseMs;
  plainConsole.error('File logger error:', error);
}

function createLogFolder(): void {
  mkdirSync(logFolder, { recursive: true, mode: 0o700 });
}

/** Shows the files to the user, who may send them to the support. */
export async function openLogFolder(shell: Pick<Shell, 'openPath'>): Promise<void> {
  createLogFolder();
  await shell.openPath(logFolder);
}

/** The browser notes it in its profile. It has not started yet, so this is the one of the last time. */
function findBrowserVersion(): string {
  try {
    return readFileSync(path.join(userDataFolder, 'pages', 'Last Version'), 'utf8');
  } catch {
    return '';
  }
}

function write(text: string): void {
  if (!current) return;
  current.bytes += Buffer.byteLength(text);
  current.stream.write(text);
}

/** Makes room for one more file. */
function pruneOldLogFiles(folder: string): void {
  const files = readdirSync(folder)
    .filter((name) => name.startsWith('quillkite-') && name.endsWith('.log'))
    .map((name) => path.join(folder, name))
    .map((file) => ({ file, changedAt: statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0 }))
    .toSorted((a, b) => b.changedAt - a.changedAt);
  for (const { file } of files.slice(maxFiles - 1)) {
    try {
      rmSync(file);
    } catch (error) {
      plainConsole.error('Failed to delete old log file:', error);
    }
  }
}

function mirrorConsoleToLogFile(): void {
  if (isMirrored) return;
  isMirrored = true;
  for (const level of consoleLevels) {
    console[level] = (...values: unknown[]) => {
      plainConsole[level](...values);
      appendLogLine(`[${level.toUpperCase()}] ${format(...values)}`);
    };
  }
}
