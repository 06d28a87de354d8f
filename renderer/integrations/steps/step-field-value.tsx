import { TriangleAlertIcon } from 'lucide-react';
import { Fragment } from 'react';
import { expandTemplate } from '#main/plugin-format/expand-template.ts';
import type { Variables } from '#main/plugin-format/run-state.ts';
import { isShortened } from '#main/plugin-format/shortened-value.ts';
import { Details } from '#renderer/integrations/steps/details.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface ShownIn {
  /** The variables of the step, once it has run. */
  state: Variables;
  didRun: boolean;
}

/** One field of a step. Its templates show what they stood for in the run. */
export function StepFieldValue({ value, ...shownIn }: ShownIn & { value: unknown }) {
  if (typeof value === 'string') return <TemplateHighlight value={value} {...shownIn} />;
  if (typeof value === 'object' && value !== null) return <StepFieldDetails value={value} {...shownIn} />;
  return <span className={mergeClassNames((value ?? undefined) === undefined && 'text-muted')}>{String(value)}</span>;
}

function StepFieldDetails({ value, ...shownIn }: ShownIn & { value: object }) {
  const { t } = useI18n();
  const entries = Object.entries(value);
  if (entries.length === 0) return <span className="text-muted">{t('integrations.empty')}</span>;
  return (
    <Details summary={t('integrations.showDetails')}>
      {() => (
        <dl className="grid grid-cols-[auto_minmax(0,1fr)] gap-x-3 gap-y-1">
          {entries.map(([name, entry]: [string, unknown]) => (
            <Fragment key={name}>
              <dt className="text-muted">{name}</dt>
              <dd>
                <StepFieldValue value={entry} {...shownIn} />
              </dd>
            </Fragment>
          ))}
        </dl>
      )}
    </Details>
  );
}

const template = /(\{\{.*?\}\})/;
/** A variable may hold a whole page. */
const longestValue = 500;

function TemplateHighlight({ value, ...shownIn }: ShownIn & { value: string }) {
  // Every second part is a template. Their places are all that tells them apart.
  const parts = value.split(template).map((text, place) => ({ text, place }));
  return (
    <span className="wrap-anywhere whitespace-pre-wrap select-text">
      {parts.map(({ text, place }) => (place % 2 === 0 ? text : <TemplateChip key={place} text={text} {...shownIn} />))}
    </span>
  );
}

function TemplateChip({ text, state, didRun }: ShownIn & { text: string }) {
  const [name = ''] = text.slice(2, -2).trim().split('.');
  // Of what was too large to be kept with the run, the value isn't known.
  const isKnown = didRun && !isShortened(state[name]);
  const value = isKnown ? expandTemplate(text, state) : text;
  return (
    <code
      title={text}
      className={mergeClassNames(
        'rounded-xs border border-dashed border-line-strong px-1 font-mono text-small',
        isKnown && (value === '' ? 'bg-danger-soft text-danger-ink' : 'bg-warning-soft text-warning-ink'),
      )}
    >
      {value === '' ? (
        <>
          <TriangleAlertIcon className="mr-1 inline size-3" />
          undefined
        </>
      ) : (
        value.slice(0, longestValue) + (value.length > longestValue ? '…' : '')
      )}
    </code>
  );
}
