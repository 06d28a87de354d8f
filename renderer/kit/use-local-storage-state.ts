import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';

/** A view preference that survives restarts. Read once, written after every change. */
export function useLocalStorageState<Value>(
  key: string,
  defaultValue: Value,
): [Value, Dispatch<SetStateAction<Value>>] {
  const [value, setValue] = useState(() => readStored(key, defaultValue));
  useEffect(() => localStorage.setItem(key, JSON.stringify(value)), [key, value]);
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
