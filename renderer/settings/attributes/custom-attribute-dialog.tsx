import { SparklesIcon } from 'lucide-react';
import { useState } from 'react';
import {
  attributeTypes,
  type CustomAttributeDefinition,
  isAttributeAiEnabled,
  type Organization,
  removeAttribute,
} from '#main/data/shared/organization.ts';
import { DeleteButton } from '#renderer/kit/confirm-button.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import {
  CancelButton,
  DialogForm,
  FormDialog,
  FormFooter,
  SubmitButton,
  useFormDialog,
} from '#renderer/kit/form-dialog.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { Switch } from '#renderer/kit/switch.tsx';
import { Textarea } from '#renderer/kit/textarea.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { ATTRIBUTE_TYPE_ICONS, ATTRIBUTE_TYPE_LABEL_KEYS } from '#renderer/settings/attributes/attribute-types.tsx';
import { type AttributeFields, submitCustomAttribute } from '#renderer/settings/attributes/submit-custom-attribute.ts';

interface AttributeFormProps {
  organization: Organization;
  /** Absent for a new one. */
  attribute: CustomAttributeDefinition | undefined;
}

interface CustomAttributeDialogProps extends AttributeFormProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
}

export function CustomAttributeDialog({ open, onOpenChange, ...form }: CustomAttributeDialogProps) {
  const { t } = useI18n();
  return (
    <FormDialog
      open={open}
      onOpenChange={onOpenChange}
      className="max-w-xl"
      title={t(form.attribute ? 'dialogs.customAttrEdit' : 'dialogs.customAttrNew')}
      description={t('dialogs.defineCustomField')}
    >
      <AttributeForm {...form} />
    </FormDialog>
  );
}

function AttributeForm({ organization, attribute }: AttributeFormProps) {
  const { t } = useI18n();
  const { close } = useFormDialog();
  const [opened] = useState<AttributeFields>(() => ({
    name: attribute?.name ?? '',
    type: attribute?.type ?? 'string',
    enumText: attribute?.enumValues?.join('\n') ?? '',
    aiEnabled: attribute !== undefined && isAttributeAiEnabled(attribute),
    prompt: attribute?.prompt ?? '',
  }));
  const [fields, setFields] = useState(opened);
  const change = (changes: Partial<AttributeFields>) => setFields({ ...fields, ...changes });

  const remove = () => {
    const list = organization.customAttributes;
    if (list?.$isLoaded && attribute) removeAttribute(list, attribute.key);
    close();
  };

  return (
    <DialogForm onSubmit={() => submitCustomAttribute(organization, attribute && { attribute, opened }, fields, t)}>
      <div className="grid grid-cols-2 gap-4">
        <FieldGroup>
          <Label htmlFor="custom-attribute-name">{t('dialogs.attributeName')}</Label>
          <Input
            id="custom-attribute-name"
            required
            autoFocus
            placeholder={t('dialogs.exampleCategory')}
            value={fields.name}
            onChange={({ target }) => change({ name: target.value })}
          />
        </FieldGroup>
        <FieldGroup>
          <Label htmlFor="custom-attribute-type">{t('dialogs.attributeType')}</Label>
          <Select value={fields.type} onValueChange={(type) => change({ type: type as AttributeFields['type'] })}>
            <SelectTrigger id="custom-attribute-type">
              <SelectValue />
            </SelectTrigger>
            <SelectContent>
              {attributeTypes.map((type) => {
                const Icon = ATTRIBUTE_TYPE_ICONS[type];
                return (
                  <SelectItem key={type} value={type}>
                    <span className="flex items-center gap-2">
                      <Icon className="size-4 text-muted" />
                      {t(ATTRIBUTE_TYPE_LABEL_KEYS[type])}
                    </span>
                  </SelectItem>
                );
              })}
            </SelectContent>
          </Select>
        </FieldGroup>
      </div>
      {fields.type === 'enum' && (
        <FieldGroup>
          <Label htmlFor="custom-attribute-enum">
            {t('dialogs.allowedValues')} <span className="font-normal text-muted">{t('dialogs.onePerLine')}</span>
          </Label>
          <Textarea
            id="custom-attribute-enum"
            rows={3}
            placeholder={'Software\nHardware\nTravel'}
            value={fields.enumText}
            onChange={({ target }) => change({ enumText: target.value })}
          />
        </FieldGroup>
      )}
      <div className="grid gap-3 rounded-lg p-3 shadow-control">
        <div className="flex items-center gap-3">
          <SparklesIcon className="size-4 shrink-0 text-ai" />
          <div className="grid min-w-0 flex-1 gap-0.5">
            <Label htmlFor="custom-attribute-autofill">{t('dialogs.aiFillEnabled')}</Label>
            <p className="text-ui text-muted">{t('dialogs.aiFillHint')}</p>
          </div>
          <Switch
            id="custom-attribute-autofill"
            checked={fields.aiEnabled}
            onCheckedChange={(aiEnabled) => change({ aiEnabled })}
          />
        </div>
        {fields.aiEnabled && (
          <FieldGroup className="border-t border-line pt-3">
            <Label htmlFor="custom-attribute-prompt">{t('dialogs.aiPromptLabel')}</Label>
            <Textarea
              id="custom-attribute-prompt"
              rows={3}
              placeholder={t('dialogs.aiPromptPlaceholder')}
              value={fields.prompt}
              onChange={({ target }) => change({ prompt: target.value })}
            />
          </FieldGroup>
        )}
      </div>
      <FormFooter>
        {attribute && (
          <DeleteButton className="mr-auto h-9" onDelete={remove}>
            {t('dialogs.deleteAttribute')}
          </DeleteButton>
        )}
        <CancelButton />
        <SubmitButton>{t(attribute ? 'dialogs.saveChanges' : 'dialogs.createAttribute')}</SubmitButton>
      </FormFooter>
    </DialogForm>
  );
}
