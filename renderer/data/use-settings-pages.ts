import { useNavigate } from 'react-router';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useSearchWithFilter } from '#renderer/kit/use-search-with-period.ts';

/** The ways to the settings of the open organization. */
export function useSettingsPages() {
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  const search = useSearchWithFilter();
  return {
    openSettings: (page: 'general' | 'export' | 'export/pattern') =>
      void navigate(`/org/${orgId}/settings/${page}${search}`),
    openIntegration: (instanceId: string) => void navigate(`/org/${orgId}/instance/${instanceId}/settings${search}`),
  };
}
