import type { Translate } from '#i18n/translations.ts';
import { makeAttributeKey } from '#main/data/shared/attribute-key.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { CustomAttributeDefinition, CustomAttributeList, type Organization } from '#main/data/shared/organization.ts';

export interface AttributeFields {
  name: string;
  type: CustomAttributeDefinition['type'];
  /** One on each line. */
  enumText: string;
  aiEnabled: boolean;
  prompt: string;
}

/** Changes the definition, or adds a new one. Fails with what the person has to mend. */
export function submitCustomAttribute(
  organization: Organization,
  attribute: CustomAttributeDefinition | undefined,
  fields: AttributeFields,
  t: Translate,
): void {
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

  const { owner } = organization.$jazz;
  if (!organization.customAttributes) organization.$jazz.set('customAttributes', CustomAttributeList.create([], owner));
  const list = organization.customAttributes;
  if (!list?.$isLoaded) return;
  const key = makeAttributeKey(
    name,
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
