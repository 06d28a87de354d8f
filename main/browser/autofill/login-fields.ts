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
const withLoginTarget = (body: string, first = '') => `async (selectors, ...values) => {
  ${first}
  globalThis._qk_autofillSelectors = selectors;
  ${loginTargetSource}
  return (${body})(globalThis._qk_getLoginTarget(), ...values);
}`;

const listVisible = withLoginTarget(`(target) => ({
  kinds: ${kindNames}.filter((kind) => target?.isVisible(kind)),
  address: location.href,
})`);
const visibleShape = z.object({ kinds: kindsShape, address: z.string() });

/** Another page may have come meanwhile. It must not get to run anything of its own before it is found out. */
const leaveOtherPages = 'if (location.origin !== values[2]) return [];';

const fillVisible = withLoginTarget(
  `async (target, credentials, mustSubmit) => {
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
}`,
  leaveOtherPages,
);

const signInAddress =
  /(?:log-?in|sign-?in)(?![a-z])|(?<![a-z])(?:o?auth2?|authorize|authenticat(?:e|ion)|sso)(?![a-z])/i;

/** Whether the page asks for a password or a code, or has a sign-in's address and asks for a user name. */
export const asksToSignInScript = withLoginTarget(`(target) =>
  Boolean(target?.isSignIn || (target?.isVisible('username') && ${signInAddress}.test(location.href)))`);

interface LoginFields {
  readonly kinds: CredentialKind[];
  /** Of the page in which they were seen. */
  readonly address: string;
}

/** Waits until at least one of the fields can be seen in a page that may have it, and tells which. */
export const waitForLoginFields = Effect.fnUntraced(function* (
  kinds: readonly CredentialKind[],
  selectors: LoginSelectors = {},
  mayType: (address: string) => boolean,
) {
  const browser = yield* AutomationBrowser;
  return yield* browser.executeInPage(listVisible, visibleShape, [selectors]).pipe(
    Effect.map((visible): LoginFields => ({
      ...visible,
      kinds: visible.kinds.filter((kind) => kinds.includes(kind) && mayType(visible.address)),
    })),
    Effect.delay('500 millis'),
    Effect.repeat({ until: (visible) => visible.kinds.length > 0 }),
    Effect.timeoutOrElse({
      duration: '10 seconds',
      orElse: () => new Timeout({ cause: `Timeout waiting for one of ${kinds.join(', ')} inputs for auto-fill` }),
    }),
  );
});

/** Types what fits into the visible fields and tells which hold their value now. */
export const fillLoginFields = Effect.fnUntraced(function* (
  credentials: Partial<Record<CredentialKind, string>>,
  /** What was seen counts as filled in if the page sends itself off before the end. */
  { kinds, address }: LoginFields,
  { selectors = {}, submit = true }: { readonly selectors?: LoginSelectors; readonly submit?: boolean },
) {
  const browser = yield* AutomationBrowser;
  const args = [selectors, credentials, submit, new URL(address).origin];
  return yield* browser.executeInPage(fillVisible, kindsShape, args, { whenPageLeaves: kinds });
});
