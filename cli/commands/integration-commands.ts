import { type Command, demand, type OptionValue, RefusedError, UsageError } from '#cli/command.ts';
import { formatRecord, formatTable } from '#cli/format.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import type { ScriptRpcClient } from '#main/rpc/router.ts';

const integration = { name: 'integration', kind: 'integration' } as const;
const modes = ['start', 'checkAuth', 'startAuth', 'getConfigOptions', 'getDocuments'] as const;
const statuses = ['active', 'archived', 'all'] as const;

/** The address of a step, as runs show it: "s-1/i-0/s-2". */
function readStepPath(option: OptionValue | undefined): StepDepth | undefined {
  if (typeof option !== 'string') return undefined;
  return option.split('/').map((part) => {
    const [, kind, number] = /^([si])-(\d+)$/.exec(part) ?? [];
    const index = Number(number);
    if (kind) return { type: kind === 's' ? 'step' : 'iteration', index, length: index + 1 };
    if (part === 'snippet') return { type: 'snippet' };
    if (part === 'if-true' || part === 'if-false') return { type: 'ifResult', result: part === 'if-true' };
    throw new UsageError(`"${option}" is no step, such as s-1 or s-1/i-0/s-2`);
  });
}

/** Values for this run alone: those given, and credentials from the environment, where nobody else sees them. */
async function readConfig(rpc: ScriptRpcClient, orgId: string, instanceId: string, given: OptionValue = []) {
  const { autofillFields } = await rpc.dev.describeInstanceConfig({ orgId, instanceId });
  const credentials = autofillFields.flatMap(({ key, env }) => {
    const value = process.env[env];
    return value ? [[key, value] as const] : [];
  });
  const values = [given].flat().map((pair) => {
    const [key = '', ...value] = String(pair).split('=');
    if (value.length === 0) throw new UsageError('--set needs a name and a value, such as region=eu');
    return [key, value.join('=')] as const;
  });
  return Object.fromEntries([...credentials, ...values]);
}

type RunAnswer = Awaited<ReturnType<ScriptRpcClient['dev']['runPlugin']>>;

function describeRun({ outcome, error, documentResult, warnings, result }: RunAnswer, instanceId: string): string {
  if (result === 'paused') return `It waits before the step. Go on with: quillkite debug continue ${instanceId}`;
  const { new: added = 0, alreadyExist = 0, outOfRange = 0, failed = 0 } = documentResult ?? {};
  return [
    error ? `${outcome}: ${error}` : outcome,
    `${added} new documents, ${alreadyExist} known, ${outOfRange} out of range, ${failed} failed`,
    ...warnings.map(({ message }) => message),
    outcome !== 'ok' && `See what it did with: quillkite debug state ${instanceId}`,
  ]
    .filter(Boolean)
    .join('\n');
}

const archive = (name: string, summary: string, archived: boolean): Command => ({
  name: `integrations ${name}`,
  summary,
  parameters: [integration],
  async run({ rpc, findOrgId, parameters: [instanceId = ''] }) {
    const answer = demand(await rpc.dev.setInstanceArchived({ orgId: await findOrgId(), instanceId, archived }));
    return { data: answer, text: `${answer.integration.name} is ${archived ? 'archived' : 'active again'}` };
  },
});

