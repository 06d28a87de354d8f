import { type ChangeEvent, useCallback, useEffect, useRef, useState } from 'react';

const pauseMs = 500;

interface TypedText {
  readonly timer: number;
  readonly store: () => void;
}

/**
 * For a text field of a shared record: stores what was typed after a pause and when the field is left. Each change goes to
 * all members for good, so one for each key would make a note a thousand times as long.
 */
export function useTypedText(stored: string, store: (text: string) => void) {
  const [typed, setTyped] = useState<string>();
  /** With the record that it was typed for. */
  const latest = useRef<TypedText>(undefined);
  const finish = useCallback(() => {
    const { current } = latest;
    if (!current) return;
    latest.current = undefined;
    clearTimeout(current.timer);
    current.store();
  }, []);
  useEffect(() => finish, [finish]);
  return {
    value: typed ?? stored,
    onChange: ({ target: { value } }: ChangeEvent<HTMLInputElement | HTMLTextAreaElement>) => {
      setTyped(value);
      clearTimeout(latest.current?.timer);
      latest.current = { timer: window.setTimeout(finish, pauseMs), store: () => store(value) };
    },
    onBlur: () => {
      finish();
      setTyped(undefined);
    },
  };
}
