import { useSettingsPages } from '#renderer/data/use-settings-pages.ts';
import { useHotkey } from '#renderer/kit/use-hotkey.ts';

/** The key that opens the settings in most programs. */
export function useSettingsHotkey(): void {
  const { openSettings } = useSettingsPages();
  useHotkey('mod+,', () => openSettings('general'));
}
