import { expect, it } from 'vitest';
import { type AiAttributeSpec, computeAiSchemaHash, fnv1a32 } from '#main/data/shared/ai-extraction.ts';

it.each([
  ['', '811c9dc5'],
  ['abc', '1a47e90b'],
  ['é', '6c0b6c44'],
])('hashes "%s" by its code units', (text, expected) => {
  expect(fnv1a32(text)).toBe(expected);
});

it('gives the hash that the extraction service computes, in whatever order attributes and values come', () => {
  const attributes: AiAttributeSpec[] = [
    { key: 'b', name: 'B', type: 'string', enumValues: ['ignored'] },
    { key: 'a', name: 'A', type: 'enum', enumValues: ['y', 'x'], prompt: '' },
  ];
  expect(computeAiSchemaHash([])).toBe('f134b574');
  expect(computeAiSchemaHash(attributes)).toBe('e6a04a4e');
  expect(computeAiSchemaHash(attributes.toReversed())).toBe('e6a04a4e');
});
