import { PaperclipIcon } from 'lucide-react';
import { EmailDestination } from '#main/data/shared/export-destination.ts';
import {
  defaultEmailSubject,
  defaultZipEmailSubject,
  renderEmailTemplate,
  zipAttachmentName,
} from '#main/exports/shared/email-template.ts';
import { buildTemplateVariables } from '#main/exports/shared/template-variables.ts';
import type { DestinationType, FieldsProps } from '#renderer/exports/destinations/destination-type.ts';
import { isBlank, TextField } from '#renderer/exports/destinations/text-field.tsx';
import { CopyableText } from '#renderer/kit/copyable-text.tsx';
import { MailIcon } from '#renderer/kit/icons.tsx';
import { LabelledLine } from '#renderer/kit/labelled-line.tsx';
import { SettingRow } from '#renderer/kit/setting-row.tsx';
import { Switch } from '#renderer/kit/switch.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface EmailValues {
  recipientEmail: string;
  subject: string;
  sendAllDocumentsInSingleEmail: boolean;
  forwardingEmail: string;
}

const exportMailDomain = 'export.quillkite.example';
const exampleRecipient = 'accounting@example.com';
const exampleDocument = buildTemplateVariables({
  vendor: 'Acme Inc',
  invoiceId: 'INV-2024-001',
  date: '2024-07-15',
  amount: 99.99,
  currency: 'EUR',
});
const variables = ['vendor', 'invoiceId', 'year', 'month', 'day', 'amount', 'currency', 'documentCount'];

export const email: DestinationType<'email', EmailValues> = {
  name: 'Email',
  labelKey: 'export.emailDestination',
  descriptionKey: 'export.providerEmail',
  schema: EmailDestination,
  Icon: MailIcon,
  describe: ({ recipientEmail }) => recipientEmail,
  read: (destination, { serverState }) => ({
    recipientEmail: destination?.recipientEmail ?? '',
    subject: destination?.subject ?? '',
    sendAllDocumentsInSingleEmail: destination?.sendAllDocumentsInSingleEmail ?? false,
    forwardingEmail: serverState?.$isLoaded ? (serverState.forwardingEmail ?? '') : '',
  }),
  check({ recipientEmail, forwardingEmail }, t) {
    if (isBlank(recipientEmail)) return { field: 'recipientEmail', message: t('export.pleaseFillRecipient') };
    const isAddress = /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(forwardingEmail.trim());
    if (forwardingEmail === '' || isAddress) return undefined;
    return { field: 'forwardingEmail', message: t('export.validForwardingEmail') };
  },
  write: ({ recipientEmail, subject, sendAllDocumentsInSingleEmail }) => ({
    recipientEmail,
    subject: subject || undefined,
    sendAllDocumentsInSingleEmail,
  }),
  writeShared({ forwardingEmail }, { serverState }) {
    if (forwardingEmail === undefined || !serverState?.$isLoaded) return;
    serverState.$jazz.set('forwardingEmail', forwardingEmail.trim());
  },
  Fields: function EmailFields(props) {
    const { t } = useI18n();
    const { text, values, change } = props;
    return (
      <>
        <TextField
          {...text('recipientEmail')}
          label={t('export.recipientEmail')}
          placeholder={exampleRecipient}
          inputMode="email"
          isRequired
        />
        <TextField
          {...text('subject')}
          label={t('export.emailSubject')}
          placeholder={defaultEmailSubject}
          hint={`${t('export.availableVariables')} ${variables.map((name) => `{{${name}}}`).join(', ')}`}
        />
        <SettingRow htmlFor="all-in-one" label={t('export.sendAllInOneEmail')} description={t('export.emailZipHint')}>
          <Switch
            id="all-in-one"
            checked={values.sendAllDocumentsInSingleEmail}
            onCheckedChange={(isOn) => change({ sendAllDocumentsInSingleEmail: isOn })}
          />
        </SettingRow>
        <MailPreview {...props} />
        <TextField
          {...text('forwardingEmail')}
          label={t('export.forwardRepliesTo')}
          placeholder="you@example.com"
          inputMode="email"
          hint={t('export.forwardingAddressHint')}
        />
      </>
    );
  },
};

function MailPreview({ values, organization }: FieldsProps<EmailValues>) {
  const { t } = useI18n();
  const { recipientEmail, subject, sendAllDocumentsInSingleEmail: isOneMail } = values;
  const template = subject || (isOneMail ? defaultZipEmailSubject : defaultEmailSubject);
  return (
    <section aria-label={t('export.emailPreview')} className="grid gap-2 rounded-lg bg-press p-4 text-ui">
      <h3 className="text-small font-medium text-muted">{t('export.emailPreview')}</h3>
      <dl className="grid grid-cols-[auto_minmax(0,1fr)] gap-x-3 gap-y-1">
        <LabelledLine label={t('export.from')}>
          <CopyableText value={`${organization.$jazz.id.toLowerCase()}@${exportMailDomain}`} />
        </LabelledLine>
        <LabelledLine label={t('export.to')}>{recipientEmail || exampleRecipient}</LabelledLine>
        <LabelledLine label={t('export.subject')}>
          {renderEmailTemplate(template, { ...exampleDocument, documentCount: isOneMail ? 3 : 1 })}
        </LabelledLine>
      </dl>
      <p className="flex w-fit max-w-full items-center gap-1.5 rounded-md bg-surface px-2 py-1 text-small shadow-card">
        <PaperclipIcon className="size-3.5 shrink-0 text-muted" />
        <span className="truncate">{isOneMail ? zipAttachmentName : 'invoice-acme-inc-2024-001.pdf'}</span>
      </p>
    </section>
  );
}
