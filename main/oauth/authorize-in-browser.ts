import { Data, Effect } from 'effect';
import { Desktop } from '#main/browser/desktop.ts';
import { LoopbackRedirectServer } from '#main/oauth/loopback-redirect-server.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';

export class SignInError extends Data.TaggedError('SignInError')<{ readonly message: string }> {}

const attempt = <Value>(run: () => Promise<Value>) =>
  Effect.tryPromise({
    try: run,
    catch: (error) => new SignInError({ message: getErrorMessage(error) }),
  });

interface Authorization {
  /** The sign-in page of the service, which sends the browser to our address with the same `state`. */
  readonly createUrl: (ownAddress: string) => string;
  readonly state: string;
  readonly port: number;
  /** For services that send the browser back to any port. */
  readonly mayUseOtherPort?: boolean;
}

/** Has the user sign in in the browser, and gives the code for which the service will hand out its tokens. */
export const authorizeInBrowser = Effect.fn('authorizeInBrowser')(
  function* ({ createUrl, state, port, mayUseOtherPort }: Authorization) {
    const desktop = yield* Desktop;
    const server = yield* Effect.acquireRelease(
      attempt(() =>
        LoopbackRedirectServer.listen({
          port,
          mayUseOtherPort,
          callbackPath: '/callback',
          isExpected: (answer) => answer.get('state') === state,
          readAnswer: readCode,
        }),
      ),
      (opened) => Effect.promise(() => opened.close()),
    );
    const ownAddress = `http://127.0.0.1:${server.port}/callback`;
    yield* attempt(() => desktop.openExternal(createUrl(ownAddress)));
    const code = yield* attempt(() => server.waitForAnswer());
    yield* Effect.promise(() => desktop.revealMainWindow());
    return { code, ownAddress };
  },
  Effect.scoped,
  // Nobody tells us that the user has closed the page.
  Effect.timeoutOrElse({
    duration: '10 minutes',
    orElse: () => Effect.fail(new SignInError({ message: 'The sign-in was not finished in time' })),
  }),
);

function readCode(answer: URLSearchParams): string {
  const error = answer.get('error_description') ?? answer.get('error');
  if (error !== null) throw new Error(error);
  const code = answer.get('code');
  if (!code) throw new Error('Unknown error: no code returned');
  return code;
}
