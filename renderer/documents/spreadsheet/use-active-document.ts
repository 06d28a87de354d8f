import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { DataGridHandle, PositionChangeArgs } from 'react-data-grid';
import type { SpreadsheetRow } from '#renderer/documents/spreadsheet/spreadsheet-rows.ts';

/**
 * The grid knows the active cell by its place alone. When a change gives its document another place, the cell goes
 * along: what is typed next must not land in the document that has moved up.
 */
export function useActiveDocument(grid: RefObject<DataGridHandle | null>, rows: readonly SpreadsheetRow[]) {
  const active = useRef<{ id: string; idx: number; rowIdx: number }>(undefined);
  useLayoutEffect(() => {
    if (!active.current) return;
    const { id, idx, rowIdx: before } = active.current;
    const rowIdx = rows[before]?.id === id ? before : rows.findIndex((row) => row.id === id);
    if (rowIdx === before || rowIdx === -1) return;
    // A row that has left the view took the focus with it.
    grid.current?.setActivePosition({ idx, rowIdx }, { shouldFocus: document.activeElement === document.body });
  }, [grid, rows]);
  return ({ rowIdx, row, column }: PositionChangeArgs<SpreadsheetRow>) => {
    active.current = row && column && { id: row.id, idx: column.idx, rowIdx };
  };
}
