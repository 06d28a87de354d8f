import type { Tab } from '#shell/tabs/tab.ts';

/** A page that does not answer by then does not answer the agent either. */
const limitMs = 2000;

const readStorage = `({ origin: location.origin, local: { ...localStorage }, session: { ...sessionStorage } })`;

/** Gives a script that fills the storage of the same sites elsewhere: many keep the sign-in there. */
export async function copyPageStorage(tab: Tab): Promise<string> {
  const frames = [undefined, ...(await tab.frames())];
  const stored = await Promise.all(
    // Pages without an address of the web have no storage.
    frames.map((frame) =>
      tab.evaluate(readStorage, { frame, signal: AbortSignal.timeout(limitMs) }).catch(() => undefined),
    ),
  );
  return `(() => {
    const own = ${JSON.stringify(stored.filter(Boolean))}.find(({ origin }) => origin === location.origin);
    if (!own) return;
    for (const [storage, items] of [[localStorage, own.local], [sessionStorage, own.session]]) {
      // What the site has changed since is newer.
      for (const name in items) if (storage.getItem(name) === null) storage.setItem(name, items[name]);
    }
  })()`;
}
