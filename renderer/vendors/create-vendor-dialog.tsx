import { addVendor } from '#main/data/shared/add-vendor.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import type { Vendor } from '#main/data/shared/vendor.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { DialogForm, FormDialog, type FormFields, FormFooter, SubmitButton } from '#renderer/kit/form-dialog.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { normalizeVendorDomain, toDomainInputValue } from '#renderer/vendors/vendor-domain.ts';
import { VendorNameField } from '#renderer/vendors/vendor-name-field.tsx';
import { WebsiteField } from '#renderer/vendors/website-field.tsx';

interface CreateVendorDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  /** Receives the new vendor, which is in the organization's list already. */
  onSubmit: (vendor: Vendor) => void;
  suggestedVendorName?: string | undefined;
  suggestedVendorDomain?: string | undefined;
}

export function CreateVendorDialog({ open, onOpenChange, onSubmit, ...suggested }: CreateVendorDialogProps) {
  const { t } = useI18n();
  const organization = useCurrentOrganization({ vendors: true });
  const { suggestedVendorName, suggestedVendorDomain } = suggested;

  const submit = async ({ name = '', website = '' }: FormFields) => {
    if (!organization.$isLoaded) return false;
    onSubmit(await createVendor(organization, { name, website, suggestedName: suggestedVendorName }));
    return true;
  };

  return (
    <FormDialog
      open={open}
      onOpenChange={onOpenChange}
      className="max-w-md"
      title={t('dialogs.createVendorTitle')}
      description={t('dialogs.createVendorDesc')}
    >
      <DialogForm onSubmit={submit}>
        <VendorNameField autoFocus={!suggestedVendorName} defaultValue={suggestedVendorName} />
        <WebsiteField defaultValue={toDomainInputValue(suggestedVendorDomain)} />
        <FormFooter>
          <SubmitButton>{t('dialogs.createVendor')}</SubmitButton>
        </FormFooter>
      </DialogForm>
    </FormDialog>
  );
}

interface NewVendor {
  name: string;
  website: string;
  /** What a document calls the vendor: under this name it is found again. */
  suggestedName: string | undefined;
}

async function createVendor(organization: Organization, { name, website, suggestedName }: NewVendor): Promise<Vendor> {
  const domain = normalizeVendorDomain(website);
  const aliases = suggestedName && suggestedName !== name ? [suggestedName] : [];
  const vendor = await addVendor(organization, {
    name,
    key: name.toUpperCase(),
    domain,
    aliases,
    detectRules: [],
    ignoreRules: [],
    acceptanceMode: 'manual_review',
    hasInteracted: true,
    lastInvoiceReceivedAt: new Date(),
  });
  // There may have been one of this name, even an ignored one: whoever creates it wants to see its documents.
  vendor.$jazz.applyDiff({
    acceptanceMode: vendor.acceptanceMode === 'ignored' ? 'manual_review' : vendor.acceptanceMode,
    name,
    domain: domain ?? vendor.domain,
    aliases: [...new Set([...(vendor.aliases ?? []), ...aliases])],
  });
  return vendor;
}
