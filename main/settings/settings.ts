import path from 'node:path';
import { z } from 'zod';
import { userDataFolder } from '#main/settings/user-data.ts';
import { openStore, type Store } from '#shell/native/store.ts';

export const languageSchema = z.enum(['en', 'de', 'fr', 'es']);
export type Language = z.infer<typeof languageSchema>;

/** The pages' own choice: windows are drawn in it before there is a page to ask. */
export const themeSchema = z.enum(['light', 'dark', 'system']);

const settingsSchema = z.object({
  /** In which the program speaks now. */
  language: languageSchema,
  /** By the user. Otherwise pages follow the system's. */
  chosenLanguage: languageSchema,
  theme: themeSchema,
  /** How the user wants lists and panels to be shown, as pages store it. */
  views: z.record(z.string(), z.string()),
  pluginDirectory: z.string(),
  cliEnabled: z.boolean(),
  mcpEnabled: z.boolean(),
  mcpOrgId: z.string(),
  /** A sign-in that goes on in the user's browser, also when the program ends meanwhile. */
  webSignIn: z.object({ state: z.string(), begunAt: z.number() }),
  mainWindowSize: z.tuple([z.number(), z.number()]),
  browserWindowBounds: z.object({ x: z.number(), y: z.number(), width: z.number(), height: z.number() }),
  /** Only earlier versions store these and `unreadDocuments`: imports that the end of the program has interrupted. */
  unfinishedImports: z.array(z.object({ id: z.string(), filepath: z.string(), organizationId: z.string() })),
  /** Syncs of destinations that run, or that the end of the program has cut off. */
  unfinishedExports: z.array(
    z.object({
      organizationId: z.string(),
      destinationId: z.string(),
      session: z.string(),
      settledAt: z.number().optional(),
    }),
  ),
  /** Removed integrations for which nothing is left on this device. */
  forgottenInstances: z.array(z.string()),
  /** Documents that AI was still to read. */
  unreadDocuments: z.array(z.object({ organizationId: z.string(), documentJazzId: z.string(), pdfJazzId: z.string() })),
});
type Settings = z.infer<typeof settingsSchema>;

let file: Store<Record<string, unknown>> | undefined;

/** Start-up opens them before anything asks for one. */
export async function openSettings(): Promise<void> {
  file = await openStore(path.join(userDataFolder, 'settings.json'));
}

function getFile(): Store<Record<string, unknown>> {
  if (!file) throw new Error('The settings are not open yet');
  return file;
}

/** What the main process remembers of the user's choices. An absent value means "off" or "none". */
export const settings = {
  /** A value that another version stored in another form counts as absent. */
  get<Key extends keyof Settings>(key: Key): Settings[Key] | undefined {
    return settingsSchema.shape[key].safeParse(getFile().get(key)).data as Settings[Key] | undefined;
  },

  /** Fails when it cannot be stored. */
  set(changes: Partial<Settings>): void {
    for (const [key, value] of Object.entries(changes)) getFile().set(key, value);
  },

  delete(key: keyof Settings): void {
    getFile().delete(key);
  },
};
