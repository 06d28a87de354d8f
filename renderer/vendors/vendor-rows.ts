import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { normalizeSearchText } from '#main/data/shared/search-documents.ts';
import type { AcceptanceMode, Vendor } from '#main/data/shared/vendor.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { InstalledPlugin } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { getInstanceDisplayName } from '#renderer/integrations/instance-display-name.ts';
import { ACCEPTANCE_MODE_ORDER } from '#renderer/vendors/acceptance-modes.tsx';
import { firstSenderFromDetectRules } from '#renderer/vendors/vendor-detect-rules.ts';

export interface VendorRow {
  vendor: Vendor;
  /** Those without one are reviewed. */
  mode: AcceptanceMode;
  name: string;
  description: string;
  /** Not known while the documents load. */
  invoiceCount: number | undefined;
}

export interface IntegrationRow {
  instance: PluginInstance;
  name: string;
  description: string;
  homepage: string | undefined;
  /** Not known while the documents load. */
  invoiceCount: number | undefined;
}

/** Of a faulty plugin only the name is known. */
type FoundPlugin = Pick<JsonPlugin, 'id' | 'name'> & Partial<JsonPlugin>;

type Counted = Pick<VendorRow, 'name' | 'invoiceCount'>;

const compareVendorsByInvoiceCount = (a: Counted, b: Counted): number =>
  (b.invoiceCount ?? 0) - (a.invoiceCount ?? 0) || a.name.localeCompare(b.name);

function countBy(documents: readonly DocumentSummary[] | undefined, source: 'vendor' | 'instance') {
  const counts = new Map<string, number>();
  for (const { [source]: found } of documents ?? []) if (found) counts.set(found.id, (counts.get(found.id) ?? 0) + 1);
  return (id: string) => documents && (counts.get(id) ?? 0);
}

const matches = (search: string, texts: readonly string[]) =>
  normalizeSearchText(texts.join(' ')).includes(normalizeSearchText(search));

/** The vendors by what happens to their documents; modes without any are left out. */
export function groupVendors(
  vendors: readonly Vendor[],
  documents: readonly DocumentSummary[] | undefined,
  search: string,
): { mode: AcceptanceMode; rows: VendorRow[] }[] {
  const countOf = countBy(documents, 'vendor');
  const rows = vendors
    .map((vendor) => ({
      vendor,
      mode: vendor.acceptanceMode ?? 'manual_review',
      name: vendor.name || vendor.key,
      description: [firstSenderFromDetectRules(vendor.detectRules), vendor.domain].filter(Boolean).join(' • '),
      invoiceCount: countOf(vendor.$jazz.id),
    }))
    .filter(({ name, description, vendor }) => matches(search, [name, description, vendor.key]))
    .toSorted(compareVendorsByInvoiceCount);
  const modes = new Set([...ACCEPTANCE_MODE_ORDER, ...rows.map(({ mode }) => mode)]);
  return Array.from(modes, (mode) => ({
    mode,
    rows: rows.filter((row) => row.mode === mode),
  })).filter((group) => group.rows.length > 0);
}

/** The integrations that collect from vendors; a mailbox brings documents of many. */
export function listIntegrations(
  instances: readonly PluginInstance[],
  plugins: readonly InstalledPlugin[],
  documents: readonly DocumentSummary[] | undefined,
  search: string,
): IntegrationRow[] {
  const countOf = countBy(documents, 'instance');
  return instances
    .filter(({ pluginId }) => pluginId !== 'mail')
    .map((instance) => {
      const plugin: FoundPlugin | undefined = plugins.find(({ id }) => id === instance.pluginId)?.plugin;
      return {
        instance,
        name: getInstanceDisplayName(instance, plugin),
        description: plugin?.description ?? plugin?.homepage ?? '',
        homepage: plugin?.homepage,
        invoiceCount: countOf(instance.$jazz.id),
      };
    })
    .filter(({ name, description, instance }) => matches(search, [name, description, instance.pluginId]))
    .toSorted(compareVendorsByInvoiceCount);
}
