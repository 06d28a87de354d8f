import { Data, Effect } from 'effect';
import type { CoMap } from 'jazz-tools';
import { mayChange } from '#main/data/shared/record-defaults.ts';
import { currentTranslator } from '#main/settings/translator.ts';

class ReadOnlyError extends Data.TaggedError('ReadOnlyError') {
  override readonly message = 'You can only read this organization';
  /** For the user. */
  get description(): string {
    return currentTranslator()('app.readOnlyHint');
  }
}

/** Fails for members who may only read. Their changes would be dropped without a word, and be taken for done. */
export const demandWriter = (record: CoMap): Effect.Effect<void, ReadOnlyError> =>
  mayChange(record) ? Effect.void : Effect.fail(new ReadOnlyError());
