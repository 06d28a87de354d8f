import { Context, Deferred, Effect, Layer } from 'effect';

interface InputRequest {
  readonly id: string;
  readonly type: 'config-option';
}

interface UserInputs {
  waitForUserInput(request: InputRequest): Effect.Effect<unknown>;
  /** Does nothing when nobody waits for the id. */
  resolveUserInput(input: InputRequest & { readonly data: unknown }): Effect.Effect<void>;
}

/** Lets a run wait for what the user enters on a page. */
export class UserInputAwaiter extends Context.Service<UserInputAwaiter, UserInputs>()('UserInputAwaiter') {
  static readonly layer = Layer.sync(UserInputAwaiter, () => {
    const waiting = new Map<string, Deferred.Deferred<unknown>>();

    return {
      waitForUserInput: Effect.fnUntraced(function* ({ id }: InputRequest) {
        const input = waiting.get(id) ?? (yield* Deferred.make<unknown>());
        waiting.set(id, input);
        return yield* Deferred.await(input);
      }),
      resolveUserInput: Effect.fnUntraced(function* ({ id, data }: InputRequest & { readonly data: unknown }) {
        const input = waiting.get(id);
        waiting.delete(id);
        if (input) yield* Deferred.succeed(input, data);
      }),
    };
  });
}
