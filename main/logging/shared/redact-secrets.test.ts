import { expect, it } from 'vitest';
import { redactSecrets, redactSecretsAndCookies } from '#main/logging/shared/redact-secrets.ts';

const redacted = '<redacted>';

it.each([
  {
    name: 'hides values by the name of their key, wherever it lies',
    value: { user: { imapPassword: 'x', name: 'Ada' }, steps: [{ accessToken: 'x', url: '/' }], _autofill_otp: 1 },
    expected: {
      user: { imapPassword: redacted, name: 'Ada' },
      steps: [{ accessToken: redacted, url: '/' }],
      _autofill_otp: redacted,
    },
  },
  {
    name: 'hides each secret of a list',
    value: { passwords: ['a', ['b'], { hint: 'c' }] },
    expected: { passwords: [redacted, [redacted], { hint: 'c' }] },
  },
  {
    name: 'looks into a record under the name of a secret',
    value: { apiKey: { id: 1, secret: 'x' } },
    expected: { apiKey: { id: 1, secret: redacted } },
  },
  { name: 'leaves dates', value: { at: new Date(0), token: null }, expected: { at: new Date(0), token: null } },
])('$name', ({ value, expected }) => {
  expect(redactSecrets(value)).toEqual(expected);
});

it('hides cookies among the headers of requests', () => {
  expect(redactSecretsAndCookies({ 'Set-Cookie': 'a=b', accept: '*' })).toEqual({
    'Set-Cookie': redacted,
    accept: '*',
  });
});
