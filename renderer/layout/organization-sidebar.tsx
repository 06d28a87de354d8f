import {
  BanknoteIcon,
  ChevronRightIcon,
  FilesIcon,
  InboxIcon,
  LayoutGridIcon,
  Table2Icon,
  Trash2Icon,
} from 'lucide-react';
import { createSearchParams, useLocation, useNavigate, useSearchParams } from 'react-router';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { signInQueue, useBrowserSnapshot } from '#renderer/browser/browser-state.ts';
import { useCurrentOrganization, useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useDocumentFilter } from '#renderer/documents/use-document-filter.ts';
import { getInstanceDisplayName } from '#renderer/integrations/instance-display-name.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { AppLayout } from '#renderer/layout/app-layout.tsx';
import { ArchivedIntegrationsGroup } from '#renderer/layout/archived-integrations-group.tsx';
import { Folding } from '#renderer/layout/folding.tsx';
import { SidebarNavItem } from '#renderer/layout/sidebar-nav-item.tsx';
import { useFeatureFlag } from '#renderer/layout/use-feature-flag.ts';

type SubPage = 'unknown-vendors' | 'transactions' | 'deleted-documents' | 'invoices/spreadsheet' | 'collect';

/** Entries show once their page is in the route table and here. */
const finishedPages: ReadonlySet<SubPage> = new Set<SubPage>(['deleted-documents']);

/** Navigation of the document pages. */
export function OrganizationSidebar() {
  const { t } = useI18n();
  return (
    <AppLayout
      title={t('common.allInvoices')}
      renderNavigationTop={() => <PageEntries />}
      renderNavigation={() => <Integrations />}
      renderNavigationFooter={() => <DeletedDocumentsEntry />}
    />
  );
}

/** Where the user is below the organization, and the ways to go on from there. */
function useDocumentPages() {
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  const [search] = useSearchParams();
  const path = useLocation()
    .pathname.replace(`/org/${orgId}`, '')
    .replaceAll(/^\/|\/$/g, '');
  return {
    isOpen: (page: SubPage) => path === page,
    isOnDocuments: path === '',
    open: (page: SubPage) => void navigate(`/org/${orgId}/${page}`),
    /** All documents, or those of one integration. The period stays as it is. */
    showDocuments: (instanceId?: string) => {
      const period = search.get('period');
      const filter = createSearchParams({
        ...(period !== null && { period }),
        ...(instanceId !== undefined && { instanceId: JSON.stringify(instanceId) }),
      });
      void navigate({ pathname: `/org/${orgId}`, search: String(filter) }, { replace: path === '' });
    },
  };
}

function PageEntries() {
  const { t } = useI18n();
  const pages = useDocumentPages();
  const [filter] = useDocumentFilter();
  const hasSpreadsheet = useFeatureFlag('invoice-spreadsheet-tab');
  const hasTransactions = useFeatureFlag('csv-import-and-matching');
  const hasCollect = useFeatureFlag('collect-tab') === true;

  return (
    <>
      <SidebarNavItem
        icon={<FilesIcon />}
        active={pages.isOnDocuments && filter.instanceId === undefined && !filter.unsorted}
        onClick={() => pages.showDocuments()}
      >
        {t('common.allInvoices')}
      </SidebarNavItem>
      {hasSpreadsheet && finishedPages.has('invoices/spreadsheet') && (
        <SidebarNavItem
          icon={<Table2Icon />}
          active={pages.isOpen('invoices/spreadsheet')}
          onClick={() => pages.open('invoices/spreadsheet')}
        >
          {t('common.spreadsheet')}
        </SidebarNavItem>
      )}
      {hasTransactions && finishedPages.has('transactions') && (
        <SidebarNavItem
          icon={<BanknoteIcon />}
          active={pages.isOpen('transactions')}
          onClick={() => pages.open('transactions')}
        >
          {t('common.transactions')}
        </SidebarNavItem>
      )}
      {hasCollect && finishedPages.has('collect') && (
        <SidebarNavItem icon={<LayoutGridIcon />} badge={<CollectBadge />} onClick={() => pages.open('collect')}>
          {t('common.collect')}
        </SidebarNavItem>
      )}
      {finishedPages.has('unknown-vendors') && <InboxEntry />}
    </>
  );
}

