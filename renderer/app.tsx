import { RouterProvider } from 'react-router';
import { useDeepLinkSignIn } from '#renderer/data/use-deep-link-sign-in.ts';
import { useMainProcessSync } from '#renderer/data/use-main-process-sync.ts';
import { appRouter } from '#renderer/routes.tsx';

/** The main window's pages, and what has to go on whichever of them is open. */
export function App() {
  useMainProcessSync();
  useDeepLinkSignIn();
  return <RouterProvider router={appRouter} />;
}
