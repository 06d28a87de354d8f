import { expect, it } from 'vitest';
import { formatSnippet } from '#renderer/code/format-snippet.ts';

it.each([
  { name: 'has no semicolons', text: 'const a = "1";  return a;', expected: "const a = '1'\nreturn a" },
  { name: 'begins with its own first character', text: '[1,2].map(String)', expected: '[1, 2].map(String)' },
  { name: 'is left alone when it is a template', text: '{{ list.items }}', expected: '{{ list.items }}' },
  {
    name: 'keeps templates inside',
    text: "find({{item}},'{{a}}{{b}}') ;",
    expected: "find({{item}}, '{{a}}{{b}}')",
  },
])('a script $name', async ({ text, expected }) => {
  expect(await formatSnippet(text)).toBe(expected);
});

it('refuses what is no script', async () => {
  await expect(formatSnippet('return (')).rejects.toThrow('Unexpected token');
});
