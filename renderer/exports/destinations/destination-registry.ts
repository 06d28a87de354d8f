import type { Translate } from '#i18n/translations.ts';
import type { ExportDestination } from '#main/data/shared/export-destination.ts';
import { buchhaltungsButler, lexware, sevDesk } from '#renderer/exports/destinations/accounting-services.tsx';
import { datev } from '#renderer/exports/destinations/datev.tsx';
import type { DestinationKind, DestinationType } from '#renderer/exports/destinations/destination-type.ts';
import { email } from '#renderer/exports/destinations/email.tsx';
import { folder } from '#renderer/exports/destinations/folder.tsx';
import { paperless } from '#renderer/exports/destinations/paperless.tsx';
import { webhook } from '#renderer/exports/destinations/webhook.tsx';

/** In the order in which they are offered. */
export const exportDestinationRegistry: Readonly<Record<DestinationKind, DestinationType>> = {
  filesystem: folder,
  email,
  webhook,
  sevdesk: sevDesk,
  lexware,
  datev,
  buchhaltungsbutler: buchhaltungsButler,
  paperless,
};

/** Without its switch DATEV can't be added; destinations that are there go on working. */
export const listAvailableDestinations = ({ datevEnabled }: { datevEnabled: boolean }): DestinationKind[] =>
  (Object.keys(exportDestinationRegistry) as DestinationKind[]).filter((kind) => kind !== 'datev' || datevEnabled);

export function destinationKindLabel(kind: DestinationKind, t: Translate): string {
  const { name, labelKey } = exportDestinationRegistry[kind];
  return labelKey ? t(labelKey) : name;
}

/** What a destination is called where there is room for one name. */
export function destinationDisplayName(destination: ExportDestination, t: Translate): string {
  const { type } = destination;
  const ownName =
    type === 'email' || type === 'webhook' ? exportDestinationRegistry[type].describe?.(destination, t) : undefined;
  return [ownName, destinationKindLabel(type, t)].find(Boolean) ?? type;
}
