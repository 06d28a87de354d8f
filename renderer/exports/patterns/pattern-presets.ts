import type { LabelKey, Translate } from '#i18n/translations.ts';
import { buildRelativeExportPath, type ExportPatterns, findBrokenPattern } from '#main/exports/shared/path-pattern.ts';
import { buildTemplateVariables, type TemplateInput } from '#main/exports/shared/template-variables.ts';
import type { FormIssue } from '#renderer/exports/destinations/destination-type.ts';

/** Hold while an organization has none of its own. */
const defaultPatterns: ExportPatterns = { subPathPattern: '{{vendor}}', filePattern: '{{invoiceId}}' };

/** Those by which an organization's files are named. Empty ones stand for the default. */
export const patternsInForce = (stored: ExportPatterns | undefined): ExportPatterns =>
  stored && (stored.subPathPattern || stored.filePattern) ? stored : defaultPatterns;

/** What has to be mended before files can be named. */
export function checkPatterns(patterns: ExportPatterns, t: Translate): FormIssue | undefined {
  const broken = findBrokenPattern(patterns);
  if (broken) return { field: broken, message: t('export.completeVariables') };
  const leadsOut = (name: keyof ExportPatterns) =>
    sampleExportDocuments.some((document) =>
      buildRelativeExportPath(buildTemplateVariables(document), { [name]: patterns[name] })
        .split('/')
        .includes('..'),
    );
  const field = (['subPathPattern', 'filePattern'] as const).find(leadsOut);
  return field && { field, message: t('export.patternLeadsOut') };
}

const flatFile = '{{vendor}}-{{invoiceId}}';

export const patternPresets: readonly { messageKey: LabelKey; patterns: ExportPatterns }[] = [
  { messageKey: 'export.presetDefault', patterns: defaultPatterns },
  {
    messageKey: 'export.presetYearMonth',
    patterns: { subPathPattern: '{{year}}/{{month}}', filePattern: flatFile },
  },
  { messageKey: 'export.presetQuarter', patterns: { subPathPattern: '{{quarter}}', filePattern: flatFile } },
  { messageKey: 'export.presetFlat', patterns: { subPathPattern: '', filePattern: flatFile } },
];

/** For previews where there are no documents yet. */
export const sampleExportDocuments: readonly TemplateInput[] = [
  { vendor: 'Amazon Web Services', invoiceId: 'AWS-2024-001', date: '2024-01-15', amount: 1247.5, currency: 'USD' },
  { vendor: 'Microsoft Corporation', invoiceId: 'MSF-2024-042', date: '2024-02-20', amount: 899.99, currency: 'EUR' },
  { vendor: 'Adobe Inc.', invoiceId: 'ADOBE-CC-2024', date: '2024-03-10', amount: 52.99, currency: 'USD' },
  { vendor: 'Google Cloud Platform', invoiceId: 'GCP-MAR-2024', date: '2024-03-25', amount: 2156.73, currency: 'USD' },
  { vendor: 'Slack Technologies', invoiceId: 'SLACK-Q2-2024', date: '2024-04-12', amount: 240, currency: 'USD' },
];
