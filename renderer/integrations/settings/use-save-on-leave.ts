import { useEffect, useEffectEvent } from 'react';
import type { InstanceSettings } from '#renderer/integrations/settings/use-instance-settings.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Keeps what somebody has entered who leaves the settings without a run, for which there is no button. */
export function useSaveOnLeave({ controller: { plugin }, form }: InstanceSettings, isRemoved: boolean): void {
  const { t } = useI18n();
  const save = useEffectEvent(() => {
    // A mailbox of which only the kind is known would never offer the other kinds again.
    if (isRemoved || (plugin?.id === 'mail' && !form.isValid)) return;
    form.saveValid().catch((error: unknown) => {
      console.error('What was entered could not be stored', error);
      toast.error(t('integrations.somethingWentWrong'));
    });
  });
  useEffect(() => () => save(), []);
}
