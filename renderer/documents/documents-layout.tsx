import type { ReactNode } from 'react';
import { Group, Panel } from 'react-resizable-panels';
import { ResizeHandle } from '#renderer/kit/resize-handle.tsx';

/** A list beside what is open from it. */
export function DocumentsLayout({ list, detail }: { list: ReactNode; detail: ReactNode }) {
  return (
    <Group className="min-h-0 flex-1" id="documents">
      <Panel
        id="list"
        defaultSize={380}
        minSize={300}
        maxSize="50"
        groupResizeBehavior="preserve-pixel-size"
        className="flex flex-col"
      >
        {list}
      </Panel>
      <ResizeHandle />
      <Panel id="detail" minSize="25" className="relative flex flex-col">
        {detail}
      </Panel>
    </Group>
  );
}
