import { type SyntheticEvent, useId } from 'react';
import type { Organization } from '#main/data/shared/organization.ts';
import { Vendor, VendorList } from '#main/data/shared/vendor.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { Button } from '#renderer/kit/button.tsx';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '#renderer/kit/dialog.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { normalizeVendorDomain, toDomainInputValue } from '#renderer/vendors/vendor-domain.ts';
import { WebsiteField } from '#renderer/vendors/website-field.tsx';

export interface CreateVendorDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  /** Receives the new vendor, which is in the organization's list already. */
  onSubmit: (vendor: Vendor) => void;
  suggestedVendorName?: string | undefined;
  suggestedVendorDomain?: string | undefined;
}

export function CreateVendorDialog({ open, onOpenChange, onSubmit, ...suggested }: CreateVendorDialogProps) {
  const { t } = useI18n();
  const nameId = useId();
  const organization = useCurrentOrganization({ vendors: true });
  const { suggestedVendorName, suggestedVendorDomain } = suggested;

  const submit = (event: SyntheticEvent<HTMLFormElement>) => {
    event.preventDefault();
    // The dialog may stand inside another form.
    event.stopPropagation();
    if (!organization.$isLoaded) return;
    const fields = new FormData(event.currentTarget);
    const vendor = createVendor(organization, {
      name: fields.get('name') as string,
      website: fields.get('website') as string,
      suggestedName: suggestedVendorName,
    });
    onSubmit(vendor);
    onOpenChange(false);
  };

  return (
    <Dialog open={open} onOpenChange={onOpenChange}>
      <DialogContent className="max-w-md">
        <DialogHeader>
          <DialogTitle>{t('dialogs.createVendorTitle')}</DialogTitle>
          <DialogDescription>{t('dialogs.createVendorDesc')}</DialogDescription>
        </DialogHeader>
        <form className="grid gap-4" onSubmit={submit}>
          <FieldGroup>
            <Label htmlFor={nameId}>{t('dialogs.name')}</Label>
            <Input
              id={nameId}
              name="name"
              required
              autoFocus={!suggestedVendorName}
              defaultValue={suggestedVendorName}
              placeholder={t('dialogs.vendorExample')}
            />
          </FieldGroup>
          <WebsiteField defaultValue={toDomainInputValue(suggestedVendorDomain)} />
          <DialogFooter>
            <Button type="submit">{t('dialogs.createVendor')}</Button>
          </DialogFooter>
        </form>
      </DialogContent>
    </Dialog>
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
