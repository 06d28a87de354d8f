import { useMemo } from 'react';
import type { LabelKey, Translate } from '#i18n/translations.ts';
import { useInstalledPlugins } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export interface PluginInfo {
  readonly name: string;
  readonly homepage?: string | undefined;
}

/** What the catalogue says of the plugins that collect documents, by their ids. */
export function usePluginInfos(): ReadonlyMap<string, PluginInfo> {
  const installed = useInstalledPlugins();
  return useMemo(
    () => new Map(installed?.map(({ id, plugin: { name, homepage } }) => [id, { name, homepage }])),
    [installed],
  );
}

/** Sources of documents that are not integrations. */
const ownSourceNames = new Map<string, LabelKey>([
  ['local', 'app.imported'],
  ['local-mobile', 'app.scanned'],
  ['mail', 'app.emailInvoice'],
]);

/** The names of all sources, by which documents are found as they are shown. */
export function useSourceNames(): ReadonlyMap<string, { readonly name: string }> {
  const { t } = useI18n();
  const plugins = usePluginInfos();
  return useMemo(
    () => new Map([...plugins, ...Array.from(ownSourceNames, ([id, name]) => [id, { name: t(name) }] as const)]),
    [plugins, t],
  );
}

/** What a document comes from, where no integration tells; nothing when the catalogue doesn't know it either. */
export function getSourceName(provider: string, plugin: PluginInfo | undefined, t: Translate): string | undefined {
  const ownName = ownSourceNames.get(provider);
  return ownName ? t(ownName) : plugin?.name;
}
