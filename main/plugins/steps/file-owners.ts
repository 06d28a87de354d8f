import type { PageDownload } from '#main/browser/choose-download.ts';

/** A file that a page has given while the rows of a list have their turns. */
export interface FoundFile {
  readonly download: PageDownload;
  /** The rows that its text names. */
  readonly rows: readonly string[];
  /** Those that its address names. Others of the same row may have such a one too. */
  readonly addressRows: readonly string[];
}

/** A statement names more, and is nobody's. */
const maxRowsNamed = 3;

export function findOnly(files: readonly FoundFile[], isOwn: (file: FoundFile) => boolean): FoundFile | undefined {
  const [only, another] = files.filter((file) => file.rows.length <= maxRowsNamed && isOwn(file));
  return another ? undefined : only;
}

/**
 * Each invoice may name the one before it. Where there are as many files as rows that they name, the one that names a
 * single row is that row's, the next one the other's, and so on.
 */
export function findByExclusion(row: string, files: readonly FoundFile[]): FoundFile | undefined {
  const open = new Set([row]);
  let group: readonly FoundFile[] = [];
  for (let size = 0; size < open.size;) {
    size = open.size;
    group = files.filter(({ rows }) => rows.length <= maxRowsNamed && rows.some((other) => open.has(other)));
    for (const other of group.flatMap(({ rows }) => rows)) open.add(other);
  }
  if (group.length !== open.size) return undefined;
  for (;;) {
    const next = group.find(({ rows }) => rows.filter((other) => open.has(other)).length === 1);
    const owner = next?.rows.find((other) => open.has(other));
    if (owner === undefined || owner === row) return next;
    open.delete(owner);
    group = group.filter((file) => file !== next);
  }
}

/** By its address, wherever it comes from; else the only one that has come in the row's own turn. */
export function findUnnamed(
  row: string,
  files: readonly FoundFile[],
  own: readonly FoundFile[],
): FoundFile | undefined {
  const isOfRow = ({ rows, addressRows }: FoundFile) => rows.length === 0 && addressRows.join() === row;
  if (files.some(isOfRow)) return findOnly(files, isOfRow);
  return findOnly(own, ({ rows, addressRows }) => rows.length === 0 && addressRows.length === 0);
}
