import type { AttributeValue } from '#main/data/shared/attribute-value.ts';
import { changeAttributes, readAttributes } from '#main/data/shared/document-attributes.ts';
import type { Document } from '#main/data/shared/document.ts';
import type { CustomAttributeDefinition } from '#main/data/shared/organization.ts';
import { readEntry } from '#main/data/shared/read-entry.ts';
import { parseDecimal, writeDecimal } from '#renderer/kit/decimal-input.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { Switch } from '#renderer/kit/switch.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useTypedText } from '#renderer/kit/use-typed-text.ts';

export interface CustomAttributeEditorProps {
  definition: CustomAttributeDefinition;
  invoice: Document;
}

interface ControlProps {
  id: string;
  /** As stored: a definition may have changed its type since. */
  value: AttributeValue | undefined;
  onChange: (value: AttributeValue | undefined) => void;
}

export function CustomAttributeEditor({ definition, invoice }: CustomAttributeEditorProps) {
  const { key, type, enumValues } = definition;
  const control: ControlProps = {
    id: `custom-${key}`,
    value: readEntry(readAttributes(invoice), key),
    onChange: (value) => changeAttributes(invoice, { [key]: value }),
  };
  switch (type) {
    case 'enum':
      return <EnumSelect {...control} choices={enumValues ?? []} />;
    case 'boolean':
      return <YesNoSwitch {...control} />;
    case 'number':
      return <NumberInput {...control} />;
    case 'string':
    default:
      return <TextInput {...control} />;
  }
}

/** Chosen, it takes the value away. */
const CLEAR_OPTION_VALUE = '__clear__';

function EnumSelect({ id, value, onChange, choices }: ControlProps & { choices: readonly string[] }) {
  const { t } = useI18n();
  const stored = typeof value === 'string' ? value : '';
  return (
    <Select value={stored} onValueChange={(next) => onChange(next === CLEAR_OPTION_VALUE ? undefined : next)}>
      <SelectTrigger id={id}>
        <SelectValue placeholder={t('dialogs.selectValue')}>{stored || undefined}</SelectValue>
      </SelectTrigger>
      <SelectContent>
        {stored && <SelectItem value={CLEAR_OPTION_VALUE}>{t('dialogs.clear')}</SelectItem>}
        {choices.filter(Boolean).map((choice) => (
          <SelectItem key={choice} value={choice}>
            {choice}
          </SelectItem>
        ))}
      </SelectContent>
    </Select>
  );
}

function YesNoSwitch({ id, value, onChange }: ControlProps) {
  const { t } = useI18n();
  return (
    <div className="flex h-9 items-center gap-2 text-body">
      <Switch id={id} checked={value === true} onCheckedChange={onChange} />
      {t(value === true ? 'dialogs.yes' : 'dialogs.no')}
    </div>
  );
}

/** A field of the browser's own kind for numbers takes "2,5" for 25, and changes when the wheel turns over it. */
function NumberInput({ id, value, onChange }: ControlProps) {
  const { locale } = useI18n();
  const text = useTypedText(typeof value === 'number' ? writeDecimal(value, locale) : '', (typed) => {
    const next = parseDecimal(typed, locale);
    if (!Number.isNaN(next)) onChange(next);
  });
  return <Input id={id} inputMode="decimal" autoComplete="off" placeholder="0" className="tabular-nums" {...text} />;
}

function TextInput({ id, value, onChange }: ControlProps) {
  const text = useTypedText(typeof value === 'string' ? value : '', (typed) => onChange(typed || undefined));
  return <Input id={id} {...text} />;
}
