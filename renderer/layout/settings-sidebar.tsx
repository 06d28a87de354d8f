import { BlocksIcon, LandmarkIcon, SettingsIcon, StoreIcon, UploadIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import { useNavigate } from 'react-router';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useFeatureFlag } from '#renderer/data/use-feature-flag.ts';
import { AddIntegrationPicker } from '#renderer/integrations/add-integration-picker.tsx';
import { SettingsIntegrations } from '#renderer/integrations/sidebar/settings-integrations.tsx';
import { usePluginInstances } from '#renderer/integrations/use-plugin-instances.ts';
import { SidebarNavItem } from '#renderer/kit/sidebar-nav-item.tsx';
import { useHotkey } from '#renderer/kit/use-hotkey.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useSearchWithFilter } from '#renderer/kit/use-search-with-period.ts';
import { AppLayout } from '#renderer/layout/app-layout.tsx';

/** Navigation of the settings pages. Escape leads back to the documents. */
export function SettingsSidebar() {
  const { t } = useI18n();
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  const search = useSearchWithFilter();
  const hasTransactions = useFeatureFlag('csv-import-and-matching');
  useHotkey('escape', () => void navigate(`/org/${orgId}${search}`));

  return (
    <AppLayout
      title={t('common.settings')}
      variant="settings"
      disableOrganizationSwitcher
      renderNavigationTop={() => (
        <>
          <SidebarHeading>{t('common.general')}</SidebarHeading>
          <SidebarNavItem href={`/org/${orgId}/settings/general`} icon={<SettingsIcon />}>
            {t('common.settings')}
          </SidebarNavItem>
          <SidebarNavItem href={`/org/${orgId}/settings/plugins`} icon={<BlocksIcon />}>
            {t('common.plugins')}
          </SidebarNavItem>
          <SidebarNavItem href={`/org/${orgId}/settings/vendors`} icon={<StoreIcon />}>
            {t('common.vendors')}
          </SidebarNavItem>
          <SidebarNavItem href={`/org/${orgId}/settings/export`} icon={<UploadIcon />}>
            {t('common.export')}
          </SidebarNavItem>
          {hasTransactions && (
            <SidebarNavItem href={`/org/${orgId}/settings/bank-accounts`} icon={<LandmarkIcon />}>
              {t('common.bankAccounts')}
            </SidebarNavItem>
          )}
          <IntegrationsHeading />
        </>
      )}
      renderNavigation={() => <SettingsIntegrations />}
    />
  );
}

function IntegrationsHeading() {
  const { t } = useI18n();
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  const { length: count } = usePluginInstances().pluginInstances;
  return (
    <div className="mt-4 flex items-center justify-between">
      <SidebarHeading>
        {t('common.yourIntegrations')} {count > 0 && `(${count})`}
      </SidebarHeading>
      <AddIntegrationPicker onAdd={({ $jazz }) => void navigate(`/org/${orgId}/instance/${$jazz.id}/settings`)} />
    </div>
  );
}

function SidebarHeading({ children }: { children: ReactNode }) {
  return <h2 className="py-1.5 pl-2 text-small font-medium text-muted">{children}</h2>;
}
