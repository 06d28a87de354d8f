import { Data, Effect } from 'effect';
import { Desktop } from '#main/desktop.ts';
import { LoopbackRedirectServer } from '#main/intake/oauth/loopback-redirect-server.ts';

export class SignInError extends Data.TaggedError('SignInError')<{ readonly message: string }> {}

const attempt = <Value>(run: () => Promise<Value>) =>
  Effect.tryPromise({
    try: run,
    catch: (error) => new SignInError({ message: error instanceof Error ? error.message : String(error) }),
  });

interface Authorization {
  /** The sign-in page of the service, which sends the browser to `/callback` at our port with the same `state`. */
  readonly url: string;
  readonly state: string;
  readonly port: number;
}

/** Has the user sign in in the browser, and gives the code for which the service will hand out its tokens. */
export const authorizeInBrowser = Effect.fn('authorizeInBrowser')(
  function* ({ url, state, port }: Authorization) {
    const desktop = yield* Desktop;
    const server = yield* Effect.acquireRelease(
      attempt(() => LoopbackRedirectServer.listen({ port, callbackPath: '/callback' })),
      (opened) => Effect.promise(() => opened.close()),
    );
    yield* attempt(() => desktop.openExternal(url));
    const redirection = yield* attempt(() => server.waitForRedirection());
    yield* Effect.promise(() => desktop.revealMainWindow());

    const answer = redirection.searchParams;
    const error = answer.get('error_description') ?? answer.get('error');
    if (error !== null) return yield* new SignInError({ message: error });
    const code = answer.get('code');
    if (!code) return yield* new SignInError({ message: 'Unknown error: no code returned' });
    if (answer.get('state') !== state) {
      return yield* new SignInError({ message: 'Invalid state parameter: possible CSRF attack' });
    }
    return code;
  },
  Effect.scoped,
  // Nobody tells us that the user has closed the page.
  Effect.timeoutOrElse({
    duration: '10 minutes',
    orElse: () => Effect.fail(new SignInError({ message: 'The sign-in was not finished in time' })),
  }),
);
