import { lazy, Suspense, useState } from 'react';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import { formatSnippet } from '#renderer/code/format-snippet.ts';
import { useTheme } from '#renderer/data/theme.ts';
import { type ScriptField, useScriptDraft } from '#renderer/integrations/steps/script-drafts.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { isMac } from '#renderer/kit/use-hotkey.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const CodeEditor = lazy(() => import('#renderer/code/code-editor.tsx'));

interface StepScriptProps {
  depth: StepDepth;
  field: ScriptField;
  /** As the file has it. */
  stored: string;
  isEditable: boolean;
  /** Writes the formatted script into the file. False when that failed. */
  onSave: (text: string) => Promise<boolean>;
}

/** A script as plain text, and in an editor once somebody opens it. */
export function StepScript({ depth, field, stored, isEditable, onSave }: StepScriptProps) {
  const { t } = useI18n();
  const { resolvedTheme } = useTheme();
  const draft = useScriptDraft(depth, field, stored);
  const { text, isChanged } = draft;
  const [isOpen, setIsOpen] = useState(false);

  const save = async () => {
    if (!isEditable) return;
    try {
      const formatted = await formatSnippet(text);
      draft.replace(text, formatted);
      if (await onSave(formatted)) draft.noteSaved(formatted);
    } catch (error) {
      const [reason] = error instanceof Error ? error.message.split('\n') : [];
      toast.error(t('integrations.saveScriptFailed'), { description: reason });
    }
  };

  const plainText = (
    <span className="block px-2.5 py-2">
      <span className="line-clamp-12 font-mono text-small wrap-anywhere whitespace-pre-wrap">{text || ' '}</span>
    </span>
  );
  return (
    <div className="col-span-full grid gap-1.5">
      <div className="flex items-center gap-2 text-muted">
        {field}
        {isEditable && (isOpen || isChanged) && (
          <>
            <span className="ml-auto text-warning-ink">{isChanged && t('integrations.unsavedChanges')}</span>
            <Button variant="outline" size="sm" className="h-7" onClick={() => void save()}>
              {t('integrations.formatSave')}
              <kbd className="font-sans text-muted">{isMac ? '⌘S' : `${t('shell.controlKey')}+S`}</kbd>
            </Button>
          </>
        )}
      </div>
      {draft.isOvertaken && (
        <Notice
          tone="warning"
          actions={
            <Button variant="outline" size="sm" onClick={draft.discard}>
              {t('integrations.discardScript')}
            </Button>
          }
        >
          {t('integrations.scriptChangedInFile')}
        </Notice>
      )}
      {isOpen ? (
        <Suspense fallback={<div className="rounded-md bg-field shadow-control">{plainText}</div>}>
          <CodeEditor
            autoFocus
            aria-label={field}
            value={text}
            onChange={draft.change}
            onSave={() => void save()}
            readOnly={!isEditable}
            dark={resolvedTheme === 'dark'}
          />
        </Suspense>
      ) : (
        <button
          type="button"
          className="w-full cursor-text rounded-md bg-field text-left shadow-control focus-ring"
          onClick={() => setIsOpen(true)}
        >
          {plainText}
        </button>
      )}
    </div>
  );
}
