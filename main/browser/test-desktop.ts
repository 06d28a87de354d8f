import { Layer } from 'effect';
import { Desktop, type DesktopAccess } from '#main/browser/desktop.ts';
import type { Store } from '#shell/native/store.ts';

/** For tests: stores in memory, and nothing else of a desktop but the parts that your test brings. */
export const createTestDesktop = (parts: Partial<DesktopAccess> = {}): DesktopAccess =>
  ({
    openStore: () => Promise.resolve(createMemoryStore()),
    removeSession: () => Promise.resolve(),
    ...parts,
  }) as DesktopAccess;

export const testDesktopLayer = (parts?: Partial<DesktopAccess>) => Layer.succeed(Desktop, createTestDesktop(parts));

function createMemoryStore<T extends object>(): Store<T> {
  const values: Partial<T> = {};
  return {
    get: (name) => values[name],
    set: (name, value) => void (values[name] = value),
    delete(name) {
      delete values[name];
    },
  };
}
