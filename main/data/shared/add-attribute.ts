import { addOnce } from '#main/data/shared/create-once.ts';
import { CustomAttributeDefinition, CustomAttributeList, type Organization } from '#main/data/shared/organization.ts';

/** Members who add an attribute of the same key at the same moment add the same one. */
export async function addAttribute(
  organization: Organization,
  fields: Parameters<typeof CustomAttributeDefinition.create>[0],
): Promise<CustomAttributeDefinition> {
  const { $jazz } = organization;
  if (!$jazz.has('customAttributes')) $jazz.set('customAttributes', CustomAttributeList.create([], $jazz.owner));
  const { customAttributes } = await $jazz.ensureLoaded({ resolve: { customAttributes: true } });
  if (!customAttributes) throw new Error('Custom attributes are not loaded');
  return addOnce(CustomAttributeDefinition, customAttributes, ['attribute', fields.key], (options) =>
    CustomAttributeDefinition.create(fields, options),
  );
}
