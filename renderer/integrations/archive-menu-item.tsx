import { ArchiveIcon, ArchiveRestoreIcon } from 'lucide-react';
import type { ComponentType, ReactNode } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { isPluginInstanceArchived, setPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface ArchiveMenuItemProps {
  /** The item of the menu in which it stands. */
  Item: ComponentType<{ disabled: boolean; onSelect: () => void; children: ReactNode }>;
  instance: PluginInstance;
  isActive: boolean;
}

/** Puts an integration away, or brings it back. */
export function ArchiveMenuItem({ Item, instance, isActive }: ArchiveMenuItemProps) {
  const { t } = useI18n();
  const isArchived = isPluginInstanceArchived(instance);
  return (
    <Item
      disabled={isActive && !isArchived}
      onSelect={() => {
        setPluginInstanceArchived(instance, !isArchived);
        if (!isArchived) toast.success(t('integrations.archivedToast'));
      }}
    >
      {isArchived ? <ArchiveRestoreIcon /> : <ArchiveIcon />}
      {t(isArchived ? 'integrations.unarchive' : 'integrations.archive')}
    </Item>
  );
}
