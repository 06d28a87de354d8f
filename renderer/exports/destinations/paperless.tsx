import { PaperlessDestination } from '#main/data/shared/export-destination.ts';
import { PaperlessLogo } from '#renderer/exports/destinations/destination-logos.tsx';
import type { DestinationType } from '#renderer/exports/destinations/destination-type.ts';
import { isBlank, isWebAddress, TextField } from '#renderer/exports/destinations/text-field.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

interface PaperlessValues {
  url: string;
  apiToken: string;
}

const trim = ({ url, apiToken }: PaperlessValues): PaperlessValues => ({
  url: url.trim().replace(/\/$/, ''),
  apiToken: apiToken.trim(),
});

export const paperless: DestinationType<'paperless', PaperlessValues> = {
  name: 'Paperless-ngx',
  descriptionKey: 'export.providerPaperless',
  schema: PaperlessDestination,
  Icon: PaperlessLogo,
  describe: ({ url }) => url,
  read: (destination) => ({ url: destination?.url ?? '', apiToken: destination?.apiToken ?? '' }),
  check({ url, apiToken }, t) {
    if (isBlank(url)) return { field: 'url', message: t('export.enterPaperlessUrl') };
    if (!isWebAddress(url)) return { field: 'url', message: t('export.enterValidUrl') };
    return isBlank(apiToken) ? { field: 'apiToken', message: t('export.enterToken') } : undefined;
  },
  write: trim,
  test: {
    labelKey: 'export.connectionTest',
    runningKey: 'export.testingConnection',
    successKey: 'export.connectionSuccessful',
    failureKey: 'export.connectionFailed',
    run: (values) => rpcClient.exports.testPaperless(trim(values)),
  },
  Fields: function PaperlessFields({ text }) {
    const { t } = useI18n();
    return (
      <>
        <TextField
          {...text('url')}
          label={t('export.paperlessUrl')}
          placeholder="https://paperless.example.com"
          inputMode="url"
          isRequired
          hint={t('export.paperlessBaseUrlHint')}
        />
        <TextField
          {...text('apiToken')}
          label={t('export.apiToken')}
          placeholder={t('export.enterToken')}
          isRequired
          isSecret
          hint={t('export.paperlessTokenHint')}
        />
      </>
    );
  },
};
