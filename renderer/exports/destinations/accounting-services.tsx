import {
  BuchhaltungsButlerDestination,
  LexwareDestination,
  SevDeskDestination,
} from '#main/data/shared/export-destination.ts';
import { BuchhaltungsButlerLogo, LexwareLogo, SevDeskLogo } from '#renderer/exports/destinations/destination-logos.tsx';
import type { DestinationType } from '#renderer/exports/destinations/destination-type.ts';
import { HelpLink, isBlank, TextField } from '#renderer/exports/destinations/text-field.tsx';
import { parseDecimal } from '#renderer/kit/decimal-input.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { readStoredLocale, useI18n } from '#renderer/kit/use-i18n.ts';

const help = {
  buchhaltungsButler: 'https://www.buchhaltungsbutler.de/hilfe/',
  buchhaltungsButlerSettings: 'https://webapp.buchhaltungsbutler.de/',
  lexware: 'https://app.lexware.de/addons/public-api',
  sevDesk: 'https://hilfe.sevdesk.de/',
};

interface ButlerValues {
  apiClient: string;
  apiSecret: string;
  apiKey: string;
}

export const buchhaltungsButler: DestinationType<'buchhaltungsbutler', ButlerValues> = {
  name: 'BuchhaltungsButler',
  descriptionKey: 'export.providerBuchhaltungsbutler',
  schema: BuchhaltungsButlerDestination,
  Icon: BuchhaltungsButlerLogo,
  read: (destination) => ({
    apiClient: destination?.apiClient ?? '',
    apiSecret: destination?.apiSecret ?? '',
    apiKey: destination?.apiKey ?? '',
  }),
  check(values, t) {
    const field = (['apiClient', 'apiSecret', 'apiKey'] as const).find((name) => isBlank(values[name]));
    return field && { field, message: t('export.pleaseFillCredentials', { name: 'BuchhaltungsButler' }) };
  },
  write: (values) => values,
  Fields: function ButlerFields({ text }) {
    const { t } = useI18n();
    return (
      <>
        <TextField
          {...text('apiClient')}
          label={t('export.apiClient')}
          placeholder={t('export.enterApiClient')}
          isRequired
        />
        <TextField
          {...text('apiSecret')}
          label={t('export.apiSecret')}
          placeholder={t('export.enterApiSecret')}
          isRequired
          isSecret
        />
        <TextField
          {...text('apiKey')}
          label={t('export.apiKey')}
          placeholder={t('export.enterApiKey')}
          isRequired
          isSecret
          hint={
            <>
              <p>{t('export.buchhaltungsbutlerCredentialsHint')}</p>
              <p className="flex flex-wrap gap-x-4">
                <HelpLink href={help.buchhaltungsButler}>{t('export.howToGetCredentials')}</HelpLink>
                <HelpLink href={help.buchhaltungsButlerSettings}>{t('export.accountSettingsLink')}</HelpLink>
              </p>
            </>
          }
        />
        <Notice>
          {t('export.buchhaltungsbutlerUploadHint')} {t('export.buchhaltungsbutlerRateLimitHint')}
        </Notice>
      </>
    );
  },
};

export const lexware: DestinationType<'lexware', { apiKey: string }> = {
  name: 'lexware',
  descriptionKey: 'export.providerLexware',
  schema: LexwareDestination,
  Icon: LexwareLogo,
  read: (destination) => ({ apiKey: destination?.apiKey ?? '' }),
  check: ({ apiKey }, t) =>
    isBlank(apiKey) ? { field: 'apiKey', message: t('export.enterApiKeyNamed', { name: 'lexware' }) } : undefined,
  write: (values) => values,
  Fields: function LexwareFields({ text }) {
    const { t } = useI18n();
    return (
      <>
        <TextField
          {...text('apiKey')}
          label={t('export.apiKeyNamed', { name: 'lexware' })}
          placeholder={t('export.enterApiKey')}
          isRequired
          isSecret
          hint={
            <p>
              {t('export.lexwareApiKeyHint')} <HelpLink href={help.lexware}>{t('export.lexwareApiSettings')}</HelpLink>
            </p>
          }
        />
        <Notice>{t('export.lexwareUploadHint')}</Notice>
      </>
    );
  },
};

export const sevDesk: DestinationType<'sevdesk', { apiKey: string; taxRate: string }> = {
  name: 'sevdesk',
  descriptionKey: 'export.providerSevdesk',
  schema: SevDeskDestination,
  Icon: SevDeskLogo,
  read: (destination) => ({
    apiKey: destination?.apiKey ?? '',
    taxRate: String(destination?.defaultTaxRate ?? 0),
  }),
  check({ apiKey, taxRate }, t) {
    if (isBlank(apiKey)) return { field: 'apiKey', message: t('export.enterApiKeyNamed', { name: 'sevdesk' }) };
    const rate = parseDecimal(taxRate, readStoredLocale()) ?? Number.NaN;
    return rate >= 0 && rate <= 100 ? undefined : { field: 'taxRate', message: t('export.validVatRate') };
  },
  write: ({ apiKey, taxRate }) => ({ apiKey, defaultTaxRate: parseDecimal(taxRate, readStoredLocale()) }),
  Fields: function SevDeskFields({ text }) {
    const { t } = useI18n();
    return (
      <>
        <TextField
          {...text('apiKey')}
          label={t('export.apiKeyNamed', { name: 'sevdesk' })}
          placeholder={t('export.enterApiKey')}
          isRequired
          isSecret
          hint={
            <p>
              {t('export.sevdeskApiKeyHint')} <HelpLink href={help.sevDesk}>{t('export.getApiKey')}</HelpLink>
            </p>
          }
        />
        <TextField
          {...text('taxRate')}
          label={`${t('export.fallbackVatRate')} (%)`}
          inputMode="decimal"
          className="w-28 tabular-nums"
          hint={t('export.sevdeskVatHint')}
        />
      </>
    );
  },
};
