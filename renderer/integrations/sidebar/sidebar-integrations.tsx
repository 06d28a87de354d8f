import { Reorder } from 'motion/react';
import { type KeyboardEvent, type ReactNode, useRef } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentFilter } from '#renderer/documents/use-document-filter.ts';
import { ArchivedIntegrationsGroup } from '#renderer/integrations/sidebar/archived-integrations-group.tsx';
import { findMove } from '#renderer/integrations/sidebar/find-move.ts';
import { SidebarIntegrationItem } from '#renderer/integrations/sidebar/sidebar-integration-item.tsx';
import { useDocumentPages } from '#renderer/layout/use-document-pages.ts';

/** The organization's integrations in the order that its members gave them. */
export function SidebarIntegrations() {
  const organization = useCurrentOrganization({ pluginInstances: { $each: { $onError: 'catch' } } });
  const list = organization.$isLoaded ? organization.pluginInstances : undefined;
  // Those that do not load are left out; the others are no worse for it.
  const instances = listLoaded(list);
  const active = instances.filter((instance) => !isPluginInstanceArchived(instance));
  const archived = instances.filter(isPluginInstanceArchived);
  const shownIds = active.map(({ $jazz }) => $jazz.id);

  const reorder = (wantedIds: string[]) => {
    if (!list) return;
    const move = findMove(
      [...list].map(({ $jazz }) => $jazz.id),
      shownIds,
      wantedIds,
    );
    const moved = move && list[move.from];
    if (!move || !moved?.$isLoaded) return;
    list.$jazz.splice(move.from, 1);
    list.$jazz.splice(move.to, 0, moved);
  };
  const moveBy = (id: string, step: number) => {
    const place = shownIds.indexOf(id) + step;
    if (place >= 0 && place < shownIds.length) reorder(shownIds.filter((each) => each !== id).toSpliced(place, 0, id));
  };
  return (
    <>
      <Reorder.Group as="div" axis="y" values={shownIds} onReorder={reorder}>
        {active.map((instance) => (
          <DraggableRow
            key={instance.$jazz.id}
            id={instance.$jazz.id}
            onMove={(step) => moveBy(instance.$jazz.id, step)}
          >
            <IntegrationEntry instance={instance} />
          </DraggableRow>
        ))}
      </Reorder.Group>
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

interface DraggableRowProps {
  id: string;
  /** By so many places; negative ones lead up. */
  onMove: (step: number) => void;
  children: ReactNode;
}

function DraggableRow({ id, onMove, children }: DraggableRowProps) {
  const wasDragged = useRef(false);
  const moveByKey = (event: KeyboardEvent) => {
    const step = { ArrowUp: -1, ArrowDown: 1 }[event.key];
    if (!event.altKey || step === undefined) return;
    event.preventDefault();
    onMove(step);
  };
  return (
    <Reorder.Item
      as="div"
      value={id}
      // The row has a stop of its own.
      tabIndex={-1}
      onKeyDown={moveByKey}
      // What it is dragged over does not show through.
      className="relative rounded-md outline-none active:cursor-grabbing active:bg-canvas"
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
      subActive={filter.vendorId !== undefined}
      onClick={() => showDocuments(id)}
    />
  );
}
