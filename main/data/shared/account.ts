import '#main/data/shared/follow-server-clock.ts';
import '#main/data/shared/record-defaults.ts';
import '#main/data/shared/record-memory.ts';
import '#main/data/shared/record-times.ts';
import { co, Group, z } from 'jazz-tools';
import {
  Attribution,
  DocumentMap,
  OrgServerState,
  PluginInstanceList,
  RunHistory,
} from '#main/data/shared/document.ts';
import { type Organization, OrganizationList } from '#main/data/shared/organization.ts';
import { VendorList } from '#main/data/shared/vendor.ts';

/** What signs an account in. */
export const credentialsSchema = z.object({ accountID: z.string().regex(/^co_\w+$/), accountSecret: z.string() });
export type Credentials = z.infer<typeof credentialsSchema>;

/** The maker's record of a user. */
export const KnownUser = co.map({
  email: z.string(),
  organizations: co.list(OrgServerState),
  attribution: Attribution.optional(),
});
export type KnownUser = co.loaded<typeof KnownUser>;

const AccountRoot = co.map({ organizations: OrganizationList });
type AccountRoot = co.loaded<typeof AccountRoot>;

export const UserProfile = co.profile({
  name: z.string(),
  avatar: co.image().optional(),
  serverState: KnownUser.optional(),
});
export type UserProfile = co.loaded<typeof UserProfile>;

/** The signed-in account as the main process sees it: pages take care of its migration. */
export const MainProcessAccount = co.account({ root: AccountRoot, profile: UserProfile });
export type MainProcessAccount = co.loaded<typeof MainProcessAccount>;

/** The account that people sign in with. */
export const AppAccount = co
  .account({ root: AccountRoot, profile: UserProfile })
  .withMigration((account, creationProps) => {
    console.log('running migration', creationProps);
    if (creationProps) {
      const everyone = Group.create({ owner: account }).makePublic();
      account.$jazz.set('profile', UserProfile.create({ name: creationProps.name }, everyone));
    }
    if (!account.$jazz.has('root')) {
      const own = Group.create({ owner: account });
      account.$jazz.set('root', AccountRoot.create({ organizations: OrganizationList.create([], own) }, own));
    }
    // Signing in does not wait for it: offline, an organization that this device lacks takes half a minute to fail.
    void completeOrganizations(account);
  });
export type AppAccount = co.loaded<typeof AppAccount>;

const ifThere = { $onError: 'catch' } as const;

/** What a device must have to take documents in while it is offline; only the keys of the documents come with it. */
const offlineCollections = {
  invoices: ifThere,
  unsortedInvoices: ifThere,
  deletedDocuments: ifThere,
  permanentlyDeletedDocumentIds: ifThere,
  vendors: ifThere,
  preferences: ifThere,
  ...ifThere,
} as const;

/** Adds what organizations made by earlier versions lack, where the account is their admin. */
async function completeOrganizations(account: AppAccount) {
  try {
    const { root } = await account.$jazz.ensureLoaded({
      resolve: { root: { organizations: { $each: offlineCollections } } },
    });
    for (const organization of root.organizations) {
      if (organization.$isLoaded && account.canAdmin(organization)) addCollections(organization);
    }
    console.log('after migration');
  } catch (error) {
    console.error('failed to load account', error);
  }
}

function addCollections(organization: Organization) {
  const { $jazz } = organization;
  const group = $jazz.owner;
  if (!$jazz.has('unsortedInvoices')) $jazz.set('unsortedInvoices', DocumentMap.create({}, group));
  if (!$jazz.has('acceptedVendors')) $jazz.set('acceptedVendors', VendorList.create([], group));
  if (!$jazz.has('pluginInstances')) $jazz.set('pluginInstances', PluginInstanceList.create([], group));
  if (!$jazz.has('runHistory')) $jazz.set('runHistory', RunHistory.create([], group));
}

/** Published by the maker under a fixed id. */
export const SharedSecrets = co.map({
  /** Key of the plugin catalogue. */
  latestBuildHash: z.string(),
});
export type SharedSecrets = co.loaded<typeof SharedSecrets>;
