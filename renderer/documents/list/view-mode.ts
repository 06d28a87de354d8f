import type { DocumentSummary } from '#main/data/shared/document-summary.ts';

const DOCUMENT_VIEW_MODES = ['AddedDate', 'DocumentDate', 'UnknownVendor'] as const;

/** In front of the key of a custom attribute, which may be called like a key of the plugin's metadata. */
export const ATTRIBUTE_GROUP_PREFIX = 'attr:';

export const collectPluginMetadataKeys = (documents: readonly DocumentSummary[]): string[] => [
  ...new Set(documents.flatMap(({ pluginMetadata }) => Object.keys(pluginMetadata ?? {}))),
];

/** The stored choice, unless what it groups by is not there. It stays stored, and holds again when that comes back. */
export function getEffectiveViewMode(
  stored: string,
  metadataKeys: readonly string[],
  attributes: readonly { key: string }[],
): string {
  const known = [...DOCUMENT_VIEW_MODES, ...metadataKeys, ...attributes.map(({ key }) => ATTRIBUTE_GROUP_PREFIX + key)];
  return known.includes(stored) ? stored : 'AddedDate';
}
