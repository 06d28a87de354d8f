import type { LabelKey } from '#i18n/translations.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { Notice } from '#renderer/kit/notice.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** What people know by a name. */
const collectionLabels = {
  invoices: 'common.invoices',
  unsortedInvoices: 'common.inbox',
  deletedDocuments: 'common.deletedDocuments',
  pluginInstances: 'runall.groupIntegrations',
  vendors: 'common.vendors',
  bankAccounts: 'common.bankAccounts',
  exportDestinations: 'export.exportDestinations',
  customAttributes: 'dialogs.customAttributes',
} as const satisfies Partial<Record<keyof Organization, LabelKey>>;

type CollectionName = keyof typeof collectionLabels;
const names = Object.keys(collectionLabels) as CollectionName[];

const orNone = { $onError: 'catch' } as const;
const resolve = {
  invoices: orNone,
  unsortedInvoices: orNone,
  deletedDocuments: orNone,
  pluginInstances: orNone,
  vendors: orNone,
  bankAccounts: orNone,
  exportDestinations: orNone,
  customAttributes: orNone,
};

/** Says so when parts of the organization cannot be had. Pages then show what is left. */
export function LostCollections() {
  const { t } = useI18n();
  const organization = useCurrentOrganization(resolve);
  if (!organization.$isLoaded) return null;
  const lost = names.filter((name) => organization[name]?.$jazz.loadingState === 'unavailable');
  if (lost.length === 0) return null;
  return (
    <Notice tone="warning" className="m-3 shrink-0">
      {t('app.partsNotLoaded', { names: lost.map((name) => t(collectionLabels[name])).join(', ') })}
    </Notice>
  );
}
