import { Effect, Schedule } from 'effect';
import { z } from 'zod';
import { AutomationBrowserError } from '#main/browser/automation-browser.ts';
import { elementLookupScript, extractAllScript } from '#main/browser/page-scripts.ts';
import type { ExtractAllStep, Pagination } from '#main/plugin-format/step-format.ts';
import { lastPage, type ListEnd } from '#main/plugins/steps/list-end.ts';
import { fieldsOf } from '#main/plugins/steps/list-items.ts';
import { findPageTrouble } from '#main/plugins/steps/page-trouble.ts';
import { waitForAnswers, waitForNextPage, waitForQuietNetwork } from '#main/plugins/steps/quiet-network.ts';
import type { StepContext } from '#main/plugins/steps/step-context.ts';

const button = 'a, button, [role="button"]';

/** What opens the next page of a list. */
export interface NextControl {
  /** Whether it is there and not disabled. */
  readonly isOffered: Effect.Effect<boolean, unknown>;
  /** Tells how the list ends when there is no other page. */
  readonly press: Effect.Effect<ListEnd | undefined, unknown>;
  /** The last press has changed nothing, however it was done. */
  readonly isDead: () => boolean;
}

export function createNextControl(step: ExtractAllStep, pagination: Pagination, context: StepContext): NextControl {
  const { browser, augmentString: expand } = context;
  const selector = expand(pagination.selector ?? '');
  /** Some hear a real mouse alone. */
  let needsMouse = false;
  let isDead = false;

  const findState = browser.executeInPage(findControlState(selector), z.string());
  const isOffered = Effect.gen(function* () {
    if ((yield* findState) === 'usable') return true;
    // Many are disabled or missing while the page loads.
    yield* waitForQuietNetwork(browser);
    return (yield* findState) === 'usable';
  });

  const look = browser.executeInPage(describeList(step, expand), z.string());
  /** An answer may be on its way, also by ways on which no request is seen: another press would leave out a page. */
  const hasChanged = Effect.fnUntraced(function* (before: string, since: number) {
    if ((yield* look) !== before) return true;
    if (!(yield* waitForAnswers(browser, since))) return true;
    const last = yield* Effect.repeat(look, {
      while: (now) => now === before,
      schedule: Schedule.spaced('500 millis'),
      times: 6,
    });
    return last !== before;
  });

  /** Where a button fills only a part of the control, the middle of the control may not be on it. */
  const pressWithMouse = Effect.gen(function* () {
    const scope = elementLookupScript(selector);
    const target = (yield* browser.findSelector(button, { scope })) ? { selector: button, scope } : { selector };
    const isReachable = browser.executeInPage(isReachableScript(target), z.boolean());
    if (!(yield* isReachable)) return false;
    yield* browser.click(target.selector, { ...target, native: true });
    return true;
  });

  const press = Effect.gen(function* (): Effect.fn.Return<ListEnd | undefined, unknown> {
    yield* Effect.logInfo('Running pagination');
    if (!(yield* isOffered)) return lastPage;
    const before = yield* look;
    let pressedAt = Date.now();
    if (!needsMouse || !(yield* pressWithMouse)) {
      const end = yield* clickNextPage(selector, context);
      if (end) return end;
    }
    const opened = yield* Effect.exit(awaitNextPage(pagination, context));
    isDead = !(yield* hasChanged(before, pressedAt));
    if (!isDead) return yield* opened;

    pressedAt = Date.now();
    if (!(yield* Effect.orElseSucceed(pressWithMouse, () => false))) return yield* opened;
    const reopened = yield* Effect.exit(awaitNextPage(pagination, context));
    isDead = !(yield* hasChanged(before, pressedAt));
    needsMouse = !isDead;
    return yield* reopened;
  });

  return { isOffered, press, isDead: () => isDead };
}

