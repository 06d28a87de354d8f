import type { Variables } from '#main/plugins/shared/run-state.ts';

/** The value that a text such as `{{invoice}}` names, as it was extracted. */
export function readVariable(text: string, state: Variables): unknown {
  const [, name = ''] = /\{\{(.*?)\}\}/s.exec(text) ?? [];
  return Object.hasOwn(state, name.trim()) ? state[name.trim()] : undefined;
}
