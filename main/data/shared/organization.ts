import { co, type Group, type MaybeLoaded, z } from 'jazz-tools';
import { BankAccountList } from '#main/data/shared/bank-account.ts';
import { DocumentMap, OrgServerState, PluginInstanceList, RunHistory } from '#main/data/shared/document.ts';
import { ExportDestinationList } from '#main/data/shared/export-destination.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { mayMigrate } from '#main/data/shared/record-defaults.ts';
import { VendorList } from '#main/data/shared/vendor.ts';

/** Readers who miss them go by the comments: older records and read-only members have no migrated preferences. */
const OrganizationPreferences = co.map({
  /** Imported files go to AI extraction by themselves; true when absent. */
  autoProcessLocalImports: z.boolean(),
  /** E-mail documents go to AI extraction when they are accepted; false when absent. */
  autoProcessEmailAccepted: z.boolean(),
  /** Runs that went wrong keep the page's HTML and screenshot; true when absent. */
  autoReportIssues: z.boolean().optional(),
  /** See `isAiSelfHealEnabled`. */
  aiSelfHeal: z.boolean().optional(),
});
type OrganizationPreferences = co.loaded<typeof OrganizationPreferences>;

/** Whether the agent may repair failing integrations: unless the organization has switched it off. */
export const isAiSelfHealEnabled = (preferences: Pick<OrganizationPreferences, 'aiSelfHeal'> | undefined): boolean =>
  preferences?.aiSelfHeal !== false;

/** In the order in which they are offered. */
export const attributeTypes = ['string', 'number', 'boolean', 'enum'] as const;

export const CustomAttributeDefinition = co.map({
  /** Under this key documents hold the value in their `customAttributes`. */
  key: z.string(),
  name: z.string(),
  type: z.enum(attributeTypes),
  enumValues: z.array(z.string()).optional(),
  /** See `isAttributeAiEnabled`. */
  aiEnabled: z.boolean().optional(),
  /** Instruction for AI extraction. */
  prompt: z.string().optional(),
});
export type CustomAttributeDefinition = co.loaded<typeof CustomAttributeDefinition>;

/** Whether AI extraction fills the attribute: by its own switch, else when there is an instruction for it. */
export const isAttributeAiEnabled = ({
  aiEnabled,
  prompt,
}: Pick<CustomAttributeDefinition, 'aiEnabled' | 'prompt'>): boolean => aiEnabled ?? Boolean(prompt);

export const CustomAttributeList = co.list(CustomAttributeDefinition);
export type CustomAttributeList = co.loaded<typeof CustomAttributeList>;

/**
 * The definitions that are there, one for each key. Versions that gave two of them the same key had both show and change
 * the same values.
 */
export const listAttributes = (list: MaybeLoaded<CustomAttributeList> | undefined): CustomAttributeDefinition[] =>
  listLoaded(list?.$isLoaded ? list : undefined).filter(
    ({ key }, place, all) => all.findIndex((other) => other.key === key) === place,
  );

export const removeAttribute = (list: CustomAttributeList, key: string) =>
  list.$jazz.remove((definition) => definition.$isLoaded && definition.key === key);

/** An integration made by the plugin-creation agent. */
export const CreatedPlugin = co.map({
  /** The plugin definition as JSON. */
  plugin: z.string(),
  domain: z.string(),
  status: z.enum(['creating', 'created']),
  createdAt: z.date().optional(),
  /** The installation that is creating it. */
  device: z.string().optional(),
  prUrl: z.string().optional(),
});
export type CreatedPlugin = co.loaded<typeof CreatedPlugin>;

/** By plugin id. */
export const CreatedPluginMap = co.record(z.string(), CreatedPlugin);
export type CreatedPluginMap = co.loaded<typeof CreatedPluginMap>;

/** Documents deleted for good, so that they are not collected again: their keys with invoice number or key of the mail. */
export const DeletedDocumentIds = co.record(z.string(), z.string());
export type DeletedDocumentIds = co.loaded<typeof DeletedDocumentIds>;

