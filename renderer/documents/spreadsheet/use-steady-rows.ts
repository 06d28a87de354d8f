import { useMemo, useState } from 'react';
import type { SpreadsheetRow } from '#renderer/documents/spreadsheet/spreadsheet-rows.ts';

/** While a cell is edited no row moves, whatever others do meanwhile: the grid knows the cell by its place alone. */
export function useSteadyRows(rows: readonly SpreadsheetRow[], isEditing: boolean): readonly SpreadsheetRow[] {
  const [placed, setPlaced] = useState(rows);
  if (!isEditing && placed !== rows) setPlaced(rows);
  return useMemo(() => {
    if (!isEditing) return rows;
    const latest = new Map(rows.map((row) => [row.id, row]));
    return placed.map((row) => latest.get(row.id) ?? row);
  }, [rows, placed, isEditing]);
}
