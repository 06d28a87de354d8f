import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useId, useState } from 'react';
import type { ConfigOption, PluginRunState } from '#main/plugin-format/run-state.ts';
import { ConfigOptionItem } from '#renderer/integrations/runs/config-option-item.tsx';
import { normalizeConfigOption, saveConfigOptions } from '#renderer/integrations/runs/instance-config-options.ts';
import { openQuestion, putOffQuestion, putOffQuestionsAtom } from '#renderer/integrations/runs/put-off-questions.ts';
import { usePluginRunStates } from '#renderer/integrations/runs/run-states.ts';
import { usePluginRunController } from '#renderer/integrations/runs/use-plugin-run-controller.ts';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { DialogForm, FormDialog, FormFooter, SubmitButton } from '#renderer/kit/form-dialog.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { Select, SelectContent, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useRpcSubscription } from '#renderer/rpc-subscription.ts';
import { rpcClient, rpcQueryUtils } from '#renderer/rpc.ts';

/** A run waits for a choice that only its portal could offer. */
const needsDynamicConfiguration = ([, { status, configOptions }]: [string, PluginRunState]): boolean =>
  status === 'needs-dynamic-configuration' && configOptions !== undefined;

/** Asks for what a run needs to go on, wherever the user is. One run after the other. */
export function DynamicConfigPromptHost() {
  const putOff = useAtomValue(putOffQuestionsAtom);
  useRpcSubscription<string>(() => rpcClient.browser.questionRequests(), openQuestion, []);
  const question = Object.entries(usePluginRunStates())
    .filter(needsDynamicConfiguration)
    .map(
      ([
        instanceId,
        { runId, configOptions: { showOptionKey: optionKey = '', questions = 0, options = {} } = {} },
      ]) => ({
        // Each question is asked anew, also when a run asks twice for the same option.
        key: `${instanceId} ${runId} ${questions}`,
        instanceId,
        optionKey,
        options: options[optionKey] ?? [],
      }),
    )
    .find(({ key, instanceId }) => putOff.get(instanceId) !== key);
  if (!question) return null;
  const { key, ...rest } = question;
  return <DynamicConfigPromptDialog key={key} {...rest} onClose={() => putOffQuestion(rest.instanceId, key)} />;
}

interface DynamicConfigPromptDialogProps {
  instanceId: string;
  optionKey: string;
  options: readonly ConfigOption[];
  onClose: () => void;
}

function DynamicConfigPromptDialog({ instanceId, optionKey, options, onClose }: DynamicConfigPromptDialogProps) {
  const { t } = useI18n();
  const fieldId = useId();
  const { plugin } = usePluginRunController(instanceId);
  const offered = options.flatMap(normalizeConfigOption);
  const [chosen, setChosen] = useState<string>();
  const value = chosen ?? offered[0]?.value ?? '';
  const saveChoice = useSaveConfigChoice(instanceId, optionKey, options);

  return (
    <FormDialog
      open
      onOpenChange={onClose}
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
function useSaveConfigChoice(instanceId: string, optionKey: string, options: readonly ConfigOption[]) {
  const { t } = useI18n();
  const queryClient = useQueryClient();
  return async (value: string) => {
    await rpcClient.app.updateInstanceConfig({ instanceId, changes: { [optionKey]: value } });
    toast.success(t('integrations.configUpdated'));
    await queryClient.invalidateQueries({ queryKey: rpcQueryUtils.app.getInstanceConfig.key() });
    // The page that was told of them first may have gone away before it had stored them.
    await saveConfigOptions(instanceId, { [optionKey]: options });
  };
}
