import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { CreatedPlugin, CreatedPluginMap, Organization } from '#main/data/shared/organization.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import { rpcClient } from '#renderer/rpc.ts';

export const withCreatedPlugins = { createdPlugins: { $each: { $onError: 'catch' } } } as const;

/** Of this installation, by which it knows its own work again. */
export function getDeviceId(): string {
  const key = 'quillkite-device-id';
  const id = localStorage.getItem(key) ?? crypto.randomUUID();
  localStorage.setItem(key, id);
  return id;
}

async function loadWithCreatedPlugins(orgId: string) {
  const organization = await Organization.load(orgId, { resolve: withCreatedPlugins });
  if (!organization.$isLoaded) throw new Error('The organization cannot be loaded');
  return organization;
}

interface CreatedPluginOptions {
  readonly status?: CreatedPlugin['status'];
  readonly domain?: string;
}

/** Keeps a plugin that the agent has written, or has repaired, for all members of the organization. */
export async function saveCreatedPlugin(
  orgId: string,
  plugin: JsonPlugin,
  { status, domain = '' }: CreatedPluginOptions = {},
): Promise<void> {
  const organization = await loadWithCreatedPlugins(orgId);
  const { owner } = organization.$jazz;
  if (!organization.createdPlugins) organization.$jazz.set('createdPlugins', CreatedPluginMap.create({}, owner));
  const map = organization.createdPlugins;
  const text = JSON.stringify(plugin);
  const record = map?.[plugin.id];
  if (record?.$isLoaded) {
    record.$jazz.set('plugin', text);
    if (status) record.$jazz.set('status', status);
    return;
  }
  const fields = { plugin: text, domain, status: status ?? 'created', createdAt: new Date() };
  const device = status === 'creating' ? getDeviceId() : undefined;
  map?.$jazz.set(plugin.id, CreatedPlugin.create({ ...fields, device }, owner));
}

/** Where the maker looks at the plugin. It may have been repaired, or removed, meanwhile. */
export async function noteSubmission(orgId: string, pluginId: string, prUrl: string): Promise<void> {
  const record = (await loadWithCreatedPlugins(orgId)).createdPlugins?.[pluginId];
  if (record?.$isLoaded) record.$jazz.set('prUrl', prUrl);
}

/** The agent is still writing it, on this device or another: what there is of it finds nothing. */
export async function isCreatedPluginPending(orgId: string, pluginId: string): Promise<boolean> {
  const record = (await loadWithCreatedPlugins(orgId)).createdPlugins?.[pluginId];
  return record?.$isLoaded === true && record.status === 'creating';
}

export async function removeCreatedPlugin(orgId: string, pluginId: string): Promise<void> {
  const { createdPlugins } = await loadWithCreatedPlugins(orgId);
  createdPlugins?.$jazz.delete(pluginId);
}

/** The main process lists the plugins that the agent has written, and learns of them here. */
export async function syncCreatedPlugins(orgId: string): Promise<void> {
  const { createdPlugins } = await loadWithCreatedPlugins(orgId);
  const plugins = listLoaded(Object.values(createdPlugins ?? {})).flatMap(({ plugin }) => parsePlugin(plugin));
  await rpcClient.app.setCreatedPlugins({ plugins });
}

/** Nothing for a damaged record. */
function parsePlugin(text: string): unknown[] {
  try {
    return [JSON.parse(text)];
  } catch {
    return [];
  }
}

/** The host of what somebody typed as a web site; nothing when it is none. */
export function normalizeDomain(text: string): string | undefined {
  const typed = text.trim().toLowerCase();
  const address = /^[a-z]+:\/\//.test(typed) ? typed : `https://${typed}`;
  if (!URL.canParse(address)) return undefined;
  const { hostname, host } = new URL(address);
  // Who tries the sample portal, or develops one, has it on this machine.
  if (/^(?:127\.0\.0\.1|(?:[\w-]+\.)?localhost):\d+$/.test(host)) return host;
  return /^(?:[a-z\d-]+\.)+[a-z]{2,}$/.test(hostname) ? hostname : undefined;
}

export function uniquePluginId(domain: string, usedIds: ReadonlySet<string>): string {
  const id = domain
    .replace(/^www\./, '')
    .replaceAll(/[^a-z\d]+/g, '-')
    .replaceAll(/^-|-$/g, '');
  let unique = id;
  for (let number = 2; usedIds.has(unique); number++) unique = `${id}-${number}`;
  return unique;
}

/** What is known of a site before the agent has seen it. */
export function buildSkeletonPlugin(id: string, domain: string): JsonPlugin {
  const name = domain.replace(/^www\./, '');
  const homepage = `${domain.includes(':') ? 'http' : 'https'}://${domain}`;
  const open = [{ action: 'navigate' as const, url: homepage }];
  return {
    id,
    name,
    description: `Invoices from ${name}.`,
    homepage,
    userAgentOverride: true,
    autofill: true,
    checkAuth: open,
    startAuth: open,
    getDocuments: [],
  };
}
