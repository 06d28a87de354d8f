import { Effect } from 'effect';
import { createConditionWait } from '#main/browser/automation-browser-layer.ts';
import { type AutomationBrowser, AutomationBrowserError } from '#main/browser/automation-browser.ts';
import type { HealGuard } from '#main/heal/guard/heal-guard.ts';
import { detectSideEffectScript, READ_ONLY_HINT } from '#main/heal/guard/read-only-scripts.ts';

type Browser = AutomationBrowser['Service'];

/** The browser for steps of the agent: every script is looked at as it runs, with its templates filled in. */
export function guardBrowser(browser: Browser, guard: HealGuard): Browser {
  const executeInPage: Browser['executeInPage'] = (script, ...options) => {
    const reason = detectSideEffectScript(script);
    if (reason === undefined) return guard.act(browser.executeInPage(script, ...options));
    return Effect.fail(new AutomationBrowserError({ cause: `Blocked: the script ${reason}. ${READ_ONLY_HINT}` }));
  };
  return {
    ...browser,
    navigate: (url) =>
      guard.mayVisit(url)
        ? browser.navigate(url)
        : Effect.fail(new AutomationBrowserError({ cause: `Blocked ${url}: the agent may not leave the site` })),
    executeInPage,
    waitForCondition: createConditionWait(executeInPage),
    // The element may come with the next page, which has to load before.
    click: (selector, options) =>
      Effect.andThen(
        browser.waitForSelector(selector, options),
        guard.act(browser.click(selector, { ...options, timeout: 0 })),
      ),
    type: (...parameters) => guard.act(browser.type(...parameters)),
    selectDropdownValue: (...parameters) => guard.act(browser.selectDropdownValue(...parameters)),
  };
}
