import {
  BanknoteIcon,
  ChevronRightIcon,
  FilesIcon,
  InboxIcon,
  LayoutGridIcon,
  Table2Icon,
  Trash2Icon,
} from 'lucide-react';
import { signInQueue, useBrowserSnapshot } from '#renderer/browser/browser-state.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentPages } from '#renderer/data/use-document-pages.ts';
import { useFeatureFlag } from '#renderer/data/use-feature-flag.ts';
import { useDocumentFilter } from '#renderer/documents/use-document-filter.ts';
import { useUnsortedCount } from '#renderer/documents/use-document-list.ts';
import { useIsRunAllRunning } from '#renderer/integrations/collect/run-all-state.ts';
import { useCollectInstances } from '#renderer/integrations/collect/use-collect-instances.ts';
import { SidebarIntegrations } from '#renderer/integrations/sidebar/sidebar-integrations.tsx';
import { Folding } from '#renderer/kit/folding.tsx';
import { SidebarNavItem } from '#renderer/kit/sidebar-nav-item.tsx';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { AppLayout } from '#renderer/layout/app-layout.tsx';

/** Navigation of the document pages. */
export function OrganizationSidebar() {
  const { t } = useI18n();
  const { showNewIntegration } = useDocumentPages();
  return (
    <AppLayout
      title={t('common.allInvoices')}
      onPluginAdded={showNewIntegration}
      renderNavigationTop={() => <PageEntries />}
      renderNavigation={() => <SidebarIntegrations />}
      renderNavigationFooter={() => <DeletedDocumentsEntry />}
    />
  );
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
      {hasSpreadsheet && (
        <SidebarNavItem
          icon={<Table2Icon />}
          active={pages.isOpen('invoices/spreadsheet')}
          onClick={() => pages.open('invoices/spreadsheet')}
        >
          {t('common.spreadsheet')}
        </SidebarNavItem>
      )}
      {hasTransactions && (
        <SidebarNavItem
          icon={<BanknoteIcon />}
          active={pages.isOpen('transactions')}
          onClick={() => pages.open('transactions')}
        >
          {t('common.transactions')}
        </SidebarNavItem>
      )}
      {hasCollect && (
        <SidebarNavItem icon={<LayoutGridIcon />} badge={<CollectBadge />} onClick={() => pages.open('collect')}>
          {t('common.collect')}
        </SidebarNavItem>
      )}
      <InboxEntry />
    </>
  );
}

function CollectBadge() {
  const { t } = useI18n();
  const { instances } = useCollectInstances();
  const waiting = signInQueue(useBrowserSnapshot());
  const signIns = instances.filter(({ $jazz }) => waiting.some(({ id }) => id === $jazz.id)).length;
  const isRunAll = useIsRunAllRunning();
  return (
    <>
      {signIns > 0 ? (
        <WithTooltip content={t('browser.indicatorSignIns', { count: signIns })}>
          <span className="rounded-full bg-press px-1.5 text-micro font-semibold tabular-nums">{signIns}</span>
        </WithTooltip>
      ) : (
        isRunAll && <Spinner className="size-3.5" />
      )}
      <ChevronRightIcon className="size-3.5!" />
    </>
  );
}

function InboxEntry() {
  const { t } = useI18n();
  const { isOpen, open } = useDocumentPages();
  const organization = useCurrentOrganization({ pluginInstances: { $each: { $onError: 'catch' } } });
  const { unsortedCount, isLoading } = useUnsortedCount();
  const count = isLoading ? undefined : unsortedCount;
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
    <Folding open={hasDeleted}>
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
