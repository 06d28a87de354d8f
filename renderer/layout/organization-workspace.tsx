import { Outlet } from 'react-router';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { DocumentDropZone } from '#renderer/documents/document-drop-zone.tsx';
import { useOrganizationServerRegistration } from '#renderer/organizations/use-organization-server-registration.ts';
import { useProfileServerStateLinks } from '#renderer/organizations/use-profile-server-state-links.ts';

/** Encloses every page of an organization: what has to go on while any of them is open lives here. */
export function OrganizationWorkspace() {
  useOrganizationServerRegistration();
  useProfileServerStateLinks();
  const organization = useCurrentOrganization();
  return (
    <DocumentDropZone
      organization={organization.$isLoaded ? { id: organization.$jazz.id, name: organization.name } : undefined}
    >
      <Outlet />
    </DocumentDropZone>
  );
}
