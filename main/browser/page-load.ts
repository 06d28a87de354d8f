import { Effect } from 'effect';
import type { NetworkQuiet } from '#main/browser/network-quiet.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** A script of the page's own may be slow. */
const patience = '5 seconds';

/** What holds up the reading of a document, or may do so, by its addresses. None once it has been read. */
const findMissing = `document.readyState !== 'loading' ? [] :
  [...document.querySelectorAll('script[src], link[rel~="stylesheet"]')].map(({ src, href }) => src || href)
    .filter((address) => !performance.getEntriesByName(address).length)`;

const next = (tab: Tab, event: 'loaded' | 'received') =>
  Effect.callback<void>((resume) => {
    const finish = () => resume(Effect.void);
    tab.once(event, finish);
    return Effect.sync(() => tab.off(event, finish));
  });

const untilReceived = (tab: Tab, quiet: NetworkQuiet) => Effect.andThen(next(tab, 'received'), quiet.untilQuiet);

/**
 * The next page can be worked in. A picture or a tracker that never answers keeps it from its load event, but nobody
 * from using it.
 */
export const untilUsable = (tab: Tab, quiet: NetworkQuiet) =>
  Effect.raceFirst(next(tab, 'loaded'), untilReceived(tab, quiet));

/** Loads a page so that it can be worked in, if need be without the scripts for which it would wait for ever. */
export const loadPage = Effect.fnUntraced(function* <E>(tab: Tab, quiet: NetworkQuiet, load: Effect.Effect<void, E>) {
  const findAll = Effect.orElseSucceed(
    Effect.tryPromise(() => tab.evaluate(findMissing) as Promise<string[]>),
    (): string[] => [],
  );
  const findStuck = Effect.gen(function* () {
    yield* untilReceived(tab, quiet);
    if ((yield* findAll).length === 0) return [];
    yield* Effect.sleep(patience);
    const missing = yield* findAll;
    const silent = missing.filter((address) => !quiet.hasAnswer(address));
    if (missing.length === 0 || silent.length > 0) return silent;
    // A large app on a slow line.
    yield* Effect.sleep(patience);
    return yield* findAll;
  });
  const missing = yield* Effect.raceFirst(Effect.as(load, []), findStuck);
  if (missing.length === 0) return;
  yield* Effect.logWarning('The page waits for scripts that do not come, loading it without them');
  yield* Effect.ignore(Effect.tryPromise(() => tab.leaveOut(missing)));
  yield* load;
});
