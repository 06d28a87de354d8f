import { Effect } from 'effect';
import { expect, it } from 'vitest';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { applyRunStateChanges, type PluginRunStates } from '#main/plugin-format/run-state-changes.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { runMethod } from '#main/plugins/steps/test-run.ts';
import { connectRpc } from '#main/rpc/connect-rpc.ts';

it('follows a run of 5,000 steps without holding it up', async () => {
  const invoices = Array.from({ length: 1000 }, (_, index) => ({ id: `INV-${index}`, total: '12,50 €' }));
  const portal = {
    executeInPage: () => Effect.succeed(invoices),
    downloadBase64Pdf: () => Effect.succeed(new Uint8Array()),
  } as unknown as AutomationBrowser['Service'];
  const steps = Array.from({ length: 5 }, (): Step => ({ action: 'runJs', script: '{{item.id}}' }));
  const events = await connectRpc().app.pluginEvents();

  let states: PluginRunStates = {};
  let messages = 0;
  let characters = 0;
  let largest = 0;
  const reading = (async () => {
    for await (const changes of events) {
      states = applyRunStateChanges(states, changes);
      messages++;
      const { length } = JSON.stringify(changes);
      characters += length;
      largest = Math.max(largest, length);
      // The last steps may come after the counts.
      if (states.instance?.documentResult.new === 1 && states.instance.getDocuments.length === 5003) break;
    }
  })();
  const { state } = await runMethod(portal, [
    { action: 'extract', variable: 'all', script: 'invoices' },
    { action: 'extractAll', script: 'invoices', forEach: steps },
    { action: 'downloadBase64Pdf', base64: '', document: { id: 'last', date: '2024-03-05' } },
  ]);
  await reading;

  expect(states.instance?.getDocuments).toHaveLength(5003);
  expect(JSON.parse(JSON.stringify(states.instance))).toEqual(JSON.parse(JSON.stringify(state)));
  // Every step travels about once, although the state changes more than 10,000 times.
  expect(messages).toBeLessThan(1000);
  expect(characters).toBeLessThan(10_000_000);
  // A page that reads more at once drops frames.
  expect(largest).toBeLessThan(300_000);
});
