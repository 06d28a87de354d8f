import { Effect } from 'effect';
import { z } from 'zod';
import loginTargetSource from '#main/browser/autofill/login-target.js?raw';
import { AutomationBrowser, Timeout } from '#main/browser/automation-browser.ts';
import { type CredentialKind, credentialKinds } from '#main/browser/shared/autofill-option.ts';

/** CSS selectors that take the place of the built-in search. */
export type LoginSelectors = Partial<Record<CredentialKind | 'submit', string>>;

const kindsShape = z.array(z.enum(credentialKinds));
const kindNames = JSON.stringify(credentialKinds);

/** A page function that gets the best sign-in form, if there is one. Each brings the search along, as pages come and go. */
const withLoginTarget = (body: string) => `async (selectors, ...values) => {
  globalThis._qk_autofillSelectors = selectors;
  ${loginTargetSource}
  return (${body})(globalThis._qk_getLoginTarget(), ...values);
}`;

const listVisible = withLoginTarget(`(target) => ${kindNames}.filter((kind) => target?.isVisible(kind))`);

const fillVisible = withLoginTarget(`async (target, credentials, mustSubmit) => {
  const filled = [];
  if (!target) return filled;
  for (const kind of ${kindNames}) {
    if (!credentials[kind] || !target.isVisible(kind)) continue;
    await target.fill(kind, credentials[kind]);
    filled.push(kind);
  }
  await new Promise((resolve) => setTimeout(resolve, 200));
  // The page may have drawn its form anew.
  if (mustSubmit) await (globalThis._qk_getLoginTarget() ?? target).submit();
  return filled;
}`);

const signInAddress =
  /(?:log-?in|sign-?in)(?![a-z])|(?<![a-z])(?:o?auth2?|authorize|authenticat(?:e|ion)|sso)(?![a-z])/i;

/** Whether the page asks for a password or a code, or has a sign-in's address and asks for a user name. */
export const asksToSignInScript = withLoginTarget(`(target) =>
  Boolean(target?.isSignIn || (target?.isVisible('username') && ${signInAddress}.test(location.href)))`);

/** Waits until at least one of the fields can be seen, and tells which. */
export const waitForLoginFields = Effect.fnUntraced(function* (
  kinds: readonly CredentialKind[],
  selectors: LoginSelectors = {},
) {
  const browser = yield* AutomationBrowser;
  return yield* browser.executeInPage(listVisible, kindsShape, [selectors]).pipe(
    Effect.map((visible) => visible.filter((kind) => kinds.includes(kind))),
    Effect.delay('500 millis'),
    Effect.repeat({ until: (visible) => visible.length > 0 }),
    Effect.timeoutOrElse({
      duration: '10 seconds',
      orElse: () => new Timeout({ cause: `Timeout waiting for one of ${kinds.join(', ')} inputs for auto-fill` }),
    }),
  );
});

/** Types what fits into the visible fields and tells which hold their value now. */
export const fillLoginFields = Effect.fnUntraced(function* (
  credentials: Partial<Record<CredentialKind, string>>,
  /** Fields that were seen; they count as filled in if the page sends itself off before the end. */
  visible: CredentialKind[],
  { selectors = {}, submit = true }: { readonly selectors?: LoginSelectors; readonly submit?: boolean },
) {
  const browser = yield* AutomationBrowser;
  const args = [selectors, credentials, submit];
  return yield* browser.executeInPage(fillVisible, kindsShape, args, { whenPageLeaves: visible });
});
