import { redactSecrets } from '#main/logging/shared/redact-secrets.ts';
import { detectSideEffectScript, scriptKeys } from '#main/plugins/heal/guard/read-only-scripts.ts';
import { findSite, listOpenSites } from '#main/plugins/heal/guard/sites.ts';
import type { JsonPlugin } from '#main/plugins/shared/plugin-format.ts';

/**
 * Why steps that the agent has written must not become a part of the plugin. They run later, when nobody watches them.
 * What the plugin has done before it may go on doing. `places` are those where the agent has been allowed to look.
 */
export function reviewAgentSteps(steps: readonly unknown[], plugin: JsonPlugin, places: unknown): string | undefined {
  const sites = listOpenSites(places);
  // Credentials are filled in wherever a sign-in leads.
  const leadsAway = (address: string) => URL.canParse(address) && !sites.has(findSite(address) ?? '');
  if (listDestinations(steps).some(leadsAway)) return 'The proposed steps lead to another site.';
  const known = new Set(listTexts(plugin).map(({ text }) => text));
  for (const { key, text } of listTexts(steps)) {
    if (known.has(text)) continue;
    const reason = scriptKeys.has(key) ? detectSideEffectScript(text) : undefined;
    if (reason !== undefined) return `A script of the proposed steps ${reason}.`;
    // Typing it into the vendor's page is what it is there for.
    if (key !== 'value' && readsSecret(text, plugin)) return 'The proposed steps take a secret out of the settings.';
  }
  return undefined;
}

function listDestinations(value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return [];
  const { action, url } = value as { action?: unknown; url?: unknown };
  const own = action === 'navigate' && typeof url === 'string' ? [url] : [];
  return [...own, ...Object.values(value).flatMap(listDestinations)];
}

function listTexts(value: unknown, key = ''): { readonly key: string; readonly text: string }[] {
  if (typeof value === 'string') return [{ key, text: value }];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([name, entry]) => listTexts(entry, Array.isArray(value) ? key : name));
}

function readsSecret(text: string, { configSchema = {} }: JsonPlugin): boolean {
  const names = Array.from(text.matchAll(/\{\{\s*config\s*(?:\.\s*([^\s{}.]+))?/g), ([, name]) => name);
  return names.some((name) => {
    if (name === undefined || configSchema[name]?.type === 'password') return true;
    return (redactSecrets({ [name]: 'text' }) as Record<string, string>)[name] !== 'text';
  });
}
