import { CircleCheckIcon, LockIcon } from 'lucide-react';
import { type ConfigFieldContext, ConfigFieldInput } from '#renderer/integrations/settings/config-field-input.tsx';
import type { ConfigFieldGroups } from '#renderer/integrations/settings/use-integration-config-form.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface IntegrationConfigFormProps {
  /** In this order; a page may show some of a form's groups alone. */
  groups: Partial<ConfigFieldGroups>;
  context: ConfigFieldContext;
  /** Of the fields, such as two columns. */
  className?: string;
}

/** The settings of an integration. It has no button of its own: they are stored before the next run. */
export function IntegrationConfigForm({ groups, context, className }: IntegrationConfigFormProps) {
  const { autofillFields = [], required = [], optional = [] } = groups;
  const fields = [...autofillFields, ...required, ...optional];
  if (fields.length === 0) return <ConfigNotRequiredNotice />;
  return (
    <div className="grid gap-4">
      {required.some(([, { type }]) => type === 'password') && <StoredSecurelyNote />}
      <div className={mergeClassNames('grid gap-4', className)}>
        {fields.map(([name, property]) => (
          <ConfigFieldInput key={name} name={name} property={property} context={context} />
        ))}
      </div>
    </div>
  );
}

function StoredSecurelyNote() {
  const { t } = useI18n();
  return (
    <p className="flex items-center gap-1.5 text-small text-success-ink">
      <LockIcon className="size-3.5 shrink-0" />
      {t('integrations.storedSecurely')}
    </p>
  );
}

function ConfigNotRequiredNotice() {
  const { t } = useI18n();
  return (
    <div className="grid h-50 place-content-center justify-items-center gap-2 text-center text-body text-muted">
      <CircleCheckIcon className="size-6" />
      {t('integrations.configNotRequired')}
    </div>
  );
}
