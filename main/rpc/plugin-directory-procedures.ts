import { z } from 'zod';
import { listLocalPlugins, loadLocalPlugins, type PluginListEntry } from '#main/plugins/catalogue/local-plugins.ts';
import { currentPluginDirectory, isPluginDirectoryOverridden } from '#main/plugins/catalogue/plugin-directory.ts';
import { savePlugin } from '#main/plugins/catalogue/save-plugin.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { menuText } from '#main/settings/language.ts';
import { settings } from '#main/settings/settings.ts';
import { currentTranslator } from '#main/settings/translator.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';

function countPluginFiles(entries: readonly PluginListEntry[]) {
  const invalidCount = entries.filter(({ error }) => error !== undefined).length;
  return { pluginCount: entries.length, validCount: entries.length - invalidCount, invalidCount };
}

function demandOwnDirectory(): void {
  if (isPluginDirectoryOverridden()) throw new Error(currentTranslator()('integrations.pluginDirectoryIsSet'));
}

/** The part of the `app` namespace that concerns the folder of plugins in development. */
export function createPluginDirectoryProcedures() {
  return {
    getPluginDirectory: procedure.handler(() => currentPluginDirectory() ?? null),

    choosePluginDirectory: procedure.handler(async ({ context }) => {
      demandOwnDirectory();
      const title = currentTranslator()('integrations.setPluginDirectory');
      const path = await context.shell.chooseFolder({ title, button: menuText('choose') });
      if (path) settings.set({ pluginDirectory: path });
      return path ?? currentPluginDirectory() ?? null;
    }),

    setPluginDevelopmentDirectory: procedure
      .input(z.object({ path: z.string().min(1) }))
      .handler(async ({ input: { path } }) => {
        const counts = countPluginFiles(await loadLocalPlugins(path));
        settings.set({ pluginDirectory: path });
        return { path, ...counts };
      }),

    getPluginDirectoryStatus: procedure.handler(async () => {
      const path = currentPluginDirectory();
      if (!path) return { path: null, ...countPluginFiles([]) };
      try {
        return { path, ...countPluginFiles(await loadLocalPlugins(path)) };
      } catch (error) {
        return { path, ...countPluginFiles([]), error: getErrorMessage(error) };
      }
    }),

    removePluginDirectory: procedure.handler(() => {
      demandOwnDirectory();
      settings.delete('pluginDirectory');
      return null;
    }),

    getPluginsFromDirectory: procedure.handler(listLocalPlugins),

    savePlugin: procedure
      .input(z.object({ plugin: z.looseObject({ id: z.string() }), lastUpdated: z.date().optional() }))
      .handler(async ({ input }) => {
        await savePlugin(input);
        return null;
      }),
  };
}
