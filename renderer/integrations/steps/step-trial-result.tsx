import { FailureText } from '#renderer/integrations/steps/details.tsx';
import { StepResultView } from '#renderer/integrations/steps/step-result-view.tsx';
import type { StepTrial } from '#renderer/integrations/steps/step-trial.ts';
import { Switch } from '#renderer/kit/switch.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** What came of a step that was run alone. */
export function TrialResult({ trial }: { trial: StepTrial }) {
  const { t } = useI18n();
  return (
    <section className="col-span-full grid gap-1.5 pb-1">
      <div className="flex min-h-7 items-center justify-between gap-4 text-muted">
        {t('integrations.result')}
        <label className="flex items-center gap-2">
          {t('integrations.autoRunOnChange')}
          <Switch checked={trial.isAutomatic} onCheckedChange={trial.setIsAutomatic} />
        </label>
      </div>
      <div key={trial.number} className="grid min-w-0 animate-fade-in">
        {trial.error === undefined ? <StepResultView value={trial.result} /> : <FailureText>{trial.error}</FailureText>}
      </div>
    </section>
  );
}
