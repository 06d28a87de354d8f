import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { Data } from 'effect';
import { mergeIntoFile, stripSnippetExpansions } from '#main/plugin-format/plugin-file.ts';
import { loadLocalPlugins } from '#main/plugins/catalogue/local-plugins.ts';
import { currentPluginDirectory } from '#main/plugins/catalogue/plugin-directory.ts';
import { parseJson } from '#main/system/parse-text.ts';
import { writeWholeFile } from '#main/system/write-file.ts';

class PluginFileChangedError extends Data.TaggedError('PluginFileChangedError')<{ readonly file: string }> {
  override readonly message = `${this.file} has been changed by another program. Reload the plugins and edit it again.`;
}

interface EditedPlugin {
  readonly plugin: { readonly id: string };
  /** Of the file that was edited; one that has changed since then is left alone. */
  readonly lastUpdated?: Date | undefined;
}

/** Writes a plugin that was edited in the program back to its file. Only files that the directory lists are written. */
export async function savePlugin({ plugin, lastUpdated }: EditedPlugin): Promise<void> {
  const directory = currentPluginDirectory();
  if (!directory) throw new Error('No plugin directory set');
  const entry = (await loadLocalPlugins(directory)).find((local) => local.plugin.id === plugin.id);
  if (!entry) throw new Error('no_plugin_found');

  const file = path.join(directory, entry.file);
  if (lastUpdated && (await stat(file)).mtimeMs > lastUpdated.getTime() + 1) {
    throw new PluginFileChangedError({ file: entry.file });
  }
  const read = stripSnippetExpansions(entry.plugin);
  const stored = parseJson((await readFile(file, 'utf8')).replace(/^\uFEFF/, ''));
  // Somebody is in the middle of editing it.
  if (stored === undefined) throw new PluginFileChangedError({ file: entry.file });
  const merged = mergeIntoFile(stripSnippetExpansions(plugin), { stored, read });
  console.info('Writing plugin to', file);
  await writeWholeFile(file, Buffer.from(`${JSON.stringify(merged, null, 2)}\n`));
}
