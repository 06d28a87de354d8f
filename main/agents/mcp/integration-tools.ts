import { Effect, Fiber } from 'effect';
import { z } from 'zod';
import {
  createInstance,
  listInstances,
  setIntegrationArchived,
  toInstanceView,
} from '#main/actions/integrations/plugin-instances.ts';
import {
  defineMcpTool,
  findIntegration,
  integrationIdParameter,
  MCPOrgContext,
} from '#main/agents/mcp/define-mcp-tool.ts';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { findPluginsOf, listPluginsOf } from '#main/plugins/catalogue/all-plugins.ts';
import { runningInstances, stopPlugin } from '#main/plugins/run-state/running-instances.ts';

/** Agents read "service" where plugins are meant. */
function toIntegrationView(instance: PluginInstance) {
  const { pluginId: serviceId, ...view } = toInstanceView(instance);
  return { ...view, serviceId };
}

const refuse = (error: string) => ({ success: false as const, error });

const setArchived = (isArchived: boolean) =>
  Effect.fnUntraced(
    function* ({ integrationId }: { integrationId: string }) {
      const instance = yield* findIntegration(integrationId);
      const result = yield* setIntegrationArchived(instance, isArchived);
      return result.success ? { success: true as const, integration: toIntegrationView(instance) } : result;
    },
    Effect.catchTag('PluginRunError', ({ message }) => Effect.succeed(refuse(message))),
  );

export const integrationTools = [
  defineMcpTool({
    name: 'integrations_available',
    description:
      'List supported services you can connect, such as Stripe or Gmail. Use integrations_add to add a connection.',
    parameters: {},
    operation: () =>
      Effect.map(
        MCPOrgContext.use(({ orgId }) => listPluginsOf(orgId)),
        (entries) => ({
          integrations: entries.map(({ plugin: { id, name, description } }) => ({ id, name, description })),
        }),
      ),
  }),

  defineMcpTool({
    name: 'integrations_list',
    description:
      'List the connections added to this organization, such as Stripe EU or Gmail Accounting. Use their IDs to run, stop, or debug an integration. Archived connections are left out unless status asks for them; archivedCount says how many there are.',
    parameters: {
      status: z
        .enum(['active', 'archived', 'all'])
        .default('active')
        .describe('Which connections to list: active (default), archived, or all'),
    },
    operation: Effect.fnUntraced(function* ({ status }) {
      const { orgId } = yield* MCPOrgContext;
      const integrations = (yield* listInstances(orgId)).map(toIntegrationView);
      return {
        integrations: integrations.filter(({ archived }) => status === 'all' || archived === (status === 'archived')),
        archivedCount: integrations.filter(({ archived }) => archived).length,
      };
    }),
  }),

  defineMcpTool({
    name: 'integrations_add',
    description:
      'Add a connection to a supported service in this organization. Use a service ID from integrations_available.',
    parameters: {
      serviceId: z.string().describe('Supported service ID from integrations_available (e.g., "amazon-de", "gmail")'),
      name: z.string().describe('Name for this connection, such as Stripe EU or Gmail Accounting'),
    },
    operation: Effect.fnUntraced(
      function* ({ serviceId, name }) {
        const { orgId } = yield* MCPOrgContext;
        if (!(yield* findPluginsOf(orgId, [serviceId])).has(serviceId)) return refuse(`Service ${serviceId} not found`);
        const { instanceId: integrationId } = yield* createInstance(orgId, serviceId, name);
        return { success: true as const, integrationId, name, serviceId };
      },
      Effect.catchTag('PluginDevError', () => Effect.succeed(refuse('Organization has no integrations list'))),
    ),
  }),

  defineMcpTool({
    name: 'integrations_archive',
    description:
      'Archive a connection the user no longer collects from, for example after a one-off collection. Its documents stay, and it drops out of integrations_list unless status asks for archived ones. Undo with integrations_restore.',
    parameters: { integrationId: integrationIdParameter },
    operation: setArchived(true),
  }),

  defineMcpTool({
    name: 'integrations_restore',
    description: 'Restore an archived connection so it is listed and collected from again.',
    parameters: { integrationId: integrationIdParameter },
    operation: setArchived(false),
  }),

  defineMcpTool({
    name: 'integrations_stop',
    description: 'Stop a running integration in this organization',
    parameters: { integrationId: integrationIdParameter },
    operation: Effect.fnUntraced(function* ({ integrationId }) {
      yield* findIntegration(integrationId);
      if (!runningInstances.has(integrationId)) return refuse('Integration is not running');
      const ending = yield* stopPlugin(integrationId);
      if (ending) yield* Fiber.await(ending);
      return { success: true as const };
    }),
  }),
];
