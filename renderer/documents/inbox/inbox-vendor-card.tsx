import { SettingsIcon } from 'lucide-react';
import type { Vendor } from '#main/data/shared/vendor.ts';
import { ConfirmButton } from '#renderer/kit/confirm-button.tsx';
import { Favicon } from '#renderer/kit/favicon.tsx';
import { MailIcon } from '#renderer/kit/icons.tsx';
import { ToolbarIconButton } from '#renderer/kit/toolbar-icon-button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { firstSenderFromDetectRules } from '#renderer/vendors/vendor-detect-rules.ts';

interface InboxVendorCardProps {
  vendor: Vendor;
  onAlwaysAccept: () => void;
  onAlwaysDelete: () => void;
  onSettings: () => void;
}

/** What shall become of a vendor's mail, now and from now on. */
export function InboxVendorCard({ vendor, onAlwaysAccept, onAlwaysDelete, onSettings }: InboxVendorCardProps) {
  const { t } = useI18n();
  const { name, key, domain, detectRules } = vendor;
  const address = firstSenderFromDetectRules(detectRules) ?? domain;
  return (
    <header className="grid shrink-0 grid-cols-1 gap-3 border-b border-line p-4">
      <div className="flex items-center gap-3">
        <Favicon url={domain ?? address?.split('@')[1]} fallbackIcon={MailIcon} containerClassName="size-9" />
        <div className="min-w-0 flex-1">
          <h2 className="truncate text-body font-semibold">{name || key}</h2>
          <p className="truncate text-small text-muted">{address}</p>
        </div>
        <ToolbarIconButton icon={<SettingsIcon />} title={t('dialogs.vendorDetailsTitle')} onClick={onSettings} />
      </div>
      <div className="grid auto-rows-fr grid-cols-[repeat(auto-fit,minmax(10rem,1fr))] gap-2 *:h-auto *:min-h-8 *:py-1 *:whitespace-normal">
        <ConfirmButton
          aria-label={undefined}
          confirmText={t('app.confirmAutoAccept')}
          confirmVariant="default"
          onConfirm={onAlwaysAccept}
        >
          {t('app.autoAccept')}
        </ConfirmButton>
        <ConfirmButton aria-label={undefined} confirmText={t('app.confirmIgnore')} onConfirm={onAlwaysDelete}>
          {t('app.alwaysIgnore')}
        </ConfirmButton>
      </div>
    </header>
  );
}
