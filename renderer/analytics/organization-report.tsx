import { useEffect, useRef } from 'react';
import { documentDay } from '#main/data/shared/document-day.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { getOrganizationUsageStats } from '#renderer/analytics/organization-usage.ts';
import { type OrganizationTraits, useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';

/** Changes often come in bursts. */
const quietMs = 1000;

/** Tells product analytics of each organization that is opened, once all its documents are known. */
export function OrganizationReport(): null {
  const { group } = useAnalytics();
  const organization = useCurrentOrganization();
  const { rows, isComplete } = useDocumentCollection('invoices');
  const reportedId = useRef<string>(undefined);

  useEffect(() => {
    if (!organization.$isLoaded || !isComplete || reportedId.current === organization.$jazz.id) return undefined;
    const { id } = organization.$jazz;
    const report = async () => {
      const dates = rows.map(({ date }) => date);
      group(id, await describeOrganization(organization, dates));
      reportedId.current = id;
    };
    const timer = setTimeout(() => {
      report().catch((error: unknown) => console.debug('The organization was not reported', error));
    }, quietMs);
    return () => clearTimeout(timer);
  }, [organization, rows, isComplete, group]);
  return null;
}

async function describeOrganization(
  organization: Organization,
  dates: readonly (Date | undefined)[],
): Promise<OrganizationTraits> {
  const { name, startDate, pluginInstances, vendors, $jazz } = await organization.$jazz.ensureLoaded({
    resolve: { pluginInstances: true, vendors: { $each: { $onError: 'catch' } } },
  });
  const { avgDocsPerMonth, documentsPerMonth, trimmedMean } = getOrganizationUsageStats(dates);
  return {
    name,
    serverStateId: $jazz.refs.serverState?.id,
    documentCount: dates.length,
    pluginCount: pluginInstances?.length ?? 0,
    acceptedVendors: vendors.filter((vendor) => vendor.$isLoaded && vendor.acceptanceMode !== 'ignored').length,
    startDate: startDate && documentDay(startDate).toDateString(),
    documentsPerMonthAvg: Math.round(avgDocsPerMonth),
    documentsPerMonth,
    documentsPerMonthTrimmedMean: Math.round(trimmedMean),
  };
}
