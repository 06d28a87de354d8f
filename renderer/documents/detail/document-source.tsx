import { useCoState } from 'jazz-tools/react';
import { CheckIcon, FileTextIcon, SmartphoneIcon, SparklesIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import {
  getMailSender,
  hasEmailMetadata,
  isLocalProvider,
  isQuillkiteInvoice,
  PAYMENT_PROCESSOR_LABELS,
} from '#main/data/shared/document-rules.ts';
import { type Document, DocumentAiResult, type EmailMetadata, PluginInstance } from '#main/data/shared/document.ts';
import { useDocumentVendorName } from '#renderer/documents/detail/use-document-vendor-name.ts';
import { CloudIcon, MailIcon } from '#renderer/kit/icons.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Where a document came from, and whether AI extraction has read it. */
export function DocumentSource({ invoice }: { invoice: Document }) {
  const { t } = useI18n();
  const { provider, metadata } = invoice;
  const { refs } = invoice.$jazz;
  const instance = useCoState(PluginInstance, refs.instance?.id);
  const ai = useCoState(DocumentAiResult, refs.ai?.id);
  const mailbox = instance.$isLoaded && instance.pluginId === 'mail' ? instance : undefined;

  return (
    <div className="flex flex-col gap-2">
      {mailbox && metadata?.email && hasEmailMetadata(metadata) && (
        <EmailCard email={metadata.email} mailboxName={mailbox.name} />
      )}
      {provider === 'local-mobile' && (
        <SourceCard icon={<SmartphoneIcon />} iconLabel={t('app.mobile')} title={t('app.scanned')} />
      )}
      {provider === 'local' && (
        <SourceCard icon={<FileTextIcon />} iconLabel={t('app.document')} title={t('app.imported')} />
      )}
      {provider !== 'mail' &&
        !isLocalProvider(provider) &&
        (isQuillkiteInvoice(invoice) ? <ThankYouCard /> : <IntegrationCard invoice={invoice} />)}
      {ai.$isLoaded && (
        <SourceCard icon={<SparklesIcon />} iconLabel={t('app.aiExtracted')} title={t('app.aiEnriched')} />
      )}
    </div>
  );
}

interface SourceCardProps {
  icon: ReactNode;
  iconLabel?: string;
  title: ReactNode;
  className?: string;
  children?: ReactNode;
}

function SourceCard({ icon, iconLabel, title, className, children }: SourceCardProps) {
  return (
    <div className={mergeClassNames('rounded-md bg-hover px-3 py-2 text-small select-text', className)}>
      <p className="flex items-center gap-2 text-ui font-medium">
        <span role="img" aria-label={iconLabel} className="text-muted [&>svg]:size-4">
          {icon}
        </span>
        <span className="min-w-0 break-words">{title}</span>
      </p>
      {children}
    </div>
  );
}

function ThankYouCard() {
  const { t } = useI18n();
  return (
    <SourceCard
      icon={<span className="block animate-pulse text-success-ink">{'\u2665\uFE0E'}</span>}
      title={t('app.thanks')}
      className="bg-success-soft text-success-ink"
    >
      <p className="pl-6">{t('app.support')}</p>
    </SourceCard>
  );
}

function IntegrationCard({ invoice }: { invoice: Document }) {
  const { t } = useI18n();
  const vendorName = useDocumentVendorName(invoice);
  const { metadata } = invoice;
  const details = metadata?.plugin && !hasEmailMetadata(metadata) ? Object.entries(metadata.plugin) : [];

  return (
    <SourceCard
      icon={<CloudIcon />}
      iconLabel={t('app.cloud')}
      title={
        <>
          <span className="font-normal text-muted">{t('app.addedVia')}</span> {vendorName}
        </>
      }
    >
      {details.length > 0 && (
        <dl className="mt-2 grid grid-cols-[auto_1fr] gap-x-3 gap-y-1 border-t border-line pt-2">
          {details.map(([key, value]) => (
            <div key={key} className="contents">
              <dt className="text-muted">{key}</dt>
              <dd className="min-w-0 text-right break-words">{value}</dd>
            </div>
          ))}
        </dl>
      )}
    </SourceCard>
  );
}

function EmailCard({ email, mailboxName }: { email: EmailMetadata; mailboxName: string }) {
  const { t } = useI18n();
  const { subject, forwardedBy, browserExtract } = email;
  const to = email.to as EmailMetadata['to'] | undefined;
  return (
    <SourceCard icon={<MailIcon />} iconLabel={t('app.email')} title={t('app.emailInvoice')}>
      <p className="mt-1 break-words">{subject}</p>
      <dl className="mt-2 flex flex-col gap-1 border-t border-line pt-2">
        <MailPerson label={t('app.from')} {...getMailSender(email)} />
        {forwardedBy && <MailPerson label={t('app.forwardedBy')} {...forwardedBy} />}
        <MailPerson label={t('app.to')} name={mailboxName} address={to?.address} />
      </dl>
      {browserExtract?.via && (
        <p className="mt-2 flex gap-1.5 text-success-ink">
          <CheckIcon className="mt-0.5 size-3 shrink-0" />
          {t('app.downloadedFrom', { provider: PAYMENT_PROCESSOR_LABELS[browserExtract.via] })}
        </p>
      )}
    </SourceCard>
  );
}

function MailPerson({ label, name, address }: { label: string; name?: string; address?: string | undefined }) {
  const bracketed = address && `<${address}>`;
  return (
    <div className="flex gap-1.5">
      <dt className="shrink-0 text-muted">{label}</dt>
      <dd className="truncate" title={[name, bracketed].filter(Boolean).join(' ')}>
        {name} <span className="text-muted">{bracketed}</span>
      </dd>
    </div>
  );
}
