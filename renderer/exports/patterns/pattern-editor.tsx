import { PlusIcon } from 'lucide-react';
import { useId, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import type { ExportPatterns } from '#main/exports/shared/path-pattern.ts';
import type { PatternInputOption } from '#main/exports/shared/pattern-inputs.ts';
import type { FormIssue } from '#renderer/exports/destinations/destination-type.ts';
import { patternPresets } from '#renderer/exports/patterns/pattern-presets.ts';
import { PatternPreview } from '#renderer/exports/patterns/pattern-preview.tsx';
import { usePatternInputs } from '#renderer/exports/patterns/use-pattern-preview.ts';
import { Button } from '#renderer/kit/button.tsx';
import { FieldError, FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input, type InputProps } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface PatternEditorProps {
  patterns: ExportPatterns;
  onChange: (changes: Partial<ExportPatterns>) => void;
  previewPaths: readonly string[];
  /** What is wrong with one of them. */
  issue?: FormIssue | undefined;
}

const joiners: Readonly<Record<keyof ExportPatterns, string>> = { subPathPattern: '/', filePattern: '-' };

export function PatternEditor({ patterns, onChange, previewPaths, issue }: PatternEditorProps) {
  const { t } = useI18n();
  const id = useId();
  const inputs = usePatternInputs();
  const fields = useRef<Partial<Record<keyof ExportPatterns, HTMLInputElement | null>>>({});
  /** The field in which the user was last: there the buttons insert. */
  const [target, setTarget] = useState<keyof ExportPatterns>('subPathPattern');

  const insert = (key: string) => {
    const field = fields.current[target];
    if (!field) return;
    const { selectionStart, selectionEnd, value } = field;
    const start = selectionStart ?? 0;
    const inserted = `${start > 0 ? joiners[target] : ''}{{${key}}}`;
    flushSync(() => onChange({ [target]: value.slice(0, start) + inserted + value.slice(selectionEnd ?? 0) }));
    field.focus();
    field.setSelectionRange(start + inserted.length, start + inserted.length);
  };
  const errorOf = (name: keyof ExportPatterns) => issue?.field === name && <FieldError>{issue.message}</FieldError>;
  const fieldOf = (name: keyof ExportPatterns) => ({
    id: `${id}-${name}`,
    ref: (element: HTMLInputElement | null) => void (fields.current[name] = element),
    value: patterns[name],
    inputs,
    'aria-invalid': issue?.field === name,
    onFocus: () => setTarget(name),
    onChange: ({ target: { value } }: { target: { value: string } }) => onChange({ [name]: value }),
  });

  return (
    <div className="grid min-w-0 gap-4">
      <div className="grid gap-2">
        <span className="text-body font-medium">{t('export.presetPatterns')}</span>
        <div className="flex flex-wrap gap-2">
          {patternPresets.map(({ messageKey, patterns: preset }) => {
            const isChosen =
              preset.subPathPattern === patterns.subPathPattern && preset.filePattern === patterns.filePattern;
            return (
              <Button
                key={messageKey}
                type="button"
                size="sm"
                variant={isChosen ? 'secondary' : 'outline'}
                aria-pressed={isChosen}
                onClick={() => onChange(preset)}
              >
                {t(messageKey)}
              </Button>
            );
          })}
        </div>
      </div>
      <FieldGroup>
        <Label htmlFor={`${id}-subPathPattern`}>{t('export.folderPattern')}</Label>
        <PatternInput
          {...fieldOf('subPathPattern')}
          placeholder={t('export.patternExample', { pattern: '{{year}}/{{month}}' })}
        />
        {errorOf('subPathPattern')}
      </FieldGroup>
      <FieldGroup>
        <Label htmlFor={`${id}-filePattern`}>{t('export.filenamePattern')}</Label>
        <div className="grid grid-cols-[minmax(0,1fr)_auto] items-center gap-2">
          <PatternInput {...fieldOf('filePattern')} placeholder={t('export.filenamePatternPlaceholder')} />
          <span className="font-mono text-body text-muted">.pdf</span>
        </div>
        {errorOf('filePattern')}
      </FieldGroup>
      <div className="flex flex-wrap gap-1.5">
        {inputs.map(({ key, label, example }) => (
          <WithTooltip
            key={key}
            content={
              label
                ? t('export.patternAttributeTitle', { variable: `{{${key}}}`, example })
                : t('export.patternExampleTitle', { example })
            }
          >
            <Button type="button" variant="outline" size="sm" className="h-7 px-2" onClick={() => insert(key)}>
              <PlusIcon className="size-3.5" />
              {label ?? key}
            </Button>
          </WithTooltip>
        ))}
      </div>
      <PatternPreview paths={previewPaths} className="max-h-45" />
    </div>
  );
}

/** A field whose placeholders are green, and red where nothing has that name. */
function PatternInput({
  inputs,
  value,
  ...rest
}: InputProps & { value: string; inputs: readonly PatternInputOption[] }) {
  const [scrollLeft, setScrollLeft] = useState(0);
  const keys = new Set(inputs.map(({ key }) => `{{${key}}}`));
  return (
    <div className="relative min-w-0">
      <Input
        value={value}
        spellCheck={false}
        autoComplete="off"
        className="font-mono"
        onScroll={({ currentTarget }) => setScrollLeft(currentTarget.scrollLeft)}
        {...rest}
      />
      <div aria-hidden className="pointer-events-none absolute inset-x-3 inset-y-0 overflow-hidden">
        <div
          className="w-max font-mono text-body leading-9 whitespace-pre text-transparent"
          style={{ translate: `${-scrollLeft}px` }}
        >
          {value.split(/(\{\{[\w.]+\}\})/).map((part, index) => (
            <span
              // oxlint-disable-next-line react/no-array-index-key -- a placeholder may stand there twice
              key={index}
              className={part.startsWith('{{') ? markClasses(keys.has(part)) : undefined}
            >
              {part}
            </span>
          ))}
        </div>
      </div>
    </div>
  );
}

const markClasses = (isKnown: boolean) => (isKnown ? 'rounded-xs bg-success-soft' : 'rounded-xs bg-danger-soft');
