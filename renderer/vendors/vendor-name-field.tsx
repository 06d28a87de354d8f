import { useId } from 'react';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input, type InputProps } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** A form sends it as "name". */
export function VendorNameField(props: InputProps) {
  const { t } = useI18n();
  const id = useId();
  return (
    <FieldGroup>
      <Label htmlFor={id}>{t('dialogs.name')}</Label>
      <Input id={id} name="name" required placeholder={t('dialogs.vendorExample')} {...props} />
    </FieldGroup>
  );
}
