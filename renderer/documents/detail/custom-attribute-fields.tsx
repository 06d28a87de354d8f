import { useCoState } from 'jazz-tools/react';
import { SparklesIcon } from 'lucide-react';
import { computeAiSchemaHash } from '#main/data/shared/ai-extraction.ts';
import { type Document, DocumentAiResult } from '#main/data/shared/document.ts';
import { isAttributeAiEnabled, listAttributes, type Organization } from '#main/data/shared/organization.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { aiAttributeDefinitions } from '#renderer/documents/ai/ai-attribute-definitions.ts';
import { isAiProcessing, useAiProcessingState } from '#renderer/documents/ai/ai-processing-state.ts';
import { useEnqueueAiProcessing } from '#renderer/documents/ai/use-enqueue-ai-processing.ts';
import { CustomAttributeEditor } from '#renderer/documents/detail/custom-attribute-editor.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** The attributes that the organization keeps of its documents. */
export function CustomAttributeFields({ invoice }: { invoice: Document }) {
  const organization = useCurrentOrganization({ customAttributes: { $each: { $onError: 'catch' } } });
  if (!organization.$isLoaded) return null;
  const definitions = listAttributes(organization.customAttributes);
  return definitions.map((definition) => (
    <FieldGroup key={definition.$jazz.id}>
      <div className="flex items-center gap-1">
        <Label htmlFor={`custom-${definition.key}`}>{definition.name}</Label>
        {isAttributeAiEnabled(definition) && <AiButton invoice={invoice} organization={organization} />}
      </div>
      <CustomAttributeEditor definition={definition} invoice={invoice} />
    </FieldGroup>
  ));
}

/** Has the whole document read again, whichever attribute it stands at. */
function AiButton({ invoice, organization }: { invoice: Document; organization: Organization }) {
  const { t } = useI18n();
  const account = useSignedInAccount();
  const enqueueAiProcessing = useEnqueueAiProcessing();
  const { refs, id } = invoice.$jazz;
  const isRunning = isAiProcessing(useAiProcessingState(id));
  const isStale = useIsExtractionStale(invoice, organization);
  const isAllowed = refs.pdf !== undefined && account.$isLoaded && !isRunning;
  const label = t(isRunning ? 'dialogs.aiRunning' : isStale ? 'dialogs.runAi' : 'dialogs.rerunAi');

  return (
    <WithTooltip content={label}>
      <button
        type="button"
        aria-label={label}
        aria-disabled={!isAllowed}
        className={mergeClassNames(
          'grid size-5 place-items-center rounded-xs text-accent-ink focus-ring hover:bg-accent-soft aria-disabled:opacity-50',
          isRunning && 'animate-pulse',
        )}
        onClick={() => {
          if (!isAllowed) return;
          void enqueueAiProcessing({ account, document: invoice, organization, source: 'manual', force: true });
        }}
      >
        <SparklesIcon className="size-3.5" />
      </button>
    </WithTooltip>
  );
}

/** Whether the document was read before the organization's attributes took their present form, or never. */
function useIsExtractionStale(invoice: Document, organization: Organization): boolean {
  const ai = useCoState(DocumentAiResult, invoice.$jazz.refs.ai?.id);
  if (!ai.$isLoaded || ai.model !== 'custom-v1') return true;
  const { schemaHash } = Object(ai.data) as { schemaHash?: unknown };
  return schemaHash !== computeAiSchemaHash(aiAttributeDefinitions(organization));
}
