/*
 * Draws one field of an integration's settings: label, hints, control and, where choices are read
 * from the portal, a button to read them again. `ConfigFieldInput` settles which choices apply,
 * and `FieldControl` picks the control by type, name and choices. The values live in the form, not
 * here: each control reads from `context.data` and reports a change through `setData`, which
 * brings the new value back with the next drawing. The one-time-password field can also save
 * directly, through `handleSave`.
 */
import { RefreshCwIcon } from 'lucide-react';
import { autofillConfigKeys } from '#main/browser/shared/autofill-option.ts';
import type { ConfigValue, PluginConfig, PluginConfigChanges } from '#main/plugin-format/plugin-config.ts';
import type { ConfigProperty } from '#main/plugin-format/plugin-format.ts';
import type { ConfigOption } from '#main/plugin-format/run-state.ts';
import { MailboxPicker } from '#renderer/integrations/mail/mailbox-picker.tsx';
import { ConfigOptionItem } from '#renderer/integrations/runs/config-option-item.tsx';
import { OtpSecretField } from '#renderer/integrations/settings/otp-secret-field.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { Combobox } from '#renderer/kit/combobox.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Select, SelectContent, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { Switch } from '#renderer/kit/switch.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** What all fields of a form share. */
export interface ConfigFieldContext {
  readonly instanceId?: string;
  readonly data: PluginConfig;
  /**
   * By the name of the field. Here it only matters that there is an entry; its text isn't shown.
   */
  readonly errors: Readonly<Record<string, string>>;
  /**
   * Takes just the fields that change; null stands for one without a value.
   */
  readonly setData: (changes: PluginConfigChanges) => void;
  readonly handleSave: (changes: PluginConfigChanges) => Promise<boolean>;
  /** Choices that earlier runs read from the portal. */
  readonly configOptions: Readonly<Record<string, readonly ConfigOption[]>>;
  /** Fields whose choices are read there. */
  readonly dynamicOptionKeys?: readonly string[] | undefined;
  /**
   * Without it no reload button appears, even for fields whose choices come from the portal.
   */
  readonly onReloadConfigOptions?: (() => void) | undefined;
  readonly isReloadingConfigOptions?: boolean;
  readonly disableReloadConfigOptions?: boolean;
}

interface ConfigFieldInputProps {
  name: string;
  property: ConfigProperty;
  context: ConfigFieldContext;
}

/** One setting of an integration, with the control that fits its type. */
export function ConfigFieldInput({ name, property, context }: ConfigFieldInputProps) {
  const { t } = useI18n();
  const title = property.title ?? name;
  // Such a field gets no asterisk even when required, as a run may fill in its choices.
  const isAutomatic = context.dynamicOptionKeys?.includes(name) ?? false;
  const isMissing = name in context.errors;
  const dynamicOptions = (context.configOptions[name] ?? []).filter(({ value }) => value);
  // Choices found at the portal replace the declared ones and are not mixed with them: with three
  // declared and two found, two are shown. If none of those found has a value, the declared ones
  // are used again.
  const options = dynamicOptions.length > 0 ? dynamicOptions : (property.options ?? []).filter(({ value }) => value);

  return (
    <FieldGroup>
      <div className="flex items-baseline justify-between gap-2">
        <Label htmlFor={fieldId(name)} className={mergeClassNames(isMissing && 'text-danger-ink')}>
          {title}
          {property.required && !isAutomatic && ' *'}
        </Label>
        {!property.required && <span className="text-small text-muted">{t('integrations.optional')}</span>}
      </div>
      {property.description && <p className="text-small text-pretty text-muted">{property.description}</p>}
      {isAutomatic && options.length === 0 && (
        <p className="text-small text-pretty text-accent-ink">{t('integrations.autoPopulated')}</p>
      )}
      <div className="flex items-center gap-2">
        <FieldControl
          name={name}
          property={property}
          context={context}
          title={title}
          isMissing={isMissing}
          options={options}
          hasDynamicOptions={dynamicOptions.length > 0}
        />
        {isAutomatic && context.onReloadConfigOptions && <ReloadButton title={title} context={context} />}
      </div>
    </FieldGroup>
  );
}

/** The one-time-password field is known by this name to password managers. */
const fieldId = (name: string) => (name === autofillConfigKeys.otp ? 'otp' : name);

interface FieldControlProps extends ConfigFieldInputProps {
  title: string;
  isMissing: boolean;
  options: readonly ConfigOption[];
  /**
   * The list alone doesn't tell where its choices came from, and that decides whether the user may
   * type another.
   */
  hasDynamicOptions: boolean;
}

/**
 * The order of the cases matters: type and name come first, then choices, then the one-time
 * password, and a text input takes what is left. Where this gives null, the label and the hints
 * still stand.
 */
