import { ArrowLeftIcon } from 'lucide-react';
import { useMemo, useState } from 'react';
import { useBlocker, useNavigate } from 'react-router';
import type { ExportPatterns } from '#main/exports/shared/path-pattern.ts';
import { documentTemplateInput } from '#main/exports/shared/template-variables.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import type { FormIssue } from '#renderer/exports/destinations/destination-type.ts';
import { PatternEditor } from '#renderer/exports/patterns/pattern-editor.tsx';
import { checkPatterns, patternsInForce, sampleExportDocuments } from '#renderer/exports/patterns/pattern-presets.ts';
import { usePatternPreview } from '#renderer/exports/patterns/use-pattern-preview.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Dialog, DialogContent, DialogFooter, DialogTitle } from '#renderer/kit/dialog.tsx';
import { PageBody } from '#renderer/kit/page-body.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { ForWriters } from '#renderer/organizations/for-writers.tsx';

/** How exported files are named and in which folders they lie, for the whole organization. */
export function ExportPatternPage() {
  const { t } = useI18n();
  const navigate = useNavigate();
  const organization = useCurrentOrganization();
  if (!organization.$isLoaded) return null;
  const { $jazz, export: stored } = organization;
  return (
    <PageBody className="gap-6">
      <div className="grid gap-2">
        <Button
          variant="ghost"
          size="sm"
          className="-ml-3 w-fit text-muted"
          onClick={() => void navigate(`/org/${$jazz.id}/settings/export`)}
        >
          <ArrowLeftIcon />
          {t('export.backToExport')}
        </Button>
        <h1 className="text-title font-semibold">{t('export.configureExportPattern')}</h1>
        <p className="text-ui text-muted">{t('export.patternDescription')}</p>
      </div>
      <ForWriters>
        <PatternForm
          key={JSON.stringify(stored)}
          stored={stored}
          onSave={(patterns) => $jazz.applyDiff({ export: patterns })}
        />
      </ForWriters>
    </PageBody>
  );
}

interface PatternFormProps {
  stored: ExportPatterns | undefined;
  onSave: (patterns: ExportPatterns) => void;
}

const textOf = ({ subPathPattern, filePattern }: ExportPatterns) => JSON.stringify([subPathPattern, filePattern]);

function PatternForm({ stored, onSave }: PatternFormProps) {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const current = patternsInForce(stored);
  const [patterns, setPatterns] = useState(current);
  const [issue, setIssue] = useState<FormIssue>();
  const previewPaths = usePatternPreview(useExampleDocuments(3), patterns);
  const isChanged = textOf(patterns) !== textOf(current);
  const save = () => {
    const found = checkPatterns(patterns, t);
    setIssue(found);
    if (found) return;
    const { subPathPattern, filePattern } = patterns;
    onSave({ subPathPattern, filePattern });
    track('Save Export Pattern', { pattern: [subPathPattern, filePattern].filter(Boolean).join('/') });
  };
  return (
    <>
      <PatternEditor
        patterns={patterns}
        onChange={(changes) => {
          setPatterns({ ...patterns, ...changes });
          setIssue(undefined);
        }}
        previewPaths={previewPaths}
        issue={issue}
      />
      <Button className="w-fit" disabled={!isChanged} onClick={save}>
        {t('export.savePattern')}
      </Button>
      <LeaveDialog isChanged={isChanged} />
    </>
  );
}

/** Asks whoever is about to leave the page, by whichever way, before what they have typed is lost. */
function LeaveDialog({ isChanged }: { isChanged: boolean }) {
  const { t } = useI18n();
  const { state, reset, proceed } = useBlocker(
    ({ currentLocation, nextLocation }) => isChanged && currentLocation.pathname !== nextLocation.pathname,
  );
  return (
    <Dialog open={state === 'blocked'} onOpenChange={(open) => !open && reset?.()}>
      <DialogContent aria-describedby={undefined} className="max-w-sm">
        <DialogTitle>{t('export.discardPattern')}</DialogTitle>
        <DialogFooter>
          <Button variant="outline" onClick={() => reset?.()}>
            {t('export.cancel')}
          </Button>
          <Button variant="destructive" onClick={() => proceed?.()}>
            {t('export.discard')}
          </Button>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}

/** Documents of different vendors, so that the folders differ. */
function useExampleDocuments(count: number) {
  const { rows } = useDocumentCollection('invoices');
  return useMemo(() => {
    if (rows.length === 0) return sampleExportDocuments;
    const byVendor = new Map(rows.map((row) => [row.vendor?.id, row]));
    return [...new Set([...byVendor.values(), ...rows.slice(0, count)])].slice(0, count).map(documentTemplateInput);
  }, [rows, count]);
}
