import { randomBytes } from 'node:crypto';
import { settings } from '#main/settings/settings.ts';

const longestSignInMs = 3_600_000;

const findBegun = () => {
  const begun = settings.get('webSignIn');
  return begun && Math.abs(Date.now() - begun.begunAt) < longestSignInMs ? begun : undefined;
};

/**
 * Notes that a sign-in goes on in the user's browser. Gives the value that the web site has to bring back: any other page
 * may open links of the program, too, and would sign people in to an account of its own.
 */
export function beginWebSignIn(): string {
  // The page of an earlier press on "Sign in" may still be open.
  const state = findBegun()?.state ?? randomBytes(24).toString('base64url');
  settings.set({ webSignIn: { state, begunAt: Date.now() } });
  return state;
}

export const isAnswerToWebSignIn = (state: string | null): boolean => Boolean(state) && state === findBegun()?.state;

export const endWebSignIn = (): void => settings.delete('webSignIn');
