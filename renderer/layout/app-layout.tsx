import { ArrowLeftIcon, SettingsIcon, UploadIcon } from 'lucide-react';
import type { CSSProperties, ReactNode } from 'react';
import { Group, Panel, useDefaultLayout } from 'react-resizable-panels';
import { Outlet, useLocation, useNavigate } from 'react-router';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { PageBoundary } from '#renderer/errors/page-boundary.tsx';
import { ExportButton } from '#renderer/exports/dialog/export-dialog.tsx';
import { FeedbackButton } from '#renderer/feedback/feedback-button.tsx';
import { AddIntegrationPicker } from '#renderer/integrations/add-integration-picker.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { keepView } from '#renderer/kit/kept-views.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { PageHeader } from '#renderer/kit/page-header.tsx';
import { PartBoundary } from '#renderer/kit/part-boundary.tsx';
import { ResizeHandle } from '#renderer/kit/resize-handle.tsx';
import { sidebarFixedClass, sidebarScrollingClass } from '#renderer/kit/sidebar-classes.ts';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useScrollOverflow } from '#renderer/kit/use-scroll-overflow.ts';
import { useSearchWithFilter } from '#renderer/kit/use-search-with-period.ts';
import { OrganizationSwitcher } from '#renderer/layout/organization-switcher.tsx';
import { UpdateBanner } from '#renderer/layout/update-banner.tsx';
import { UserMenu } from '#renderer/layout/user-menu.tsx';
import { LostCollections } from '#renderer/organizations/lost-collections.tsx';

interface AppLayoutProps {
  /** Heads the page on settings pages. */
  title: string;
  /** Stands still above the navigation that scrolls. */
  renderNavigationTop?: () => ReactNode;
  renderNavigation?: () => ReactNode;
  renderNavigationFooter?: () => ReactNode;
  disableOrganizationSwitcher?: boolean;
  variant?: 'settings' | 'collect';
  /** Makes the button of the sidebar's header lead back there. */
  backTo?: string;
  /** Lets the sidebar's header add integrations. */
  onPluginAdded?: (instanceId: string) => void;
}

const keptWidths = { getItem: (key: string) => localStorage.getItem(key), setItem: keepView };

/** Every page of an organization: sidebar, handle, page. */
export function AppLayout(props: AppLayoutProps) {
  const isSettings = useLocation().pathname.includes('/settings');
  // The width that the user gave the sidebar holds for all layouts and for the next start.
  const layout = useDefaultLayout({ id: 'app-layout', storage: keptWidths, onlySaveAfterUserInteractions: true });
  return (
    <Group className="h-full" id="app-layout" {...layout}>
      <Panel id="sidebar" defaultSize={248} minSize={200} maxSize="30" groupResizeBehavior="preserve-pixel-size">
        <Sidebar {...props} isSettings={isSettings} />
      </Panel>
      <ResizeHandle />
      <Panel
        id="page"
        minSize="60"
        className={mergeClassNames('flex flex-col', isSettings ? 'bg-canvas' : 'bg-surface')}
      >
        <main className="flex min-h-0 flex-1 flex-col">
          {isSettings && <PageHeader title={props.title} />}
          <PartBoundary renderFailure={() => null}>
            <LostCollections />
          </PartBoundary>
          <PageBoundary>
            <Outlet />
          </PageBoundary>
        </main>
      </Panel>
    </Group>
  );
}

