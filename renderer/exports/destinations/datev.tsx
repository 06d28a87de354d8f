import { LinkIcon } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import type { LabelKey, Translate } from '#i18n/translations.ts';
import type { DocumentType } from '#main/data/shared/document.ts';
import { DatevDestination } from '#main/data/shared/export-destination.ts';
import { DATEV_SKIP_VALUE } from '#main/exports/shared/eligibility.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';
import { DatevLogo } from '#renderer/exports/destinations/destination-logos.tsx';
import type { DestinationType, FieldsProps } from '#renderer/exports/destinations/destination-type.ts';
import { Button } from '#renderer/kit/button.tsx';
import { FieldError, FieldGroup } from '#renderer/kit/field-group.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { SettingRow } from '#renderer/kit/setting-row.tsx';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

type Mapping = Readonly<Record<string, string>>;

interface DatevType {
  readonly name: string;
  readonly category: string;
}

interface DatevValues {
  /** Of a connection that was made in this form. */
  tokens: Awaited<ReturnType<typeof rpcClient.oauth.startDatevOAuth>> | undefined;
  clients: readonly { id: string; name: string }[];
  types: readonly DatevType[];
  datevClientId: string;
  datevClientName: string;
  documentTypeMapping: Mapping;
}

const rows: readonly { type: DocumentType; labelKey: LabelKey }[] = [
  { type: 'invoice', labelKey: 'export.datevInvoices' },
  { type: 'outgoing_invoice', labelKey: 'export.datevOutgoingInvoices' },
  { type: 'outgoing_credit_note', labelKey: 'export.datevOutgoingCreditNotes' },
  { type: 'receipt', labelKey: 'export.datevReceipts' },
  { type: 'refund', labelKey: 'export.datevRefunds' },
  { type: 'other', labelKey: 'export.datevOtherDocuments' },
];
/** Documents of this kind are left out unless the mapping names them; all others go to DATEV's inbox. */
const isIgnoredByDefault = (type: DocumentType) => type === 'other';
const defaultInbox = '__default__';

export function datevMappingSelectValue(mapping: Mapping, type: DocumentType): string {
  const stored = mapping[type];
  if (stored === undefined) return isIgnoredByDefault(type) ? DATEV_SKIP_VALUE : defaultInbox;
  return stored === '' ? defaultInbox : stored;
}

export function chooseDatevType(mapping: Mapping, type: DocumentType, choice: string): Mapping {
  const others = Object.fromEntries(Object.entries(mapping).filter(([name]) => name !== type));
  if (choice === (isIgnoredByDefault(type) ? DATEV_SKIP_VALUE : defaultInbox)) return others;
  return { ...others, [type]: choice === defaultInbox ? '' : choice };
}

function findDatevDocumentTypeName(types: readonly DatevType[], name: string, category?: string): string | undefined {
  const named = types.find((type) => type.name.toLowerCase() === name.toLowerCase());
  return (named ?? types.find((type) => type.category === category))?.name;
}

function defaultDatevMapping(types: readonly DatevType[]): Mapping {
  const names = {
    invoice: findDatevDocumentTypeName(types, 'Rechnungseingang', 'invoices_received'),
    outgoing_invoice: findDatevDocumentTypeName(types, 'Rechnungsausgang', 'invoices_issued'),
    outgoing_credit_note: findDatevDocumentTypeName(types, 'Gutschrift'),
    other: findDatevDocumentTypeName(types, 'Sonstige'),
  };
  return Object.fromEntries(Object.entries(names).filter((entry): entry is [string, string] => entry[1] !== undefined));
}

/** The names of DATEV's types belong to one company. */
const keepExclusionMappings = (mapping: Mapping): Mapping =>
  Object.fromEntries(Object.entries(mapping).filter(([, value]) => value === DATEV_SKIP_VALUE || value === ''));

const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

/** The types of a company's books. */
async function loadTypes(accessToken: string, datevClientId: string): Promise<readonly DatevType[]> {
  const answer = await rpcClient.exports.listDatevDocumentTypes({ accessToken, datevClientId });
  if (!answer.success) return [];
  return answer.documentTypes.map(({ name, category }) => ({ name: textOf(name), category: textOf(category) }));
}

