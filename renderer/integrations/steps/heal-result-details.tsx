import type { HealResult } from '#main/plugin-format/heal-result.ts';
import { FailureText, JsonText } from '#renderer/integrations/steps/details.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** What the agent has found out about a plugin that failed. */
export function HealResultDetails({ heal }: { heal: HealResult }) {
  const { t, locale } = useI18n();
  const { status, summary, failure, patch, answer, toolCalls = 0, durationMs = 0 } = heal;
  const seconds = (durationMs / 1000).toLocaleString(locale, { minimumFractionDigits: 1, maximumFractionDigits: 1 });
  return (
    <section className="grid gap-2 rounded-lg p-3 text-ui shadow-control">
      <div className="flex flex-wrap items-baseline gap-x-2">
        <h4 className="font-medium">
          {t(status === 'fixed' ? 'integrations.healProposed' : 'integrations.healFailed')}
        </h4>
        <code className="font-mono text-small text-muted">{status}</code>
        <span className="ml-auto text-small text-muted">
          {t('integrations.healStats', { count: toolCalls, seconds })}
        </span>
      </div>
      {summary && <p className="wrap-anywhere select-text">{summary}</p>}
      {failure && <FailureText>{failure}</FailureText>}
      {patch && <JsonText value={patch} />}
      {answer && (
        <p className="max-h-40 overflow-y-auto text-small wrap-anywhere whitespace-pre-wrap text-muted select-text">
          {answer}
        </p>
      )}
    </section>
  );
}