function Sidebar({
  renderNavigationTop,
  renderNavigation,
  renderNavigationFooter,
  disableOrganizationSwitcher = false,
  variant,
  backTo,
  onPluginAdded,
  isSettings,
}: AppLayoutProps & { isSettings: boolean }) {
  const { t } = useI18n();
  const { ref, scrollbar, above, below } = useScrollOverflow();

  return (
    <nav
      aria-label={t('common.organization')}
      style={{ '--sidebar-scrollbar': `${scrollbar}px` } as CSSProperties}
      className={mergeClassNames(
        'group/sidebar flex h-full flex-col overflow-y-auto pb-3',
        variant ? 'bg-surface' : 'bg-canvas',
      )}
    >
      <SidebarHeader isSettings={isSettings} backTo={backTo} onPluginAdded={onPluginAdded} />
      {!disableOrganizationSwitcher && (
        <div className={mergeClassNames(sidebarFixedClass, 'pb-2')}>
          <OrganizationSwitcher />
        </div>
      )}
      {renderNavigationTop && (
        <div className={mergeClassNames(sidebarFixedClass, 'pb-2')}>
          <PartBoundary>{renderNavigationTop()}</PartBoundary>
        </div>
      )}
      {/* In a low window the whole sidebar scrolls before nothing is left of this. */}
      <div className="relative flex min-h-24 flex-1 flex-col">
        <div
          ref={ref}
          className={mergeClassNames(sidebarScrollingClass, 'min-h-0 flex-1 overflow-x-hidden overflow-y-auto')}
        >
          <div className="py-1">
            <PartBoundary>{renderNavigation?.()}</PartBoundary>
          </div>
        </div>
        <EdgeLine edge="top" isVisible={above} />
        <EdgeLine edge="bottom" isVisible={below} />
      </div>
      {renderNavigationFooter && (
        <div className={mergeClassNames(sidebarFixedClass, 'pt-1')}>
          <PartBoundary>{renderNavigationFooter()}</PartBoundary>
        </div>
      )}
      <footer className={mergeClassNames(sidebarFixedClass, 'grid grid-cols-1 gap-2 pt-2')}>
        <UpdateBanner />
        {disableOrganizationSwitcher ? (
          <FeedbackButton showLabel className="justify-start text-muted" />
        ) : (
          <div className="flex items-center gap-1">
            <UserMenu showName />
            <FeedbackButton className="size-8 text-muted" />
          </div>
        )}
      </footer>
    </nav>
  );
}

interface SidebarHeaderProps {
  isSettings: boolean;
  backTo: string | undefined;
  onPluginAdded: ((instanceId: string) => void) | undefined;
}

/** Moves the window. Its buttons stay in the background until the pointer or the keyboard comes near. */
function SidebarHeader({ isSettings, backTo, onPluginAdded }: SidebarHeaderProps) {
  const { t } = useI18n();
  const navigate = useNavigate();
  const orgId = useCurrentOrgId();
  const search = useSearchWithFilter();
  const isBack = isSettings || backTo !== undefined;
  const label = t(backTo === undefined ? 'common.settings' : 'runall.exit');
  const quietClass = mergeClassNames(
    'text-muted transition duration-100 active:scale-90 active:opacity-80',
    !isBack && 'opacity-50 group-hover/sidebar:opacity-100 focus-visible:opacity-100 data-[state=open]:opacity-100',
  );
  const target = backTo ?? (isSettings ? `/org/${orgId}` : `/org/${orgId}/settings/general`);

  return (
    <header className={mergeClassNames(sidebarFixedClass, 'flex h-13 shrink-0 items-center justify-end draggable')}>
      <span className="mr-auto pl-2 text-small font-medium text-muted in-[.electron-platform-darwin]:hidden">
        Quillkite
      </span>
      {onPluginAdded && (
        <>
          <ExportButton>
            <Button
              variant="ghost"
              size="icon-sm"
              title={t('export.export')}
              aria-label={t('export.export')}
              className={quietClass}
            >
              <UploadIcon />
            </Button>
          </ExportButton>
          <AddIntegrationPicker className={quietClass} onAdd={({ $jazz }) => onPluginAdded($jazz.id)} />
        </>
      )}
      <WithTooltip content={label}>
        <Button
          variant="ghost"
          size="icon-sm"
          aria-label={label}
          className={quietClass}
          onClick={() => void navigate(target + search)}
        >
          {isBack ? <ArrowLeftIcon /> : <SettingsIcon />}
        </Button>
      </WithTooltip>
    </header>
  );
}

function EdgeLine({ edge, isVisible }: { edge: 'top' | 'bottom'; isVisible: boolean }) {
  return (
    <div
      aria-hidden
      className={mergeClassNames(
        'pointer-events-none absolute inset-x-0 h-px bg-line transition-opacity',
        edge === 'top' ? 'top-0' : 'bottom-0',
        !isVisible && 'opacity-0',
      )}
    />
  );
}
