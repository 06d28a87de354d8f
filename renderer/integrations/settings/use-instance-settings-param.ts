import { textField, useUrlState } from '#renderer/kit/use-url-state.ts';

const fields = { instanceSettingsOpen: textField };

/** Which integration's quick settings are open. It stands in the address, so any page can open them. */
export function useInstanceSettingsParam() {
  const [{ instanceSettingsOpen = '' }, change] = useUrlState(fields);
  return {
    instanceSettingsOpen,
    openInstanceSettings: (instanceId: string) => change({ instanceSettingsOpen: instanceId }),
    closeInstanceSettings: () => change({ instanceSettingsOpen: undefined }),
  };
}
