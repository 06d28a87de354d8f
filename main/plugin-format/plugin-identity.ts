import { findSite } from '#main/plugin-format/sites.ts';

/** For which plugin somebody has entered sign-in data. No other one gets it. */
export interface PluginIdentity {
  readonly pluginId: string;
  /** Where it leads. Earlier versions did not note that of all. */
  readonly sites?: readonly string[] | undefined;
  /**
   * The agent has written it for the organization: every member may change it, and could lead the passwords of all others
   * to a site of his own.
   */
  readonly isOfMembers?: boolean | undefined;
}

export const identifyPlugin = (plugin: { readonly id: string }, isCreatedByAgent = false): PluginIdentity => ({
  pluginId: plugin.id,
  sites: listNamedSites(plugin),
  ...(isCreatedByAgent && { isOfMembers: true }),
});

/**
 * A plugin stays the same through its repairs and new versions. One of the maker, or of a file on this device, may also
 * move to other sites; one that colleagues may change keeps to those that the data was entered for.
 */
export const isSamePlugin = (known: PluginIdentity, other: PluginIdentity): boolean =>
  known.pluginId === other.pluginId &&
  (!other.isOfMembers || (other.sites ?? []).every((site) => known.sites?.includes(site)));

/** Of everything that a page could take for an address, also inside of scripts. */
function listNamedSites(plugin: object): string[] {
  // What a variable stands for is known only in a run. The end of the name tells the site.
  const text = JSON.stringify(plugin).replaceAll(/\{\{.*?\}\}/g, 'x');
  const hosts = text.matchAll(/(?:(?:https?|wss?):[\\/]*|[\\/]{2})([^\s"'`\\/?#<>]+)/gi);
  const sites = Array.from(hosts, ([, host = '']) => findSite(`http://${host}`) ?? '');
  // Comments and paths to elements begin with two slashes as well.
  return [...new Set(sites)].filter((site) => /[.:]/.test(site)).toSorted();
}
