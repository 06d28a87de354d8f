import { atom } from 'jotai';
import { useEffect } from 'react';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { runStore } from '#renderer/integrations/runs/run-states.ts';
import { useStepEditing } from '#renderer/integrations/steps/step-edit-context.tsx';
import { getStepPlaceId } from '#renderer/integrations/steps/step-rows.ts';
import { useAtomEntry } from '#renderer/integrations/steps/use-atom-entry.ts';

export type ScriptField = 'script' | 'transform';
export const isScriptField = (field: string): field is ScriptField => field === 'script' || field === 'transform';

interface ScriptDraft {
  readonly text: string;
  /** What the file held when somebody began to type. */
  readonly base: string;
}

/** What was typed and not saved, by its place in a plugin's file. It outlasts cards and pages, which come and go. */
const scriptDraftsAtom = atom<Readonly<Record<string, ScriptDraft | undefined>>>({});

function useDraftKey(depth: StepDepth) {
  const { file, mode } = useStepEditing();
  return (field: ScriptField) => `${file}/${mode}/${getStepPlaceId(depth)}/${field}`;
}

/** A script as it is typed. `stored` is the one in the file. */
export function useScriptDraft(depth: StepDepth, field: ScriptField, stored: string) {
  const [draft, setDraft] = useAtomEntry(scriptDraftsAtom, useDraftKey(depth)(field));
  const text = draft?.text ?? stored;
  const isChanged = text !== stored;
  useEffect(() => {
    if (draft && !isChanged) setDraft(() => undefined);
  }, [draft, isChanged, setDraft]);

  return {
    text,
    isChanged,
    /** Meanwhile the file has got another script here. */
    isOvertaken: isChanged && draft !== undefined && draft.base !== stored && draft.base !== text,
    change: (typed: string) => setDraft((current) => ({ text: typed, base: current?.base ?? stored })),
    /** Unless somebody has typed on. */
    replace: (old: string, by: string) =>
      setDraft((current) =>
        (current?.text ?? stored) === old ? { text: by, base: current?.base ?? stored } : current,
      ),
    noteSaved: (base: string) => setDraft((current) => current && { ...current, base }),
    discard: () => setDraft(() => undefined),
  };
}

/** Gives the step as its card shows it, with what was typed. */
export function useEditedStep(depth: StepDepth, step: Step): () => Step {
  const keyOf = useDraftKey(depth);
  return () => {
    const drafts = runStore.get(scriptDraftsAtom);
    const typed = Object.keys(step)
      .filter(isScriptField)
      .map((field) => [field, drafts[keyOf(field)]?.text] as const)
      .filter(([, text]) => text !== undefined);
    return { ...step, ...(Object.fromEntries(typed) as object) };
  };
}
