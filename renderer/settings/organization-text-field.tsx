import { useId, useState } from 'react';
import { FieldError, FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input, type InputProps } from '#renderer/kit/input.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface OrganizationTextFieldProps extends Omit<InputProps, 'value' | 'onChange' | 'onBlur'> {
  /** As stored. */
  value: string;
  /** Called when the field is left with another text. */
  onChange: (value: string) => void;
}

/** Follows what others store until somebody types, and stores nothing but what was typed. */
export function OrganizationTextField({ value, onChange, required, ...rest }: OrganizationTextFieldProps) {
  const { t } = useI18n();
  const errorId = useId();
  const [typed, setTyped] = useState<string>();
  const [isMissing, setIsMissing] = useState(false);

  const store = () => {
    if (typed === undefined) return;
    const isBlank = required === true && typed.trim() === '';
    setIsMissing(isBlank);
    if (isBlank) return;
    setTyped(undefined);
    if (typed !== value) onChange(typed);
  };
  return (
    <FieldGroup>
      <Input
        className="w-60"
        aria-invalid={isMissing}
        aria-describedby={isMissing ? errorId : undefined}
        {...rest}
        value={typed ?? value}
        onChange={({ target }) => setTyped(target.value)}
        onBlur={store}
      />
      {isMissing && <FieldError id={errorId}>{t('dialogs.attributeNameRequired')}</FieldError>}
    </FieldGroup>
  );
}
