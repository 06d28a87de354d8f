import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useMemo } from 'react';
import type { PluginRunStates } from '#main/plugin-format/run-state-changes.ts';
import { type PluginRunEvent, type PluginRunState, reducePluginRunState } from '#main/plugin-format/run-state.ts';

/** How every integration is doing, as the main process tells it. */
export const pluginRunStatesAtom = atom<PluginRunStates>({});

interface PluginStoppedNotice {
  readonly pluginName: string;
  readonly message: string;
  readonly instanceId: string;
  readonly showBrowser: boolean;
}

/** What the last plugin that ended its own run has to say. */
export const pluginStoppedNoticeAtom = atom<PluginStoppedNotice | null>(null);

/** The vendors' pages as the last runs from here left them, by integration. */
export const lastPageHtmlAtom = atom<Readonly<Record<string, string | undefined>>>({});

/** Runs outlast the pages that show them, so they write to the store that all pages share. */
export const runStore = getDefaultStore();

export const usePluginRunStates = (): PluginRunStates => useAtomValue(pluginRunStatesAtom);

/** Draws anew only when `select` gives something else, not with each step of each run. */
export function useRunStateValue<T>(
  instanceId: string | undefined,
  select: (state: PluginRunState | undefined) => T,
): T {
  const selected = useMemo(
    () => atom((get) => select(instanceId ? get(pluginRunStatesAtom)[instanceId] : undefined)),
    [instanceId, select],
  );
  return useAtomValue(selected);
}

const wholeState = (state: PluginRunState | undefined) => state;

export const usePluginRunState = (instanceId: string | undefined): PluginRunState | undefined =>
  useRunStateValue(instanceId, wholeState);

const errorOf = (state: PluginRunState | undefined) => state?.error ?? undefined;

export const useRunError = (instanceId: string | undefined) => useRunStateValue(instanceId, errorOf);

/** Shows at once what the main process is about to report. Its next word on this integration replaces it. */
export function applyRunEventLocally(instanceId: string, event: PluginRunEvent): void {
  runStore.set(pluginRunStatesAtom, (states) => ({
    ...states,
    [instanceId]: reducePluginRunState(states[instanceId], event),
  }));
}