export const integrationCommands: readonly Command[] = [
  {
    name: 'integrations available',
    summary: 'Services that can be connected',
    async run({ rpc }) {
      const answer = await rpc.dev.listPlugins();
      const rows = answer.plugins.map(({ id, name, description }) => [id, name, description]);
      return { data: answer, text: formatTable(['SERVICE', 'NAME', 'DESCRIPTION'], rows, 'There are none') };
    },
  },
  {
    name: 'integrations list',
    summary: 'What is connected',
    options: { status: { value: 'which', hint: `${statuses.join(', ')} (active)`, choices: statuses } },
    async run({ rpc, findOrgId, options }) {
      const { status = 'active' } = options;
      const { instances: all } = await rpc.dev.listInstances({ orgId: await findOrgId() });
      const instances = all.filter(({ archived }) => status === 'all' || archived === (status === 'archived'));
      const rows = instances.map(({ id, name, pluginId, archivedAt }) => [
        name,
        pluginId,
        archivedAt?.slice(0, 10),
        id,
      ]);
      const text = formatTable(['NAME', 'SERVICE', 'ARCHIVED', 'ID'], rows, 'No integrations');
      return { data: { instances }, text };
    },
  },
  {
    name: 'integrations add',
    summary: 'Connect a service',
    parameters: [
      { name: 'service', kind: 'service' },
      { name: 'name', kind: 'text' },
    ],
    async run({ rpc, findOrgId, parameters: [pluginId = '', name = ''] }) {
      const answer = demand(await rpc.dev.createInstance({ orgId: await findOrgId(), pluginId, name }));
      return { data: answer, text: `Added ${name}: ${answer.instanceId}` };
    },
  },
  {
    name: 'integrations config',
    summary: 'What an integration has to know, and the environment variables for its credentials',
    parameters: [integration],
    async run({ rpc, findOrgId, parameters: [instanceId = ''] }) {
      const answer = await rpc.dev.describeInstanceConfig({ orgId: await findOrgId(), instanceId });
      const rows = [
        ...answer.configFields.map(({ key, title, type, required }) => [
          `--set ${key}=…`,
          title,
          type,
          required && 'yes',
        ]),
        ...answer.autofillFields.map(({ env, title, type }) => [env, title, type, '']),
      ];
      return { data: answer, text: formatTable(['GIVEN BY', 'TITLE', 'TYPE', 'REQUIRED'], rows, 'Nothing') };
    },
  },
  {
    name: 'integrations run',
    summary: 'Collect documents, or only sign in or check the sign-in',
    parameters: [integration],
    options: {
      mode: { value: 'what', hint: `${modes.join(', ')} (start)`, choices: modes },
      since: { value: 'date', hint: 'Only documents from this day on, such as 2026-12-01' },
      set: { value: 'key=value', hint: 'Another value of its configuration, for this run', isList: true },
      break: { value: 'step', hint: 'Wait before this step, such as s-1 or s-1/i-0/s-2' },
      close: { hint: 'Close its browser tab afterwards' },
    },
    async run({ rpc, findOrgId, parameters: [instanceId = ''], options }) {
      const orgId = await findOrgId();
      const answer = await rpc.dev.runPlugin({
        orgId,
        instanceId,
        mode: modes.find((mode) => mode === options['mode']) ?? 'start',
        startDate: options['since'] as string | undefined,
        breakpoint: readStepPath(options['break']),
        keepBrowserOpen: options['close'] !== true,
        configOverride: await readConfig(rpc, orgId, instanceId, options['set']),
      });
      const text = describeRun(answer, instanceId);
      if (!answer.success) throw new RefusedError(text, answer);
      return { data: answer, text };
    },
  },
  {
    name: 'integrations running',
    summary: 'What runs now, or has kept its browser tab',
    async run({ rpc, findOrgId }) {
      const answer = await rpc.dev.listRunningInstances({ orgId: await findOrgId() });
      const rows = answer.instances.map(({ id, name, status, currentStep }) => [name, status, currentStep, id]);
      return { data: answer, text: formatTable(['NAME', 'STATUS', 'STEP', 'ID'], rows, 'Nothing runs') };
    },
  },
  {
    name: 'integrations stop',
    summary: 'Stop a run',
    parameters: [integration],
    async run({ rpc, parameters: [instanceId = ''] }) {
      const { running } = await rpc.dev.getRunningStatus({ instanceId });
      if (!running) throw new RefusedError('Integration is not running');
      await rpc.app.stopPlugin({ instanceId });
      return { data: { success: true }, text: 'Stopped' };
    },
  },
  archive('archive', 'Put an integration aside; its documents stay', true),
  archive('restore', 'Take an integration back from the archive', false),
  {
    name: 'integrations remove',
    summary: 'Take an integration away; its documents stay',
    parameters: [integration],
    async run({ rpc, findOrgId, parameters: [instanceId = ''] }) {
      const answer = demand(await rpc.dev.deleteInstance({ orgId: await findOrgId(), instanceId }));
      return { data: answer, text: `Removed ${answer.name}` };
    },
  },
  {
    name: 'integrations info',
    summary: 'What a report about an integration should tell',
    parameters: [integration],
    async run({ rpc, findOrgId, parameters: [instanceId = ''] }) {
      const answer = await rpc.dev.getRunInfo({ orgId: await findOrgId(), instanceId });
      return { data: answer, text: formatRecord(answer) };
    },
  },
];
