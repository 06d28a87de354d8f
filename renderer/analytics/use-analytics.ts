import { useMemo } from 'react';
import { productAnalytics } from '#renderer/analytics/product-analytics.ts';
import { sendWebEvent } from '#renderer/analytics/web-analytics.tsx';
import { useCurrentOrganization, useCurrentOrgId } from '#renderer/data/use-current-organization.ts';

/** Traits by which organizations are told apart in product analytics. */
export interface OrganizationTraits {
  name: string;
  serverStateId?: string | undefined;
  documentCount: number;
  pluginCount: number;
  acceptedVendors: number;
  startDate?: string | undefined;
  documentsPerMonthAvg: number;
  /** By year and month index: "2024-0" is January. */
  documentsPerMonth: Record<string, number>;
  documentsPerMonthTrimmedMean: number;
}

/** Reports what the user does. Its object stays the same while the same organization is open. */
export function useAnalytics() {
  const organization = useCurrentOrganization();
  const orgId = useCurrentOrgId();
  const orgName = organization.$isLoaded ? organization.name : undefined;

  return useMemo(
    () => ({
      track: (event: string, properties: Record<string, unknown> = {}) => {
        sendWebEvent(event, { ...properties, org_id: orgId, org_name: orgName });
        productAnalytics.capture(event, properties);
      },
      identify: (accountId: string, person: { name: string; version: string }) =>
        productAnalytics.identify(accountId, person),
      group: (id: string, traits: OrganizationTraits) => productAnalytics.group(id, { ...traits }),
      logout: () => productAnalytics.reset(),
    }),
    [orgId, orgName],
  );
}
export type Analytics = ReturnType<typeof useAnalytics>;
