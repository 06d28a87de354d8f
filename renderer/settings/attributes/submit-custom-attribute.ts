import type { Translate } from '#i18n/translations.ts';
import { addAttribute } from '#main/data/shared/add-attribute.ts';
import { makeAttributeKey } from '#main/data/shared/attribute-key.ts';
import { type CustomAttributeDefinition, listAttributes, type Organization } from '#main/data/shared/organization.ts';
import { changedFields } from '#renderer/kit/changed-fields.ts';

export interface AttributeFields {
  name: string;
  type: CustomAttributeDefinition['type'];
  /** One on each line. */
  enumText: string;
  aiEnabled: boolean;
  prompt: string;
}

const readValues = ({ name, type, enumText, aiEnabled, prompt }: AttributeFields) => ({
  name: name.trim(),
  type,
  enumValues: type === 'enum' ? readChoices(enumText) : undefined,
  aiEnabled,
  prompt: (aiEnabled && prompt.trim()) || undefined,
});

/** A definition that is there, and what the form held when it was opened for it. */
export interface EditedAttribute {
  readonly attribute: CustomAttributeDefinition;
  readonly opened: AttributeFields;
}

/** Changes the definition, or adds a new one. Fails with what the person has to mend. */
export async function submitCustomAttribute(
  organization: Organization,
  edited: EditedAttribute | undefined,
  fields: AttributeFields,
  t: Translate,
): Promise<void> {
  const values = readValues(fields);
  if (values.name === '') throw new Error(t('dialogs.attributeNameRequired'));
  if (values.enumValues?.length === 0) throw new Error(t('dialogs.enumValuesRequired'));
  if (edited) {
    const { $jazz, aiEnabled = values.aiEnabled } = edited.attribute;
    // Definitions of earlier versions lack it: without their prompt they would then count as switched off.
    $jazz.applyDiff({ aiEnabled, ...changedFields(readValues(edited.opened), values) });
    return;
  }

  const taken = listAttributes(organization.customAttributes).map(({ key }) => key);
  await addAttribute(organization, { key: makeAttributeKey(values.name, taken), ...values });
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