/** What is disabled may be so itself, through what stands around it, or by the one button in it. */
const findControlState = (selector: string) => `((control) => {
  if (!control) return 'missing';
  const isDisabled = (element) =>
    element.matches?.(':disabled, [aria-disabled="true"]') || [...element.classList ?? []].some((name) => /(?:^|[-_])disabled$/.test(name));
  const { 0: button, length } = control.querySelectorAll('${button}');
  if (length === 1 && isDisabled(button)) return 'disabled';
  for (let element = control, level = 0; element && level < 3; element = element.parentElement, level++) {
    if (isDisabled(element)) return 'disabled';
  }
  return 'usable';
})(${elementLookupScript(selector)})`;

/** A short text that is another one as soon as the rows are others; without rows, as soon as the page says anything else. */
const describeList = (step: ExtractAllStep, expand: (text: string) => string) => `(() => {
  const rows = ${step.selector === undefined ? '[]' : extractAllScript(step.selector, fieldsOf(step), expand)};
  const text = rows.length > 0 ? rows.map((row) => Object.values(row).join(' ')).join('\\n') : document.body?.innerText ?? '';
  let sum = 0;
  for (let index = 0; index < text.length; index++) sum = (sum * 31 + text.charCodeAt(index)) | 0;
  return text.length + ' ' + sum;
})()`;

/** A mouse presses what lies above the rest. */
const isReachableScript = ({ selector, scope }: { selector: string; scope?: string }) => `((control) => {
  if (!control) return false;
  control.scrollIntoView({ block: 'center', inline: 'center', behavior: 'instant' });
  const { left, top, width, height } = control.getBoundingClientRect();
  const highest = document.elementFromPoint(left + width / 2, top + height / 2);
  return control.contains(highest) || Boolean(highest?.contains(control));
})(${elementLookupScript(selector, scope)})`;

const clickNextPage = Effect.fnUntraced(function* (
  selector: string,
  { browser }: StepContext,
): Effect.fn.Return<ListEnd | undefined, unknown> {
  for (const isRetry of [false, true]) {
    const isClicked = yield* browser.click(selector).pipe(
      Effect.as(true),
      Effect.catchIf(hasNothingToClick, () => Effect.succeed(false)),
    );
    if (isClicked) break;
    if (!(yield* browser.findSelector(selector))) {
      yield* Effect.logInfo('Pagination selector disappeared before click, stopping pagination');
      return lastPage;
    }
    if (isRetry) {
      const trouble = 'Pagination click timed out after retry, stopping pagination';
      yield* Effect.logWarning(trouble);
      return { stopReason: 'clickTimeout', trouble };
    }
    yield* Effect.logInfo('Pagination click timed out, retrying once');
    yield* Effect.sleep(500);
  }
  return undefined;
});

const awaitNextPage = Effect.fnUntraced(function* (
  { waitForSelector, waitForCondition }: Pagination,
  { browser, augmentString }: StepContext,
): Effect.fn.Return<ListEnd | undefined, unknown> {
  if (waitForCondition !== undefined) {
    yield* Effect.sleep(200);
    const isMet = yield* browser.waitForCondition(augmentString(waitForCondition), { timeout: '10 seconds' }).pipe(
      Effect.as(true),
      Effect.catchTag('Timeout', () => Effect.succeed(false)),
    );
    if (!isMet) {
      const trouble = 'Pagination waitForCondition timed out, stopping pagination';
      yield* Effect.logWarning(trouble);
      return { stopReason: 'waitTimeout', trouble };
    }
  }
  if (waitForSelector !== undefined) {
    yield* browser
      .waitForSelector(augmentString(waitForSelector))
      .pipe(Effect.catchTag('Timeout', explainTimeout(browser)));
  } else if (waitForCondition === undefined) yield* waitForNextPage(browser);
  return undefined;
});

/** A page that failed has not what was waited for; reading it tells why. */
const explainTimeout =
  (browser: StepContext['browser']) =>
  <E>(timeout: E) =>
    Effect.flatMap(findPageTrouble(browser), (trouble) => (trouble === undefined ? Effect.fail(timeout) : Effect.void));

const hasNothingToClick = (error: unknown) => error instanceof AutomationBrowserError && error.element === 'missing';
