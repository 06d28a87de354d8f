import { type DragEvent, type ReactNode, useEffect, useState } from 'react';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useDocumentImport } from '#renderer/documents/use-document-import.tsx';
import { useWindowDragTracking } from '#renderer/documents/use-window-drag-tracking.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface DocumentDropZoneProps {
  organization: { id: string; name?: string } | undefined;
  children: ReactNode;
}

function accept(event: DragEvent): void {
  event.preventDefault();
  event.stopPropagation();
}

/** Every page of an organization lies in here, so that PDFs can be dropped anywhere in the window. */
export function DocumentDropZone({ organization, children }: DocumentDropZoneProps) {
  const { t } = useI18n();
  // Files opened with the program arrive before the organization has loaded.
  const { importFiles } = useDocumentImport(useCurrentOrgId());
  const isOwnDrag = useWindowDragTracking();
  const [isDropping, setIsDropping] = useState(false);

  useEffect(() => {
    document.body.classList.toggle('drop-active', isDropping);
    return () => document.body.classList.remove('drop-active');
  }, [isDropping]);

  return (
    <div
      id="drop"
      className="h-full"
      onDragEnter={({ dataTransfer }) => {
        if (!isOwnDrag(dataTransfer) && dataTransfer.types.includes('Files')) setIsDropping(true);
      }}
      onDragOver={accept}
      onDragLeave={({ currentTarget, relatedTarget }) => {
        if (!(relatedTarget instanceof Node && currentTarget.contains(relatedTarget))) setIsDropping(false);
      }}
      onDrop={(event) => {
        accept(event);
        setIsDropping(false);
        if (!isOwnDrag(event.dataTransfer)) void importFiles([...event.dataTransfer.files]);
      }}
    >
      {children}
      <div
        id="dropzone"
        aria-hidden
        className={mergeClassNames(
          'pointer-events-none fixed inset-2 z-50 grid place-items-center rounded-xl border-2 border-dashed border-accent bg-accent-softer transition-opacity duration-150',
          isDropping ? 'dropping opacity-100' : 'opacity-0',
        )}
      >
        <p className="rounded-lg bg-raised px-4 py-2.5 text-body text-ink shadow-popover">
          {t('app.addTo')} <strong className="font-semibold">{organization?.name ?? t('common.organization')}</strong>
        </p>
      </div>
    </div>
  );
}
