import { useQueryClient } from '@tanstack/react-query';
import { useId, useState } from 'react';
import type { ConfigOption, PluginRunState } from '#main/plugins/shared/run-state.ts';
import { ConfigOptionItem } from '#renderer/integrations/runs/config-option-item.tsx';
import { normalizeConfigOption } from '#renderer/integrations/runs/instance-config-options.ts';
import { usePluginRunStates } from '#renderer/integrations/runs/run-states.ts';
import { usePluginRunController } from '#renderer/integrations/runs/use-plugin-run-controller.ts';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { DialogForm, FormDialog, FormFooter, SubmitButton } from '#renderer/kit/form-dialog.tsx';
import { Label } from '#renderer/kit/label.tsx';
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
  const saveChoice = useSaveConfigChoice(instanceId, optionKey);

  return (
    // Closing it leaves the run waiting.
    <FormDialog
      open={isOpen}
      onOpenChange={setIsOpen}
      className="max-w-md"
      title={t('integrations.needsConfigFor', { name: plugin?.name ?? '' })}
    >
      <DialogForm onSubmit={() => value !== '' && saveChoice(value)}>
        <FieldGroup>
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
        </FieldGroup>
        <FormFooter>
          <SubmitButton>{t('integrations.continueButton')}</SubmitButton>
        </FormFooter>
      </DialogForm>
    </FormDialog>
  );
}

/** Stores the choice, with which the main process lets the run go on. */
function useSaveConfigChoice(instanceId: string, optionKey: string) {
  const { t } = useI18n();
  const queryClient = useQueryClient();
  return async (value: string) => {
    await rpcClient.app.updateInstanceConfig({ instanceId, changes: { [optionKey]: value } });
    toast.success(t('integrations.configUpdated'));
    await queryClient.invalidateQueries({ queryKey: rpcQueryUtils.app.getInstanceConfig.key() });
  };
}
