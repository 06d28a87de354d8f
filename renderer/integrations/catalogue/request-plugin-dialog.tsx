import { type SubmitEvent, useMemo, useState } from 'react';
import type { JsonPlugin } from '#main/plugins/shared/plugin-format.ts';
import { PluginSuggestion } from '#renderer/integrations/catalogue/plugin-suggestion.tsx';
import { suggestPluginForSite } from '#renderer/integrations/catalogue/suggest-plugin.ts';
import { type PluginRequest, usePluginRequest } from '#renderer/integrations/catalogue/use-plugin-request.tsx';
import { Button } from '#renderer/kit/button.tsx';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '#renderer/kit/dialog.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input, type InputProps } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export interface RequestPluginDialogProps {
  /** What the user has looked for. */
  pluginName: string;
  /** One of them may be what the user wants. */
  availablePlugins?: readonly JsonPlugin[];
  open: boolean;
  onOpenChange: (open: boolean) => void;
  onAddPlugin?: (plugin: JsonPlugin) => void;
}

const noPlugins: readonly JsonPlugin[] = [];

/** Asks the maker for a plugin that the catalogue lacks. */
export function RequestPluginDialog({
  pluginName,
  availablePlugins = noPlugins,
  open,
  onOpenChange,
  onAddPlugin,
}: RequestPluginDialogProps) {
  const { t } = useI18n();
  const { isSending, send } = usePluginRequest();
  return (
    <Dialog open={open} onOpenChange={(isOpen) => !isSending && onOpenChange(isOpen)}>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t('integrations.requestPlugin')}</DialogTitle>
          <DialogDescription>{t('integrations.requestDetails')}</DialogDescription>
        </DialogHeader>
        <RequestForm
          pluginName={pluginName}
          availablePlugins={availablePlugins}
          isSending={isSending}
          onClose={() => onOpenChange(false)}
          onSend={async (request) => {
            if (await send(request)) onOpenChange(false);
          }}
          onAddPlugin={
            onAddPlugin &&
            ((plugin) => {
              onOpenChange(false);
              onAddPlugin(plugin);
            })
          }
        />
      </DialogContent>
    </Dialog>
  );
}

interface RequestFormProps {
  pluginName: string;
  availablePlugins: readonly JsonPlugin[];
  isSending: boolean;
  onClose: () => void;
  onSend: (request: PluginRequest) => Promise<void>;
  onAddPlugin: ((plugin: JsonPlugin) => void) | undefined;
}

/** What was typed lasts for as long as the dialog is open. */
function RequestForm({ pluginName, availablePlugins, isSending, onClose, onSend, onAddPlugin }: RequestFormProps) {
  const { t } = useI18n();
  const [request, setRequest] = useState<PluginRequest>({ name: pluginName, website: '', username: '', password: '' });
  const [dismissedId, setDismissedId] = useState<string>();
  const { name, website } = request;
  const suggested = useMemo(
    () => suggestPluginForSite({ plugins: availablePlugins, name, website }),
    [availablePlugins, name, website],
  );

  const submit = (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    if (!isSending) void onSend(request);
  };
  const field = (key: keyof PluginRequest, others?: InputProps) => (
    <FieldGroup>
      <Label htmlFor={`request-${key}`} optional={!others?.required}>
        {t(`integrations.${key}`)}
      </Label>
      <Input
        id={`request-${key}`}
        disabled={isSending}
        value={request[key]}
        onChange={({ target }) => setRequest({ ...request, [key]: target.value })}
        {...others}
      />
    </FieldGroup>
  );

  return (
    <form className="grid gap-4" onSubmit={submit}>
      {field('name', { required: true, autoFocus: true })}
      {field('website', { required: true, prefix: 'https://', placeholder: 'example.com' })}
      <Notice title={t('integrations.helpBuildPlugin')}>{t('integrations.credentialsPrompt')}</Notice>
      <div className="grid gap-4 sm:grid-cols-2">
        {field('username', { autoComplete: 'off' })}
        {field('password', { type: 'password', autoComplete: 'new-password' })}
      </div>
      <DialogFooter>
        <Button type="button" variant="outline" disabled={isSending} onClick={onClose}>
          {t('integrations.cancel')}
        </Button>
        <LoadingButton loading={isSending}>{t('integrations.submitRequest')}</LoadingButton>
      </DialogFooter>
      {suggested && onAddPlugin && !isSending && suggested.id !== dismissedId && (
        <PluginSuggestion
          plugin={suggested}
          onAdd={() => onAddPlugin(suggested)}
          onDismiss={() => setDismissedId(suggested.id)}
        />
      )}
    </form>
  );
}
