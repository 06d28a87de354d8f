import { type ReactNode, useId } from 'react';
import { FieldError, FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input, type InputProps } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';

export interface TextFieldState {
  readonly value: string;
  readonly error: string | undefined;
  readonly onValueChange: (value: string) => void;
}

interface TextFieldProps extends TextFieldState, Omit<InputProps, 'value' | 'onChange'> {
  label: string;
  isRequired?: boolean;
  /** Nobody who looks on can read it. */
  isSecret?: boolean;
  hint?: ReactNode;
}

export function TextField({
  label,
  isRequired = false,
  isSecret = false,
  hint,
  error,
  onValueChange,
  ...rest
}: TextFieldProps) {
  const id = useId();
  return (
    <FieldGroup>
      <Label htmlFor={id}>{isRequired ? `${label} *` : label}</Label>
      <Input
        id={id}
        autoComplete="off"
        spellCheck={false}
        {...(isSecret && { type: 'password' })}
        aria-invalid={error !== undefined}
        aria-describedby={`${id}-note`}
        onChange={({ target }) => onValueChange(target.value)}
        {...rest}
      />
      <div id={`${id}-note`} className="grid gap-1 text-small text-pretty text-muted empty:hidden">
        {error !== undefined && <FieldError>{error}</FieldError>}
        {hint}
      </div>
    </FieldGroup>
  );
}

/** Opens in the user's browser. */
export function HelpLink({ href, children }: { href: string; children: string }) {
  return (
    <a href={href} target="_blank" rel="noreferrer" className="text-accent-ink underline-offset-4 hover:underline">
      {children}
    </a>
  );
}

export const isBlank = (text: string): boolean => text.trim() === '';
export const isWebAddress = (text: string): boolean => /^https?:$/.test(URL.parse(text.trim())?.protocol ?? '');
