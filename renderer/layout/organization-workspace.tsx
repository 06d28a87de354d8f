import type { MaybeLoaded } from 'jazz-tools';
import { useEffect, useRef } from 'react';
import { Outlet } from 'react-router';
import type { Organization } from '#main/data/shared/organization.ts';
import { OrganizationReport } from '#renderer/analytics/organization-report.tsx';
import { isAnalyticsConfigured } from '#renderer/analytics/product-analytics.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useScrapeProgressEvents } from '#renderer/documents/ai/use-scrape-progress-events.ts';
import { DocumentDropZone } from '#renderer/documents/document-drop-zone.tsx';
import { useBegunMoves } from '#renderer/documents/use-document-trash.ts';
import { useInboxAutoRules } from '#renderer/documents/use-inbox-auto-rules.ts';
import { useAbandonedBatch } from '#renderer/integrations/collect/use-abandoned-batch.ts';
import { RunActivityDock } from '#renderer/integrations/dock/run-activity-dock.tsx';
import { useSignInConfirmations } from '#renderer/integrations/dock/use-sign-in-confirmations.ts';
import { PluginCreationDialogs } from '#renderer/integrations/heal/plugin-creation-dialogs.tsx';
import { useCreatedPluginsSync } from '#renderer/integrations/heal/use-created-plugins-sync.ts';
import { useMailTokenRefresh } from '#renderer/integrations/mail/use-mail-token-refresh.ts';
import { DynamicConfigPromptHost } from '#renderer/integrations/runs/dynamic-config-prompt.tsx';
import { PluginStoppedDialog } from '#renderer/integrations/runs/plugin-stopped-dialog.tsx';
import { usePluginRunStateSync } from '#renderer/integrations/runs/use-plugin-run-state-sync.ts';
import { IntegrationSettingsDialog } from '#renderer/integrations/settings/integration-settings-dialog.tsx';
import { useReportIssueRequests } from '#renderer/integrations/settings/use-report-issue-requests.ts';
import { PartBoundaries } from '#renderer/kit/part-boundary.tsx';
import { useMemberKeys } from '#renderer/organizations/use-member-keys.ts';
import { useOrganizationServerRegistration } from '#renderer/organizations/use-organization-server-registration.ts';
import { useProfileServerStateLinks } from '#renderer/organizations/use-profile-server-state-links.ts';
import { useBegunStatements } from '#renderer/transactions/use-begun-statements.ts';

/** Encloses every page of an organization: what has to go on while any of them is open lives here. */
export function OrganizationWorkspace() {
  useOrganizationServerRegistration();
  useProfileServerStateLinks();
  useMemberKeys();
  usePluginRunStateSync();
  useCreatedPluginsSync();
  useMailTokenRefresh();
  useInboxAutoRules();
  useReportIssueRequests();
  useSignInConfirmations();
  useAbandonedBatch();
  useScrapeProgressEvents();
  useBegunMoves();
  useBegunStatements();
  const organization = useCurrentOrganization();
  useOrganizationMigration(organization);
  return (
    <DocumentDropZone
      organization={organization.$isLoaded ? { id: organization.$jazz.id, name: organization.name } : undefined}
    >
      <Outlet />
      <PartBoundaries renderFailure={() => null}>
        <IntegrationSettingsDialog />
        <DynamicConfigPromptHost />
        <PluginCreationDialogs />
        <PluginStoppedDialog />
        <RunActivityDock />
        {isAnalyticsConfigured && <OrganizationReport />}
      </PartBoundaries>
    </DocumentDropZone>
  );
}

/** Once for each organization opened: brings the records of earlier versions up to date. */
function useOrganizationMigration(organization: MaybeLoaded<Organization>): void {
  const migratedId = useRef<string>(undefined);
  useEffect(() => {
    if (!organization.$isLoaded || migratedId.current === organization.$jazz.id) return;
    migratedId.current = organization.$jazz.id;
    runMigrations(organization).catch((error: unknown) => console.error('Failed to run org migrations', error));
  }, [organization]);
}

async function runMigrations(organization: Organization): Promise<void> {
  console.log('Running org migrations');
  // The page shows first: this brings the rules for mail with it.
  const { migrateOrganizationVendors } = await import('#main/intake/shared/migrate-organization-vendors.ts');
  await migrateOrganizationVendors(organization);
}
