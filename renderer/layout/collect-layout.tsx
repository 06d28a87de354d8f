import { LayoutGridIcon } from 'lucide-react';
import { createSearchParams, Navigate, useNavigate } from 'react-router';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { useEmbeddedSurfaceClaim } from '#renderer/browser/use-embedded-surface-claim.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useFeatureFlag } from '#renderer/data/use-feature-flag.ts';
import { CollectIntegrationList } from '#renderer/integrations/collect/collect-integration-list.tsx';
import { useIsRunAllRunning } from '#renderer/integrations/collect/run-all-state.ts';
import { useCollectSelection } from '#renderer/integrations/collect/use-collect-selection.ts';
import { SidebarNavItem } from '#renderer/kit/sidebar-nav-item.tsx';
import { StatusDot } from '#renderer/kit/status-tone.tsx';
import { useHotkey } from '#renderer/kit/use-hotkey.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { AppLayout } from '#renderer/layout/app-layout.tsx';

/** Not everybody has the page yet; whoever has it not is led back. */
export function CollectRouteGuard() {
  const orgId = useCurrentOrgId();
  if (useFeatureFlag('collect-tab') === false) return <Navigate to={orgId ? `/org/${orgId}` : '/'} replace />;
  return <CollectLayout />;
}

/** The page on which everything is collected, with the vendors' pages inside it. Escape leads back step by step. */
function CollectLayout() {
  const { t } = useI18n();
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  const { shownTabId } = useCollectSelection();
  useEmbeddedSurfaceClaim();
  useHotkey('escape', () => (shownTabId === undefined ? void navigate(`/org/${orgId}`) : browserActions.hide()));

  const showNewIntegration = (instanceId: string) => {
    const search = createSearchParams({ integration: instanceId, instanceSettingsOpen: instanceId });
    void navigate({ pathname: `/org/${orgId}/collect`, search: String(search) });
  };
  return (
    <AppLayout
      title={t('common.collect')}
      variant="collect"
      disableOrganizationSwitcher
      backTo={`/org/${orgId}`}
      onPluginAdded={showNewIntegration}
      renderNavigationTop={() => <CollectOverviewNavItem />}
      renderNavigation={() => <CollectIntegrationList />}
    />
  );
}

function CollectOverviewNavItem() {
  const { t } = useI18n();
  const { shownTabId, selectedIntegration, select } = useCollectSelection();
  const isRunAllRunning = useIsRunAllRunning();
  return (
    <SidebarNavItem
      icon={<LayoutGridIcon />}
      active={shownTabId === undefined && selectedIntegration === undefined}
      badge={isRunAllRunning && <StatusDot tone="green" pulsing className="size-1.5" />}
      onClick={() => select()}
    >
      {t('common.overview')}
    </SidebarNavItem>
  );
}
