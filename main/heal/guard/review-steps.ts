import { harmfulLabel } from '#main/heal/guard/press-guard.ts';
import { detectSideEffectScript, scriptKeys } from '#main/heal/guard/read-only-scripts.ts';
import { redactSecrets } from '#main/logging/shared/redact-secrets.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import { findSite, listOpenSites } from '#main/plugin-format/sites.ts';

/**
 * Why steps that the agent has written must not become a part of the plugin. They run later, when nobody watches them.
 * What the plugin has done before it may go on doing. `places` are those where the agent has been allowed to look.
 */
export function reviewAgentSteps(steps: readonly unknown[], plugin: JsonPlugin, places: unknown): string | undefined {
  const sites = listOpenSites(places);
  const knownDestinations = new Set(listDestinations(plugin));
  // Credentials are filled in wherever a sign-in leads.
  const leadsAway = (address: string) => {
    // What is filled in may be a name before that of the site, such as a customer's own.
    const filledIn = address.replaceAll(/\{\{[^{}]*\}\}/g, 'x');
    const isAddress = URL.canParse(filledIn) && filledIn !== 'about:blank';
    return isAddress && !sites.has(findSite(filledIn) ?? '') && !knownDestinations.has(address);
  };
  if (listDestinations(steps).some(leadsAway)) return 'The proposed steps lead to another site.';
  const knownPresses = new Set(listPressedLabels(plugin));
  const harmful = listPressedLabels(steps).find((label) => harmfulLabel.test(label) && !knownPresses.has(label));
  if (harmful !== undefined) return `The proposed steps press “${harmful}”.`;
  const known = new Set(listTexts(plugin).map(describeUse));
  for (const found of listTexts(steps)) {
    if (known.has(describeUse(found))) continue;
    const { use, text } = found;
    const reason = use === 'script' ? detectSideEffectScript(text) : undefined;
    if (reason !== undefined) return `A script of the proposed steps ${reason}.`;
    // Typing it into the vendor's page is what it is there for.
    if (use !== 'input' && readsSecret(text, plugin)) return 'The proposed steps take a secret out of the settings.';
  }
  return undefined;
}

export function listDestinations(value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return [];
  const { action, url, args } = value as { action?: unknown; url?: unknown; args?: { url?: unknown } | null };
  const destination = action === 'runSnippet' ? args?.url : action === 'navigate' ? url : undefined;
  const own = typeof destination === 'string' ? [destination] : [];
  return [...own, ...Object.values(value).flatMap(listDestinations)];
}

/** The names by which steps find what they click; whatever else it is called only the page knows. */
export function listPressedLabels(value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return [];
  const { action, selector } = value as { action?: unknown; selector?: unknown };
  const names = action === 'click' && typeof selector === 'string' ? selector.matchAll(/'([^']+)'|"([^"]+)"/g) : [];
  // One with a slash is an address.
  const own = Array.from(names, ([, single, double]) => single ?? double ?? '').filter((name) => !name.includes('/'));
  return [...own, ...Object.values(value).flatMap(listPressedLabels)];
}

interface StepText {
  readonly use: 'script' | 'input' | 'other';
  readonly text: string;
}

/** What was a description before must not come back as a script. */
const describeUse = ({ use, text }: StepText) => `${use}: ${text}`;

function listTexts(value: unknown, use: StepText['use'] = 'other'): StepText[] {
  if (typeof value === 'string') return [{ use, text: value }];
  if (typeof value !== 'object' || value === null) return [];
  if (Array.isArray(value)) return value.flatMap((entry) => listTexts(entry, use));
  const { action } = value as { action?: unknown };
  const isForm = action === 'type' || action === 'dropdownSelect';
  return Object.entries(value).flatMap(([key, entry]) =>
    listTexts(entry, scriptKeys.has(key) ? 'script' : isForm && key === 'value' ? 'input' : 'other'),
  );
}

function readsSecret(text: string, { configSchema = {} }: JsonPlugin): boolean {
  const names = Array.from(text.matchAll(/\{\{\s*config\s*(?:\.\s*([^\s{}.]+))?/g), ([, name]) => name);
  return names.some((name) => {
    if (name === undefined || configSchema[name]?.type === 'password') return true;
    return (redactSecrets({ [name]: 'text' }) as Record<string, string>)[name] !== 'text';
  });
}
