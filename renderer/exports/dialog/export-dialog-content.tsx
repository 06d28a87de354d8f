import { DownloadIcon } from 'lucide-react';
import { type ReactNode, useMemo, useState } from 'react';
import { useNavigate } from 'react-router';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { mayChange } from '#main/data/shared/record-defaults.ts';
import { documentExportPath } from '#main/exports/shared/export-path.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { allPeriod, type DocumentPeriod } from '#renderer/documents/document-period.ts';
import { PeriodSelect } from '#renderer/documents/period-select.tsx';
import {
  destinationDisplayName,
  exportDestinationRegistry,
} from '#renderer/exports/destinations/destination-registry.ts';
import { SendPlanSummary } from '#renderer/exports/dialog/send-plan-summary.tsx';
import { useSendToDestination } from '#renderer/exports/dialog/use-send-to-destination.tsx';
import { exportPeriodLabel, exportZipFileName, selectExportDocuments } from '#renderer/exports/files/export-names.ts';
import { useDocumentExport } from '#renderer/exports/files/use-document-export.ts';
import { PatternPreview } from '#renderer/exports/patterns/pattern-preview.tsx';
import { useExportTargets } from '#renderer/exports/status/export-targets.ts';
import { planDestinationSend } from '#renderer/exports/status/send-plan.ts';
import { useExportSyncState } from '#renderer/exports/status/use-export-destinations.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Checkbox } from '#renderer/kit/checkbox.tsx';
import { DialogFooter } from '#renderer/kit/dialog.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { RadioGroup, RadioGroupItem } from '#renderer/kit/radio-group.tsx';
import {
  Select,
  SelectContent,
  SelectGroup,
  SelectItem,
  SelectLabel,
  SelectTrigger,
  SelectValue,
} from '#renderer/kit/select.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export interface ExportDialogContentProps {
  selectedIds?: readonly string[];
  period?: DocumentPeriod;
  onClose: () => void;
}

const download = 'download';
const shownPathCount = 7;

