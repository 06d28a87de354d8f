import { Outlet } from 'react-router';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { DocumentDropZone } from '#renderer/documents/document-drop-zone.tsx';
import { useTheme } from '#renderer/layout/theme.ts';

/** Encloses every page of an organization: what has to go on while any of them is open lives here. */
export function OrganizationWorkspace() {
  useTheme();
  const organization = useCurrentOrganization();
  return (
    <DocumentDropZone
      organization={organization.$isLoaded ? { id: organization.$jazz.id, name: organization.name } : undefined}
    >
      <Outlet />
    </DocumentDropZone>
  );
}
