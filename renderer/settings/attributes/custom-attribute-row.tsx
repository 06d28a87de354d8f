import { GripVerticalIcon, PencilIcon, SparklesIcon } from 'lucide-react';
import { Reorder, useDragControls } from 'motion/react';
import type { KeyboardEvent } from 'react';
import { type CustomAttributeDefinition, isAttributeAiEnabled } from '#main/data/shared/organization.ts';
import { readEntry } from '#main/data/shared/read-entry.ts';
import { Button } from '#renderer/kit/button.tsx';
import { ToolbarIconButton } from '#renderer/kit/toolbar-icon-button.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { ATTRIBUTE_TYPE_LABEL_KEYS } from '#renderer/settings/attributes/attribute-types.tsx';

interface CustomAttributeRowProps {
  attribute: CustomAttributeDefinition;
  onEdit: () => void;
  /** One place up or down. */
  onMove: (delta: -1 | 1) => void;
}

export function CustomAttributeRow({ attribute, onEdit, onMove }: CustomAttributeRowProps) {
  const { t } = useI18n();
  const drag = useDragControls();
  const { $jazz, name, type, enumValues, prompt } = attribute;
  // Newer versions may know further types.
  const typeKey = readEntry(ATTRIBUTE_TYPE_LABEL_KEYS, type);
  const isAiFilled = isAttributeAiEnabled(attribute);
  const detail = isAiFilled && prompt ? prompt : type === 'enum' && enumValues?.join(', ');
  const moveByKey = (event: KeyboardEvent) => {
    if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
    event.preventDefault();
    onMove(event.key === 'ArrowUp' ? -1 : 1);
  };

  return (
    <Reorder.Item
      value={$jazz.id}
      // Its buttons have stops of their own.
      tabIndex={-1}
      dragListener={false}
      dragControls={drag}
      className="group relative flex items-center gap-3 rounded-md bg-surface px-2 py-2"
    >
      <div className="grid min-w-0 flex-1 gap-0.5">
        <p className="flex items-center gap-1.5 text-ui font-medium">
          <span className="truncate">{name}</span>
          {isAiFilled && (
            <WithTooltip content={t('dialogs.aiAutofill')}>
              <SparklesIcon role="img" aria-label={t('dialogs.aiAutofill')} className="size-3.5 shrink-0 text-ai" />
            </WithTooltip>
          )}
        </p>
        <p className="truncate text-small text-muted">
          {typeKey ? t(typeKey) : type}
          {detail && ` · ${detail}`}
        </p>
      </div>
      <div className="flex opacity-0 group-focus-within:opacity-100 group-hover:opacity-100">
        <ToolbarIconButton icon={<PencilIcon />} title={t('dialogs.editAttribute')} onClick={onEdit} />
        <Button
          variant="ghost"
          size="icon"
          aria-label={t('dialogs.reorderAttribute')}
          title={t('dialogs.reorderAttribute')}
          className="cursor-grab touch-none text-muted"
          onPointerDown={(event) => drag.start(event)}
          onKeyDown={moveByKey}
        >
          <GripVerticalIcon />
        </Button>
      </div>
    </Reorder.Item>
  );
}
