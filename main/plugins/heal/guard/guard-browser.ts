import { Effect } from 'effect';
import { type AutomationBrowser, AutomationBrowserError } from '#main/browser/automation-browser.ts';
import type { HealGuard } from '#main/plugins/heal/guard/heal-guard.ts';
import { detectSideEffectScript, READ_ONLY_HINT } from '#main/plugins/heal/guard/read-only-scripts.ts';

type Browser = AutomationBrowser['Service'];

/** The browser for steps of the agent: every script is looked at as it runs, with its templates filled in. */
export function guardBrowser(browser: Browser, guard: HealGuard): Browser {
  const act = <A, E, R>(work: Effect.Effect<A, E, R>) =>
    Effect.andThen(
      Effect.sync(() => guard.beginActing()),
      work,
    );
  const runReading = <A, E, R>(script: string, work: Effect.Effect<A, E, R>) => {
    const reason = detectSideEffectScript(script);
    if (reason === undefined) return act(work);
    return Effect.fail(new AutomationBrowserError({ cause: `Blocked: the script ${reason}. ${READ_ONLY_HINT}` }));
  };
  return {
    ...browser,
    navigate: (url) =>
      guard.isOwnSite(url)
        ? browser.navigate(url)
        : Effect.fail(new AutomationBrowserError({ cause: `Blocked ${url}: the agent may not leave the site` })),
    executeInPage: (script, ...options) => runReading(script, browser.executeInPage(script, ...options)),
    waitForCondition: (script, options) => runReading(script, browser.waitForCondition(script, options)),
    click: (...parameters) => act(browser.click(...parameters)),
    type: (...parameters) => act(browser.type(...parameters)),
    selectDropdownValue: (...parameters) => act(browser.selectDropdownValue(...parameters)),
  };
}
