import { expect, it } from 'vitest';
import { createSecretMask, maskSecrets } from '#main/logging/shared/secret-mask.ts';

const password = 'zq"Ö <7>&/%kx';
const mask = createSecretMask({ password, plan: 'paid' });
const url = new URL(`http://a.test/?q=${password}#${password}`);

it.each([
  { name: 'a sentence', text: `Wrong: ${password}`, expected: 'Wrong: <redacted>' },
  { name: 'a link', text: `/login?p=${encodeURIComponent(password)}`, expected: '/login?p=<redacted>' },
  { name: 'a sent form', text: new URLSearchParams({ password }).toString(), expected: 'password=<redacted>' },
  { name: 'the address of a page', text: url.hash, expected: '#<redacted>' },
  { name: 'JSON', text: JSON.stringify({ password }), expected: '{"password":"<redacted>"}' },
  { name: 'HTML', text: '<b title="zq&quot;Ö &lt;7&gt;&amp;/%kx">', expected: '<b title="<redacted>">' },
])('hides a password in $name', ({ text, expected }) => {
  expect(mask({ [text]: [text] })).toEqual({ [expected]: [expected] });
});

it('leaves everything else as it is', () => {
  const state = { plan: 'paid', items: [{ id: 1 }] };
  expect(mask(state)).toBe(state);
  expect(createSecretMask({ password: '\n\n\n\n' })('a b')).toBe('a b');
});

const token = 'aB3+dE6/gH9_jK2-mN5';
it.each([
  { name: 'in base64', text: btoa(token) },
  { name: 'in the base64 of a longer text', text: btoa(`{"a":"${token}"}`) },
  { name: 'in the base64 of a text that is longer by one more', text: btoa(`{"ab":"${token}"}`) },
  { name: 'letter by letter', text: Array.from(token).join(' ') },
  { name: 'as a list of letters', text: JSON.stringify(Array.from(token), null, 2) },
  { name: 'in capitals', text: token.toUpperCase() },
])('hides a token $name', ({ text }) => {
  const hidden = maskSecrets([token])(text);
  expect(hidden).toContain('<redacted>');
  expect(hidden.length).toBeLessThan('<redacted>'.length + 20);
});
