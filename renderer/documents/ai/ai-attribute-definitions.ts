import type { AiAttributeSpec } from '#main/data/shared/ai-extraction.ts';
import { isAttributeAiEnabled, listAttributes, type Organization } from '#main/data/shared/organization.ts';

/** The organization's attributes that AI extraction is to fill. Those that are not loaded are left out. */
export function aiAttributeDefinitions({ customAttributes }: Organization): AiAttributeSpec[] {
  if (!customAttributes?.$isLoaded) return [];
  return listAttributes(customAttributes).flatMap((definition) => {
    if (!isAttributeAiEnabled(definition)) return [];
    const { key, name, type, enumValues, prompt } = definition;
    return key && name ? [{ key, name, type, ...(type === 'enum' && { enumValues }), prompt }] : [];
  });
}
