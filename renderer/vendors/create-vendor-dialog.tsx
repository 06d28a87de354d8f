import type { Organization } from '#main/data/shared/organization.ts';
import { Vendor, VendorList } from '#main/data/shared/vendor.ts';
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

  const submit = ({ name = '', website = '' }: FormFields) => {
    if (!organization.$isLoaded) return false;
    onSubmit(createVendor(organization, { name, website, suggestedName: suggestedVendorName }));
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

function createVendor(organization: Organization, { name, website, suggestedName }: NewVendor): Vendor {
  const group = organization.$jazz.owner;
  const vendor = Vendor.create(
    {
      name,
      key: name.toUpperCase(),
      domain: normalizeVendorDomain(website),
      aliases: suggestedName && suggestedName !== name ? [suggestedName] : [],
      detectRules: [],
      ignoreRules: [],
      acceptanceMode: 'manual_review',
      hasInteracted: true,
      lastInvoiceReceivedAt: new Date(),
    },
    group,
  );
  if (!organization.$jazz.has('vendors')) organization.$jazz.set('vendors', VendorList.create([], group));
  if (organization.vendors.$isLoaded) organization.vendors.$jazz.push(vendor);
  return vendor;
}