function FieldControl({ name, property, context, title, isMissing, options, hasDynamicOptions }: FieldControlProps) {
  const { data, setData, handleSave } = context;
  const value = data[name];
  // A control that reports undefined has been cleared. Null keeps the field among the changes,
  // while false passes through unchanged.
  const change = (next: ConfigValue | undefined) => setData({ [name]: next ?? null });

  // The default counts only while nothing is stored: a stored false wins over a default of true.
  if (property.type === 'boolean') {
    return <Switch id={name} checked={Boolean(value ?? property.default)} onCheckedChange={change} />;
  }
  // A single address may be stored as plain text, so 'a' becomes ['a'] for the picker. Anything
  // else that is not a list counts as no choice yet.
  if (name === 'mailboxes' && property.type === 'array') {
    const chosen = typeof value === 'string' ? [value] : Array.isArray(value) ? value : undefined;
    return <MailboxPicker id={name} value={chosen} onChange={change} account={data} instanceId={context.instanceId} />;
  }
  // The mailboxes are the only list with a control.
  if (property.type === 'array') return null;
  if (property.type === 'string' && options.length > 0) {
    // Both take the same props, so only the component differs. An empty stored value falls back to
    // the default here, which the text input below doesn't do.
    const Choice = hasDynamicOptions ? DynamicChoice : StaticChoice;
    return (
      <Choice
        name={name}
        title={title}
        options={options}
        isMissing={isMissing}
        value={formatValue(value) || formatValue(property.default)}
        onChange={change}
      />
    );
  }
  // Choices that are not there yet, or that the type doesn't allow for.
  if (property.options || options.length > 0) return null;
  // `onChange` only alters the form, whereas `onSave` stores this one field by itself, with null
  // when the secret is removed.
  if (name === autofillConfigKeys.otp) {
    const secret = formatValue(value) || undefined;
    return <OtpSecretField value={secret} onChange={change} onSave={(next) => handleSave({ [name]: next ?? null })} />;
  }
  return (
    <Input
      id={name}
      name={name}
      type={property.type === 'password' ? 'password' : 'text'}
      autoComplete="off"
      spellCheck={false}
      placeholder={property.example}
      aria-invalid={isMissing}
      value={formatValue(value)}
      onChange={({ target }) => change(target.value)}
    />
  );
}

/**
 * A list becomes one line, so ['a', 'b'] gives 'a, b'. An undefined value gives empty text, which
 * lets the callers fall back with `||`.
 */
const formatValue = (value: ConfigValue | undefined) =>
  typeof value === 'object' ? value.join(', ') : String(value ?? '');

interface ChoiceProps {
  name: string;
  title: string;
  options: readonly ConfigOption[];
  isMissing: boolean;
  /**
   * Already formatted, with the default filled in; it need not be among the options.
   */
  value: string;
  onChange: (value: string | undefined) => void;
}

/** Of what a run found at the portal; the user may know better. */
function DynamicChoice({ name, title, options, value, onChange }: ChoiceProps) {
  // The value is passed on even if no option has it, since the user may have typed it. Where label
  // and value differ, both are shown, to tell apart options with the same label.
  const { t } = useI18n();
  return (
    <Combobox
      id={name}
      items={options.map(toComboboxItem)}
      value={value}
      onValueChange={onChange}
      allowCustomValue
      truncateItemText={false}
      placeholder={t('integrations.selectOrEnter', { field: title })}
      searchPlaceholder={t('integrations.searchOrCustom', { field: title })}
      emptyStateMessage={t('integrations.noOptionFound')}
      customValueLabelPrefix={t('integrations.use')}
      popoverClassName="w-(--radix-popover-trigger-width)"
      renderTriggerValue={(item) => (
        <>
          {item.label}
          {item.label !== item.value && <span className="text-muted"> ({item.value})</span>}
        </>
      )}
      renderItem={(item) => (
        <span className="grid min-w-0 flex-1 break-words">
          {item.label}
          {item.label !== item.value && <span className="text-small text-muted">{item.value}</span>}
        </span>
      )}
    />
  );
}

/**
 * Search finds an option by either text: value '42' with label 'Main' gives the keywords 'Main'
 * and '42'. Without a label the value serves as both and is listed once.
 */
const toComboboxItem = ({ value, label = value }: ConfigOption) => ({
  value,
  label,
  keywords: label === value ? [value] : [label, value],
});

function StaticChoice({ name, title, options, isMissing, value, onChange }: ChoiceProps) {
  const { t } = useI18n();
  // A stored value that is no longer offered finds nothing here, so the placeholder shows instead
  // of it.
  const chosen = options.find((option) => option.value === value);
  return (
    // Without a choice of its own the field would stay blank.
    <Select value={chosen?.value ?? ''} onValueChange={onChange}>
      <SelectTrigger id={name} aria-invalid={isMissing}>
        <SelectValue placeholder={t('integrations.selectField', { field: title })}>
          {chosen?.label ?? chosen?.value}
          {chosen?.label !== undefined && chosen.label !== chosen.value && (
            <span className="text-muted"> – {chosen.value}</span>
          )}
        </SelectValue>
      </SelectTrigger>
      <SelectContent>
        {options.map((option) => (
          <ConfigOptionItem key={option.value} option={option} />
        ))}
      </SelectContent>
    </Select>
  );
}

function ReloadButton({ title, context }: { title: string; context: ConfigFieldContext }) {
  const { t } = useI18n();
  // While choices are being read the button is disabled and its icon turns, so a second click
  // can't start another reading. The form can also disable it for reasons of its own.
  const { isReloadingConfigOptions: isReloading = false, onReloadConfigOptions } = context;
  return (
    <WithTooltip content={t('integrations.reloadAvailableOptions')}>
      <Button
        type="button"
        variant="ghost"
        size="icon"
        aria-label={t('integrations.reloadOptionsFor', { field: title })}
        disabled={context.disableReloadConfigOptions === true || isReloading}
        onClick={onReloadConfigOptions}
      >
        <RefreshCwIcon className={mergeClassNames(isReloading && 'animate-spin')} />
      </Button>
    </WithTooltip>
  );
}
