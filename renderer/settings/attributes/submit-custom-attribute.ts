import type { Translate } from '#i18n/translations.ts';
import { addAttribute } from '#main/data/shared/add-attribute.ts';
import { makeAttributeKey } from '#main/data/shared/attribute-key.ts';
import { type CustomAttributeDefinition, listAttributes, type Organization } from '#main/data/shared/organization.ts';

export interface AttributeFields {
  name: string;
  type: CustomAttributeDefinition['type'];
  /** One on each line. */
  enumText: string;
  aiEnabled: boolean;
  prompt: string;
}

/** Changes the definition, or adds a new one. Fails with what the person has to mend. */
export async function submitCustomAttribute(
  organization: Organization,
  attribute: CustomAttributeDefinition | undefined,
  fields: AttributeFields,
  t: Translate,
): Promise<void> {
  const name = fields.name.trim();
  if (name === '') throw new Error(t('dialogs.attributeNameRequired'));
  const { type, aiEnabled } = fields;
  const enumValues = type === 'enum' ? readChoices(fields.enumText) : undefined;
  if (enumValues?.length === 0) throw new Error(t('dialogs.enumValuesRequired'));
  const prompt = (aiEnabled && fields.prompt.trim()) || undefined;
  const values = { name, type, enumValues, aiEnabled, prompt };
  if (attribute) {
    attribute.$jazz.applyDiff(values);
    return;
  }

  const taken = listAttributes(organization.customAttributes).map(({ key }) => key);
  await addAttribute(organization, { key: makeAttributeKey(name, taken), ...values });
}

const readChoices = (text: string): string[] =>
  text
    .split('\n')
    .map((line) =>
      line
        .trim()
        .replace(/[;,]+$/, '')
        .trim(),
    )
    .filter(Boolean);
