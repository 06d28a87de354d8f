import type { Translate } from '#i18n/translations.ts';
import { makeAttributeKey } from '#main/data/shared/attribute-key.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { CustomAttributeDefinition, CustomAttributeList, type Organization } from '#main/data/shared/organization.ts';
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
export function submitCustomAttribute(
  organization: Organization,
  edited: EditedAttribute | undefined,
  fields: AttributeFields,
  t: Translate,
): void {
  const values = readValues(fields);
  if (values.name === '') throw new Error(t('dialogs.attributeNameRequired'));
  if (values.enumValues?.length === 0) throw new Error(t('dialogs.enumValuesRequired'));
  if (edited) {
    edited.attribute.$jazz.applyDiff(changedFields(readValues(edited.opened), values));
    return;
  }

  const { owner } = organization.$jazz;
  if (!organization.customAttributes) organization.$jazz.set('customAttributes', CustomAttributeList.create([], owner));
  const list = organization.customAttributes;
  if (!list?.$isLoaded) return;
  const key = makeAttributeKey(
    values.name,
    listLoaded(list).map((known) => known.key),
  );
  list.$jazz.push(CustomAttributeDefinition.create({ key, ...values }, owner));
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
