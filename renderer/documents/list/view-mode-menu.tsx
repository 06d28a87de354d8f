import { Rows3Icon } from 'lucide-react';
import { ATTRIBUTE_GROUP_PREFIX } from '#renderer/documents/list/view-mode.ts';
import { CompactSelect } from '#renderer/kit/compact-select.tsx';
import { capitalize } from '#renderer/kit/format-values.ts';
import { SelectGroup, SelectItem, SelectLabel, SelectSeparator } from '#renderer/kit/select.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface ViewModeMenuProps {
  /** Id of the list. */
  controls: string;
  value: string;
  onViewModeChange: (viewMode: string) => void;
  metadataKeys: readonly string[];
  customAttributes: readonly { key: string; name: string }[];
}

export function ViewModeMenu({ controls, value, onViewModeChange, metadataKeys, customAttributes }: ViewModeMenuProps) {
  const { t } = useI18n();
  const fieldGroups = [
    customAttributes.map(({ key, name }) => ({ value: ATTRIBUTE_GROUP_PREFIX + key, field: name })),
    metadataKeys.map((key) => ({ value: key, field: capitalize(key) })),
  ].filter((fields) => fields.length > 0);

  return (
    <CompactSelect
      controls={controls}
      label={t('common.viewMode')}
      icon={<Rows3Icon />}
      value={value}
      defaultValue="AddedDate"
      onValueChange={onViewModeChange}
    >
      <SelectGroup>
        <SelectLabel>{t('common.viewMode')}</SelectLabel>
        <SelectItem value="AddedDate">{t('common.bySession')}</SelectItem>
        <SelectItem value="DocumentDate">{t('common.byDate')}</SelectItem>
      </SelectGroup>
      {fieldGroups.map((fields) => (
        <SelectGroup key={fields[0]?.value}>
          <SelectSeparator />
          {fields.map(({ value: fieldValue, field }) => (
            <SelectItem key={fieldValue} value={fieldValue}>
              {t('common.byField', { field })}
            </SelectItem>
          ))}
        </SelectGroup>
      ))}
      <SelectSeparator />
      <SelectGroup>
        <SelectLabel>{t('common.filter')}</SelectLabel>
        <SelectItem value="UnknownVendor">{t('common.withoutVendor')}</SelectItem>
      </SelectGroup>
    </CompactSelect>
  );
}
