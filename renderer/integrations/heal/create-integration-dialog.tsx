import { useState } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { useInstalledPlugins } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { addDraftIntegration } from '#renderer/integrations/heal/agent-creations.ts';
import { normalizeDomain } from '#renderer/integrations/heal/created-plugins.ts';
import { useCreationSurroundings } from '#renderer/integrations/heal/use-creation-surroundings.ts';
import { useAddPlugin } from '#renderer/integrations/use-plugin-instances.ts';
import { FieldError, FieldGroup } from '#renderer/kit/field-group.tsx';
import { DialogForm, FormDialog, type FormFields, SubmitButton } from '#renderer/kit/form-dialog.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface CreateIntegrationWithAgentDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  initialDomain?: string | undefined;
  onAdd?: ((instance: PluginInstance) => void) | undefined;
}

/** For a vendor that nobody has written an integration for: the agent does, once the user has signed in. */
export function CreateIntegrationWithAgentDialog({
  open,
  onOpenChange,
  ...form
}: CreateIntegrationWithAgentDialogProps) {
  const { t } = useI18n();
  return (
    <FormDialog
      open={open}
      onOpenChange={onOpenChange}
      className="max-w-[425px]"
      title={t('integrations.createTitle')}
      description={t('integrations.createDescription')}
    >
      <WebsiteForm {...form} />
    </FormDialog>
  );
}

function WebsiteForm({
  initialDomain = '',
  onAdd,
}: Pick<CreateIntegrationWithAgentDialogProps, 'initialDomain' | 'onAdd'>) {
  const { t } = useI18n();
  const [website, setWebsite] = useState(initialDomain);
  const [isRefused, setIsRefused] = useState(false);
  const plugins = useInstalledPlugins();
  const surroundings = useCreationSurroundings();
  const addPlugin = useAddPlugin();

  const submit = async ({ website: typed = '' }: FormFields) => {
    const domain = normalizeDomain(typed);
    if (domain === undefined || !plugins || !surroundings) {
      setIsRefused(domain === undefined);
      return false;
    }
    try {
      const usedIds = new Set(plugins.map(({ id }) => id));
      const instance = await addDraftIntegration(domain, usedIds, surroundings, addPlugin);
      if (instance) onAdd?.(instance);
      return instance !== undefined;
    } catch (error) {
      console.error('[create integration] The draft could not be added', error);
      toast.error(t('integrations.createFailed'));
      return false;
    }
  };

  return (
    <DialogForm onSubmit={submit}>
      <FieldGroup>
        <Label htmlFor="website">{t('integrations.createDomainLabel')}</Label>
        <Input
          id="website"
          name="website"
          required
          autoFocus
          placeholder="example.com"
          value={website}
          aria-invalid={isRefused}
          onChange={({ target }) => {
            setWebsite(target.value);
            setIsRefused(false);
          }}
        />
        {isRefused && <FieldError>{t('integrations.createInvalidDomain')}</FieldError>}
      </FieldGroup>
      <SubmitButton size="lg" disabled={!website.trim() || !plugins}>
        {t('integrations.createStart')}
      </SubmitButton>
    </DialogForm>
  );
}
