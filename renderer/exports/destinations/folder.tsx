import { FolderIcon } from 'lucide-react';
import { useState } from 'react';
import { FilesystemDestination } from '#main/data/shared/export-destination.ts';
import type { DestinationType, FieldsProps } from '#renderer/exports/destinations/destination-type.ts';
import { isBlank, TextField } from '#renderer/exports/destinations/text-field.tsx';
import { PatternEditor } from '#renderer/exports/patterns/pattern-editor.tsx';
import { PatternHighlight } from '#renderer/exports/patterns/pattern-highlight.tsx';
import { checkPatterns, patternsInForce, sampleExportDocuments } from '#renderer/exports/patterns/pattern-presets.ts';
import { usePatternPreview } from '#renderer/exports/patterns/use-pattern-preview.ts';
import { Button } from '#renderer/kit/button.tsx';
import { FieldError } from '#renderer/kit/field-group.tsx';
import { RadioGroup, RadioGroupItem } from '#renderer/kit/radio-group.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

interface FolderValues {
  directoryPath: string;
  patternMode: 'inherit' | 'custom';
  subPathPattern: string;
  filePattern: string;
}

export const folder: DestinationType<'filesystem', FolderValues> = {
  name: 'Folder',
  labelKey: 'export.folderDestination',
  descriptionKey: 'export.providerFilesystem',
  schema: FilesystemDestination,
  isPersonal: true,
  Icon: FolderIcon,
  describe: ({ directoryPath }, t) => directoryPath || t('export.noFolderSelected'),
  read: (destination, organization) => {
    const own = [destination?.subPathPattern, destination?.filePattern].some(Boolean) ? destination : undefined;
    const { subPathPattern = '', filePattern = '' } = own ?? patternsInForce(organization.export);
    const { directoryPath = '', patternMode = 'inherit' } = destination ?? {};
    return { directoryPath, patternMode, subPathPattern, filePattern };
  },
  check({ directoryPath, patternMode, ...patterns }, t) {
    if (isBlank(directoryPath)) return { field: 'directoryPath', message: t('export.pleaseChooseFolder') };
    if (patternMode === 'inherit') return undefined;
    if (isBlank(patterns.filePattern)) return { field: 'filePattern', message: t('export.enterFilenamePattern') };
    return checkPatterns(patterns, t);
  },
  write: ({ directoryPath, patternMode, subPathPattern, filePattern }) => ({
    directoryPath,
    patternMode,
    ...(patternMode === 'custom' ? { subPathPattern, filePattern } : { subPathPattern: '', filePattern: '' }),
  }),
  Fields: function FolderFields(props) {
    const { t } = useI18n();
    const { text, values } = props;
    return (
      <>
        <div className="grid grid-cols-[minmax(0,1fr)_auto] items-start gap-2">
          <TextField
            {...text('directoryPath')}
            label={t('export.destinationFolderLabel')}
            placeholder={t('export.selectFolder')}
            isRequired
          />
          <ChooseFolderButton {...props} />
        </div>
        <PatternChoice {...props} />
        {!isBlank(values.directoryPath) && <ExamplePath {...props} />}
      </>
    );
  },
};

type FolderFieldsProps = FieldsProps<FolderValues, 'filesystem'>;

function ChooseFolderButton({ change }: FolderFieldsProps) {
  const { t } = useI18n();
  const [isOpen, setIsOpen] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const choose = async () => {
    setIsOpen(true);
    try {
      const directoryPath = await rpcClient.exports.selectFilesystemDirectory();
      if (directoryPath !== null) change({ directoryPath });
      setHasFailed(false);
    } catch (error) {
      console.error('The folder dialog has failed', error);
      setHasFailed(true);
    } finally {
      setIsOpen(false);
    }
  };
  return (
    <div className="grid gap-1 pt-6.5">
      <Button type="button" variant="outline" disabled={isOpen} onClick={() => void choose()}>
        {t('export.selectDirectory')}
      </Button>
      {hasFailed && <FieldError>{t('export.failedChooseDirectory')}</FieldError>}
    </div>
  );
}

function PatternChoice({ values, change, issue, organization }: FolderFieldsProps) {
  const { t } = useI18n();
  const { patternMode, subPathPattern, filePattern } = values;
  const previewPaths = usePatternPreview(sampleExportDocuments, { subPathPattern, filePattern });
  return (
    <div className="grid gap-3">
      <h3 id="pattern-choice" className="text-body font-medium">
        {t('export.exportPattern')}
      </h3>
      <RadioGroup
        aria-labelledby="pattern-choice"
        value={patternMode}
        onValueChange={(mode) => change({ patternMode: mode === 'custom' ? 'custom' : 'inherit' })}
      >
        <label htmlFor="pattern-inherit" className="flex items-start gap-2.5 text-body">
          <RadioGroupItem id="pattern-inherit" value="inherit" className="mt-0.5" />
          <span className="grid min-w-0 gap-1">
            {t('export.sameAsOrgDefault')}
            <PatternHighlight {...patternsInForce(organization.export)} />
          </span>
        </label>
        <label htmlFor="pattern-custom" className="flex items-start gap-2.5 text-body">
          <RadioGroupItem id="pattern-custom" value="custom" className="mt-0.5" />
          <span className="grid min-w-0 gap-1">
            {t('export.useCustomPattern')}
            <span className="text-small text-muted">{t('export.customPatternHint')}</span>
          </span>
        </label>
      </RadioGroup>
      {patternMode === 'custom' && (
        <PatternEditor
          patterns={{ subPathPattern, filePattern }}
          onChange={change}
          previewPaths={previewPaths}
          issue={issue}
        />
      )}
    </div>
  );
}

function ExamplePath({ values, organization }: FolderFieldsProps) {
  const { t } = useI18n();
  const patterns = values.patternMode === 'custom' ? values : patternsInForce(organization.export);
  const [example] = usePatternPreview(sampleExportDocuments, patterns);
  return (
    <div className="grid gap-1 text-small">
      <span className="text-muted">{t('export.exampleOutputPath')}</span>
      <code className="font-mono break-all select-text">{`${values.directoryPath.replace(/[/\\]$/, '')}/${example}`}</code>
    </div>
  );
}
