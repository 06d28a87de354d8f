import type { Atom } from 'jotai';

/** One atom for each integration, so that a row is drawn anew for its own changes alone. */
export function perInstance<Value>(create: (instanceId: string) => Atom<Value>): (instanceId: string) => Atom<Value> {
  const atoms = new Map<string, Atom<Value>>();
  return (instanceId) => {
    const known = atoms.get(instanceId) ?? create(instanceId);
    atoms.set(instanceId, known);
    return known;
  };
}
