import type { MaybeLoaded } from 'jazz-tools';
import { useId, useState } from 'react';
import type { LabelKey } from '#i18n/translations.ts';
import type { AcceptanceMode, Vendor } from '#main/data/shared/vendor.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { DeleteButton } from '#renderer/kit/confirm-button.tsx';
import {
  DialogForm,
  FormDialog,
  type FormFields,
  FormFooter,
  SubmitButton,
  useFormDialog,
} from '#renderer/kit/form-dialog.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { RadioCard } from '#renderer/kit/radio-card.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { ForWriters } from '#renderer/organizations/for-writers.tsx';
import { ACCEPTANCE_MODE_ORDER, acceptanceModeIcons } from '#renderer/vendors/acceptance-modes.tsx';
import { deleteVendor } from '#renderer/vendors/delete-vendor.ts';
import { listDetectRules } from '#renderer/vendors/vendor-detect-rules.ts';
import { normalizeVendorDomain, toDomainInputValue } from '#renderer/vendors/vendor-domain.ts';
import { VendorNameField } from '#renderer/vendors/vendor-name-field.tsx';
import { WebsiteField } from '#renderer/vendors/website-field.tsx';

interface VendorDetailsDialogProps {
  vendor: MaybeLoaded<Vendor> | undefined;
  open: boolean;
  onOpenChange: (open: boolean) => void;
}

/** Name, address and mail rules of a vendor. */
export function VendorDetailsDialog({ vendor, open, onOpenChange }: VendorDetailsDialogProps) {
  const { t } = useI18n();
  if (!vendor?.$isLoaded) return null;
  const { $jazz, name, domain, acceptanceMode } = vendor;
  return (
    <FormDialog
      open={open}
      onOpenChange={onOpenChange}
      className="max-w-xl"
      title={t('dialogs.vendorDetailsTitle')}
      description={t('dialogs.changeVendor')}
    >
      <ForWriters>
        {/* What another member changes takes the place of what is typed here. */}
        <VendorForm key={[$jazz.id, name, domain, acceptanceMode].join('\n')} vendor={vendor} />
      </ForWriters>
    </FormDialog>
  );
}

function VendorForm({ vendor }: { vendor: Vendor }) {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const id = useId();
  const [mode, setMode] = useState(vendor.acceptanceMode ?? 'manual_review');
  const senders = listDetectRules(vendor.detectRules);
  const deletion = useVendorDeletion(vendor, useFormDialog().close);

  const save = ({ name = '', website = '' }: FormFields) => {
    saveVendor(vendor, { name, website, mode });
    toast.success(t('dialogs.vendorUpdateToast'));
    track('Vendor updated', {
      vendor_name: vendor.name,
      vendor_id: vendor.$jazz.id,
      domain: vendor.domain ?? '',
      acceptance_mode: vendor.acceptanceMode,
    });
  };

  return (
    <DialogForm className="gap-5" onSubmit={save}>
      <VendorNameField defaultValue={vendor.name} />
      <WebsiteField defaultValue={toDomainInputValue(vendor.domain)} />
      {senders.length > 0 && (
        <>
          <fieldset className="grid gap-2">
            <legend className="mb-2 text-body font-medium">{t('dialogs.matchingRules')}</legend>
            {senders
              .flatMap(({ emailFrom = [] }) => emailFrom)
              .map(({ type, value }) => (
                <div key={type + value} className="flex items-center gap-2">
                  <span className="shrink-0 text-ui text-muted">{t('dialogs.sender')}</span>
                  <Input disabled aria-label={t('dialogs.sender')} value={type} className="w-12 text-center" />
                  <Input disabled aria-label={t('dialogs.emailFrom')} value={value} />
                </div>
              ))}
          </fieldset>
          <fieldset>
            <legend className="mb-2 text-body font-medium">{t('dialogs.invoiceHandling')}</legend>
            <div className="grid grid-cols-3 gap-2">
              {ACCEPTANCE_MODE_ORDER.map((each) => (
                <RadioCard
                  key={each}
                  id={`${id}-${each}`}
                  value={each}
                  checked={mode === each}
                  icon={acceptanceModeIcons[each]}
                  title={t(modeTexts[each].title)}
                  description={t(modeTexts[each].description)}
                  onChange={setMode}
                />
              ))}
            </div>
          </fieldset>
        </>
      )}
      <FormFooter className="justify-between">
        <DeleteButton
          disabled={deletion.isRunning}
          confirmText={t('dialogs.confirmDeletion')}
          onDelete={deletion.start}
        >
          {t('dialogs.deleteVendor')}
        </DeleteButton>
        <SubmitButton className="h-8">{t('dialogs.saveAction')}</SubmitButton>
      </FormFooter>
    </DialogForm>
  );
}

const modeTexts = {
  auto_accepted: { title: 'dialogs.autoAccept', description: 'dialogs.autoAcceptDesc' },
  manual_review: { title: 'dialogs.manualReview', description: 'dialogs.manualReviewDesc' },
  ignored: { title: 'dialogs.ignore', description: 'dialogs.ignoreDesc' },
} as const satisfies Record<AcceptanceMode, Record<'title' | 'description', LabelKey>>;

/** A field that was emptied leaves the stored value as it is. */
function saveVendor(vendor: Vendor, { name, website, mode }: { name: string; website: string; mode: AcceptanceMode }) {
  const { $jazz } = vendor;
  if (name && name !== vendor.name) $jazz.set('name', name);
  const domain = normalizeVendorDomain(website);
  if (domain && domain !== vendor.domain) $jazz.set('domain', domain);
  if (mode !== vendor.acceptanceMode) $jazz.set('acceptanceMode', mode);
}

function useVendorDeletion(vendor: Vendor, onDone: () => void) {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const organization = useCurrentOrganization();
  const [isRunning, setIsRunning] = useState(false);

  const run = async () => {
    if (isRunning || !organization.$isLoaded) return;
    setIsRunning(true);
    try {
      const affected = await deleteVendor(vendor, organization);
      toast.success(t('dialogs.vendorDeleted'));
      track('Vendor deleted', {
        vendor_name: vendor.name,
        vendor_id: vendor.$jazz.id,
        affected_invoices: affected,
      });
      onDone();
    } catch (error) {
      console.error('Error deleting vendor:', error);
      toast.error(t('dialogs.vendorDeleteError'));
    } finally {
      setIsRunning(false);
    }
  };
  return { isRunning, start: () => void run() };
}
