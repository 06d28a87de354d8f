import { PencilIcon } from 'lucide-react';
import { useState } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { getInstanceDisplayName } from '#renderer/integrations/instance-display-name.ts';
import { Button } from '#renderer/kit/button.tsx';
import { DialogForm, FormDialog, type FormFields, FormFooter, SubmitButton } from '#renderer/kit/form-dialog.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface RenameInstanceDialogProps {
  instance: PluginInstance;
  /** Without it the instance can't be renamed: nobody knows what an empty name would stand for. */
  pluginName: string | undefined;
}

/** The name of an integration; a click changes it. */
export function RenameInstanceDialog({ instance, pluginName }: RenameInstanceDialogProps) {
  const { t } = useI18n();
  const [isOpen, setIsOpen] = useState(false);
  const [openedName, setOpenedName] = useState('');
  const displayName = getInstanceDisplayName(instance, pluginName === undefined ? undefined : { name: pluginName });
  const title = t('integrations.renameInstance', { name: pluginName ?? displayName });

  const rename = ({ name = '' }: FormFields) => {
    if (pluginName !== undefined && name !== openedName) instance.$jazz.set('name', name || pluginName);
  };

  return (
    <>
      <Button
        variant="ghost"
        size="sm"
        title={title}
        aria-haspopup="dialog"
        className="min-w-0 shrink px-2 text-body font-semibold"
        onClick={() => {
          setOpenedName(instance.name);
          setIsOpen(true);
        }}
      >
        <span className="truncate">{displayName}</span>
        <PencilIcon className="size-3.5! text-muted" />
      </Button>
      <FormDialog open={isOpen} onOpenChange={setIsOpen} className="max-w-md" title={title}>
        <DialogForm onSubmit={rename}>
          <Input name="name" aria-label={t('integrations.name')} placeholder={pluginName} defaultValue={openedName} />
          <FormFooter>
            <SubmitButton>{t('integrations.saveButton')}</SubmitButton>
          </FormFooter>
        </DialogForm>
      </FormDialog>
    </>
  );
}