/** A new destination gets the types that fit. What was chosen stays, also while they were `loading`. */
export function addDatevDefaults(types: readonly DatevType[], loading: Mapping, chosen: Mapping): Mapping {
  const untouched = Object.entries(defaultDatevMapping(types)).filter(([type]) => loading[type] === chosen[type]);
  return { ...Object.fromEntries(untouched), ...chosen };
}

const takeTypes =
  (types: readonly DatevType[], loading: Mapping, isNew: boolean) =>
  ({ documentTypeMapping }: DatevValues): Partial<DatevValues> => ({
    types,
    ...(isNew && { documentTypeMapping: addDatevDefaults(types, loading, documentTypeMapping) }),
  });

/** Finds out what the account may use, or gives what the user should read when that is nothing. */
async function findCompanies(
  accessToken: string,
  datevClientId: string,
  t: Translate,
): Promise<Pick<DatevValues, 'clients' | 'types' | 'datevClientId' | 'datevClientName'> | string> {
  const answer = await rpcClient.exports.listDatevClients({ accessToken });
  if (!answer.success) return t('export.datevLoadCompaniesFailed', { error: answer.error });
  const clients = answer.clients.map(({ id, name }) => ({ id: textOf(id), name: textOf(name) }));
  const client = clients.find(({ id }) => id === datevClientId) ?? clients[0];
  if (!client) return t('export.noDatevCompanies');
  const types = await loadTypes(accessToken, client.id);
  return { clients, types, datevClientId: client.id, datevClientName: client.name };
}

export const datev: DestinationType<'datev', DatevValues> = {
  name: 'DATEV',
  descriptionKey: 'export.providerDatev',
  schema: DatevDestination,
  Icon: DatevLogo,
  describe: ({ datevClientName, datevClientId }) => [datevClientName, datevClientId].find(Boolean) ?? '',
  read: (destination) => ({
    tokens: undefined,
    clients: [],
    types: [],
    datevClientId: destination?.datevClientId ?? '',
    datevClientName: destination?.datevClientName ?? '',
    documentTypeMapping: destination?.documentTypeMapping ?? {},
  }),
  check: ({ datevClientId, tokens }, t, destination) =>
    datevClientId !== '' && (tokens ?? destination)
      ? undefined
      : { field: 'datevClientId', message: t('export.connectDatevFirst') },
  write: ({ tokens, datevClientId, datevClientName, documentTypeMapping }) => ({
    ...(tokens && { ...tokens, needsReauth: false }),
    datevClientId,
    datevClientName,
    documentTypeMapping,
  }),
  Fields: function DatevFields(props) {
    const { t } = useI18n();
    const { values, destination, issue } = props;
    const needsReauth = destination?.needsReauth === true && !values.tokens;
    return (
      <>
        <FieldGroup>
          <Label>{`${t('export.datevAccount')} *`}</Label>
          {needsReauth && <Notice tone="warning">{t('export.datevConnectionExpired')}</Notice>}
          {values.clients.length > 0 ? (
            <Notice tone="success">{t('export.datevConnected')}</Notice>
          ) : (
            <ConnectButton {...props} />
          )}
          {issue && <FieldError>{issue.message}</FieldError>}
          <p className="text-small text-muted">{t('export.datevSignInHint')}</p>
        </FieldGroup>
        {values.datevClientId !== '' && (
          <>
            <CompanyField {...props} />
            <TypeMapping {...props} />
          </>
        )}
      </>
    );
  },
};

type DatevFieldsProps = FieldsProps<DatevValues, 'datev'>;

