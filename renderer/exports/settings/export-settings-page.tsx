import { PlusIcon, RefreshCwIcon, UploadIcon } from 'lucide-react';
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { DestinationDialog, type EditedDestination } from '#renderer/exports/destinations/destination-dialog.tsx';
import type { DestinationKind } from '#renderer/exports/destinations/destination-type.ts';
import { ExportButton } from '#renderer/exports/dialog/export-dialog.tsx';
import { DestinationKinds } from '#renderer/exports/settings/destination-kinds.tsx';
import { InstalledDestinations } from '#renderer/exports/settings/installed-destinations.tsx';
import type { ExportTarget } from '#renderer/exports/status/export-targets.ts';
import { useExportDestinations } from '#renderer/exports/status/use-export-destinations.ts';
import { useExportSync } from '#renderer/exports/status/use-export-sync.ts';
import { WithoutPdfNotice } from '#renderer/exports/status/without-pdf-notice.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '#renderer/kit/dialog.tsx';
import { PageBody, SectionHeading } from '#renderer/kit/page-body.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { ForWriters } from '#renderer/organizations/for-writers.tsx';

/** Saves documents as files once, and keeps destinations that get them by themselves. */
export function ExportSettingsPage() {
  const { t } = useI18n();
  const navigate = useNavigate();
  const organization = useCurrentOrganization({ serverState: { $onError: 'catch' } });
  const [edited, setEdited] = useState<EditedDestination>();
  if (!organization.$isLoaded) return null;
  return (
    <PageBody>
      <section className="grid gap-3">
        <SectionHeading icon={<UploadIcon />}>{t('export.oneTimeExport')}</SectionHeading>
        <p className="text-ui text-muted">{t('export.exportInvoicesDescription')}</p>
        <div className="flex gap-2">
          <ExportButton>
            <Button title={t('export.exportAll')}>{t('export.export')}</Button>
          </ExportButton>
          <Button
            variant="outline"
            onClick={() => void navigate(`/org/${organization.$jazz.id}/settings/export/pattern`)}
          >
            {t('export.configurePattern')}
          </Button>
        </div>
      </section>
      <hr className="border-dashed border-line-strong" />
      <ForWriters>
        <AutomaticExport onEdit={setEdited} />
      </ForWriters>
      <DestinationDialog edited={edited} organization={organization} onClose={() => setEdited(undefined)} />
    </PageBody>
  );
}

function AutomaticExport({ onEdit }: { onEdit: (edited: EditedDestination) => void }) {
  const { t } = useI18n();
  const destinations = useExportDestinations();
  const { syncDestination, syncAllDestinations, isSyncing } = useExportSync(destinations);
  const deleteDestination = useDestinationRemoval();
  const [isPicking, setIsPicking] = useState(false);
  const hasDestinations = destinations.targets.length > 0;
  const add = (kind: DestinationKind) => {
    setIsPicking(false);
    onEdit({ kind });
  };

  return (
    <section className="grid gap-3">
      <div className="flex min-h-9 flex-wrap items-center justify-between gap-2">
        <SectionHeading icon={<RefreshCwIcon />}>{t('export.automaticExport')}</SectionHeading>
        {hasDestinations && (
          <div className="flex gap-2">
            <Button variant="outline" disabled={isSyncing} onClick={() => void syncAllDestinations()}>
              {t('export.exportNow')}
            </Button>
            <Button variant="outline" onClick={() => setIsPicking(true)}>
              <PlusIcon />
              {t('export.addDestination')}
            </Button>
          </div>
        )}
      </div>
      <p className="text-ui text-muted">{t('export.automaticExportDescription')}</p>
      {hasDestinations ? (
        <InstalledDestinations
          destinations={destinations}
          onSync={(id) => void syncDestination(id)}
          onEdit={({ record }) => onEdit({ kind: record.type, destination: record })}
          onDelete={deleteDestination}
        />
      ) : (
        !destinations.isLoading && <DestinationKinds onSelect={add} />
      )}
      <WithoutPdfNotice documents={destinations.withoutPdf} />
      <Dialog open={isPicking} onOpenChange={setIsPicking}>
        <DialogContent className="max-w-xl">
          <DialogHeader>
            <DialogTitle>{t('export.addExportDestination')}</DialogTitle>
            <DialogDescription>{t('export.chooseExportDestination')}</DialogDescription>
          </DialogHeader>
          <DestinationKinds onSelect={add} />
        </DialogContent>
      </Dialog>
    </section>
  );
}

function useDestinationRemoval() {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const organization = useCurrentOrganization({ exportDestinations: true });
  return ({ id, rules }: ExportTarget) => {
    const list = organization.$isLoaded ? organization.exportDestinations : undefined;
    const removed = list?.$jazz.remove((destination) => destination.$jazz.id === id) ?? [];
    if (removed.length === 0) {
      toast.error(t('export.failedDeleteIntegration'));
      return;
    }
    track('Export Integration Deleted', { destination_id: id, destination_type: rules.type });
    toast.success(t('export.integrationDeleted'));
  };
}
