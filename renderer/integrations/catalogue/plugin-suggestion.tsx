import { XIcon } from 'lucide-react';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface PluginSuggestionProps {
  plugin: JsonPlugin;
  onAdd: () => void;
  onDismiss: () => void;
}

/**
 * Offers a plugin that is there already, in the corner of the window beside the dialog. It lies in the browser's top
 * layer: inside the dialog for the keyboard, and yet not bound to its place.
 */
export function PluginSuggestion({ plugin, onAdd, onDismiss }: PluginSuggestionProps) {
  const { t } = useI18n();
  const { id, name, homepage } = plugin;
  return (
    <div
      ref={(card) => card?.showPopover()}
      popover="manual"
      role="status"
      className="inset-auto right-4 bottom-4 m-0 w-[clamp(13.5rem,50vw-17.5rem,20rem)] animate-float-in rounded-lg bg-raised p-4 text-ink shadow-popover"
    >
      <div className="flex gap-3">
        <IntegrationIcon pluginId={id} homepage={homepage} size="large" />
        <div className="grid gap-1 pr-6">
          <p className="text-ui font-medium">{t('integrations.lookingForPlugin', { name })}</p>
          <p className="text-small text-pretty text-muted">{t('integrations.pluginExists')}</p>
        </div>
      </div>
      <div className="mt-3 flex flex-wrap justify-end gap-2">
        <Button type="button" variant="ghost" size="sm" onClick={onDismiss}>
          {t('integrations.dismiss')}
        </Button>
        <Button type="button" variant="outline" size="sm" onClick={onAdd}>
          {t('integrations.addPlugin')}
        </Button>
      </div>
      <Button
        type="button"
        variant="ghost"
        size="icon-sm"
        aria-label={t('integrations.dismissSuggestion')}
        className="absolute top-2.5 right-2.5 text-muted"
        onClick={onDismiss}
      >
        <XIcon />
      </Button>
    </div>
  );
}
