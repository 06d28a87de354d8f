import type { CustomAttributeDefinition } from '#main/data/shared/organization.ts';

export type AttributeValue = string | number | boolean;

/** A value as scripts and agents write it. Fails with what was expected. */
export function parseAttributeValue(
  { type, enumValues = [] }: Pick<CustomAttributeDefinition, 'type' | 'enumValues'>,
  text: string,
): AttributeValue {
  switch (type) {
    case 'boolean':
      if (text !== 'true' && text !== 'false') throw new Error('Expected true or false');
      return text === 'true';
    case 'number': {
      const value = Number(text);
      if (text.trim() === '' || !Number.isFinite(value)) throw new Error('Expected a finite number');
      return value;
    }
    case 'enum':
      if (!enumValues.includes(text)) throw new Error(`Expected one of: ${enumValues.join(', ')}`);
      return text;
    case 'string':
      return text;
    default:
      throw new Error(`This version knows no values of the type ${String(type)}`);
  }
}
