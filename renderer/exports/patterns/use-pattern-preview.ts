import { useMemo } from 'react';
import { listAttributes } from '#main/data/shared/organization.ts';
import { uniqueExportFileName } from '#main/exports/shared/export-path.ts';
import type { ExportPatterns } from '#main/exports/shared/path-pattern.ts';
import { renderExportPathPreview } from '#main/exports/shared/path-preview.ts';
import {
  attributePlaceholders,
  patternPlaceholders,
  withSampleAttributes,
} from '#main/exports/shared/pattern-inputs.ts';
import type { TemplateInput } from '#main/exports/shared/template-variables.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';

function useAttributeDefinitions() {
  const organization = useCurrentOrganization({ customAttributes: { $each: { $onError: 'catch' } } });
  return listAttributes(organization.$isLoaded ? organization.customAttributes : undefined);
}

/** What the organization's patterns can name. */
export function usePatternInputs() {
  return [...patternPlaceholders, ...attributePlaceholders(useAttributeDefinitions())];
}

/** Where documents would lie, also while the patterns are still being typed. */
export function usePatternPreview(documents: readonly TemplateInput[], patterns: ExportPatterns): string[] {
  const definitions = useAttributeDefinitions();
  const { subPathPattern, filePattern } = patterns;
  return useMemo(() => {
    const knownAttributeKeys = new Set(definitions.map(({ key }) => key));
    const used = new Set<string>();
    return documents.map((document, position) => {
      const input = withSampleAttributes(document, definitions, position);
      const path = renderExportPathPreview(input, subPathPattern, filePattern, true, { knownAttributeKeys });
      return uniqueExportFileName(path, used);
    });
  }, [documents, definitions, subPathPattern, filePattern]);
}
