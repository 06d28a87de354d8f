import { useMemo, useState } from 'react';
import type { LabelKey } from '#i18n/translations.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import { PluginSuggestion } from '#renderer/integrations/catalogue/plugin-suggestion.tsx';
import { suggestPluginForSite } from '#renderer/integrations/catalogue/suggest-plugin.ts';
import { type PluginRequest, useSendPluginRequest } from '#renderer/integrations/catalogue/use-plugin-request.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import {
  CancelButton,
  DialogForm,
  FormDialog,
  FormFooter,
  SubmitButton,
  useFormDialog,
} from '#renderer/kit/form-dialog.tsx';
import { Input, type InputProps } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface RequestPluginDialogProps {
  /** What the user has looked for. */
  pluginName: string;
  /** One of them may be what the user wants. */
  availablePlugins?: readonly JsonPlugin[];
  open: boolean;
  onOpenChange: (open: boolean) => void;
  onAddPlugin?: (plugin: JsonPlugin) => void;
}

const noPlugins: readonly JsonPlugin[] = [];

const labels: Record<keyof PluginRequest, LabelKey> = {
  name: 'integrations.name',
  website: 'integrations.website',
  username: 'integrations.username',
  password: 'integrations.password',
};

/** Asks the maker for a plugin that the catalogue lacks. */
export function RequestPluginDialog({
  pluginName,
  availablePlugins = noPlugins,
  open,
  onOpenChange,
  onAddPlugin,
}: RequestPluginDialogProps) {
  const { t } = useI18n();
  return (
    <FormDialog
      open={open}
      onOpenChange={onOpenChange}
      title={t('integrations.requestPlugin')}
      description={t('integrations.requestDetails')}
    >
      <RequestForm pluginName={pluginName} availablePlugins={availablePlugins} onAddPlugin={onAddPlugin} />
    </FormDialog>
  );
}

type RequestFormProps = Pick<RequestPluginDialogProps, 'pluginName' | 'onAddPlugin'> & {
  availablePlugins: readonly JsonPlugin[];
};

function RequestForm({ pluginName, availablePlugins, onAddPlugin }: RequestFormProps) {
  const { t } = useI18n();
  const { isBusy, close } = useFormDialog();
  const sendRequest = useSendPluginRequest();
  const [request, setRequest] = useState<PluginRequest>({ name: pluginName, website: '', username: '', password: '' });
  const [dismissedId, setDismissedId] = useState<string>();
  const { name, website } = request;
  const suggested = useMemo(
    () => suggestPluginForSite({ plugins: availablePlugins, name, website }),
    [availablePlugins, name, website],
  );

  const field = (key: keyof PluginRequest, others?: InputProps) => (
    <FieldGroup>
      <Label htmlFor={`request-${key}`} optional={!others?.required}>
        {t(labels[key])}
      </Label>
      <Input
        id={`request-${key}`}
        value={request[key]}
        onChange={({ target }) => setRequest({ ...request, [key]: target.value })}
        {...others}
      />
    </FieldGroup>
  );

  return (
    <DialogForm onSubmit={() => sendRequest(request)}>
      {field('name', { required: true, autoFocus: true })}
      {field('website', { required: true, prefix: 'https://', placeholder: 'example.com' })}
      <Notice title={t('integrations.helpBuildPlugin')}>{t('integrations.credentialsPrompt')}</Notice>
      <div className="grid gap-4 sm:grid-cols-2">
        {field('username', { autoComplete: 'off' })}
        {field('password', { type: 'password', autoComplete: 'new-password' })}
      </div>
      <FormFooter>
        <CancelButton />
        <SubmitButton>{t('integrations.submitRequest')}</SubmitButton>
      </FormFooter>
      {suggested && onAddPlugin && !isBusy && suggested.id !== dismissedId && (
        <PluginSuggestion
          plugin={suggested}
          onAdd={() => {
            close();
            onAddPlugin(suggested);
          }}
          onDismiss={() => setDismissedId(suggested.id)}
        />
      )}
    </DialogForm>
  );
}
