/* oxlint-disable react/purity, react-hooks/exhaustive-deps -- this page is there to be measured */
import { Account } from 'jazz-tools';
import { useCoState } from 'jazz-tools/react';
import { Suspense, useLayoutEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { type DocumentMap, OtherDocument } from '#main/data/shared/document.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { createRowCache } from '#renderer/data/list-rows.ts';
import { SyncProvider } from '#renderer/data/sync-provider.tsx';
import { useDeepLinkSignIn } from '#renderer/data/use-deep-link-sign-in.ts';
import { useDocuments } from '#renderer/data/use-documents.ts';
import { useMainProcessSync } from '#renderer/data/use-main-process-sync.ts';
import { I18nProvider } from '#renderer/kit/i18n-provider.tsx';

const orgIdKey = 'lastSelectedOrganization';
const listRows = createRowCache((document, key) => ({ key, note: document.note ?? '', date: document.date }));

function RecordsPage() {
  useMainProcessSync();
  useDeepLinkSignIn();
  const [orgId, setOrgId] = useState(() => localStorage.getItem(orgIdKey) ?? undefined);
  const organization = useCoState(Organization, orgId);
  const { documents, isComplete } = useDocuments(
    organization.$isLoaded ? organization.$jazz.refs.invoices?.id : undefined,
  );
  const start = performance.now();
  const rows = documents ? listRows(documents).toSorted((a, b) => b.date.getTime() - a.date.getTime()) : [];
  renders.push({ at: start, took: performance.now() - start, rows: rows.length });
  useLayoutEffect(() => {
    Object.assign(window, { rows, documents, isComplete, setOrgId });
  });
  return (
    <ul>
      {rows.slice(0, 50).map(({ key, note }) => (
        <li key={key}>{`${key} ${note}`}</li>
      ))}
    </ul>
  );
}
const renders: object[] = [];
Object.assign(window, { renders });
export { Account, OtherDocument, type DocumentMap };

createRoot(document.body).render(
  <I18nProvider>
    <Suspense>
      <SyncProvider>
        <RecordsPage />
      </SyncProvider>
    </Suspense>
  </I18nProvider>,
);
