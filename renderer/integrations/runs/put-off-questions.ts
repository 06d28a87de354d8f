import { atom } from 'jotai';
import { runStore } from '#renderer/integrations/runs/run-states.ts';

/** By integration, the question that the person has closed. Its run goes on waiting for the answer. */
export const putOffQuestionsAtom = atom<ReadonlyMap<string, string>>(new Map());

export const putOffQuestion = (instanceId: string, question: string): void =>
  runStore.set(putOffQuestionsAtom, (questions) => new Map(questions).set(instanceId, question));

/** Asks once more what the run of the integration waits for. */
export function openQuestion(instanceId: string): void {
  runStore.set(
    putOffQuestionsAtom,
    (questions) => new Map(Array.from(questions).filter(([putOffId]) => putOffId !== instanceId)),
  );
}
