import { PencilIcon } from 'lucide-react';
import { type SubmitEvent, useState } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { getInstanceDisplayName } from '#renderer/integrations/instance-display-name.ts';
import { Button } from '#renderer/kit/button.tsx';
import {
  Dialog,
  DialogContent,
  DialogFooter,
  DialogHeader,
  DialogTitle,
  DialogTrigger,
} from '#renderer/kit/dialog.tsx';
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
  const displayName = getInstanceDisplayName(instance, pluginName === undefined ? undefined : { name: pluginName });
  const title = t('integrations.renameInstance', { name: pluginName ?? displayName });

  const rename = (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    const name = new FormData(event.currentTarget).get('name');
    if (pluginName !== undefined && typeof name === 'string') instance.$jazz.set('name', name || pluginName);
    setIsOpen(false);
  };

  return (
    <Dialog open={isOpen} onOpenChange={setIsOpen}>
      <DialogTrigger asChild>
        <Button variant="ghost" size="sm" title={title} className="min-w-0 shrink px-2 text-body font-semibold">
          <span className="truncate">{displayName}</span>
          <PencilIcon className="size-3.5! text-muted" />
        </Button>
      </DialogTrigger>
      <DialogContent className="max-w-md" aria-describedby={undefined}>
        <DialogHeader>
          <DialogTitle>{title}</DialogTitle>
        </DialogHeader>
        <form onSubmit={rename}>
          <Input
            name="name"
            aria-label={t('integrations.name')}
            placeholder={pluginName}
            defaultValue={instance.name}
          />
          <DialogFooter className="mt-4">
            <Button>{t('integrations.saveButton')}</Button>
          </DialogFooter>
        </form>
      </DialogContent>
    </Dialog>
  );
}