export function ExportDialogContent({
  selectedIds,
  period: firstPeriod = allPeriod,
  onClose,
}: ExportDialogContentProps) {
  const { t, locale } = useI18n();
  const navigate = useNavigate();
  const organization = useCurrentOrganization();
  const { rows, isLoading, isComplete, missingCount } = useDocumentCollection('invoices');
  const targets = useExportTargets();
  const { progressMap } = useExportSyncState();
  const sendToDestination = useSendToDestination();
  const exportDocuments = useDocumentExport();
  const [period, setPeriod] = useState(firstPeriod);
  const [targetId, setTargetId] = useState(download);
  const [usePattern, setUsePattern] = useState(false);
  const [includeCsv, setIncludeCsv] = useState(false);
  const [wantsZip, setWantsZip] = useState(false);
  const [includeAlreadySent, setIncludeAlreadySent] = useState(false);
  const [isBusy, setIsBusy] = useState(false);

  // Who may only read cannot take down what was sent.
  const enabledTargets = useMemo(
    () => targets.filter(({ rules, record }) => rules.enabled && mayChange(record)),
    [targets],
  );
  // One that is switched off meanwhile leaves the files.
  const target = enabledTargets.find(({ id }) => id === targetId);
  const ids = selectedIds?.length ? selectedIds : undefined;
  const documents = useMemo(() => selectExportDocuments(rows, { ids, period }), [rows, ids, period]);
  const plan = useMemo(
    () => target && planDestinationSend(documents, target, { includeAlreadySent }),
    [documents, target, includeAlreadySent],
  );
  const withPdf = documents.filter(({ hasPdf }) => hasPdf);
  const exportAsZip = wantsZip && documents.length > 1;
  // Which ones belong to a period is known only then.
  const isArriving = isLoading || (missingCount > 0 && !isComplete);
  const openSettings = (page: string) => {
    void navigate(`/org/${organization.$jazz.id}/settings/${page}`);
    onClose();
  };

  const submit = async () => {
    if (target && plan) {
      onClose();
      await sendToDestination(
        target,
        plan.toSend.map(({ id }) => id),
      );
      return;
    }
    setIsBusy(true);
    try {
      if (await exportDocuments({ ids, period }, { usePattern, includeCsv, exportAsZip })) onClose();
    } finally {
      setIsBusy(false);
    }
  };

  const describeSubmit = () => {
    if (plan) return t('export.sendDocumentCount', { count: plan.toSend.length });
    if (!ids) return t('export.export');
    if (ids.length === 1 && withPdf.length === 1) return t('export.exportDocuments');
    return t('export.exportDocumentCount', { count: withPdf.length });
  };

  return (
    <>
      <div className="grid gap-6 sm:grid-cols-2">
        <div className="grid content-start gap-5">
          {enabledTargets.length > 0 && (
            <FieldGroup>
              <Label htmlFor="export-target">{t('export.exportTo')}</Label>
              <Select value={target ? targetId : download} onValueChange={setTargetId}>
                <SelectTrigger id="export-target">
                  <SelectValue />
                </SelectTrigger>
                <SelectContent>
                  <SelectItem value={download}>
                    <TargetName icon={<DownloadIcon className="size-4" />}>{t('export.saveFiles')}</TargetName>
                  </SelectItem>
                  <SelectGroup>
                    <SelectLabel>{t('export.exportDestinations')}</SelectLabel>
                    {enabledTargets.map(({ id, record }) => {
                      const { Icon } = exportDestinationRegistry[record.type];
                      return (
                        <SelectItem key={id} value={id}>
                          <TargetName icon={<Icon className="size-4" />}>
                            {destinationDisplayName(record, t)}
                          </TargetName>
                        </SelectItem>
                      );
                    })}
                  </SelectGroup>
                </SelectContent>
              </Select>
            </FieldGroup>
          )}
          {ids ? (
            <p className="text-body">{t('export.selectedDocuments', { count: ids.length })}</p>
          ) : (
            <FieldGroup>
              <span className="text-body font-medium">{t('export.includeDocumentsFrom')}</span>
              <PeriodSelect
                value={period}
                onValueChange={setPeriod}
                showsAll
                className="h-9 w-fit px-3 text-body text-ink shadow-control"
              />
            </FieldGroup>
          )}
          {!target && (
            <FieldGroup>
              <span id="export-structure" className="text-body font-medium">
                {t('export.exportStructure')}
              </span>
              <RadioGroup
                aria-labelledby="export-structure"
                value={usePattern ? 'structured' : 'flat'}
                onValueChange={(value) => setUsePattern(value === 'structured')}
              >
                {(['flat', 'structured'] as const).map((value) => (
                  <label key={value} htmlFor={`export-${value}`} className="flex items-center gap-2.5 text-body">
                    <RadioGroupItem id={`export-${value}`} value={value} />
                    {t(value === 'flat' ? 'export.allInOneFolder' : 'export.structured')}
                  </label>
                ))}
              </RadioGroup>
              {usePattern && (
                <Button variant="link" size="sm" className="w-fit px-0" onClick={() => openSettings('export/pattern')}>
                  {t('export.customizePatternInSettings')}
                </Button>
              )}
            </FieldGroup>
          )}
          <fieldset>
            <legend className="mb-2 text-body font-medium">{t('export.options')}</legend>
            <div className="grid gap-2">
              {plan ? (
                <Option
                  label={`${t('export.includeAlreadySent')} (${plan.alreadySent.length})`}
                  isOn={includeAlreadySent}
                  disabled={plan.alreadySent.length === 0}
                  onChange={setIncludeAlreadySent}
                />
              ) : (
                <>
                  <Option label={t('export.includeCsv')} isOn={includeCsv} onChange={setIncludeCsv} />
                  {documents.length > 1 && (
                    <Option label={t('export.exportAsZip')} isOn={wantsZip} onChange={setWantsZip} />
                  )}
                </>
              )}
            </div>
          </fieldset>
        </div>
        <div className="flex h-80 flex-col">
          {plan ? (
            <SendPlanSummary plan={plan} includeAlreadySent={includeAlreadySent} />
          ) : (
            organization.$isLoaded && (
              <FilePreview
                documents={withPdf}
                organization={organization}
                usePattern={usePattern}
                includeCsv={includeCsv}
                zipName={
                  exportAsZip
                    ? exportZipFileName(organization.name, exportPeriodLabel({ ids, period }, documents, locale))
                    : undefined
                }
              />
            )
          )}
        </div>
      </div>
      <DialogFooter className="items-center">
        <div className="mr-auto text-small text-muted">
          {!target && documents.length > withPdf.length && (
            <p>{t('export.missingPdfSkipped', { count: documents.length - withPdf.length })}</p>
          )}
          {!ids && !isArriving && missingCount > 0 && <p>{t('export.unavailableMissing', { count: missingCount })}</p>}
          {enabledTargets.length === 0 && (
            <Button variant="link" size="sm" className="px-0" onClick={() => openSettings('export')}>
              {t('export.connectExportDestination')}
            </Button>
          )}
        </div>
        <Button variant="outline" onClick={onClose}>
          {t('export.cancel')}
        </Button>
        <LoadingButton
          loading={isBusy || (!ids && isArriving)}
          disabled={target !== undefined && (plan?.toSend.length === 0 || progressMap[target.id] !== undefined)}
          onClick={() => void submit()}
        >
          {describeSubmit()}
        </LoadingButton>
      </DialogFooter>
    </>
  );
}

const TargetName = ({ icon, children }: { icon: ReactNode; children: string }) => (
  <span className="flex min-w-0 items-center gap-2 *:first:shrink-0">
    {icon}
    <span className="truncate">{children}</span>
  </span>
);

interface OptionProps {
  label: string;
  isOn: boolean;
  disabled?: boolean;
  onChange: (isOn: boolean) => void;
}

const Option = ({ label, isOn, disabled, onChange }: OptionProps) => (
  // oxlint-disable-next-line jsx-a11y/label-has-associated-control -- the box is a button, which counts as one
  <label className="flex items-center gap-2 text-body has-disabled:opacity-50">
    <Checkbox checked={isOn} disabled={disabled} onCheckedChange={(value) => onChange(value === true)} />
    {label}
  </label>
);

interface FilePreviewProps {
  documents: readonly DocumentSummary[];
  organization: Parameters<typeof documentExportPath>[1];
  usePattern: boolean;
  includeCsv: boolean;
  zipName: string | undefined;
}

/** By the same function that names the files when they are written. */
function FilePreview({ documents, organization, usePattern, includeCsv, zipName }: FilePreviewProps) {
  const hasCsv = includeCsv && documents.length > 0;
  const shown = documents.slice(0, hasCsv ? shownPathCount - 1 : shownPathCount);
  const paths = shown.map((document) => {
    try {
      return documentExportPath(document, organization, { usePattern });
    } catch {
      return '';
    }
  });
  const all = hasCsv ? ['documents.csv', ...paths] : paths;
  return (
    <PatternPreview
      paths={zipName === undefined ? all : all.map((path) => `${zipName}/${path}`)}
      moreCount={documents.length - shown.length}
    />
  );
}
