import { readFileSync, renameSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { z } from 'zod';
import { userDataFolder } from '#main/user-data.ts';

export const languageSchema = z.enum(['en', 'de', 'fr', 'es']);
export type Language = z.infer<typeof languageSchema>;

const settingsSchema = z.object({
  language: languageSchema,
  pluginDirectory: z.string(),
  cliEnabled: z.boolean(),
  mcpEnabled: z.boolean(),
  mcpOrgId: z.string(),
  browserWindowBounds: z.object({ x: z.number(), y: z.number(), width: z.number(), height: z.number() }),
});
type Settings = z.infer<typeof settingsSchema>;

/** The stored settings. An absent one means "off" or "none". */
export class SettingsStore {
  private readonly file: string;
  /** Keys of other versions stay in here and in the file. */
  private values: Record<string, unknown>;

  constructor(file: string) {
    this.file = file;
    this.values = this.load();
  }

  get<Key extends keyof Settings>(key: Key): Settings[Key] | undefined {
    return settingsSchema.shape[key].safeParse(this.values[key]).data as Settings[Key] | undefined;
  }

  /** Fails, and changes nothing, when the file cannot be written. */
  set(changes: Partial<Settings>): void {
    this.save({ ...this.values, ...changes });
  }

  delete(key: keyof Settings): void {
    const { [key]: _deleted, ...others } = this.values;
    this.save(others);
  }

  private load(): Record<string, unknown> {
    try {
      return z.record(z.string(), z.unknown()).parse(JSON.parse(readFileSync(this.file, 'utf8')));
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return {};
      // Moved, so that the next change does not overwrite what could still be rescued by hand.
      const kept = `${this.file}.unreadable-${Date.now()}`;
      console.error(`The settings cannot be read; they are kept as ${kept}.`, error);
      renameSync(this.file, kept);
      return {};
    }
  }

  private save(values: Record<string, unknown>): void {
    const written = `${this.file}.new`;
    writeFileSync(written, `${JSON.stringify(values, null, 2)}\n`, { mode: 0o600 });
    renameSync(written, this.file);
    this.values = values;
  }
}

export const settings = new SettingsStore(path.join(userDataFolder, 'settings.json'));
