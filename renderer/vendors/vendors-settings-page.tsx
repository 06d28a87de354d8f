import { useCoStates } from 'jazz-tools/react';
import { ArrowUpRightIcon } from 'lucide-react';
import { Fragment, type ReactNode, useMemo, useState } from 'react';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { useCurrentOrganization, useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useDocumentList } from '#renderer/documents/use-document-list.ts';
import { usePluginInstances } from '#renderer/integrations/use-plugin-instances.ts';
import { Badge } from '#renderer/kit/badge.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { Card } from '#renderer/kit/card.tsx';
import { Favicon } from '#renderer/kit/favicon.tsx';
import { CloudIcon, MailIcon } from '#renderer/kit/icons.tsx';
import { PageBody } from '#renderer/kit/page-body.tsx';
import { PageLink } from '#renderer/kit/page-link.tsx';
import { SearchField } from '#renderer/kit/search-field.tsx';
import { Table, TableBody, TableCell, TableHead, TableHeader, TableRow } from '#renderer/kit/table.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { ForWriters } from '#renderer/organizations/for-writers.tsx';
import { acceptanceModeIcons, acceptanceModeLabel } from '#renderer/vendors/acceptance-modes.tsx';
import { VendorDetailsDialog } from '#renderer/vendors/vendor-details-dialog.tsx';
import { toAbsoluteUrl } from '#renderer/vendors/vendor-domain.ts';
import { groupVendors, type IntegrationRow, listIntegrations, type VendorRow } from '#renderer/vendors/vendor-rows.ts';

/** From whom the organization's documents come, by mail and by integrations. */
export function VendorsSettingsPage() {
  const { t } = useI18n();
  const [search, setSearch] = useState('');
  const [openVendorId, setOpenVendorId] = useState<string>();
  const { invoices, isLoading } = useDocumentList({ getAll: true });
  const { vendors, areVendorsLoading } = useVendors(invoices);
  const documents = isLoading ? undefined : invoices;
  const { pluginInstances, installedPlugins, isLoading: areInstancesLoading } = usePluginInstances();
  const groups = groupVendors(vendors, documents, search);
  const integrations = listIntegrations(pluginInstances, installedPlugins ?? [], documents, search);

  return (
    <PageBody className="max-w-5xl gap-5">
      <div className="flex flex-wrap items-end justify-between gap-4">
        <div className="grid gap-1">
          <h2 className="text-title font-semibold">{t('common.vendors')}</h2>
          <p className="text-ui text-muted">{t('app.vendorsHint')}</p>
        </div>
        <SearchField
          value={search}
          onChange={setSearch}
          placeholder={t('app.searchVendors')}
          className="h-9 w-64 bg-field px-3 shadow-control"
        />
      </div>
      <ForWriters>
        <Card>
          <Table>
            <TableHeader className="sticky top-0 z-10 [&_th]:bg-surface [&_th:first-child]:rounded-tl-lg [&_th:last-child]:rounded-tr-lg">
              <TableRow className="hover:bg-transparent">
                <TableHead className="pl-5">{t('app.vendor')}</TableHead>
                <TableHead>{t('app.channel')}</TableHead>
                <TableHead>{t('app.acceptance')}</TableHead>
                <TableHead className="text-right">{t('common.invoices')}</TableHead>
                <TableHead className="w-px pr-5 text-right">{t('app.actions')}</TableHead>
              </TableRow>
            </TableHeader>
            <TableBody>
              {groups.length > 0 && <SectionRow>{t('app.emailVendors')}</SectionRow>}
              {groups.map(({ mode, rows }) => (
                <Fragment key={mode}>
                  <GroupRow>{acceptanceModeLabel(mode, t)}</GroupRow>
                  {rows.map((row) => (
                    <EmailVendorRow
                      key={row.vendor.$jazz.id}
                      row={row}
                      onEdit={() => setOpenVendorId(row.vendor.$jazz.id)}
                    />
                  ))}
                </Fragment>
              ))}
              {integrations.length > 0 && <SectionRow>{t('app.integrationVendors')}</SectionRow>}
              {integrations.map((row) => (
                <IntegrationVendorRow key={row.instance.$jazz.id} row={row} />
              ))}
              {groups.length + integrations.length === 0 && (
                <TableRow className="hover:bg-transparent">
                  <TableCell colSpan={5} className="h-32 text-center text-muted">
                    {t(
                      isLoading || areVendorsLoading || areInstancesLoading ? 'common.loadingVendors' : 'app.noVendors',
                    )}
                  </TableCell>
                </TableRow>
              )}
            </TableBody>
          </Table>
        </Card>
      </ForWriters>
      <VendorDetailsDialog
        vendor={vendors.find(({ $jazz }) => $jazz.id === openVendorId)}
        open={openVendorId !== undefined}
        onOpenChange={(open) => !open && setOpenVendorId(undefined)}
      />
    </PageBody>
  );
}