function CollectBadge() {
  const { t } = useI18n();
  const signIns = signInQueue(useBrowserSnapshot()).length;
  return (
    <>
      {signIns > 0 && (
        <WithTooltip content={t('browser.indicatorSignIns', { count: signIns })}>
          <span className="rounded-full bg-press px-1.5 text-micro font-semibold tabular-nums">{signIns}</span>
        </WithTooltip>
      )}
      <ChevronRightIcon className="size-3.5!" />
    </>
  );
}

function InboxEntry() {
  const { t } = useI18n();
  const { isOpen, open } = useDocumentPages();
  const organization = useCurrentOrganization({
    unsortedInvoices: true,
    pluginInstances: { $each: { $onError: 'catch' } },
  });
  const count = organization.$isLoaded ? organization.unsortedInvoices.$jazz.raw.keys().length : undefined;
  const hasMail =
    organization.$isLoaded &&
    organization.pluginInstances?.some((instance) => instance.$isLoaded && instance.pluginId === 'mail');

  return (
    <Folding open={count !== 0 || hasMail === true || isOpen('unknown-vendors')}>
      <SidebarNavItem
        icon={<InboxIcon />}
        active={isOpen('unknown-vendors')}
        badge={
          count ? (
            <span className="rounded-full bg-danger px-1.5 text-micro font-semibold text-white tabular-nums">
              {count > 99 ? '99+' : count}
            </span>
          ) : undefined
        }
        onClick={() => open('unknown-vendors')}
      >
        {t('common.inbox')}
      </SidebarNavItem>
    </Folding>
  );
}

function DeletedDocumentsEntry() {
  const { t } = useI18n();
  const { isOpen, open } = useDocumentPages();
  const organization = useCurrentOrganization({ deletedDocuments: true });
  const hasDeleted = organization.$isLoaded && organization.deletedDocuments.$jazz.raw.keys().length > 0;
  return (
    <Folding open={hasDeleted && finishedPages.has('deleted-documents')}>
      <SidebarNavItem
        icon={<Trash2Icon />}
        active={isOpen('deleted-documents')}
        onClick={() => open('deleted-documents')}
      >
        {t('common.recentlyDeleted')}
      </SidebarNavItem>
    </Folding>
  );
}

function Integrations() {
  const organization = useCurrentOrganization({ pluginInstances: { $each: { $onError: 'catch' } } });
  // Those that do not load are left out; the others are no worse for it.
  const instances = (organization.$isLoaded ? [...(organization.pluginInstances ?? [])] : []).flatMap((instance) =>
    instance.$isLoaded ? [instance] : [],
  );
  const archived = instances.filter(({ archivedAt }) => archivedAt);

  return (
    <>
      {instances.map(
        (instance) => !instance.archivedAt && <IntegrationEntry key={instance.$jazz.id} instance={instance} />,
      )}
      {archived.length > 0 && (
        <ArchivedIntegrationsGroup count={archived.length}>
          {archived.map((instance) => (
            <IntegrationEntry key={instance.$jazz.id} instance={instance} />
          ))}
        </ArchivedIntegrationsGroup>
      )}
    </>
  );
}

function IntegrationEntry({ instance }: { instance: PluginInstance }) {
  const { isOnDocuments, showDocuments } = useDocumentPages();
  const [filter] = useDocumentFilter();
  const { id } = instance.$jazz;
  return (
    <SidebarNavItem
      icon={<IntegrationIcon pluginId={instance.pluginId} />}
      active={isOnDocuments && filter.instanceId === id}
      onClick={() => showDocuments(id)}
    >
      {getInstanceDisplayName(instance)}
    </SidebarNavItem>
  );
}
