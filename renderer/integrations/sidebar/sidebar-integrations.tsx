import { Reorder } from 'motion/react';
import { type KeyboardEvent, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { useLocation } from 'react-router';
import type { PluginInstance } from '#main/data/shared/document.ts';
import {
  isPluginInstanceArchived,
  listPluginInstances,
  withPluginInstances,
} from '#main/data/shared/plugin-instances.ts';
import { moveBy, reorderRecords } from '#renderer/data/reorder-records.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentPages } from '#renderer/data/use-document-pages.ts';
import { useDocumentFilter } from '#renderer/documents/use-document-filter.ts';
import { ArchivedIntegrationsGroup } from '#renderer/integrations/sidebar/archived-integrations-group.tsx';
import { SidebarIntegrationItem } from '#renderer/integrations/sidebar/sidebar-integration-item.tsx';
import { useIsInstanceMissing } from '#renderer/integrations/use-instance-removal.ts';
import { PartBoundaries, PartBoundary } from '#renderer/kit/part-boundary.tsx';

/** The organization's integrations in the order that its members gave them. */
export function SidebarIntegrations() {
  const organization = useCurrentOrganization(withPluginInstances);
  const instances = organization.$isLoaded ? listPluginInstances(organization) : [];
  const active = instances.filter((instance) => !isPluginInstanceArchived(instance));
  const archived = instances.filter(isPluginInstanceArchived);
  const shownIds = active.map(({ $jazz }) => $jazz.id);
  useRemovalFromFilter();

  const reorder = (wantedIds: readonly string[]) => {
    const list = organization.$isLoaded ? organization.pluginInstances : undefined;
    if (list) reorderRecords(list, shownIds, wantedIds);
  };
  return (
    <>
      <Reorder.Group as="div" axis="y" values={shownIds} onReorder={reorder}>
        {active.map((instance) => (
          <DraggableRow
            key={instance.$jazz.id}
            id={instance.$jazz.id}
            onMove={(step) => reorder(moveBy(shownIds, instance.$jazz.id, step))}
          >
            <PartBoundary>
              <IntegrationEntry instance={instance} />
            </PartBoundary>
          </DraggableRow>
        ))}
      </Reorder.Group>
      {archived.length > 0 && (
        <ArchivedIntegrationsGroup count={archived.length}>
          <PartBoundaries>
            {archived.map((instance) => (
              <IntegrationEntry key={instance.$jazz.id} instance={instance} />
            ))}
          </PartBoundaries>
        </ArchivedIntegrationsGroup>
      )}
    </>
  );
}

/** Documents of an integration that is gone are found among all others. */
function useRemovalFromFilter(): void {
  const { showDocuments } = useDocumentPages();
  const [{ instanceId }] = useDocumentFilter();
  const isMissing = useIsInstanceMissing(instanceId);
  const { search } = useLocation();
  // Another change of the address, made at the same time, may bring the filter back.
  const showAll = useEffectEvent((address: string) => address.includes('instanceId') && showDocuments());
  useEffect(() => {
    if (isMissing) showAll(search);
  }, [isMissing, search]);
}

interface DraggableRowProps {
  id: string;
  onMove: (step: 1 | -1) => void;
  children: ReactNode;
}

/** Alt and the arrow keys do what the mouse does. */
function DraggableRow({ id, onMove, children }: DraggableRowProps) {
  const wasDragged = useRef(false);
  const moveByKey = (event: KeyboardEvent) => {
    if (!event.altKey || (event.key !== 'ArrowUp' && event.key !== 'ArrowDown')) return;
    event.preventDefault();
    onMove(event.key === 'ArrowUp' ? -1 : 1);
  };
  return (
    <Reorder.Item
      as="div"
      value={id}
      // The row has a stop of its own.
      tabIndex={-1}
      // What it is dragged over does not show through.
      className="relative rounded-md outline-none active:cursor-grabbing active:bg-canvas"
      onKeyDown={moveByKey}
      onPointerDownCapture={() => {
        wasDragged.current = false;
      }}
      onDragStart={() => {
        wasDragged.current = true;
      }}
      // Letting a row go is no click on it.
      onClickCapture={(event) => wasDragged.current && event.stopPropagation()}
    >
      {children}
    </Reorder.Item>
  );
}

function IntegrationEntry({ instance }: { instance: PluginInstance }) {
  const { isOnDocuments, showDocuments } = useDocumentPages();
  const [filter] = useDocumentFilter();
  const { id } = instance.$jazz;
  return (
    <SidebarIntegrationItem
      instance={instance}
      active={isOnDocuments && filter.instanceId === id}
      subActive={isOnDocuments && filter.instanceId === id && filter.vendorId !== undefined}
      onClick={() => showDocuments(id)}
    />
  );
}
