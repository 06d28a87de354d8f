import { useId } from 'react';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input, type InputProps } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Address of a vendor. A form sends it as "website". */
export function WebsiteField(props: InputProps) {
  const { t } = useI18n();
  const id = useId();
  return (
    <FieldGroup>
      <Label htmlFor={id} optional>
        {t('dialogs.website')}
      </Label>
      <Input
        id={id}
        name="website"
        prefix="https://"
        placeholder="vendor.com"
        pattern="\s*\S+\.\S+\s*"
        autoComplete="off"
        spellCheck={false}
        {...props}
      />
    </FieldGroup>
  );
}
