import { RouterProvider } from 'react-router';
import { FullScreenMessage } from '#renderer/account/full-screen-message.tsx';
import { SignInQuestionDialog } from '#renderer/account/sign-in-question-dialog.tsx';
import { useDesktopLaunchReport, useIdentifyAccount } from '#renderer/analytics/use-account-reports.ts';
import { useDeepLinkSignIn } from '#renderer/data/use-deep-link-sign-in.ts';
import { useMainProcessSync } from '#renderer/data/use-main-process-sync.ts';
import { useWaitingFiles } from '#renderer/documents/use-waiting-files.ts';
import { usePluginCatalogRefresh } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { usePluginCatalogKey } from '#renderer/integrations/use-plugin-catalog-key.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { FeatureFlagsDialog } from '#renderer/layout/feature-flags-dialog.tsx';
import { useUnopenedLinks } from '#renderer/layout/use-unopened-links.ts';
import { useBegunDeletions } from '#renderer/organizations/use-begun-deletions.ts';
import { appRouter } from '#renderer/routes.tsx';
import { useMcpToggleShortcut } from '#renderer/settings/agents/use-mcp-toggle-shortcut.ts';

/** The main window's pages, and what has to go on whichever of them is open. */
export function App() {
  useIdentifyAccount();
  useDesktopLaunchReport();
  useMainProcessSync();
  const signInQuestion = useDeepLinkSignIn();
  usePluginCatalogKey();
  usePluginCatalogRefresh();
  useMcpToggleShortcut();
  useUnopenedLinks();
  useWaitingFiles();
  const isLeaving = useBegunDeletions();
  const { t } = useI18n();
  if (isLeaving) return <FullScreenMessage title={t('dialogs.deleting')} message={t('dialogs.yourAccount')} />;
  return (
    <>
      <RouterProvider router={appRouter} />
      {signInQuestion && <SignInQuestionDialog {...signInQuestion} />}
      {!import.meta.env.VITE_PACKAGED && <FeatureFlagsDialog />}
    </>
  );
}