const firstPreferences = { autoProcessLocalImports: true, autoProcessEmailAccepted: true, autoReportIssues: true };

/** Everything that the members of an organization share. Its group's members are the organization's members. */
export const Organization = co
  .map({
    name: z.string(),
    /** Accepted documents. */
    invoices: DocumentMap,
    /** The inbox: e-mail documents that wait for review. */
    unsortedInvoices: DocumentMap,
    /** The trash. */
    deletedDocuments: DocumentMap,
    permanentlyDeletedDocumentIds: DeletedDocumentIds.optional(),
    /** Collection starts there unless told otherwise. */
    startDate: z.date().optional(),
    vatNumber: z.string().optional(),
    pluginInstances: PluginInstanceList.optional(),
    vendors: VendorList,
    /** Lists of earlier versions, folded into `vendors` when the organization is next opened. */
    acceptedVendors: VendorList.optional(),
    ignoredVendors: VendorList.optional(),
    runHistory: RunHistory.optional(),
    serverState: OrgServerState.optional(),
    bankAccounts: BankAccountList.optional(),
    /** Patterns for the names of exported files and their folders. */
    export: z.object({ filePattern: z.string(), subPathPattern: z.string() }).optional(),
    exportDestinations: ExportDestinationList.optional(),
    customAttributes: CustomAttributeList.optional(),
    preferences: OrganizationPreferences.optional(),
    createdPlugins: CreatedPluginMap.optional(),
    /** Absent means 0. */
    version: z.number().optional(),
  })
  .withMigration((organization) => {
    if (!mayMigrate(organization)) return;
    const { $jazz } = organization;
    const group = $jazz.owner;
    if (!$jazz.has('deletedDocuments')) $jazz.set('deletedDocuments', DocumentMap.create({}, group));
    if (!$jazz.has('permanentlyDeletedDocumentIds')) {
      $jazz.set('permanentlyDeletedDocumentIds', DeletedDocumentIds.create({}, group));
    }
    if (!$jazz.has('exportDestinations')) $jazz.set('exportDestinations', ExportDestinationList.create([], group));
    if (!$jazz.has('customAttributes')) $jazz.set('customAttributes', CustomAttributeList.create([], group));
    if (!$jazz.has('vendors')) $jazz.set('vendors', VendorList.create([], group));
    if (!$jazz.has('invoices')) $jazz.set('invoices', DocumentMap.create({}, group));
    if (!$jazz.has('unsortedInvoices')) $jazz.set('unsortedInvoices', DocumentMap.create({}, group));
    if (!$jazz.has('preferences')) $jazz.set('preferences', OrganizationPreferences.create(firstPreferences, group));
  });
export type Organization = co.loaded<typeof Organization>;

/**
 * A new organization with what every organization starts with: whatever is missing is made by each device that opens it,
 * and only one of them keeps what it has stored there. The members of the group are its members.
 */
export function createOrganization(fields: { name: string; vatNumber?: string; startDate?: Date }, group: Group) {
  return Organization.create(
    {
      ...fields,
      invoices: DocumentMap.create({}, group),
      unsortedInvoices: DocumentMap.create({}, group),
      deletedDocuments: DocumentMap.create({}, group),
      permanentlyDeletedDocumentIds: DeletedDocumentIds.create({}, group),
      exportDestinations: ExportDestinationList.create([], group),
      customAttributes: CustomAttributeList.create([], group),
      vendors: VendorList.create([], group),
      preferences: OrganizationPreferences.create(firstPreferences, group),
      pluginInstances: PluginInstanceList.create([], group),
      runHistory: RunHistory.create([], group),
    },
    group,
  );
}

/** What is left of a deleted organization keeps this name for its other members. */
export const deletedOrganizationName = 'Deleted Organization';

/** Also of an organization that was deleted since it was loaded. A member who names it anew uses it again. */
export const isDeletedOrganization = ({ $jazz: { raw } }: Organization): boolean =>
  raw.get('name') === deletedOrganizationName;

export const OrganizationList = co.list(Organization);
export type OrganizationList = co.loaded<typeof OrganizationList>;
