import { useCoStates } from 'jazz-tools/react';
import { useEffect, useMemo, useState } from 'react';
import { Group, Panel } from 'react-resizable-panels';
import type { Document } from '#main/data/shared/document.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { DocumentPages } from '#renderer/documents/detail/document-pages.tsx';
import { EmailHeaderCard } from '#renderer/documents/inbox/email-header-card.tsx';
import { EmptyInbox } from '#renderer/documents/inbox/empty-inbox.tsx';
import {
  findNextChoice,
  groupInbox,
  type InboxChoice,
  type InboxGroup,
  resolveChoice,
  searchInbox,
} from '#renderer/documents/inbox/inbox-groups.ts';
import { InboxDocumentRow, InboxVendorRow } from '#renderer/documents/inbox/inbox-rows.tsx';
import { InboxVendorCard } from '#renderer/documents/inbox/inbox-vendor-card.tsx';
import { UnavailableDocuments } from '#renderer/documents/inbox/unavailable-documents.tsx';
import { useInboxDecisions } from '#renderer/documents/inbox/use-inbox-decisions.ts';
import { useVendorListRepair } from '#renderer/documents/inbox/use-vendor-list-repair.ts';
import { useDocuments } from '#renderer/documents/use-document-list.ts';
import { useDocumentDrag } from '#renderer/exports/files/use-document-drag.ts';
import { EmptyState } from '#renderer/kit/empty-state.tsx';
import { PageHeader } from '#renderer/kit/page-header.tsx';
import { ResizeHandle } from '#renderer/kit/resize-handle.tsx';
import { SearchableList } from '#renderer/kit/searchable-list.tsx';
import { useHotkey } from '#renderer/kit/use-hotkey.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { VendorDetailsDialog } from '#renderer/vendors/vendor-details-dialog.tsx';

const getKey = ({ key }: InboxGroup) => key;
const getId = ({ $jazz }: Document) => $jazz.id;

/** A key that is held down decides about one document, not about all. */
const once = (decide: () => void) => (event: KeyboardEvent) => {
  if (!event.repeat) decide();
};

/** Mailed documents of vendors that nobody has decided about yet, vendor by vendor. */
export function InboxPage() {
  const { t } = useI18n();
  const inbox = useDocuments({ getAll: true, unsorted: true });
  const groups = useInboxGroups(inbox.invoices);
  const documentDrag = useDocumentDrag(useDocumentCollection('unsortedInvoices').rows);
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState<InboxChoice>({ column: 'vendors' });
  const [editedVendor, setEditedVendor] = useState<Vendor>();

  const shown = useMemo(() => searchInbox(groups, search), [groups, search]);
  const choice = resolveChoice(shown, chosen);
  const group = shown.find(({ key }) => key === choice.vendorKey);
  const document = group?.documents.find(({ $jazz }) => $jazz.id === choice.documentId);
  const decide = useInboxDecisions(({ key }, documents) => setChosen(findNextChoice(shown, key, documents)));

  const accept = () => void (group && document && decide.accept(group, document));
  const reject = () => void (group && document && decide.reject(group, document));
  // Enter would press what led here once more.
  useEffect(() => (window.document.activeElement as HTMLElement | null)?.blur(), []);
  useHotkey('arrowright', () => setChosen({ ...choice, column: 'invoices' }));
  useHotkey('arrowleft', () => setChosen({ ...choice, column: 'vendors' }));
  useHotkey('enter', once(accept));
  useHotkey('delete', once(reject));
  useHotkey('backspace', once(reject));

  const vendorGroups = useMemo(
    () => (shown.length > 0 ? [{ header: t('common.vendors'), items: shown }] : []),
    [shown, t],
  );
  const documentGroups = useMemo(
    () => (group ? [{ header: t('common.invoices'), items: group.documents }] : []),
    [group, t],
  );

  return (
    <>
      <Group className="min-h-0 flex-1" id="inbox">
        <Panel id="vendors" defaultSize="30" minSize={250} className="flex flex-col">
          <PageHeader title={t('common.inbox')} />
          <UnavailableDocuments />
          <SearchableList
            label={t('common.vendors')}
            groups={vendorGroups}
            getItemKey={getKey}
            activeItem={choice.vendorKey}
            onActiveChange={(vendorKey) => {
              const next = shown.find(({ key }) => key === vendorKey);
              setChosen({ vendorKey, documentId: next?.documents[0]?.$jazz.id, column: 'vendors' });
            }}
            disableHotkeys={choice.column !== 'vendors'}
            search={search}
            onSearchChange={setSearch}
            searchPlaceholder={t('common.searchVendors')}
            loadingLabel={t('common.loadingVendors')}
            isLoading={inbox.isLoading && !inbox.isLost}
            renderItem={(item, state) => <InboxVendorRow group={item} {...state} />}
            emptyState={
              !inbox.isLost && (search.trim() === '' ? <EmptyInbox /> : <EmptyState title={t('app.noVendorSearch')} />)
            }
          />
        </Panel>
        <ResizeHandle />
        <Panel id="documents" defaultSize="30" minSize={250} className="flex flex-col">
          {group?.vendor && (
            <InboxVendorCard
              key={group.key}
              vendor={group.vendor}
              onAlwaysAccept={() => void decide.alwaysAccept(group)}
              onAlwaysDelete={() => void decide.alwaysIgnore(group)}
              onSettings={() => setEditedVendor(group.vendor)}
            />
          )}
          <SearchableList
            label={t('common.invoices')}
            groups={documentGroups}
            getItemKey={getId}
            activeItem={choice.documentId}
            onActiveChange={(documentId) => setChosen({ ...choice, documentId, column: 'invoices' })}
            disableHotkeys={choice.column !== 'invoices'}
            loadingLabel={t('common.loadingInvoices')}
            isLoading={inbox.isLoading && !inbox.isLost}
            renderItem={(item, state) => (
              <InboxDocumentRow
                document={item}
                onAccept={() => group && void decide.accept(group, item)}
                onReject={() => group && void decide.reject(group, item)}
                {...state}
              />
            )}
            emptyState={shown.length > 0 && <EmptyState title={t('app.selectVendorToViewInvoices')} />}
          />
        </Panel>
        <ResizeHandle />
        <Panel id="detail" minSize="30" className="flex flex-col bg-sunken">
          {document && (
            <>
              <EmailHeaderCard invoice={document} onAccept={accept} onDelete={reject} />
              <div className="group relative flex min-h-0 flex-1" {...documentDrag}>
                <DocumentPages documentId={document.$jazz.id} />
                {document.metadata?.email?.filename && (
                  <p className="pointer-events-none absolute inset-x-0 top-2 mx-auto w-fit max-w-4/5 truncate rounded-full bg-raised px-3 py-1 text-small opacity-0 shadow-card transition-opacity group-hover:opacity-100">
                    {document.metadata.email.filename}
                  </p>
                )}
              </div>
            </>
          )}
        </Panel>
      </Group>
      <VendorDetailsDialog
        vendor={editedVendor}
        open={editedVendor !== undefined}
        onOpenChange={(isOpen) => !isOpen && setEditedVendor(undefined)}
      />
    </>
  );
}

function useInboxGroups(documents: readonly Document[]): readonly InboxGroup[] {
  const vendorIds = useMemo(
    () => [...new Set(documents.flatMap(({ $jazz }) => $jazz.refs.vendor?.id ?? []))],
    [documents],
  );
  const records = useCoStates(Vendor, vendorIds);
  const vendors = useMemo(() => listLoaded(records), [records]);
  useVendorListRepair(vendors);
  return useMemo(() => groupInbox(documents, vendors), [documents, vendors]);
}
