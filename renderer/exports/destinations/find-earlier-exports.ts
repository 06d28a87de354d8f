import { ExportDestination, type ExportStatusMap } from '#main/data/shared/export-destination.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { listRemovedEntries } from '#main/data/shared/removed-entries.ts';

/** What leads to an account, by the kinds of destinations. A folder shows by itself what it has. */
const accountFields: Partial<Record<ExportDestination['type'], readonly string[]>> = {
  email: ['recipientEmail'],
  webhook: ['url', 'headers'],
  sevdesk: ['apiKey'],
  lexware: ['apiKey'],
  datev: ['datevClientId'],
  buchhaltungsbutler: ['apiKey'],
  paperless: ['url'],
};

/** What an account got by a destination that was deleted: added again, it would get all of that a second time. */
export async function findEarlierExports(
  added: Pick<ExportDestination, 'type'>,
  organization: Organization,
): Promise<ExportStatusMap | undefined> {
  const fields = accountFields[added.type];
  if (!fields) return undefined;
  const nameAccount = (destination: object) =>
    JSON.stringify(fields.map((field) => (destination as Record<string, unknown>)[field] ?? null))
      .toLowerCase()
      .replaceAll(/\s|\/(?=")/g, '');
  const removed = await Promise.all(
    listRemovedEntries(organization, 'exportDestinations').map((id) =>
      ExportDestination.load(id, { resolve: { exports: true }, skipRetry: true }),
    ),
  );
  const earlier = removed.findLast(
    (destination) =>
      destination.$isLoaded && destination.type === added.type && nameAccount(destination) === nameAccount(added),
  );
  return earlier?.$isLoaded ? earlier.exports : undefined;
}
