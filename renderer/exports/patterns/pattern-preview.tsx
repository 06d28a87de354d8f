import { FileArchiveIcon, FolderIcon, Table2Icon } from 'lucide-react';
import { buildPathTree, type PathTreeEntry } from '#renderer/exports/patterns/path-tree.ts';
import { DocumentIcon } from '#renderer/kit/icons.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface PatternPreviewProps {
  paths: readonly string[];
  /** Files that would be written besides those shown. */
  moreCount?: number;
  className?: string;
}

/** The folders and files that an export would write. */
export function PatternPreview({ paths, moreCount = 0, className }: PatternPreviewProps) {
  const { t } = useI18n();
  if (paths.length === 0) {
    return <p className="rounded-lg bg-press p-4 text-center text-ui text-muted">{t('export.noPreview')}</p>;
  }
  return (
    <section aria-label={t('export.folderPreview')} className="flex min-h-0 flex-col rounded-lg bg-press pb-3">
      <h3 className="px-4 pt-3 text-micro font-medium text-muted uppercase">{t('export.folderPreview')}</h3>
      <div className={mergeClassNames('mt-3 overflow-y-auto px-4 font-mono text-small', className)}>
        <PathList entries={buildPathTree(paths)} />
      </div>
      {moreCount > 0 && (
        <p className="px-4 pt-2 text-small text-muted">{t('export.andMoreDocuments', { count: moreCount })}</p>
      )}
    </section>
  );
}

function PathList({ entries }: { entries: readonly PathTreeEntry[] }) {
  return (
    <ul>
      {entries.map((entry) => (
        <li key={entry.path}>
          <span className="flex h-6 items-center gap-1.5">
            <PathIcon {...entry} />
            <PathName name={entry.name} />
          </span>
          {entry.children && (
            <div className="ml-2 border-l border-line-strong pl-3">
              <PathList entries={entry.children} />
            </div>
          )}
        </li>
      ))}
    </ul>
  );
}

const isArchive = (name: string) => /\.zip$/i.test(name);

function PathIcon({ name, isFolder }: PathTreeEntry) {
  const className = 'size-4 shrink-0 text-muted';
  if (isArchive(name)) return <FileArchiveIcon className={className} />;
  if (isFolder) return <FolderIcon className={className} />;
  return name.endsWith('.csv') ? <Table2Icon className={className} /> : <DocumentIcon className={className} />;
}

/** What kind of file it is must not be cut off. */
function PathName({ name }: { name: string }) {
  if (!isArchive(name)) return <span className="truncate">{name}</span>;
  return (
    <span className="flex min-w-0">
      <span className="truncate">{name.slice(0, -4)}</span>.zip
    </span>
  );
}
