import { appendFileSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { z } from 'zod';
import { userDataFolder } from '#main/settings/user-data.ts';
import { flushFile } from '#shell/native/flush-file.ts';

const lineSchema = z.object({ id: z.string(), entry: z.unknown().optional() });

/**
 * Work of one kind that people were told has begun, kept until its result is stored. Whatever ends the program in
 * between, the next start finds here what is left to do.
 *
 * The file takes one line for each entry that comes or goes, so thousands of them cost little, and a full disk or a kill
 * in the middle of a line leaves everything else as it was.
 */
export class BegunWork<Entry> {
  private readonly file: string;
  private readonly schema: z.ZodType<Entry>;
  private entries: Map<string, Entry> | undefined;
  private running = Promise.resolve();
  private waiting: Promise<void> | undefined;

  constructor(kind: string, schema: z.ZodType<Entry>) {
    this.file = path.join(userDataFolder, 'begun-work', `${kind}.jsonl`);
    this.schema = schema;
  }

  /** By id, the oldest first. */
  get all(): ReadonlyMap<string, Entry> {
    return this.load();
  }

  /** Begin the work when this has ended: the entry then outlives a power cut. It replaces one of the same id. */
  async add(id: string, entry: Entry): Promise<void> {
    this.load().set(id, entry);
    this.append({ id, entry });
    await this.flush();
  }

  /** For work whose result is stored, or that nobody wants any more. Done once more it must change nothing. */
  finish(id: string): void {
    const entries = this.load();
    if (!entries.delete(id)) return;
    try {
      if (entries.size > 0) this.append({ id });
      else rmSync(this.file, { force: true });
    } catch (error) {
      console.error(`${this.file} still names work that is done`, error);
    }
  }

  clear(): void {
    this.entries = new Map();
    rmSync(this.file, { force: true });
  }

  /** At once, as a kill may follow. */
  private append(line: z.input<typeof lineSchema>): void {
    mkdirSync(path.dirname(this.file), { recursive: true, mode: 0o700 });
    appendFileSync(this.file, toText(line), { mode: 0o600 });
  }

  /** All that come while one flush runs share the next. */
  private flush(): Promise<void> {
    this.waiting ??= this.running.then(() => {
      this.waiting = undefined;
      const flushing = flushFile(this.file);
      this.running = flushing.catch(() => undefined);
      return flushing;
    });
    return this.waiting;
  }

  private load(): Map<string, Entry> {
    if (this.entries) return this.entries;
    const entries = new Map<string, Entry>();
    const lines = this.readLines();
    for (const line of lines) {
      const { id, entry } = parseLine(line);
      const known = this.schema.safeParse(entry);
      if (id === undefined) continue;
      if (known.success) entries.set(id, known.data);
      else entries.delete(id);
    }
    if (lines.length > entries.size) this.rewrite(entries);
    this.entries = entries;
    return entries;
  }

  private readLines(): readonly string[] {
    try {
      return readFileSync(this.file, 'utf8').split('\n').filter(Boolean);
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'ENOENT') console.error(`${this.file} cannot be read`, error);
      return [];
    }
  }

  /** Leaves out what is done. */
  private rewrite(entries: ReadonlyMap<string, Entry>): void {
    const draft = `${this.file}.draft`;
    try {
      writeFileSync(draft, Array.from(entries, ([id, entry]) => toText({ id, entry })).join(''), {
        mode: 0o600,
        flush: true,
      });
      renameSync(draft, this.file);
    } catch (error) {
      console.warn(`${this.file} stays longer than it has to be`, error);
    }
  }
}

/** It begins a line of its own, also after one that broke off. */
const toText = (line: z.input<typeof lineSchema>) => `\n${JSON.stringify(line)}`;

function parseLine(line: string): Partial<z.infer<typeof lineSchema>> {
  try {
    return lineSchema.parse(JSON.parse(line));
  } catch {
    return {};
  }
}
