import { Clock, Duration, Effect } from 'effect';
import { fillLoginFields, type LoginSelectors, waitForLoginFields } from '#main/browser/autofill/login-fields.ts';
import { followSignIn } from '#main/browser/autofill/sign-in-sites.ts';
import { AutomationBrowserError, Timeout } from '#main/browser/automation-browser.ts';
import { type CredentialKind, credentialKinds } from '#main/browser/shared/autofill-option.ts';
import { generateOneTimePassword } from '#main/browser/shared/one-time-password.ts';

interface Credentials {
  readonly username?: string;
  readonly password?: string;
  /** As the user has entered it. */
  readonly otpSecret?: string;
}

interface AutofillOptions {
  readonly additionalSelectors?: LoginSelectors;
  /** Whether forms are sent off as well; true when absent. */
  readonly submit?: boolean;
  /** Of the vendor, besides the one that the tab shows at the beginning. */
  readonly sites?: Iterable<string>;
}

export const hasAutofillCredentials = (credentials: Credentials): boolean => Object.values(credentials).some(Boolean);

/**
 * Signs in with the stored credentials, over as many pages as the site takes for it. They travel as arguments of page
 * functions alone, and so stand in no log and no failure.
 */
export const autoFillCredentials = Effect.fn('autoFillCredentials')(function* (
  credentials: Credentials,
  {
    additionalSelectors,
    submit,
    sites,
    onProgress = Effect.void,
  }: AutofillOptions & { onProgress?: Effect.Effect<void> } = {},
) {
  if (!hasAutofillCredentials(credentials)) return;
  // A secret that gives no code is known before anything is typed.
  yield* fillInValues(credentials);
  yield* Effect.logInfo('🔑 Auto-filling credential');
  yield* Effect.logInfo('Starting to fill in your login details...');
  yield* fillPages(credentials, { additionalSelectors, submit, sites }, onProgress).pipe(
    Effect.scoped,
    Effect.timeoutOrElse({
      duration: '100 seconds',
      orElse: Effect.fnUntraced(function* () {
        yield* Effect.logError('Took too long to fill in the details. Please try again.');
        return yield* new Timeout({ cause: 'Timeout filling in the login details' });
      }),
    }),
  );
  yield* Effect.logInfo('✅ Done filling in your login details');
});

const fillPages = Effect.fnUntraced(function* (
  credentials: Credentials,
  { additionalSelectors: selectors, submit, sites }: AutofillOptions,
  onProgress: Effect.Effect<void>,
) {
  const { mayType } = yield* followSignIn(sites);
  const { username, password, otpSecret: otp } = credentials;
  const stored = { username, password, otp };
  const filled: CredentialKind[] = [];
  for (;;) {
    const remaining = credentialKinds.filter((kind) => stored[kind] && !filled.includes(kind));
    if (remaining.length === 0) break;
    yield* Effect.logInfo(`Waiting for one of the following fields to appear: ${remaining.join(', ')}...`);
    const visible = yield* waitForLoginFields(remaining, selectors, mayType);
    yield* Effect.logInfo('At least one field appeared. Attempting to fill available fields...');
    const values = yield* fillInValues(credentials);
    const wanted = Object.fromEntries(remaining.map((kind) => [kind, values[kind]]));
    const added = yield* fillLoginFields(wanted, visible, { selectors, submit });
    filled.push(...added);
    if (added.length > 0) {
      yield* onProgress;
      const total = filled.join(', ');
      yield* Effect.logInfo(
        `Successfully filled in this iteration: ${added.join(', ')}. Total fields filled so far: ${total}`,
      );
    } else {
      yield* Effect.logWarning(
        'Attempted to fill, but no new fields were successfully filled in this iteration. This might happen if a field appeared but then disappeared before filling, or if filling failed for other reasons for the visible fields.',
      );
    }
  }
  const missing = credentialKinds.filter((kind) => stored[kind] !== undefined && !filled.includes(kind));
  if (missing.length === 0) yield* Effect.logInfo('Successfully filled in all your login details!');
  else yield* Effect.logWarning(`Couldn't fill in all fields. Missing: ${missing.join(', ')}`);
});

/** What is to be typed at this moment: a one-time password holds for half a minute. */
const fillInValues = ({ username, password, otpSecret }: Credentials) =>
  Effect.try({
    try: () => ({ username, password, otp: otpSecret && generateOneTimePassword(otpSecret) }),
    // The library's own message quotes from the secret.
    catch: () => new AutomationBrowserError({ cause: 'The stored one-time-password secret is not valid' }),
  });

/**
 * Returns when nothing was filled in for the idle time, at the latest after the cap, so that the user can help. The
 * filling goes on for as long as the caller's fiber lives; its failure is not the caller's.
 */
export const autofillWithIdleCap = Effect.fnUntraced(function* (
  credentials: Credentials,
  { idle, cap, ...options }: AutofillOptions & { readonly idle: Duration.Input; readonly cap: Duration.Input },
) {
  let lastProgress = yield* Clock.currentTimeMillis;
  const onProgress = Effect.map(Clock.currentTimeMillis, (now) => void (lastProgress = now));
  yield* autoFillCredentials(credentials, { ...options, onProgress }).pipe(
    Effect.catch(({ message }) => Effect.logWarning(`Auto-filling ended: ${message}`)),
    Effect.forkChild,
  );
  const untilIdle = Effect.gen(function* () {
    for (;;) {
      const rest = lastProgress + Duration.toMillis(idle) - (yield* Clock.currentTimeMillis);
      if (rest <= 0) return;
      yield* Effect.sleep(rest);
    }
  });
  yield* Effect.raceFirst(untilIdle, Effect.sleep(cap));
});
