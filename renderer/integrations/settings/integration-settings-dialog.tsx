import { useQuery } from '@tanstack/react-query';
import { useCoState } from 'jazz-tools/react';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { PluginInstance } from '#main/data/shared/document.ts';
import { shownTabIdAtom } from '#renderer/integrations/collect/use-collect-selection.ts';
import { getInstanceDisplayName } from '#renderer/integrations/instance-display-name.ts';
import { IntegrationSettingsPanel } from '#renderer/integrations/settings/integration-settings-panel.tsx';
import { instanceConfigQuery } from '#renderer/integrations/settings/use-instance-config.ts';
import { useInstanceSettingsParam } from '#renderer/integrations/settings/use-instance-settings-param.ts';
import { Dialog, DialogContent, DialogTitle } from '#renderer/kit/dialog.tsx';

/** The quick settings, over whichever page is open. Mounted once; `openInstanceSettings` opens them. */
export function IntegrationSettingsDialog() {
  const { instanceSettingsOpen: instanceId, closeInstanceSettings } = useInstanceSettingsParam();
  const instance = useCoState(PluginInstance, instanceId || undefined);
  const config = useQuery({
    ...instanceConfigQuery(instanceId, instance.$isLoaded ? instance.pluginId : ''),
    enabled: instance.$isLoaded,
  });
  // It would cover the page of a vendor at which the user is to sign in or to look.
  const shownTabId = useAtomValue(shownTabIdAtom);
  const leaveToPage = useEffectEvent(closeInstanceSettings);
  useEffect(() => {
    if (shownTabId !== undefined) leaveToPage();
  }, [shownTabId]);
  // Only once it is complete, so that nothing in it moves.
  if (!instance.$isLoaded || !config.isFetched) return null;
  return (
    <Dialog open onOpenChange={(open) => !open && closeInstanceSettings()}>
      <DialogContent
        id="instance-settings"
        className="block max-h-[calc(100dvh-2rem)] max-w-xl p-0"
        closeButtonClassName="top-3 z-10"
        aria-describedby={undefined}
        onOpenAutoFocus={(event) => {
          // The first button would be the one that renames the integration.
          event.preventDefault();
          if (event.currentTarget instanceof HTMLElement) event.currentTarget.focus();
        }}
      >
        <DialogTitle className="sr-only">{getInstanceDisplayName(instance)}</DialogTitle>
        <IntegrationSettingsPanel
          key={instanceId}
          instanceId={instanceId}
          onClose={closeInstanceSettings}
          onDelete={closeInstanceSettings}
        />
      </DialogContent>
    </Dialog>
  );
}
