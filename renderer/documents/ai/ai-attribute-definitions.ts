import type { AiAttributeSpec } from '#main/data/shared/ai-extraction.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { isAttributeAiEnabled, type Organization } from '#main/data/shared/organization.ts';

/** The organization's attributes that AI extraction is to fill. Those that are not loaded are left out. */
export function aiAttributeDefinitions({ customAttributes }: Organization): AiAttributeSpec[] {
  if (!customAttributes?.$isLoaded) return [];
  return listLoaded(customAttributes).flatMap((definition) => {
    if (!isAttributeAiEnabled(definition)) return [];
    const { key, name, type, enumValues, prompt } = definition;
    return key && name ? [{ key, name, type, ...(type === 'enum' && { enumValues }), prompt }] : [];
  });
}
