import { useRef, useState } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface IntegrationNameFieldProps {
  instance: PluginInstance;
  /** Shown so far. */
  name: string;
  onClose: () => void;
  /** By the keyboard, whose place is lost with the field. */
  onDone: () => void;
}

/** Takes the place of the name while the user changes it. Enter and leaving the field keep the new name. */
export function IntegrationNameField({ instance, name, onClose, onDone }: IntegrationNameFieldProps) {
  const { t } = useI18n();
  const isCancelled = useRef(false);
  const [opened] = useState(name);

  const commit = (text: string) => {
    const newName = text.trim();
    if (!isCancelled.current && newName && newName !== opened) instance.$jazz.set('name', newName);
    onClose();
  };
  return (
    <input
      // The user has just asked to type here.
      autoFocus
      aria-label={t('common.rename')}
      defaultValue={opened}
      className="pointer-events-auto -mx-1 w-[calc(100%+0.5rem)] rounded-xs bg-field px-1 shadow-[0_0_0_1.5px_var(--accent)] outline-none select-text"
      onFocus={({ currentTarget }) => currentTarget.select()}
      onBlur={({ currentTarget }) => commit(currentTarget.value)}
      onKeyDown={(event) => {
        // Neither the row nor the page may take the keys for their own.
        event.stopPropagation();
        isCancelled.current = event.key === 'Escape';
        if (event.key !== 'Enter' && event.key !== 'Escape') return;
        // Else it would also press what has the focus then.
        event.preventDefault();
        event.currentTarget.blur();
        onDone();
      }}
      onPointerDown={(event) => event.stopPropagation()}
    />
  );
}
