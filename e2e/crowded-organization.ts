import { co } from 'jazz-tools';
import { InvoiceDocument, OtherDocument, PluginInstance, RunHistory } from '#main/data/shared/document.ts';
import {
  DatevDestination,
  EmailDestination,
  ExportDestinationList,
  ExportStatus,
  ExportStatusMap,
  FilesystemDestination,
  WebhookDestination,
} from '#main/data/shared/export-destination.ts';
import { CustomAttributeDefinition, type Organization } from '#main/data/shared/organization.ts';
import { AcceptanceMode, Vendor } from '#main/data/shared/vendor.ts';

/** As long as real ones get, with words that do not break. */
export const longName = 'Donaudampfschifffahrtsgesellschaft Süd GmbH & Co. KG (Niederlassung Passau)';
const longNumber = 'RE-2026-000000000000000000000000000000000000000000000000012345';
const longDomain = 'donaudampfschifffahrtsgesellschaft-sued-niederlassung-passau.example.com';

/** Fills an organization with names and numbers that need all the room they can get. */
export function addLongRecords(organization: Organization): void {
  const { invoices, unsortedInvoices, deletedDocuments, vendors, pluginInstances, customAttributes } = organization;
  const { owner } = organization.$jazz;
  const areLoaded =
    invoices.$isLoaded &&
    unsortedInvoices.$isLoaded &&
    deletedDocuments.$isLoaded &&
    vendors.$isLoaded &&
    pluginInstances?.$isLoaded;
  if (!areLoaded) throw new Error('unreachable');
  organization.$jazz.set('name', longName);

  const [portal, mailbox] = [longName, 'Mail', 'Gone'].map((name, index) => {
    const pluginId = ['sample-portal', 'mail', 'gone'][index] ?? '';
    const instance = PluginInstance.create({ name, pluginId, runHistory: RunHistory.create([], owner) }, owner);
    pluginInstances.$jazz.push(instance);
    return instance;
  });
  const [vendor] = AcceptanceMode.options.map((acceptanceMode) => {
    const fields = {
      name: `${longName} ${acceptanceMode}`,
      key: acceptanceMode,
      domain: longDomain,
      aliases: [],
      detectRules: [{ emailFrom: [{ type: '=', value: `*@${longDomain}` }] }],
      ignoreRules: [],
      acceptanceMode,
      hasInteracted: true,
      lastInvoiceReceivedAt: new Date('2026-09-30'),
    };
    const created = Vendor.create(fields, owner);
    vendors.$jazz.push(created);
    return created;
  });
  if (customAttributes?.$isLoaded) {
    const fields = {
      key: 'costCentre',
      name: 'Kostenstellenverantwortliche',
      type: 'string',
      aiEnabled: true,
    } as const;
    const later = CustomAttributeDefinition.create({ ...fields, key: 'budget', name: 'Budget' }, owner);
    // As a later version may store it.
    later.$jazz.raw.set('type', 'money');
    customAttributes.$jazz.push(CustomAttributeDefinition.create(fields, owner), later);
  }

  const long = {
    date: new Date('2026-09-30'),
    invoiceId: longNumber,
    amount: 123_456_789.12,
    currency: 'EUR',
    note: longName,
  } as const;
  const imported = { ...long, _id: 'local||1', type: 'invoice', provider: 'local', vendor } as const;
  const collected = {
    ...long,
    _id: 'portal||2',
    type: 'outgoing_credit_note',
    provider: 'sample-portal',
    instance: portal,
    metadata: { plugin: { Vertragskontonummer: longNumber, status: longName }, email: undefined },
  } as const;
  const stored = {
    ...long,
    _id: 'local||3',
    type: 'invoice',
    provider: 'local',
    date: new Date('2026-08-30'),
    vendor,
    pdf: co.fileStream().create(owner),
  } as const;
  const documents = [imported, collected, stored].map((fields) => {
    const document = InvoiceDocument.create(fields, owner);
    invoices.$jazz.set(fields._id, document);
    return document;
  });
  addLongDestinations(organization, documents[0]?.$jazz.id ?? '');
  const mail = {
    ...long,
    _id: 'mail||3',
    type: 'other',
    provider: 'mail',
    documentId: longNumber,
    instance: mailbox,
    metadata: {
      plugin: undefined,
      email: {
        from: { name: longName, address: `rechnungen@${longDomain}` },
        to: { address: `buchhaltung@${longDomain}` },
        subject: `Ihre Rechnung ${longNumber}`,
        forwardedBy: undefined,
        mailKey: undefined,
        documentCount: undefined,
        filename: undefined,
        browserExtract: undefined,
      },
    },
  } as const;
  unsortedInvoices.$jazz.set(mail._id, OtherDocument.create(mail, owner));
  const deletedAt = new Date(Date.now() + 86_400_000);
  const deleted = { ...mail, _id: 'mail||4', deletedAt };
  deletedDocuments.$jazz.set(deleted._id, OtherDocument.create(deleted, owner));
}

/** Those whose names and addresses people type. One of them has refused the document. */
function addLongDestinations({ $jazz }: Organization, refusedId: string): void {
  const { owner } = $jazz;
  const folder = { type: 'filesystem', directoryPath: `/srv/invoices/${longName}/${longName}` } as const;
  const mail = { type: 'email', recipientEmail: `rechnungseingang@${longDomain}` } as const;
  const webhook = { type: 'webhook', name: longName, url: `https://${longDomain}/${longNumber}` } as const;
  const datev = {
    type: 'datev',
    accessToken: '',
    refreshToken: '',
    datevClientId: longNumber,
    datevClientName: longName,
    needsReauth: true,
  } as const;
  const failure = { status: 'failed', timestamp: new Date(), errorMessage: `${longName} ${longNumber}` } as const;
  const exports = ExportStatusMap.create({ [refusedId]: ExportStatus.create(failure, owner) }, owner);
  const destinations = [
    FilesystemDestination.create({ ...folder, enabled: true, manualOnly: true }, owner),
    EmailDestination.create({ ...mail, enabled: true }, owner),
    WebhookDestination.create({ ...webhook, enabled: true, exports }, owner),
    DatevDestination.create({ ...datev, enabled: false }, owner),
  ];
  $jazz.set('exportDestinations', ExportDestinationList.create(destinations, owner));
}
