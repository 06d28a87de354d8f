import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';
import { keepView } from '#renderer/kit/kept-views.ts';

/** A view preference that survives restarts. Read once, kept with every change. */
export function useLocalStorageState<Value>(
  key: string,
  defaultValue: Value,
): [Value, Dispatch<SetStateAction<Value>>] {
  const [value, setValue] = useState(() => readStored(key, defaultValue));
  useEffect(() => {
    const text = JSON.stringify(value);
    if (text !== JSON.stringify(readStored(key, defaultValue))) keepView(key, text);
  }, [key, value, defaultValue]);
  return [value, setValue];
}

function readStored<Value>(key: string, defaultValue: Value): Value {
  const stored = localStorage.getItem(key);
  if (!stored) return defaultValue;
  try {
    return JSON.parse(stored) as Value;
  } catch {
    // Only this program writes here, so the text is damaged; a preference is no loss.
    return defaultValue;
  }
}