function ConnectButton({ values, change, changeLoaded, destination }: DatevFieldsProps) {
  const { t } = useI18n();
  const [isWaiting, setIsWaiting] = useState(false);
  const [error, setError] = useState<string>();
  const pending = useRef<AbortController>(undefined);
  // Nobody is left who would take the answer.
  useEffect(() => () => pending.current?.abort(), []);
  /** Also once more while it waits: nobody tells us that the page in the browser was closed. */
  const start = async () => {
    pending.current?.abort();
    pending.current = new AbortController();
    const { signal } = pending.current;
    setIsWaiting(true);
    setError(undefined);
    try {
      const tokens = await rpcClient.oauth.startDatevOAuth(undefined, { signal });
      // They are good, whatever comes of the rest.
      change({ tokens });
      const { datevClientId, documentTypeMapping } = values;
      const found = await findCompanies(tokens.accessToken, datevClientId, t);
      if (signal.aborted) return;
      if (typeof found === 'string') setError(found);
      else changeLoaded((now) => ({ ...found, ...takeTypes(found.types, documentTypeMapping, !destination)(now) }));
    } catch (failure) {
      if (!signal.aborted) setError(t('export.datevConnectionFailed', { error: getErrorMessage(failure) }));
    } finally {
      if (!signal.aborted) setIsWaiting(false);
    }
  };
  return (
    <>
      <Button type="button" variant="outline" onClick={() => void start()}>
        {isWaiting ? <Spinner /> : <LinkIcon />}
        {t(
          isWaiting ? 'export.datevWaitingLogin' : destination ? 'export.datevReconnect' : 'export.connectDatevAccount',
        )}
      </Button>
      {error !== undefined && <FieldError>{error}</FieldError>}
    </>
  );
}

const describeClient = (name: string, id: string) => (name ? `${name} (${id})` : id);

function CompanyField({ values, change, changeLoaded, destination }: DatevFieldsProps) {
  const { t } = useI18n();
  const { tokens, clients, datevClientId, datevClientName } = values;
  const latestId = useRef(datevClientId);
  const choose = async (id: string) => {
    const client = clients.find((candidate) => candidate.id === id);
    if (!client || !tokens) return;
    latestId.current = id;
    const kept = keepExclusionMappings(values.documentTypeMapping);
    change({ datevClientId: id, datevClientName: client.name, types: [], documentTypeMapping: kept });
    const types = await loadTypes(tokens.accessToken, id);
    // Those of a company that was chosen for a moment come too late.
    if (latestId.current === id) changeLoaded(takeTypes(types, kept, !destination));
  };
  return (
    <FieldGroup>
      <Label htmlFor="datev-company">{`${t('export.companyMandant')} *`}</Label>
      {clients.length > 1 ? (
        <Select value={datevClientId} onValueChange={(id) => void choose(id)}>
          <SelectTrigger id="datev-company">
            <SelectValue placeholder={t('export.selectCompany')} />
          </SelectTrigger>
          <SelectContent>
            {clients.map(({ id, name }) => (
              <SelectItem key={id} value={id}>
                {describeClient(name, id)}
              </SelectItem>
            ))}
          </SelectContent>
        </Select>
      ) : (
        <p className="text-body">{describeClient(datevClientName, datevClientId)}</p>
      )}
      {clients.length === 0 && <p className="text-small text-muted">{t('export.datevReconnectCompanyHint')}</p>}
    </FieldGroup>
  );
}

function TypeMapping({ values: { types, documentTypeMapping: mapping }, change, destination }: DatevFieldsProps) {
  const { t } = useI18n();
  return (
    <fieldset className="grid gap-2">
      <legend className="mb-2 text-body font-medium">{t('export.datevDocumentTypes')}</legend>
      {rows.map(({ type, labelKey }) => {
        const value = datevMappingSelectValue(mapping, type);
        // A name that was chosen before stays in sight until the types have been loaded.
        const names = new Set([...types.map(({ name }) => name), value]);
        return (
          <SettingRow key={type} htmlFor={`datev-${type}`} label={t(labelKey)}>
            <Select
              value={value}
              onValueChange={(choice) => change({ documentTypeMapping: chooseDatevType(mapping, type, choice) })}
            >
              <SelectTrigger id={`datev-${type}`} className="w-76">
                <SelectValue />
              </SelectTrigger>
              <SelectContent>
                <SelectItem value={defaultInbox}>{t('export.defaultInbox')}</SelectItem>
                <SelectItem value={DATEV_SKIP_VALUE}>{t('export.ignoreDontExport')}</SelectItem>
                {[...names]
                  .filter((name) => name !== '' && name !== defaultInbox && name !== DATEV_SKIP_VALUE)
                  .map((name) => (
                    <SelectItem key={name} value={name}>
                      {name}
                    </SelectItem>
                  ))}
              </SelectContent>
            </Select>
          </SettingRow>
        );
      })}
      <p className="text-small text-muted">
        {t('export.datevMappingHint')} {destination && types.length === 0 && t('export.datevReconnectTypesHint')}
      </p>
    </fieldset>
  );
}
