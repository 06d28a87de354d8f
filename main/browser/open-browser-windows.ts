import { Context, Effect, Layer, RcMap, type Scope } from 'effect';
import { BrowserError } from '#main/browser/browser-window.ts';
import { Desktop } from '#main/browser/desktop.ts';
import type { BrowserTabHandle, TabRequest } from '#main/browser/tabs/tab-broker.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';

interface Windows {
  /** The tab stays with the caller until its scope closes. */
  getWindow(request: TabRequest): Effect.Effect<BrowserTabHandle, BrowserError, Scope.Scope>;
  /** Leaves the tab of an integration open after its last caller. */
  retainWindow(instanceId: string): Effect.Effect<void>;
}

/** The tabs that programs of this process work in. Equal requests share one. */
export class OpenBrowserWindows extends Context.Service<OpenBrowserWindows, Windows>()('OpenBrowserWindows') {
  static readonly layer = Layer.effect(
    OpenBrowserWindows,
    Effect.gen(function* () {
      const { tabs: broker } = yield* Desktop;
      const acquire = Effect.fnUntraced(function* (key: string) {
        const request = JSON.parse(key) as TabRequest;
        const { contextId, uniqueId, userAgentOverride } = request;
        yield* Effect.logInfo(
          `Acquiring a browser tab for ${contextId} and ${uniqueId}. Overriding user agent to ${userAgentOverride}`,
        );
        const handle = yield* Effect.acquireRelease(
          Effect.try({
            try: () => broker.acquireTab(request),
            catch: (error) => new BrowserError({ message: getErrorMessage(error) }),
          }),
          (held) => Effect.sync(() => broker.releaseTab(uniqueId, held)),
        );
        // A tab that the user has closed must not be handed out again.
        yield* Effect.callback<void>((resume) => {
          handle.window.once('closed', () => resume(Effect.void));
        }).pipe(
          Effect.andThen(Effect.logInfo('Invalidating browser window')),
          Effect.andThen(Effect.suspend(() => RcMap.invalidate(tabs, key))),
          Effect.forkScoped,
        );
        return handle;
      });
      const tabs: RcMap.RcMap<string, BrowserTabHandle, BrowserError> = yield* RcMap.make({ lookup: acquire });

      return {
        getWindow: (request) => {
          const key = JSON.stringify(request);
          return Effect.andThen(Effect.logInfo(`Getting a browser tab for ${key}`), RcMap.get(tabs, key));
        },
        retainWindow: (instanceId) => Effect.sync(() => broker.retainTab(instanceId)),
      };
    }),
  );
}
