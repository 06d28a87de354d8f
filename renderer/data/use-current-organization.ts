import type { ResolveQuery, ResolveQueryStrict } from 'jazz-tools';
import { useCoState } from 'jazz-tools/react';
import { useEffect } from 'react';
import { useParams } from 'react-router';
import { Organization } from '#main/data/shared/organization.ts';
import { lastOrganizationKey } from '#renderer/data/last-organization.ts';

/** Undefined outside the pages of an organization. */
export const useCurrentOrgId = () => useParams<'orgId'>().orgId;

/**
 * The open organization, loaded as deep as `resolve` says and followed from then on.
 *
 * Test `$isLoaded`. Ask for no more than the page shows: every change below it draws the page again.
 */
export function useCurrentOrganization<const Resolve extends ResolveQuery<typeof Organization> = true>(
  resolve?: ResolveQueryStrict<typeof Organization, Resolve>,
) {
  const orgId = useCurrentOrgId();
  useEffect(() => {
    if (orgId && orgId !== 'undefined' && orgId !== 'null') localStorage.setItem(lastOrganizationKey, orgId);
  }, [orgId]);
  return useCoState(Organization, orgId, { resolve });
}
