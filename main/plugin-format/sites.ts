import { parse as parseHost } from 'tldts';
import { builtInSnippets } from '#main/plugin-format/snippets/built-in-snippets.ts';

/** What belongs to one owner, such as "vendor.example" with all names under it. */
export function findSite(address: string): string | undefined {
  const host = URL.canParse(address) ? new URL(address).hostname : '';
  return parseHost(host, { allowPrivateDomains: true }).domain ?? (host || undefined);
}

/** The sites of all web addresses in the texts of a value. */
export function listSites(value: unknown): Set<string> {
  const addresses = (JSON.stringify(value) ?? '').matchAll(/https?:\/\/[\w.:-]+/gi);
  return new Set(Array.from(addresses, ([address]) => findSite(address)).filter((site) => site !== undefined));
}

/** Where the agent may go. The billing portals of the snippets hold the invoices of many vendors. */
export const listOpenSites = (places: unknown): Set<string> => listSites([places, builtInSnippets]);
