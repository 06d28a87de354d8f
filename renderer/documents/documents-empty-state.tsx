import { PlusIcon } from 'lucide-react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { largeLogoUrl } from '#renderer/account/auth-handoff.ts';
import { AddIntegrationPicker } from '#renderer/integrations/add-integration-picker.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** The first thing that a new organization sees. */
export function DocumentsEmptyState({
  onIntegrationAdded,
}: {
  onIntegrationAdded: (instance: PluginInstance) => void;
}) {
  const { t } = useI18n();
  return (
    <div className="relative grid flex-1 place-content-center place-items-center gap-5 overflow-hidden p-8 text-center">
      <div className="absolute inset-x-0 top-0 z-10 h-16 draggable" />
      <img
        src={largeLogoUrl}
        alt=""
        draggable={false}
        className="pointer-events-none absolute top-1/2 left-1/2 size-130 max-w-none -translate-1/2 opacity-4"
      />
      <div className="relative grid max-w-sm gap-1.5">
        <h1 className="text-title font-semibold">{t('common.addFirstIntegration')}</h1>
        <p className="text-body text-balance text-muted">{t('common.addFirstIntegrationHint')}</p>
        <p className="text-body text-balance text-muted">{t('common.dropFilesHint')}</p>
      </div>
      <AddIntegrationPicker align="center" maxHeight={230} onAdd={onIntegrationAdded}>
        <Button variant="outline" className="relative">
          <PlusIcon />
          {t('common.chooseIntegration')}
        </Button>
      </AddIntegrationPicker>
    </div>
  );
}
