import type { Tab } from '#shell/tabs/tab.ts';

const patienceMs = 1000;

const findField = `(() => {
  const isSignInPage = /log-?in|sign-?in|anmeld|auth/i.test(location.href);
  const fields = 'input[type=password], input[autocomplete~=username], input[autocomplete~=one-time-code]';
  const all = document.querySelectorAll(isSignInPage ? fields + ', input[type=email]' : fields);
  return [...all].some((field) => !field.disabled && field.checkVisibility({ visibilityProperty: true, opacityProperty: true }));
})()`;

/** Whether the tab still asks for a name, a password or a code. A page that does not answer in time is none that asks. */
export async function showsSignInForm(tab: Tab): Promise<boolean> {
  const signal = AbortSignal.timeout(patienceMs);
  try {
    const frames = await tab.frames();
    const answers = await Promise.allSettled(
      [undefined, ...frames].map((frame) => tab.evaluate(findField, { signal, ...(frame && { frame }) })),
    );
    return answers.some((answer) => answer.status === 'fulfilled' && answer.value === true);
  } catch {
    return false;
  }
}
