import { PlusIcon, WebhookIcon, XIcon } from 'lucide-react';
import { WebhookDestination } from '#main/data/shared/export-destination.ts';
import type { DestinationType, FieldsProps } from '#renderer/exports/destinations/destination-type.ts';
import { isBlank, isWebAddress, TextField } from '#renderer/exports/destinations/text-field.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

interface HeaderRow {
  id: string;
  name: string;
  value: string;
}

interface WebhookValues {
  name: string;
  url: string;
  headers: readonly HeaderRow[];
}

/** Those that are complete; of two with the same name the later one holds. */
function collectHeaders(rows: readonly Omit<HeaderRow, 'id'>[]): Record<string, string> | undefined {
  const headers = rows.flatMap(({ name, value }) =>
    isBlank(name) || isBlank(value) ? [] : [[name.trim(), value.trim()]],
  );
  return headers.length > 0 ? (Object.fromEntries(headers) as Record<string, string>) : undefined;
}

const newRow = (name = '', value = ''): HeaderRow => ({ id: crypto.randomUUID(), name, value });

export const webhook: DestinationType<'webhook', WebhookValues> = {
  name: 'Webhook',
  labelKey: 'export.webhookDestination',
  descriptionKey: 'export.providerWebhook',
  schema: WebhookDestination,
  Icon: WebhookIcon,
  describe: ({ name = '', url }) => name.trim() || url,
  read: (destination) => ({
    name: destination?.name ?? '',
    url: destination?.url ?? '',
    headers: Object.entries(destination?.headers ?? {}).map(([name, value]) => newRow(name, value)),
  }),
  check({ url }, t) {
    if (isBlank(url)) return { field: 'url', message: t('export.enterWebhookUrlFirst') };
    return isWebAddress(url) ? undefined : { field: 'url', message: t('export.enterValidUrl') };
  },
  write: ({ name, url, headers }) => ({
    name: name.trim() || undefined,
    url: url.trim(),
    headers: collectHeaders(headers),
  }),
  test: {
    labelKey: 'export.testWebhook',
    runningKey: 'export.sending',
    successKey: 'export.testWebhookSent',
    failureKey: 'export.testFailed',
    run: ({ url, headers: rows }, organizationId) => {
      const headers = collectHeaders(rows);
      return rpcClient.exports.testWebhook({ url: url.trim(), organizationId, ...(headers && { headers }) });
    },
  },
  Fields: function WebhookFields(props) {
    const { t } = useI18n();
    const { text } = props;
    return (
      <>
        <TextField
          {...text('name')}
          label={t('export.nameOptional')}
          placeholder={t('export.providerWebhook')}
          hint={t('export.webhookNameHint')}
        />
        <TextField
          {...text('url')}
          label={t('export.webhookUrl')}
          placeholder="https://example.com/invoices"
          inputMode="url"
          isRequired
          hint={t('export.webhookEndpointHint')}
        />
        <HeaderRows {...props} />
        <details className="text-ui">
          <summary className="w-fit rounded-xs text-muted focus-ring hover:text-ink">
            {t('export.payloadFormat')}
          </summary>
          <pre className="mt-2 overflow-x-auto rounded-md bg-press p-3 font-mono text-small select-text">
            {JSON.stringify(examplePayload, null, 2)}
          </pre>
        </details>
      </>
    );
  },
};

const examplePayload = {
  type: 'invoice',
  amount: 1123,
  currency: 'EUR',
  id: 'INV-001',
  vendor: 'Example Vendor',
  date: '2025-11-12',
  filename: 'vendor-invoice.pdf',
  pdfBase64: 'JVBERi0xLjQK...',
};

function HeaderRows({ values: { headers }, change }: FieldsProps<WebhookValues>) {
  const { t } = useI18n();
  const changeRow = (id: string, changes: Partial<HeaderRow>) =>
    change({ headers: headers.map((row) => (row.id === id ? { ...row, ...changes } : row)) });
  return (
    <fieldset className="grid gap-2">
      <div className="flex items-center justify-between gap-2">
        <legend className="float-left text-body font-medium">{t('export.customHeaders')}</legend>
        <Button type="button" variant="ghost" size="sm" onClick={() => change({ headers: [...headers, newRow()] })}>
          <PlusIcon />
          {t('export.addHeader')}
        </Button>
      </div>
      {headers.map(({ id, name, value }) => (
        <div key={id} className="flex gap-2">
          <Input
            autoFocus={name === ''}
            aria-label={t('export.headerName')}
            placeholder={t('export.headerName')}
            value={name}
            onChange={({ target }) => changeRow(id, { name: target.value })}
          />
          <Input
            type="password"
            autoComplete="off"
            aria-label={t('export.headerValue')}
            placeholder={t('export.headerValue')}
            value={value}
            onChange={({ target }) => changeRow(id, { value: target.value })}
          />
          <Button
            type="button"
            variant="ghost"
            size="icon"
            aria-label={t('common.delete')}
            onClick={() => change({ headers: headers.filter((row) => row.id !== id) })}
          >
            <XIcon />
          </Button>
        </div>
      ))}
      <p className="text-small text-muted">{t('export.headerAuthHint')}</p>
    </fieldset>
  );
}
