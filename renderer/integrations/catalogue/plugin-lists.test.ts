import { expect, it } from 'vitest';
import type { RemotePluginEntry } from '#main/plugin-format/remote-catalogue.ts';
import type { PluginListEntry } from '#main/plugins/catalogue/local-plugins.ts';
import { isDevPluginEntry, mergePlugins } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { listPlugins, selectPlugins } from '#renderer/integrations/catalogue/plugin-lists.ts';

const lastUpdated = new Date(0);
const steps = { checkAuth: [], startAuth: [], getDocuments: [], userAgentOverride: true, autofill: true };
const define = (id: string, name: string) => ({ id, name, keywords: [`made by ${name}`], ...steps });
const local = (id: string, name = id): PluginListEntry => ({
  plugin: define(id, name),
  file: `${id}.json`,
  lastUpdated,
  type: 'local',
});
const remote = (id: string, name = id): RemotePluginEntry => ({
  plugin: define(id, name),
  url: `https://example.com/${id}.json`,
  lastUpdated,
  hash: `${id}-hash`,
});
const faulty = { plugin: { id: 'faulty', name: 'Faulty' }, error: 'Missing required field "checkAuth"' };

it('runs the published definition of a plugin unless the user prefers the local file', () => {
  const entries = [local('mail', 'Email'), local('nordwind', 'Draft')];
  const published = [remote('nordwind', 'Nordwind'), remote('nordwind', 'Copy'), remote('uber')];
  const describe = (loadTypes: Record<string, 'local'>) =>
    mergePlugins(entries, published, loadTypes).map((entry) => [
      entry.plugin.name,
      entry.type,
      isDevPluginEntry(entry),
    ]);

  const others = [
    ['Email', 'remote', false],
    ['uber', 'remote', false],
  ];
  expect(describe({})).toEqual([others[0], ['Nordwind', 'remote', false], others[1]]);
  expect(describe({ nordwind: 'local' })).toEqual([others[0], ['Draft', 'local', true], others[1]]);
  expect(mergePlugins(entries, published, { nordwind: 'local' })[1]).toMatchObject({
    availableTypes: ['local', 'remote'],
    publishedPlugin: { name: 'Nordwind' },
    publishedHash: 'nordwind-hash',
  });
});

it('keeps the e-mail plugin and faulty files out of the catalogue, and finds plugins by all they say of themselves', () => {
  const numbered = Array.from({ length: 11 }, (_, index) => remote(`vendor-${index + 10}`));
  const file: PluginListEntry = { ...faulty, file: 'faulty.json', lastUpdated, type: 'local' };
  const select = (published: RemotePluginEntry[], search = '', tab: 'all' | 'development' = 'all') => {
    const lists = listPlugins(mergePlugins([local('mail', 'Email'), local('draft'), file], published, {}));
    const { shown, hasMore } = selectPlugins(lists, { tab, search, showAll: false });
    return { names: shown.map(({ plugin }) => plugin.name), hasMore, lists };
  };

  expect(select(numbered)).toMatchObject({ names: { length: 12 }, hasMore: false });
  expect(select([...numbered, remote('apple')])).toMatchObject({ names: { length: 12 }, hasMore: true });
  const { lists } = select([remote('uber'), remote('amazon-de')]);
  expect(lists.popular.map(({ id }) => id)).toEqual(['amazon-de', 'uber']);
  expect(lists.failedPlugins).toEqual([{ file: 'faulty.json', error: faulty.error }]);
  expect(lists.localCount).toBe(3);

  expect(select(numbered, ' MADE by em').names).toEqual(['Email']);
  expect(select(numbered, 'faulty').names).toEqual([]);
  expect(select(numbered, 'vendor', 'development').names).toEqual([]);
  expect(select(numbered, '', 'development').names).toEqual(['draft']);
});
