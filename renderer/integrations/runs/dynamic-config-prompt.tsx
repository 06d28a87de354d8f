import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useId, useState } from 'react';
import type { ConfigOption, PluginRunState } from '#main/plugins/shared/run-state.ts';
import { ConfigOptionItem } from '#renderer/integrations/runs/config-option-item.tsx';
import { normalizeConfigOption } from '#renderer/integrations/runs/instance-config-options.ts';
import { usePluginRunStates } from '#renderer/integrations/runs/run-states.ts';
import { usePluginRunController } from '#renderer/integrations/runs/use-plugin-run-controller.ts';
import { Dialog, DialogContent, DialogFooter, DialogHeader, DialogTitle } from '#renderer/kit/dialog.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { Select, SelectContent, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient, rpcQueryUtils } from '#renderer/rpc.ts';

/** A run waits for a choice that only its portal could offer. */
export const needsDynamicConfiguration = ([, { status, configOptions }]: [string, PluginRunState]): boolean =>
  status === 'needs-dynamic-configuration' && configOptions !== undefined;

/** Asks for what a run needs to go on, wherever the user is. One run after the other. */
export function DynamicConfigPromptHost() {
  const prompting = Object.entries(usePluginRunStates()).find(needsDynamicConfiguration);
  if (!prompting) return null;
  const [instanceId, { runId, configOptions }] = prompting;
  const { showOptionKey = '', options = {} } = configOptions ?? {};
  return (
    <DynamicConfigPromptDialog
      // Each question is asked anew, also the next one of the same run.
      key={`${instanceId} ${runId} ${showOptionKey}`}
      instanceId={instanceId}
      optionKey={showOptionKey}
      options={options[showOptionKey] ?? []}
    />
  );
}

interface DynamicConfigPromptDialogProps {
  instanceId: string;
  optionKey: string;
  options: readonly ConfigOption[];
}

function DynamicConfigPromptDialog({ instanceId, optionKey, options }: DynamicConfigPromptDialogProps) {
  const { t } = useI18n();
  const fieldId = useId();
  const { plugin } = usePluginRunController(instanceId);
  const offered = options.flatMap(normalizeConfigOption);
  const [isOpen, setIsOpen] = useState(true);
  const [chosen, setChosen] = useState<string>();
  const value = chosen ?? offered[0]?.value ?? '';
  const choose = useConfigChoice(instanceId, optionKey);

  return (
    // Closing it leaves the run waiting.
    <Dialog open={isOpen} onOpenChange={setIsOpen}>
      <DialogContent className="max-w-md" aria-describedby={undefined}>
        <DialogHeader>
          <DialogTitle>{t('integrations.needsConfigFor', { name: plugin?.name ?? '' })}</DialogTitle>
        </DialogHeader>
        <form
          className="grid gap-2"
          onSubmit={(event) => {
            event.preventDefault();
            if (value) choose.mutate(value, { onSuccess: () => setIsOpen(false) });
          }}
        >
          <Label htmlFor={fieldId}>{plugin?.configSchema?.[optionKey]?.title ?? optionKey}</Label>
          <Select value={value} onValueChange={setChosen}>
            <SelectTrigger id={fieldId}>
              <SelectValue placeholder={t('integrations.select')} />
            </SelectTrigger>
            <SelectContent>
              {offered.map((option) => (
                <ConfigOptionItem key={option.value} option={option} />
              ))}
            </SelectContent>
          </Select>
          {choose.error && (
            <p role="alert" className="text-small text-danger-ink">
              {choose.error.message}
            </p>
          )}
          <DialogFooter>
            <LoadingButton type="submit" loading={choose.isPending}>
              {t('integrations.continueButton')}
            </LoadingButton>
          </DialogFooter>
        </form>
      </DialogContent>
    </Dialog>
  );
}

/** Stores the choice, with which the main process lets the run go on. */
function useConfigChoice(instanceId: string, optionKey: string) {
  const { t } = useI18n();
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (value: string) => rpcClient.app.updateInstanceConfig({ instanceId, changes: { [optionKey]: value } }),
    onSuccess: () => {
      toast.success(t('integrations.configUpdated'));
      return queryClient.invalidateQueries({ queryKey: rpcQueryUtils.app.getInstanceConfig.key() });
    },
  });
}
