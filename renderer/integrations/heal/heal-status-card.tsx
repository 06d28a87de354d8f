import { CircleXIcon, SparklesIcon } from 'lucide-react';
import type { Translate } from '#i18n/translations.ts';
import type { HealState } from '#renderer/integrations/heal/heal-states.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Notice, type NoticeProps } from '#renderer/kit/notice.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface HealStatusCardProps {
  state: HealState;
  /** What the agent wants of the user while it goes on. */
  note?: string | undefined;
}

/** What the agent is doing, or has done, for an integration. */
export function HealStatusCard({ state, note }: HealStatusCardProps) {
  const { t } = useI18n();
  const { detail, ...notice } = describeState(state, note, t);
  return <Notice {...notice}>{detail === '' ? undefined : detail}</Notice>;
}

const WorkingIcon = ({ className }: { className?: string }) => (
  <SparklesIcon className={mergeClassNames('animate-pulse', className)} />
);

type Description = Pick<NoticeProps, 'tone' | 'icon' | 'title'> & { readonly detail?: string | undefined };

function describeState(state: HealState, note: string | undefined, t: Translate): Description {
  switch (state.status) {
    case 'running': {
      const { attempt, maxAttempts: max } = state;
      return { icon: WorkingIcon, title: t('integrations.agentRepairing', { attempt, max }), detail: note };
    }
    case 'creating':
      return { icon: SparklesIcon, title: t('integrations.aiCreating'), detail: note };
    case 'needs-user':
      return { tone: 'warning', title: t('integrations.agentNeedsUser'), detail: state.summary };
    case 'no-invoices': {
      const key = state.checked ? 'integrations.agentNoInvoicesChecked' : 'integrations.agentNoInvoices';
      return { tone: 'warning', title: t(key), detail: state.summary };
    }
    case 'failed':
      return {
        tone: 'danger',
        icon: CircleXIcon,
        title: t(state.reported ? 'integrations.agentFailedReported' : 'integrations.agentFailed'),
      };
    case 'fixed': {
      const { changed, fromPublished, submitted, summary } = state;
      if (!changed) return { tone: 'success', title: t('integrations.agentWorkedOnRetry') };
      if (fromPublished) return { tone: 'success', title: t('integrations.agentPublishedWorks') };
      const key = submitted ? 'integrations.agentFixed' : 'integrations.agentFixedNotSent';
      return { tone: 'success', title: t(key), detail: summary };
    }
  }
}
