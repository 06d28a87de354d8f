import { Effect, Fiber } from 'effect';
import { z } from 'zod';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { BrowserWindow } from '#main/browser/browser-window.ts';
import { withSignInWindows } from '#main/browser/sign-in-windows.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { RunPluginInput, SignInPress } from '#main/plugin-format/run-request.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { RunSecretMask, ScrapeConfig } from '#main/plugins/run-state/run-context.ts';
import { capturePage, lookFor } from '#main/runs/capture-page.ts';
import type { PluginMethods } from '#main/runs/json-plugin-methods.ts';

/** Hears of it when the user says that they are signed in before the plugin does. */
export type OnSignInPress = (press: SignInPress) => void;

/** Checks the sign-in, and signs in if the run is one that may. Tells whether the user is signed in. */
export const signIn = Effect.fnUntraced(function* (
  mode: Exclude<RunPluginInput['mode'], 'getDocuments'>,
  plugin: JsonPlugin,
  { checkAuth, startAuth }: PluginMethods,
  onPress: OnSignInPress,
) {
  const handler = yield* PluginStatusHandler;
  if (mode !== 'startAuth') {
    yield* handler.updateStatus('check-auth', 'checkAuth');
    const isSignedIn = Boolean(yield* checkAuth);
    // Otherwise the sign-in that follows has the last word.
    if (isSignedIn || mode === 'checkAuth') yield* reportAuthStatus(isSignedIn, plugin);
    if (!isSignedIn) yield* Effect.logInfo('Not authed. Need to sign in first.');
    if (isSignedIn || mode === 'checkAuth') return isSignedIn;
  }
  yield* handler.updateStatus('check-auth', 'startAuth');
  const isSignedIn = yield* withSignInWindows(untilSignedIn(plugin, startAuth, onPress));
  yield* reportAuthStatus(isSignedIn, plugin);
  return isSignedIn;
});

export const reportAuthStatus = Effect.fnUntraced(function* (isSignedIn: boolean, { name }: JsonPlugin) {
  yield* PluginStatusHandler.use((handler) => handler.updateStatus(isSignedIn ? 'authed' : 'needs-auth'));
  yield* Effect.logInfo(isSignedIn ? `[✓] Successfully authed ${name}` : `[–] Not authed. ${name} needs re-auth.`);
});

/** The user may know better than the last step of the plugin whether the sign-in has worked. */
const untilSignedIn = Effect.fnUntraced(function* (
  plugin: JsonPlugin,
  startAuth: PluginMethods['startAuth'],
  onPress: OnSignInPress,
) {
  const tab = yield* BrowserWindow;
  const { healWithAgent } = yield* ScrapeConfig;
  const startedAt = Date.now();
  let isConfirmed = false;
  const confirmation = Effect.gen(function* () {
    yield* tab.on('sign-in-confirmed');
    isConfirmed = true;
    yield* Effect.logInfo('The user confirmed they are signed in');
    const mask = yield* RunSecretMask;
    onPress(mask(yield* describeSignInPress(plugin, Date.now() - startedAt)));
    return true;
  });
  const signingIn = Effect.map(startAuth, Boolean);
  if (!healWithAgent) return yield* Effect.raceFirst(signingIn, confirmation);

  // The step that waits hears of it too, and the agent finds out what it should have waited for.
  const press = yield* Effect.forkChild(confirmation);
  const isSignedIn = yield* signingIn;
  if (isConfirmed) yield* Fiber.await(press);
  return isSignedIn;
});

/** Shows whoever mends the plugin why its last step went on waiting. */
const describeSignInPress = Effect.fnUntraced(function* ({ startAuth }: JsonPlugin, waitedMs: number) {
  const browser = yield* AutomationBrowser;
  const step = startAuth.at(-1);
  const selector = step && 'selector' in step ? step.selector : undefined;
  const findElement = selector === undefined ? Effect.succeed(undefined) : browser.findSelector(selector);
  const [url, title, selectorMatches, page] = yield* Effect.all(
    [
      browser.getURL().pipe(lookFor('3 seconds')),
      browser.executeInPage('document.title', z.string()).pipe(lookFor('3 seconds')),
      findElement.pipe(lookFor('3 seconds')),
      capturePage,
    ],
    { concurrency: 'unbounded' },
  );
  return { url, title, waitedMs, step, selectorMatches, ...page } satisfies SignInPress;
});
