import { createContext, type ReactNode, type SubmitEvent, use, useMemo, useRef, useState } from 'react';
import { getErrorMessage } from '#main/system/shared/error-message.ts';
import { Button } from '#renderer/kit/button.tsx';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '#renderer/kit/dialog.tsx';
import { FieldError } from '#renderer/kit/field-group.tsx';
import { LoadingButton, type LoadingButtonProps } from '#renderer/kit/loading-button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useHotkey } from '#renderer/kit/use-hotkey.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface FormDialogState {
  /** What was entered is being stored or sent. Everything waits for it, closing too. */
  isBusy: boolean;
  error: string | undefined;
  close: () => void;
  submit: (save: () => SubmitResult | Promise<SubmitResult>) => Promise<void>;
}

/** `false` leaves the dialog open, as an error does. */
type SubmitResult = boolean | void;

/** The values of the fields by name, with that of the pressed button. */
export type FormFields = Readonly<Record<string, string>>;

export function readFormFields({ currentTarget, submitter }: SubmitEvent<HTMLFormElement>): FormFields {
  const entries = [...new FormData(currentTarget, submitter)];
  return Object.fromEntries(entries.flatMap(([name, value]) => (typeof value === 'string' ? [[name, value]] : [])));
}

const FormDialogContext = createContext<FormDialogState | undefined>(undefined);

export function useFormDialog(): FormDialogState {
  const state = use(FormDialogContext);
  if (!state) throw new Error('There is no form dialog around this');
  return state;
}

interface FormDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  title: ReactNode;
  description?: ReactNode;
  className?: string;
  /** A `DialogForm`, in a component of its own if it has state: what was typed lasts as long as the dialog is open. */
  children: ReactNode;
}

export function FormDialog({ open, onOpenChange, title, description, className, children }: FormDialogProps) {
  const [isBusy, setIsBusy] = useState(false);
  const [error, setError] = useState<string>();
  if (!open && error !== undefined) setError(undefined);

  const state = useMemo((): FormDialogState => {
    const close = () => onOpenChange(false);
    const submit: FormDialogState['submit'] = async (save) => {
      if (isBusy) return;
      setIsBusy(true);
      setError(undefined);
      try {
        if ((await save()) !== false) close();
      } catch (failure) {
        console.error('A form could not be saved', failure);
        setError(getErrorMessage(failure));
      } finally {
        setIsBusy(false);
      }
    };
    return { isBusy, error, close, submit };
  }, [isBusy, error, onOpenChange]);

  return (
    <FormDialogContext value={state}>
      <Dialog open={open} onOpenChange={(isOpen) => !isBusy && onOpenChange(isOpen)}>
        <DialogContent className={className} {...(description === undefined && { 'aria-describedby': undefined })}>
          <DialogHeader>
            <DialogTitle>{title}</DialogTitle>
            {description !== undefined && <DialogDescription>{description}</DialogDescription>}
          </DialogHeader>
          {children}
        </DialogContent>
      </Dialog>
    </FormDialogContext>
  );
}

interface DialogFormProps {
  /** The dialog closes once it is done. */
  onSubmit: (fields: FormFields) => SubmitResult | Promise<SubmitResult>;
  className?: string;
  children: ReactNode;
}

export function DialogForm({ onSubmit, className, children }: DialogFormProps) {
  const { isBusy, submit } = useFormDialog();
  const form = useRef<HTMLFormElement>(null);
  const submitByKey = () => form.current?.requestSubmit();
  useHotkey('ctrl+enter', submitByKey, { everywhere: true });
  useHotkey('meta+enter', submitByKey, { everywhere: true });

  const submitFields = (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    // The dialog may stand inside another form.
    event.stopPropagation();
    const fields = readFormFields(event);
    void submit(() => onSubmit(fields));
  };

  return (
    <form ref={form} onSubmit={submitFields}>
      <fieldset disabled={isBusy} className={mergeClassNames('grid min-w-0 gap-4', className)}>
        {children}
      </fieldset>
    </form>
  );
}

/** The buttons at the end of the form, and above them why it could not be saved. */
export function FormFooter({ className, children }: { className?: string; children: ReactNode }) {
  const { error } = useFormDialog();
  return (
    <>
      {error !== undefined && <FieldError>{error}</FieldError>}
      <DialogFooter className={className}>{children}</DialogFooter>
    </>
  );
}

export function CancelButton() {
  const { t } = useI18n();
  const { close } = useFormDialog();
  return (
    <Button type="button" variant="outline" onClick={close}>
      {t('dialogs.cancel')}
    </Button>
  );
}

export function SubmitButton(props: LoadingButtonProps) {
  const { isBusy } = useFormDialog();
  return <LoadingButton type="submit" loading={isBusy} {...props} />;
}
