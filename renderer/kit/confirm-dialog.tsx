import { type ReactNode, useState } from 'react';
import { Button } from '#renderer/kit/button.tsx';
import {
  Dialog,
  DialogClose,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '#renderer/kit/dialog.tsx';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export interface ConfirmDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  title: ReactNode;
  description: ReactNode;
  confirmText: ReactNode;
  confirmVariant?: 'default' | 'destructive';
  /** The dialog stays open and busy until this settles. It closes only on success; show the failure yourself. */
  onConfirm: () => void | Promise<void>;
}

/** Asks before an action that cannot be taken back. */
export function ConfirmDialog({
  open,
  onOpenChange,
  title,
  description,
  confirmText,
  confirmVariant = 'destructive',
  onConfirm,
}: ConfirmDialogProps) {
  const { t } = useI18n();
  const [isBusy, setIsBusy] = useState(false);
  const confirm = async () => {
    setIsBusy(true);
    try {
      await onConfirm();
      onOpenChange(false);
    } finally {
      setIsBusy(false);
    }
  };
  return (
    <Dialog open={open} onOpenChange={onOpenChange}>
      <DialogContent className="max-w-md">
        <DialogHeader>
          <DialogTitle>{title}</DialogTitle>
          <DialogDescription>{description}</DialogDescription>
        </DialogHeader>
        <DialogFooter>
          <DialogClose asChild>
            <Button variant="outline">{t('dialogs.cancel')}</Button>
          </DialogClose>
          <LoadingButton variant={confirmVariant} loading={isBusy} onClick={() => void confirm()}>
            {confirmText}
          </LoadingButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}
