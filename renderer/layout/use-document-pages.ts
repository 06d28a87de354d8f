import { createSearchParams, useLocation, useNavigate, useSearchParams } from 'react-router';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';

export type SubPage = 'unknown-vendors' | 'transactions' | 'deleted-documents' | 'invoices/spreadsheet' | 'collect';

/** Where the user is below the organization, and the ways to go on from there. */
export function useDocumentPages() {
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  const [search] = useSearchParams();
  const path = useLocation()
    .pathname.replace(`/org/${orgId}`, '')
    .replaceAll(/^\/|\/$/g, '');
  /** The period stays as it is. */
  const show = (parameters: Record<string, string>) => {
    const period = search.get('period');
    const filter = createSearchParams({ ...(period !== null && { period }), ...parameters });
    void navigate({ pathname: `/org/${orgId}`, search: String(filter) }, { replace: path === '' });
  };
  return {
    isOpen: (page: SubPage) => path === page,
    isOnDocuments: path === '',
    open: (page: SubPage) => void navigate(`/org/${orgId}/${page}`),
    /** All documents, or those of one integration. */
    showDocuments: (instanceId?: string) => show(instanceId ? { instanceId: JSON.stringify(instanceId) } : {}),
    /** The place of its documents to come, and before it the settings. */
    showNewIntegration: (instanceId: string) =>
      show({ instanceId: JSON.stringify(instanceId), instanceSettingsOpen: instanceId }),
  };
}
