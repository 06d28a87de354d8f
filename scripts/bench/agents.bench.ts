import { execFile } from 'node:child_process';
import path from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { promisify } from 'node:util';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { connectAgent } from '#main/agents/mcp/test-agent.ts';
import type { RpcClient } from '#main/rpc/router.ts';
import { prepareDevice } from '#scripts/bench/device-with-documents.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const repeats = 20;

async function time(work: () => Promise<unknown>): Promise<number> {
  const times: number[] = [];
  for (let repeat = 0; repeat < repeats; repeat++) {
    const start = performance.now();
    await work();
    times.push(performance.now() - start);
  }
  return times.toSorted((a, b) => a - b)[repeats / 2] ?? 0;
}

const runNode = (...parameters: string[]) => time(() => promisify(execFile)(process.execPath, parameters));

/** The account comes to the main process after the page has it. */
async function findOrganization(rpc: RpcClient): Promise<string> {
  for (;;) {
    const [organization] = (await rpc.dev.listOrganizations()).organizations;
    if (organization) return organization.id;
    await setTimeout(100);
  }
}

/** Once for all runs. */
let device: ReturnType<typeof prepareDevice> | undefined;

const scenario: Scenario = {
  runs: 3,
  async measure() {
    device ??= prepareDevice(10_000);
    const app = await launchApp({ ...(await device), parameters: ['--enable-cli'] });
    const rpc = await connectAsScript(app.userData);
    const orgId = await findOrganization(rpc);
    await rpc.mcp.startForOrg({ orgId });
    const status = await rpc.mcp.status();
    if (!status.running) throw new Error('The server for agents does not run');
    const agent = await connectAgent(status);

    const start = performance.now();
    await agent.call('docs_search', { query: 'fjord' });
    const firstSearch = performance.now() - start;
    const search = await time(() => agent.call('docs_search', { query: 'fjord' }));
    const listing = await time(() => agent.call('integrations_list'));
    const bareListing = await time(() => rpc.dev.listInstances({ orgId }));
    await app.quit();
    const client = path.resolve('dist/resources/cli/client.mjs');
    return [
      { name: 'first search over 10,000 documents', unit: 'ms', value: firstSearch },
      { name: 'each further search', unit: 'ms', value: search, limit: '100 ms' },
      { name: 'what a tool adds to its procedure', unit: 'ms', value: listing - bareListing, limit: '10 ms' },
      {
        name: 'quillkite --help',
        unit: 'ms',
        value: await runNode(client, '--help'),
        bareValue: await runNode('-e', '0'),
        limit: '100 ms',
      },
    ];
  },
};
export default scenario;
