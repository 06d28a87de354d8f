import { useMemo, useState } from 'react';
import { mayChange } from '#main/data/shared/record-defaults.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { useSettingsPages } from '#renderer/data/use-settings-pages.ts';
import { allPeriod, type DocumentPeriod } from '#renderer/documents/document-period.ts';
import { PeriodSelect } from '#renderer/documents/period-select.tsx';
import { ExportTargetSelect } from '#renderer/exports/dialog/export-target-select.tsx';
import { FilePreview } from '#renderer/exports/dialog/file-preview.tsx';
import { SendPlanSummary } from '#renderer/exports/dialog/send-plan-summary.tsx';
import { useSendToDestination } from '#renderer/exports/dialog/use-send-to-destination.tsx';
import { exportPeriodLabel, exportZipFileName, selectExportDocuments } from '#renderer/exports/files/export-names.ts';
import { useDocumentExport } from '#renderer/exports/files/use-document-export.ts';
import { useExportTargets } from '#renderer/exports/status/export-targets.ts';
import { planDestinationSend } from '#renderer/exports/status/send-plan.ts';
import { useExportSyncState } from '#renderer/exports/status/use-export-destinations.ts';
import { WithoutPdfNotice } from '#renderer/exports/status/without-pdf-notice.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { Checkbox } from '#renderer/kit/checkbox.tsx';
import { DialogFooter } from '#renderer/kit/dialog.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { RadioGroup, RadioGroupItem } from '#renderer/kit/radio-group.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface ExportDialogContentProps {
  selectedIds?: readonly string[];
  period?: DocumentPeriod;
  onClose: () => void;
}

export function ExportDialogContent({
  selectedIds,
  period: firstPeriod = allPeriod,
  onClose,
}: ExportDialogContentProps) {
  const { t, locale } = useI18n();
  const { openSettings } = useSettingsPages();
  const organization = useCurrentOrganization();
  const { rows, isLoading, unavailableKeys } = useDocumentCollection('invoices');
  const targets = useExportTargets();
  const { progressMap } = useExportSyncState();
  const sendToDestination = useSendToDestination();
  const exportDocuments = useDocumentExport();
  const [period, setPeriod] = useState(firstPeriod);
  const [targetId, setTargetId] = useState<string>();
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
  const withoutPdf = documents.filter(({ hasPdf }) => !hasPdf);
  const exportAsZip = wantsZip && documents.length > 1;
  const leaveFor = (page: 'export' | 'export/pattern') => {
    openSettings(page);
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
            <ExportTargetSelect targets={enabledTargets} chosen={target} onChange={setTargetId} />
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
            <FileStructureChoice
              usePattern={usePattern}
              onChange={setUsePattern}
              onCustomize={() => leaveFor('export/pattern')}
            />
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
          {!target && withoutPdf.length > 0 && (
            <>
              <p>{t('export.missingPdfSkipped', { count: withoutPdf.length })}</p>
              <WithoutPdfNotice documents={withoutPdf} />
            </>
          )}
          {!ids && !isLoading && unavailableKeys.length > 0 && (
            <p>{t('export.unavailableMissing', { count: unavailableKeys.length })}</p>
          )}
          {enabledTargets.length === 0 && (
            <Button variant="link" size="sm" className="px-0" onClick={() => leaveFor('export')}>
              {t('export.connectExportDestination')}
            </Button>
          )}
        </div>
        <Button variant="outline" onClick={onClose}>
          {t('export.cancel')}
        </Button>
        <LoadingButton
          // Which ones belong to a period is known only when all have come.
          loading={isBusy || (!ids && isLoading)}
          disabled={target !== undefined && (plan?.toSend.length === 0 || progressMap[target.id] !== undefined)}
          onClick={() => void submit()}
        >
          {describeSubmit()}
        </LoadingButton>
      </DialogFooter>
    </>
  );
}

interface FileStructureChoiceProps {
  usePattern: boolean;
  onChange: (usePattern: boolean) => void;
  onCustomize: () => void;
}

function FileStructureChoice({ usePattern, onChange, onCustomize }: FileStructureChoiceProps) {
  const { t } = useI18n();
  return (
    <FieldGroup>
      <span id="export-structure" className="text-body font-medium">
        {t('export.exportStructure')}
      </span>
      <RadioGroup
        aria-labelledby="export-structure"
        value={usePattern ? 'structured' : 'flat'}
        onValueChange={(value) => onChange(value === 'structured')}
      >
        {(['flat', 'structured'] as const).map((value) => (
          <label key={value} htmlFor={`export-${value}`} className="flex items-center gap-2.5 text-body">
            <RadioGroupItem id={`export-${value}`} value={value} />
            {t(value === 'flat' ? 'export.allInOneFolder' : 'export.structured')}
          </label>
        ))}
      </RadioGroup>
      {usePattern && (
        <Button variant="link" size="sm" className="w-fit px-0" onClick={onCustomize}>
          {t('export.customizePatternInSettings')}
        </Button>
      )}
    </FieldGroup>
  );
}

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
