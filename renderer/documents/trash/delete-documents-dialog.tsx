import { DownloadIcon, TriangleAlertIcon, Trash2Icon } from 'lucide-react';
import { useId, useState } from 'react';
import type { DeleteMode } from '#main/data/shared/document-lifecycle.ts';
import { Button } from '#renderer/kit/button.tsx';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '#renderer/kit/dialog.tsx';
import { RadioCard } from '#renderer/kit/radio-card.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface DeleteDocumentsDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  onConfirm: (mode: DeleteMode) => void;
  documentCount: number;
}

/** Asks what deleting from the trash shall mean. The last answer is offered again. */
export function DeleteDocumentsDialog({ open, onOpenChange, onConfirm, documentCount }: DeleteDocumentsDialogProps) {
  const { t } = useI18n();
  const id = useId();
  const [mode, setMode] = useState<DeleteMode>('soft');
  const values = { count: documentCount, item: t(documentCount === 1 ? 'dialogs.document' : 'dialogs.documents') };

  return (
    <Dialog open={open} onOpenChange={onOpenChange}>
      <DialogContent>
        <DialogHeader>
          <DialogTitle className="flex items-center gap-2">
            <TriangleAlertIcon className="size-5 shrink-0 text-danger" />
            {t('dialogs.deleteDocumentsTitle', values)}
          </DialogTitle>
          <DialogDescription>{t('dialogs.deleteDocumentsDesc', values)}</DialogDescription>
        </DialogHeader>
        <div className="grid grid-cols-2 gap-3">
          <RadioCard
            id={`${id}-soft`}
            value="soft"
            checked={mode === 'soft'}
            icon={<DownloadIcon />}
            title={t('dialogs.deleteSoftTitle')}
            description={t('dialogs.deleteSoftDesc')}
            onChange={setMode}
          />
          <RadioCard
            id={`${id}-full`}
            value="full"
            checked={mode === 'full'}
            icon={<Trash2Icon />}
            title={t('dialogs.deleteFullTitle')}
            description={t('dialogs.deleteFullDesc')}
            onChange={setMode}
          />
        </div>
        <DialogFooter>
          <Button variant="outline" onClick={() => onOpenChange(false)}>
            {t('dialogs.cancel')}
          </Button>
          <Button
            variant={mode === 'full' ? 'destructive' : 'default'}
            onClick={() => {
              onConfirm(mode);
              onOpenChange(false);
            }}
          >
            {t(mode === 'full' ? 'dialogs.deleteForever' : 'dialogs.delete')}
          </Button>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}