/** The organization's vendors, and those that only a document still names. */
function useVendors(documents: readonly DocumentSummary[]) {
  const organization = useCurrentOrganization({ vendors: true });
  const list = organization.$isLoaded ? organization.vendors : undefined;
  const ids = useMemo(
    () => [
      ...new Set([
        ...((list?.$jazz.raw.asArray() ?? []) as string[]),
        ...documents.flatMap(({ vendor }) => (vendor ? [vendor.id] : [])),
      ]),
    ],
    [list, documents],
  );
  const records = useCoStates(Vendor, ids);
  return {
    vendors: listLoaded(records),
    areVendorsLoading: !organization.$isLoaded || records.some(({ $jazz }) => $jazz.loadingState === 'loading'),
  };
}

function SectionRow({ children }: { children: ReactNode }) {
  return (
    <TableRow className="bg-hover">
      <TableCell colSpan={5} className="pl-5 font-semibold">
        {children}
      </TableCell>
    </TableRow>
  );
}

function GroupRow({ children }: { children: ReactNode }) {
  return (
    <TableRow className="hover:bg-transparent">
      <TableCell colSpan={5} className="pt-3 pb-1.5 pl-5 text-small font-medium text-muted">
        {children}
      </TableCell>
    </TableRow>
  );
}

function VendorCells({ icon, channel, row }: { icon: ReactNode; channel: string; row: VendorRow | IntegrationRow }) {
  return (
    <>
      <TableCell className="w-full max-w-0 pl-5">
        <div className="flex items-center gap-3">
          {icon}
          <div className="min-w-0">
            <p className="truncate font-medium">{row.name}</p>
            {row.description && <p className="truncate text-small text-muted">{row.description}</p>}
          </div>
        </div>
      </TableCell>
      <TableCell>
        <Badge>{channel}</Badge>
      </TableCell>
    </>
  );
}

function CountCell({ count }: { count: number | undefined }) {
  const { locale } = useI18n();
  return <TableCell className="text-right tabular-nums">{count?.toLocaleString(locale)}</TableCell>;
}

function EmailVendorRow({ row, onEdit }: { row: VendorRow; onEdit: () => void }) {
  const { t } = useI18n();
  const { vendor, mode } = row;
  return (
    <TableRow>
      <VendorCells
        row={row}
        channel={t('app.email')}
        icon={<Favicon url={toAbsoluteUrl(vendor.domain)} fallbackIcon={MailIcon} />}
      />
      <TableCell>
        <Badge tone={mode === 'auto_accepted' ? 'success' : 'neutral'} className="[&>svg]:size-3">
          {acceptanceModeIcons[mode]}
          {acceptanceModeLabel(mode, t)}
        </Badge>
      </TableCell>
      <CountCell count={row.invoiceCount} />
      <TableCell className="pr-5 text-right">
        <Button variant="outline" size="sm" aria-label={`${t('app.edit')}: ${row.name}`} onClick={onEdit}>
          {t('app.edit')}
        </Button>
      </TableCell>
    </TableRow>
  );
}

function IntegrationVendorRow({ row }: { row: IntegrationRow }) {
  const { t } = useI18n();
  const orgId = useCurrentOrgId();
  return (
    <TableRow>
      <VendorCells
        row={row}
        channel={t('common.integration')}
        icon={<Favicon url={toAbsoluteUrl(row.homepage)} fallbackIcon={CloudIcon} />}
      />
      <TableCell className="text-muted">—</TableCell>
      <CountCell count={row.invoiceCount} />
      <TableCell className="pr-5 text-right">
        <Button variant="outline" size="sm" asChild>
          <PageLink to={`/org/${orgId}/instance/${row.instance.$jazz.id}/settings`}>
            {t('app.open')}
            <ArrowUpRightIcon />
          </PageLink>
        </Button>
      </TableCell>
    </TableRow>
  );
}
