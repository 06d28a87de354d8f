import { ArrowRightIcon } from 'lucide-react';
import type { ExportDestination } from '#main/data/shared/export-destination.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { DestinationForm } from '#renderer/exports/destinations/destination-form.tsx';
import {
  destinationKindLabel,
  exportDestinationRegistry,
} from '#renderer/exports/destinations/destination-registry.ts';
import type { DestinationKind } from '#renderer/exports/destinations/destination-type.ts';
import appIconUrl from '#renderer/icon.svg';
import { FormDialog } from '#renderer/kit/form-dialog.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** What the dialog is open for: a new destination of a kind, or one that is there. */
export interface EditedDestination {
  readonly kind: DestinationKind;
  readonly destination?: ExportDestination;
}

interface DestinationDialogProps {
  edited: EditedDestination | undefined;
  organization: Organization;
  onClose: () => void;
}

export function DestinationDialog({ edited, organization, onClose }: DestinationDialogProps) {
  const { t } = useI18n();
  if (!edited) return null;
  const { kind, destination } = edited;
  const { Icon, descriptionKey } = exportDestinationRegistry[kind];
  const name = destinationKindLabel(kind, t);
  return (
    <FormDialog
      open
      onOpenChange={(isOpen) => !isOpen && onClose()}
      // What gets the focus must not lie behind the buttons.
      className="max-w-xl scroll-pb-24"
      title={
        <>
          <span aria-hidden className="mb-3 flex items-center gap-2 text-muted">
            <img src={appIconUrl} alt="" className="size-9 rounded-full shadow-card" />
            <ArrowRightIcon className="size-4" />
            <span className="grid size-9 place-items-center rounded-full bg-surface shadow-card">
              <Icon className="size-5" />
            </span>
          </span>
          {t(destination ? 'export.editDestination' : 'export.exportToDestination', { name })}
        </>
      }
      description={t(descriptionKey)}
    >
      <DestinationForm kind={kind} organization={organization} destination={destination} />
    </FormDialog>
  );
}
