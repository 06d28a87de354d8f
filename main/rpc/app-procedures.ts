import { z } from 'zod';
import { currentLogFile, logFolder, openLogFolder } from '#main/logging/log-file.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { chooseLanguage, setLanguage } from '#main/settings/language.ts';
import { languageSchema, settings, themeSchema } from '#main/settings/settings.ts';
import { beginWebSignIn } from '#main/settings/web-sign-in.ts';

/** The part of the `app` namespace that concerns the program as a whole. */
export function createAppProcedures() {
  return {
    /** The one of the page, for all that the program itself shows. */
    setLanguage: procedure.input(languageSchema).handler(({ input }) => setLanguage(input)),

    /** The user's own choice: it is on the disk when this answers. */
    chooseLanguage: procedure.input(languageSchema).handler(({ input }) => chooseLanguage(input)),

    keepView: procedure.input(z.object({ key: z.string(), value: z.string() })).handler(({ input: { key, value } }) => {
      settings.set({ views: { ...settings.get('views'), [key]: value } });
      return null;
    }),
    forgetViews: procedure.handler(() => {
      settings.delete('views');
      return null;
    }),

    getLogInfo: procedure.handler(() => ({ logFilePath: currentLogFile() ?? null, logDirectory: logFolder })),

    openLogDirectory: procedure.handler(async ({ context }) => {
      await openLogFolder(context.shell);
      return { success: true, path: logFolder };
    }),

    getPrinterAvailability: procedure.handler(async ({ context }) => {
      try {
        const { length: count } = await context.shell.printers();
        return { available: count > 0, count };
      } catch (error) {
        console.error('Failed to read printer availability', error);
        return { available: false, count: 0 };
      }
    }),

    openInBrowser: procedure.input(z.object({ url: z.string() })).handler(async ({ input, context }) => {
      await context.shell.openExternal(input.url);
      return null;
    }),

    /** Gives the value that the web site's answer has to hold. */
    beginWebSignIn: procedure.handler(() => beginWebSignIn()),

    setThemeVibrancy: procedure.input(z.object({ theme: themeSchema })).handler(({ input: { theme }, context }) => {
      context.shell.setTheme(theme);
      if (settings.get('theme') !== theme) settings.set({ theme });
      return null;
    }),
  };
}
