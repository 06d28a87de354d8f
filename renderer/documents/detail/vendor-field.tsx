import { useCoState } from 'jazz-tools/react';
import { PencilIcon, SparklesIcon } from 'lucide-react';
import { type ReactNode, useEffect, useState } from 'react';
import { isMailOrLocalProvider } from '#main/data/shared/document-rules.ts';
import { type Document, DocumentAiResult } from '#main/data/shared/document.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { mapAiExtractionFields } from '#renderer/documents/ai/ai-fields.ts';
import { useDocumentVendorName } from '#renderer/documents/detail/use-document-vendor-name.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Favicon } from '#renderer/kit/favicon.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { CreateVendorDialog } from '#renderer/vendors/create-vendor-dialog.tsx';
import { matchVendorByName } from '#renderer/vendors/match-vendor.ts';
import { toVendorOptions, VendorCombobox } from '#renderer/vendors/vendor-combobox.tsx';
import { VendorDetailsDialog } from '#renderer/vendors/vendor-details-dialog.tsx';

/** Who a document is from. Only where no integration knows it, the user decides. */
export function VendorField({ invoice }: { invoice: Document }) {
  const { t } = useI18n();
  const { $jazz, provider } = invoice;
  const vendor = useCoState(Vendor, $jazz.refs.vendor?.id);
  const { vendors, isMissing } = useOrganizationVendors(vendor.$isLoaded ? vendor : undefined);

  return (
    <FieldGroup>
      <Label htmlFor="document-vendor">{t('common.vendor')}</Label>
      {isMailOrLocalProvider(provider) ? (
        <VendorChoice
          invoice={invoice}
          vendor={vendor.$isLoaded ? vendor : undefined}
          vendors={vendors}
          isMissing={isMissing}
        />
      ) : (
        <CollectedVendor invoice={invoice} vendor={vendor.$isLoaded ? vendor : undefined} />
      )}
      {isMissing && vendor.$isLoaded && (
        <p className="text-small text-warning-ink">{t('app.vendorDeleted', { name: vendor.name })}</p>
      )}
    </FieldGroup>
  );
}

/** A deletion by another member arrives in pieces; only a vendor that stays on the document comes back. */
const restoreAfterMs = 3000;

/** The organization's vendors. That of a document belongs to them, so it is put back when it is missing. */
function useOrganizationVendors(current: Vendor | undefined) {
  const organization = useCurrentOrganization({ vendors: { $each: { $onError: 'catch' } } });
  const list = organization.$isLoaded ? organization.vendors : undefined;
  const isMissing = current !== undefined && list !== undefined && !listIds(list).includes(current.$jazz.id);

  useEffect(() => {
    if (!isMissing) return undefined;
    const timer = setTimeout(() => {
      if (!listIds(list).includes(current.$jazz.id)) list.$jazz.push(current);
    }, restoreAfterMs);
    return () => clearTimeout(timer);
  }, [isMissing, list, current]);

  return { vendors: listLoaded(list), isMissing };
}

const listIds = (list: { readonly $jazz: { readonly raw: { asArray: () => readonly unknown[] } } }) =>
  list.$jazz.raw.asArray();

function CollectedVendor({ invoice, vendor }: { invoice: Document; vendor: Vendor | undefined }) {
  const name = useDocumentVendorName(invoice);
  return (
    <p className="flex min-h-9 items-center gap-2 text-body font-medium select-text">
      {vendor?.domain && <Favicon url={vendor.domain} />}
      <span className="min-w-0 break-words">{name}</span>
    </p>
  );
}

interface VendorChoiceProps {
  invoice: Document;
  vendor: Vendor | undefined;
  vendors: readonly Vendor[];
  isMissing: boolean;
}

function VendorChoice({ invoice, vendor, vendors, isMissing }: VendorChoiceProps) {
  const { t } = useI18n();
  const [openDialog, setOpenDialog] = useState<'create' | 'edit'>();
  const { $jazz } = invoice;
  const ai = useCoState(DocumentAiResult, $jazz.refs.ai?.id);
  const { vendorName, vendorFriendlyName, vendorDomain } = ai.$isLoaded ? mapAiExtractionFields(ai) : {};
  const suggestedName = vendorFriendlyName ?? vendorName;

  const usable = vendors.filter(({ acceptanceMode }) => acceptanceMode !== 'ignored');
  const match = matchVendorByName(
    [vendorName, vendorFriendlyName].flatMap((name) => name ?? []),
    usable,
  )?.vendor;
  const setVendor = (next: Vendor) => $jazz.set('vendor', next);
  // Whoever has it chosen sees it, also while it is ignored, or missing because somebody has deleted it meanwhile.
  const isOffered = usable.some((each) => each.$jazz.id === vendor?.$jazz.id);

  return (
    <>
      <div className="flex gap-1">
        <VendorCombobox
          id="document-vendor"
          items={toVendorOptions(isOffered ? usable : [vendor, ...usable])}
          value={vendor?.$jazz.id}
          onValueChange={(id) => {
            const chosen = vendors.find((each) => each.$jazz.id === id);
            if (chosen) setVendor(chosen);
          }}
          onCreateNew={() => setOpenDialog('create')}
        />
        <WithTooltip content={t('common.editVendor')}>
          <Button
            variant="ghost"
            size="icon"
            aria-label={t('common.editVendor')}
            className="text-muted"
            disabled={!vendor}
            onClick={() => setOpenDialog('edit')}
          >
            <PencilIcon />
          </Button>
        </WithTooltip>
      </div>
      {match && match.$jazz.id !== vendor?.$jazz.id ? (
        <AiSuggestionButton onClick={() => setVendor(match)}>
          {t('app.setVendor', { name: match.name })}
        </AiSuggestionButton>
      ) : (
        (!vendor || isMissing) &&
        vendorName &&
        suggestedName && (
          <AiSuggestionButton onClick={() => setOpenDialog('create')}>
            {t('app.createVendorFor', { name: suggestedName })}
          </AiSuggestionButton>
        )
      )}
      <CreateVendorDialog
        open={openDialog === 'create'}
        onOpenChange={(open) => setOpenDialog(open ? 'create' : undefined)}
        onSubmit={setVendor}
        suggestedVendorName={suggestedName}
        suggestedVendorDomain={vendorDomain}
      />
      <VendorDetailsDialog
        vendor={vendor}
        open={openDialog === 'edit'}
        onOpenChange={(open) => setOpenDialog(open ? 'edit' : undefined)}
      />
    </>
  );
}

/** Offers what AI extraction found. */
function AiSuggestionButton({ children, onClick }: { children: ReactNode; onClick: () => void }) {
  return (
    <button
      type="button"
      className="flex w-fit max-w-full items-start gap-1.5 rounded-sm bg-accent-soft px-2 py-1 text-left text-small font-medium text-accent-ink focus-ring hover:bg-accent-soft/70"
      onClick={onClick}
    >
      <SparklesIcon className="mt-0.5 size-3 shrink-0" />
      <span className="min-w-0 break-words">{children}</span>
    </button>
  );
}
