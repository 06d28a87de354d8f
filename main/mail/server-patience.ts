const limits = { firstMs: 60_000, laterMs: 10_000, silences: 3 };

/**
 * How long a mail server may say nothing when it was asked something.
 *
 * A single broken mail can silence it, and the others are still to be had: so it is asked again, but not for long.
 */
export class ServerPatience {
  private silenceCount = 0;

  get limitMs(): number {
    return this.silenceCount === 0 ? limits.firstMs : limits.laterMs;
  }

  get isOver(): boolean {
    return this.silenceCount >= limits.silences;
  }

  /** The returned function tells that no answer came. Of questions that were asked together only one counts. */
  begin(): () => void {
    const before = this.silenceCount;
    return () => {
      this.silenceCount = before + 1;
    };
  }
}

export const silenceText = 'The mail server does not answer';
