import { useNavigate } from 'react-router';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useHotkey } from '#renderer/kit/use-hotkey.ts';
import { useSearchWithPeriod } from '#renderer/kit/use-search-with-period.ts';

/** The key that opens the settings in most programs. */
export function useSettingsHotkey(): void {
  const navigate = useNavigate();
  const orgId = useCurrentOrgId();
  const searchWithPeriod = useSearchWithPeriod();
  useHotkey('mod+,', () => void navigate(`/org/${orgId}/settings/general${searchWithPeriod()}`));
}
