import { writeFile } from 'node:fs/promises';
import path from 'node:path';
import { type Command, demand, RefusedError } from '#cli/command.ts';
import { cleanText, formatTable } from '#cli/format.ts';

const integration = { name: 'integration', kind: 'integration' } as const;
const methods = ['GET', 'POST', 'PUT', 'DELETE', 'PATCH'] as const;

/** They look into a run that works, waits at its breakpoint, or has kept its browser tab. */
export const debugCommands: readonly Command[] = [
  {
    name: 'debug continue',
    summary: 'Let a run go on that waits at its breakpoint',
    parameters: [integration],
    async run({ rpc, parameters: [instanceId = ''] }) {
      const answer = demand(await rpc.dev.continuePlugin({ instanceId }));
      return { data: answer, text: answer.message };
    },
  },
  {
    name: 'debug state',
    summary: 'What each step of the last run did',
    parameters: [integration],
    async run({ rpc, findOrgId, parameters: [instanceId = ''] }) {
      const answer = await rpc.dev.getRunStateSummary({ orgId: await findOrgId(), instanceId });
      if ('error' in answer) throw new RefusedError(answer.error, answer);
      return { data: answer, text: answer.summary ?? 'It has not run since Quillkite started' };
    },
  },
  {
    name: 'debug step',
    summary: 'What one step had at hand and gave',
    parameters: [integration, { name: 'step', kind: 'text' }],
    async run({ rpc, parameters: [instanceId = '', stepPath = ''] }) {
      const answer = demand(await rpc.dev.getStepState({ instanceId, stepPath }));
      return { data: answer, text: JSON.stringify(answer.step, null, 2) };
    },
  },
  {
    name: 'debug screenshot',
    summary: 'Save a picture of the page',
    parameters: [integration, { name: 'file', kind: 'file' }],
    async run({ rpc, parameters: [instanceId = '', file = ''] }) {
      const image = await rpc.debugger.screenshot({ instanceId });
      const filePath = path.resolve(file);
      await writeFile(filePath, Buffer.from(image.slice(image.indexOf(',') + 1), 'base64'));
      return { data: { success: true, filePath }, text: `Saved ${filePath}` };
    },
  },
  {
    name: 'debug html',
    summary: 'The HTML of the page, or of its first element that matches',
    parameters: [integration, { name: 'selector', kind: 'text', isOptional: true }],
    async run({ rpc, parameters: [instanceId = '', selector = 'body'] }) {
      const html = await rpc.debugger.html({ instanceId, selector });
      return { data: { html }, text: html };
    },
  },
  {
    name: 'debug js',
    summary: 'Run a script in the page',
    parameters: [integration, { name: 'script', kind: 'text' }],
    async run({ rpc, parameters: [instanceId = '', script = ''] }) {
      const answer = demand(await rpc.debugger.executeScript({ instanceId, script }));
      return { data: answer, text: JSON.stringify(answer.result, null, 2) ?? 'undefined' };
    },
  },
  {
    name: 'debug network',
    summary: 'What the page has asked its server for, newest first',
    parameters: [integration],
    options: {
      url: { value: 'text', hint: 'Only addresses that contain this' },
      method: { value: 'name', hint: methods.join(', '), choices: methods },
      limit: { value: 'number', hint: 'At most so many, up to 100 (20)' },
      detailed: { hint: 'Headers and bodies too, with --json' },
    },
    async run({ rpc, parameters: [instanceId = ''], options }) {
      const answer = await rpc.debugger.network({
        instanceId,
        urlPattern: options['url'] as string | undefined,
        method: methods.find((method) => method === options['method']),
        limit: options['limit'] === undefined ? undefined : Number(options['limit']),
        detailed: options['detailed'] === true,
      });
      const rows = answer.requests.map(({ method, statusCode, url }) => [method, statusCode, url]);
      return { data: answer, text: formatTable(['METHOD', 'STATUS', 'ADDRESS'], rows, 'No requests') };
    },
  },
  {
    name: 'debug logs',
    summary: 'Follow what runs write into the log, until Ctrl+C',
    async run({ rpc }) {
      for await (const { message } of await rpc.debug.logs()) process.stdout.write(`${cleanText(message)}\n`);
      return { data: {}, text: '' };
    },
  },
];
