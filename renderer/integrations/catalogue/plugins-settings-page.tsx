import { CodeXmlIcon } from 'lucide-react';
import { useMemo, useState } from 'react';
import { useNavigate } from 'react-router';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { PluginCatalogRow } from '#renderer/integrations/catalogue/plugin-catalog-row.tsx';
import { PluginDirectory } from '#renderer/integrations/catalogue/plugin-directory.tsx';
import { type CatalogueTab, listPlugins, selectPlugins } from '#renderer/integrations/catalogue/plugin-lists.ts';
import { RequestPluginDialog } from '#renderer/integrations/catalogue/request-plugin-dialog.tsx';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { usePluginInstances } from '#renderer/integrations/use-plugin-instances.ts';
import { Badge } from '#renderer/kit/badge.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { Card, CardList } from '#renderer/kit/card.tsx';
import { GrowingRows } from '#renderer/kit/growing-rows.tsx';
import { PageBody, SectionHeading, ShowMoreButton } from '#renderer/kit/page-body.tsx';
import { SearchField } from '#renderer/kit/search-field.tsx';
import { Tabs, TabsList, TabsTrigger } from '#renderer/kit/tabs.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** The catalogue of integrations: search it, add from it, ask for what it lacks, and try plugins of one's own. */
export function PluginsSettingsPage() {
  const { t } = useI18n();
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  const { installedPlugins, pluginInstances, isLoading, isLost, addPlugin } = usePluginInstances();
  const [search, setSearch] = useState('');
  const [tab, setTab] = useState<CatalogueTab>('all');
  const [showAll, setShowAll] = useState(false);
  const [isRequesting, setIsRequesting] = useState(false);
  const lists = useMemo(() => listPlugins(installedPlugins ?? []), [installedPlugins]);
  const { shown, hasMore } = useMemo(
    () => selectPlugins(lists, { tab, search, showAll }),
    [lists, tab, search, showAll],
  );
  const availablePlugins = useMemo(() => lists.plugins.map(({ plugin }) => plugin), [lists]);
  if (!installedPlugins || (isLoading && !isLost)) return null;

  const { emailPlugin, popular, catalogue, failedPlugins } = lists;
  const connectedCounts = Map.groupBy(pluginInstances, ({ pluginId }) => pluginId);
  const add = (plugin: JsonPlugin) =>
    void addPlugin(plugin, ({ $jazz }) => void navigate(`/org/${orgId}/instance/${$jazz.id}/settings`));
  const emptyText = search.trim()
    ? 'integrations.noPluginsMatching'
    : // The catalogue itself is never empty, only late.
      tab === 'development' && 'integrations.noLocalPlugins';

  return (
    <PageBody>
      {emailPlugin && !connectedCounts.has('mail') && <EmailPluginCard onSetUp={() => add(emailPlugin.plugin)} />}
      {popular.length > 0 && (
        <section className="grid gap-3">
          <SectionHeading>{t('common.popular')}</SectionHeading>
          <div className="grid grid-cols-2 gap-2 lg:grid-cols-4">
            {popular.map(({ plugin }) => (
              <Button
                key={plugin.id}
                variant="outline"
                className="h-11 justify-start gap-2.5 px-3 text-ui"
                onClick={() => add(plugin)}
              >
                <IntegrationIcon pluginId={plugin.id} homepage={plugin.homepage} />
                <span className="truncate">{plugin.name}</span>
              </Button>
            ))}
          </div>
        </section>
      )}
      <Tabs value={tab} onValueChange={(value) => setTab(value as CatalogueTab)} asChild>
        <CardList className="[--ground:var(--surface)]">
          <TabsList className="rounded-none border-b-0">
            <TabsTrigger value="all">{t('integrations.allPlugins')}</TabsTrigger>
            <TabsTrigger value="development">
              <CodeXmlIcon />
              {t('integrations.development')}
            </TabsTrigger>
          </TabsList>
          <SearchField
            className="h-11 rounded-none px-4"
            value={search}
            onChange={setSearch}
            placeholder={t('integrations.searchPlugins')}
          />
          {tab === 'development' && <PluginDirectory localCount={lists.localCount} failedPlugins={failedPlugins} />}
          <GrowingRows items={shown} getKey={({ id }) => id}>
            {(entry) => (
              <PluginCatalogRow
                entry={entry}
                connectedCount={connectedCounts.get(entry.id)?.length ?? 0}
                onSelect={add}
              />
            )}
          </GrowingRows>
          {shown.length === 0 && emptyText && (
            <p className="px-4 py-10 text-center text-ui text-muted">{t(emptyText)}</p>
          )}
          {hasMore && (
            <ShowMoreButton className="h-11 rounded-none" onClick={() => setShowAll(true)}>
              {t('integrations.showAllPlugins', { count: catalogue.length })}
            </ShowMoreButton>
          )}
        </CardList>
      </Tabs>
      {tab === 'all' && (
        <Card className="flex items-center gap-6 px-4 py-3.5">
          <div className="grid min-w-0 flex-1 gap-0.5">
            <h3 className="text-body font-medium">{t('integrations.cantFindService')}</h3>
            <p className="text-ui text-pretty text-muted">{t('integrations.cantFindServiceHint')}</p>
          </div>
          <Button variant="outline" size="sm" onClick={() => setIsRequesting(true)}>
            {t('common.requestPlugin')}
          </Button>
        </Card>
      )}
      <RequestPluginDialog
        pluginName={search}
        availablePlugins={availablePlugins}
        open={isRequesting}
        onOpenChange={setIsRequesting}
        onAddPlugin={add}
      />
    </PageBody>
  );
}

function EmailPluginCard({ onSetUp }: { onSetUp: () => void }) {
  const { t } = useI18n();
  return (
    <Card className="flex items-center gap-3 px-4 py-3.5">
      <IntegrationIcon pluginId="mail" size="large" />
      <div className="grid min-w-0 flex-1 gap-0.5">
        <h3 className="flex items-center gap-2 text-body font-medium">
          {t('integrations.emailPlugin')}
          <Badge tone="accent">{t('integrations.recommended')}</Badge>
        </h3>
        <p className="text-ui text-pretty text-muted">{t('integrations.emailDescription')}</p>
      </div>
      <Button size="sm" onClick={onSetUp}>
        {t('integrations.setUp')}
      </Button>
    </Card>
  );
}
