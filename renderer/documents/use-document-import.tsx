import { useCallback, useEffect } from 'react';
import type { Translate } from '#i18n/translations.ts';
import type { LocalFile } from '#main/intake/file-copies.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { describeFailure } from '#renderer/describe-failure.ts';
import { getFileName, importedFileNames } from '#renderer/documents/imported-file-names.ts';
import { waitingFilesToast } from '#renderer/documents/use-waiting-files.ts';
import { ProgressBar } from '#renderer/kit/progress-bar.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

const isPdfPath = (path: string): boolean => path.toLowerCase().endsWith('.pdf');

/** The system keeps what other programs drag there; it is gone before it could be read. */
const isTemporaryPath = (path: string): boolean => path.startsWith('/var/folders');

const createDocumentId = () => crypto.randomUUID().slice(-10);

/** Ids of the files whose import this page shows. */
const shown = new Set<string>();

/**
 * Takes PDFs of this computer into the organization: files opened with the program, those given to `importFiles`, and
 * those that an earlier start has begun with.
 */
export function useDocumentImport(organizationId: string | undefined) {
  const { t } = useI18n();
  const account = useSignedInAccount();
  const accountID = account.$isLoaded ? account.$jazz.id : undefined;

  useEffect(() => {
    const opened: string[] = [];
    /** All that were opened together get one message. */
    const importOpened = async () => {
      toast.dismiss(waitingFilesToast);
      const files = opened.splice(0).map((filepath) => ({ id: createDocumentId(), filepath }));
      if (organizationId) {
        await importAll(
          files.map((file) => ({ ...file, organizationId })),
          t,
          files.length === 1
            ? { loading: t('app.adding'), success: t('app.documentAdded'), error: () => t('app.addFailed') }
            : undefined,
        );
      } else {
        console.warn('Ignoring PDF import because no organization is selected', files);
        toast.error(t('app.importSelectOrg'));
      }
    };
    return window.api.onFileOpened((filepath) => {
      console.log('[ImportDocuments] Renderer received file path', filepath);
      if (!isPdfPath(filepath)) console.warn('Ignoring non-PDF file import', filepath);
      else if (opened.push(filepath) === 1) queueMicrotask(() => void importOpened());
    });
  }, [organizationId, t]);

  const goOn = useCallback(async () => {
    if (!accountID) return;
    const unfinished = await rpcClient.app.unfinishedImports({ accountID });
    await importAll(
      unfinished.filter(({ id }) => !shown.has(id)),
      t,
    );
  }, [accountID, t]);
  useEffect(() => {
    goOn().catch((error: unknown) => console.error('The imports of the last start do not go on', error));
  }, [goOn]);

  /** Gives one message for all files. Those that fail do not keep the others out. */
  async function importFiles(files: readonly File[]): Promise<void> {
    if (files.length === 0) return;
    if (!organizationId) {
      toast.error(t('app.importSelectOrgs'));
      return;
    }
    const paths = await Promise.all(files.map((file) => window.api.getPathForFile(file)));
    const documents = paths.filter((path) => {
      if (isTemporaryPath(path)) return false;
      if (!isPdfPath(path)) console.warn('Ignoring non-PDF dropped file', path);
      return isPdfPath(path);
    });
    await importAll(
      documents.map((filepath) => ({ id: createDocumentId(), filepath, organizationId })),
      t,
    );
  }

  return { importFiles };
}

interface ImportTexts {
  readonly loading: string;
  readonly success: string;
  readonly error: (count: number) => string;
}

const describeImport = (count: number, t: Translate): ImportTexts => ({
  loading: t('app.addingDocuments', { count }),
  success: t('app.documentsAdded', { count }),
  error: (failed) => t('app.documentsAddFailed', { count: failed }),
});

interface ImportFailure {
  readonly file: LocalFile;
  readonly error: unknown;
}

function describeImportFailure({ file, error }: ImportFailure): string {
  const [name, reason] = [getFileName(file.filepath), describeFailure(error)];
  return reason.includes(name) ? reason : `${name}: ${reason}`;
}

async function importAll(files: readonly LocalFile[], t: Translate, texts = describeImport(files.length, t)) {
  const count = files.length;
  if (count === 0) return;
  for (const { id, filepath } of files) {
    shown.add(id);
    importedFileNames.set(id, getFileName(filepath));
  }
  await rpcClient.app.beginImports([...files]);
  let done = 0;
  const toastId = toast.loading(texts.loading);
  const failures: ImportFailure[] = [];
  let isPostponed = false;
  const importOne = async (file: LocalFile) => {
    try {
      const { success } = await rpcClient.app.addLocalInvoice(file);
      isPostponed ||= !success;
    } catch (error) {
      failures.push({ file, error });
    }
    shown.delete(file.id);
    const progress = <ProgressBar className="mt-2" value={(++done / count) * 100} />;
    toast.loading(texts.loading, { id: toastId, description: count > 1 && progress });
  };
  await Promise.all(files.map(importOne));

  if (failures.length === 0) {
    // Somebody has signed out. Their files follow at their next sign-in.
    if (isPostponed) toast.dismiss(toastId);
    else toast.success(texts.success, { id: toastId, description: undefined });
  } else {
    toast.error(texts.error(failures.length), {
      id: toastId,
      description: <FailureList reasons={failures.map(describeImportFailure)} />,
      // It takes a while to read which files are missing.
      duration: Number.POSITIVE_INFINITY,
      closeButton: true,
      action: {
        label: t('runall.tryAgain'),
        onClick: () =>
          void importAll(
            failures.map(({ file }) => file),
            t,
          ),
      },
    });
  }
}

function FailureList({ reasons }: { reasons: readonly string[] }) {
  return (
    <ul className="mt-1 max-h-40 space-y-1 overflow-y-auto wrap-anywhere">
      {[...new Set(reasons)].map((reason) => (
        <li key={reason}>{reason}</li>
      ))}
    </ul>
  );
}
