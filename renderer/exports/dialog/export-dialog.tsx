import { UploadIcon } from 'lucide-react';
import { type ReactElement, useState } from 'react';
import type { DocumentPeriod } from '#renderer/documents/document-period.ts';
import { ExportDialogContent } from '#renderer/exports/dialog/export-dialog-content.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { Dialog, DialogContent, DialogTitle, DialogTrigger } from '#renderer/kit/dialog.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface ExportDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  /** Of documents. Without them the user chooses a period. */
  selectedIds?: readonly string[];
  period?: DocumentPeriod;
  /** Opens the dialog. */
  trigger?: ReactElement;
}

/** Saves documents as files or sends them to a destination. It begins anew each time it opens. */
export function ExportDialog({ open, onOpenChange, trigger, ...choice }: ExportDialogProps) {
  const { t } = useI18n();
  return (
    <Dialog open={open} onOpenChange={onOpenChange}>
      {trigger && <DialogTrigger asChild>{trigger}</DialogTrigger>}
      <DialogContent aria-describedby={undefined} className="max-w-3xl">
        <DialogTitle>{t('export.exportDocuments')}</DialogTitle>
        <ExportDialogContent {...choice} onClose={() => onOpenChange(false)} />
      </DialogContent>
    </Dialog>
  );
}

interface ExportButtonProps extends Pick<ExportDialogProps, 'selectedIds' | 'period'> {
  /** In place of an icon button. */
  children?: ReactElement;
}

export function ExportButton({ children, ...choice }: ExportButtonProps) {
  const { t } = useI18n();
  const [isOpen, setIsOpen] = useState(false);
  const title = t('export.export');
  return (
    <ExportDialog
      {...choice}
      open={isOpen}
      onOpenChange={setIsOpen}
      trigger={
        children ?? (
          <Button variant="ghost" size="icon" title={title} aria-label={title} className="text-muted">
            <UploadIcon />
          </Button>
        )
      }
    />
  );
}
