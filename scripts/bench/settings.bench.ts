import type { Locator } from 'playwright';
import { launchForScripts } from '#e2e/launch-for-scripts.ts';
import { PluginInstance, RunHistory, RunHistoryEntry } from '#main/data/shared/document.ts';
import type { Scenario } from '#scripts/bench/scenario.ts';

const runCount = 500;

/** From a click until the page has drawn what it opens. */
const measureClick = (button: Locator, opened: string) =>
  button.evaluate(async (element: HTMLElement, wanted) => {
    const startedAt = performance.now();
    element.click();
    const drawn = () => new Promise((resolve) => requestAnimationFrame(resolve));
    while (!document.querySelector(wanted)) await drawn();
    await drawn();
    return performance.now() - startedAt;
  }, opened);

async function addRuns(instance: PluginInstance) {
  const { owner } = instance.$jazz;
  const entries = Array.from({ length: runCount }, (_, day) => {
    const finishedAt = new Date(Date.UTC(2025, 0, day));
    const invoices = { new: day % 3, alreadyExist: day, outOfRange: 0, failed: 0 };
    const runOptions = { startDate: 'Wed Jan 01 2025', debug: false, healWithAgent: undefined, config: undefined };
    const result = day % 7 === 0 ? 'error' : 'success';
    const entry = {
      startedAt: finishedAt,
      finishedAt,
      duration: 12_000,
      result,
      pluginId: instance.pluginId,
      runOptions,
    };
    return RunHistoryEntry.create({ ...entry, documentsFound: { invoices } }, owner);
  });
  instance.$jazz.set('runHistory', RunHistory.create(entries, owner));
  await Promise.all([instance, ...entries].map(({ $jazz }) => $jazz.waitForSync()));
}

const scenario: Scenario = {
  runs: 3,
  async measure() {
    await using scripted = await launchForScripts('e2e/portal');
    const { page } = scripted.app;
    const { loadedAs, id: orgId } = scripted.organization.$jazz;
    const instanceId = await scripted.addIntegration('nordwind-hosting', { portal: 'http://portal.localhost' });
    const instance = await PluginInstance.load(instanceId, { loadAs: loadedAs });
    if (!instance.$isLoaded) throw new Error('The integration did not load');
    await addRuns(instance);
    const row = page.getByRole('navigation').getByRole('button', { name: 'nordwind-hosting' }).locator('..');
    await row.hover();
    const value = await measureClick(row.getByRole('button', { name: 'Settings' }), '#instance-settings form');
    await page.goto(`http://quillkite.localhost/#/org/${orgId}/instance/${instanceId}/settings`);
    const history = await measureClick(
      page.getByRole('button', { name: 'Run history' }),
      `section > div > :nth-child(20) .rounded-full`,
    );
    return [
      { name: `settings of an integration with ${runCount} runs`, unit: 'ms', value, limit: '100 ms' },
      { name: 'these runs, for the first time', unit: 'ms', value: history },
    ];
  },
};
export default scenario;
