import { os } from '@orpc/server';
import { Group } from 'jazz-tools';
import { createJazzTestAccount } from 'jazz-tools/testing';
import { expect, it, vi } from 'vitest';
import { AppAccount } from '#main/data/shared/account.ts';
import { OrgServerState } from '#main/data/shared/document.ts';
import { createOrganization } from '#main/data/shared/organization.ts';
import { addPluginInstance } from '#main/data/shared/plugin-instances.ts';
import { answerCalls } from '#renderer/answer-calls.ts';
import {
  addDraftIntegration,
  finishDraftIntegration,
  removeStaleDrafts,
} from '#renderer/integrations/heal/agent-creations.ts';
import {
  buildSkeletonPlugin,
  getDeviceId,
  normalizeDomain,
  saveCreatedPlugin,
  uniquePluginId,
} from '#renderer/integrations/heal/created-plugins.ts';
import { wait } from '#renderer/kit/wait.ts';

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

it('begins right after the start, when drafts of earlier pages are removed and the maker is told of the organization', async () => {
  answerCalls({ app: { stopPlugin: os.handler(() => undefined), forgetInstance: os.handler(() => undefined) } });
  const account = await createJazzTestAccount({ AccountSchema: AppAccount, isCurrentActiveAccount: true });
  const organization = createOrganization({ name: 'Acme' }, Group.create({ owner: account }));
  const orgId = organization.$jazz.id;
  await saveCreatedPlugin(orgId, buildSkeletonPlugin('left', 'left.test'), { status: 'creating' });
  const surroundings = { orgId, track: () => undefined, refreshPlugins: () => removeStaleDrafts(orgId, getDeviceId()) };
  const instance = await addDraftIntegration('shop.test', new Set(), surroundings, async ({ id, name }) =>
    addPluginInstance(organization, { pluginId: id, name }),
  );
  if (!instance) throw new Error('unreachable');
  expect(organization.createdPlugins?.$jazz.raw.keys()).toEqual(['shop-test']);
  expect(organization.pluginInstances).toHaveLength(1);

  const requests: unknown[] = [];
  vi.stubGlobal('fetch', async (_address: string, { body }: { body: string }) => {
    requests.push(JSON.parse(body));
    return new Response('No', { status: 403 });
  });
  const finished = finishDraftIntegration(instance, surroundings);
  await wait(100);
  const serverState = OrgServerState.create({ orgId, orgName: 'Acme' }, organization.$jazz.owner);
  organization.$jazz.set('serverState', serverState);
  expect(await finished).toEqual({ status: 'agent-unavailable' });
  expect(requests).toMatchObject([{ purpose: 'create', serverOrgId: serverState.$jazz.id }]);
});
