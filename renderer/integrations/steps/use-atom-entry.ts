import { atom, type PrimitiveAtom, useAtom } from 'jotai';
import { useMemo } from 'react';

type Entries<Value> = Readonly<Record<string, Value | undefined>>;

/** One entry of many in an atom. Draws anew only when this one changes, which is told by a function of the newest. */
export function useAtomEntry<Value>(entries: PrimitiveAtom<Entries<Value>>, key: string) {
  const entry = useMemo(
    () =>
      atom(
        (get) => get(entries)[key],
        (_get, set, change: (current: Value | undefined) => Value | undefined) =>
          set(entries, (current) => ({ ...current, [key]: change(current[key]) })),
      ),
    [entries, key],
  );
  return useAtom(entry);
}
