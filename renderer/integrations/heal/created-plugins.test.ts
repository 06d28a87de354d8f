import { expect, it } from 'vitest';
import { normalizeDomain, uniquePluginId } from '#renderer/integrations/heal/created-plugins.ts';

it.each([
  ['Shop.Example.com/login', 'shop.example.com'],
  ['http://www.example.com', 'www.example.com'],
  ['127.0.0.1:8080/portal', '127.0.0.1:8080'],
  ['example', undefined],
  ['example.c', undefined],
  ['my shop', undefined],
  ['javascript:alert(1)', undefined],
  ['', undefined],
])('takes %j for the site %s', (text, domain) => {
  expect(normalizeDomain(text)).toBe(domain);
});

it('gives each plugin an id of its own', () => {
  expect(uniquePluginId('www.example.com', new Set(['example-com', 'example-com-2']))).toBe('example-com-3');
});
