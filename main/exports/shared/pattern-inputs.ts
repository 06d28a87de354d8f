import type { CustomAttributeDefinition } from '#main/data/shared/organization.ts';
import { sanitizeSegmentValue } from '#main/exports/shared/path-values.ts';
import type { TemplateInput } from '#main/exports/shared/template-variables.ts';

/** A value that patterns can name. */
export interface PatternInputOption {
  /** As written between the braces. */
  key: string;
  /** Shown in its place. */
  label?: string;
  example: string;
}

type AttributeDefinition = Pick<CustomAttributeDefinition, 'key' | 'name' | 'type' | 'enumValues'>;

/** What each document has, in the order in which the pattern editor offers it. */
export const patternPlaceholders: readonly PatternInputOption[] = [
  { key: 'vendor', example: 'Acme Corp' },
  { key: 'invoiceId', example: 'INV-001' },
  { key: 'year', example: '2024' },
  { key: 'month', example: '07' },
  { key: 'day', example: '15' },
  { key: 'currency', example: 'USD' },
  { key: 'quarter', example: 'Q3' },
  { key: 'amount', example: '99.99' },
];

/** The value of the sample document at a position, so that neighbouring samples differ. */
function sampleAttributeValue(
  { type, enumValues = [] }: AttributeDefinition,
  position: number,
): string | number | boolean {
  const text = `2026-${String(42 + position).padStart(4, '0')}`;
  if (type === 'number') return 1001 + position;
  if (type === 'boolean') return position % 2 === 0;
  return (type === 'enum' ? enumValues[position % enumValues.length] : undefined) ?? text;
}

export const attributePlaceholders = (definitions: readonly AttributeDefinition[]): PatternInputOption[] =>
  definitions.map((definition) => ({
    key: `attributes.${definition.key}`,
    label: definition.name,
    example: String(sampleAttributeValue(definition, 0)),
  }));

/** Gives a document for previews each attribute that it lacks. */
export function withSampleAttributes<Input extends TemplateInput>(
  input: Input,
  definitions: readonly AttributeDefinition[],
  position: number,
): Input {
  if (definitions.length === 0) return input;
  const attributes = { ...input.attributes };
  for (const definition of definitions) {
    const value = attributes[definition.key] as string | undefined;
    if (sanitizeSegmentValue(value ?? '') === '')
      attributes[definition.key] = sampleAttributeValue(definition, position);
  }
  return { ...input, attributes };
}
