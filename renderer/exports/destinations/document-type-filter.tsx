import type { DocumentType } from '#main/data/shared/document.ts';
import { DOCUMENT_TYPE_LABEL_KEYS } from '#renderer/documents/document-types.ts';
import { Checkbox } from '#renderer/kit/checkbox.tsx';
import { FieldError } from '#renderer/kit/field-group.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface DocumentTypeFilterProps {
  value: readonly DocumentType[];
  onChange: (types: readonly DocumentType[]) => void;
}

export function DocumentTypeFilter({ value, onChange }: DocumentTypeFilterProps) {
  const { t } = useI18n();
  return (
    <fieldset>
      <legend className="mb-2 text-body font-medium">{t('export.documentTypes')}</legend>
      <div className="grid grid-cols-2 gap-2">
        {(Object.keys(DOCUMENT_TYPE_LABEL_KEYS) as DocumentType[]).map((type) => (
          <label key={type} htmlFor={`type-${type}`} className="flex items-center gap-2 text-body">
            <Checkbox
              id={`type-${type}`}
              checked={value.includes(type)}
              onCheckedChange={(isOn) =>
                onChange([...value.filter((other) => other !== type), ...(isOn ? [type] : [])])
              }
            />
            {t(DOCUMENT_TYPE_LABEL_KEYS[type])}
          </label>
        ))}
      </div>
      {value.length === 0 ? (
        <FieldError className="mt-2">{t('export.selectDocumentType')}</FieldError>
      ) : (
        <p className="mt-2 text-small text-muted">{t('export.documentTypesHint')}</p>
      )}
    </fieldset>
  );
}
