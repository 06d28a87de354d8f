import { CircleAlertIcon, CircleCheckIcon, CircleStopIcon, type LucideIcon, SparklesIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import type { BrowserTab } from '#main/browser/shared/browser-snapshot.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import type { BrowserVariant } from '#renderer/browser/browser-toolbar.tsx';
import { describePageFailure } from '#renderer/browser/describe-page-failure.ts';
import { pageKeyStop } from '#renderer/browser/use-page-key.ts';
import { Button } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Tells how the run in a tab ended, or what it needs of the user to go on. */
export function BrowserInfoBar({ tab, variant = 'window' }: { tab: BrowserTab; variant?: BrowserVariant }) {
  const { t } = useI18n();
  const { id, title: name, phase, documentsFound, agentNotice, attention, error } = tab;
  const close = <InfoBarButton label={t('browser.closeTab')} onClick={() => browserActions.closeTab(id)} />;

  if (attention?.isDoubted) {
    return (
      <InfoBarFrame tone="blue" icon={CircleAlertIcon}>
        <InfoBarText title={t('browser.formLeftTitle')} hint={t('browser.formLeftHint')} />
        {/* Otherwise the button that was pressed stays in the toolbar. */}
        {agentNotice && (
          <InfoBarButton primary label={t('browser.confirmSignIn')} onClick={() => browserActions.confirmSignIn(id)} />
        )}
      </InfoBarFrame>
    );
  }
  if (agentNotice?.kind === 'sign-in') {
    return (
      <InfoBarFrame tone="blue" icon={SparklesIcon}>
        <InfoBarText title={t('browser.agentSignInTitle', agentNotice)} hint={t('browser.agentSignInHint')} />
        <InfoBarButton primary label={t('browser.agentSignedIn')} onClick={() => browserActions.confirmSignIn(id)} />
      </InfoBarFrame>
    );
  }
  if (agentNotice) {
    return (
      <InfoBarFrame tone="blue" icon={SparklesIcon} isPulsing>
        <InfoBarText title={t('browser.agentWorkingTitle', agentNotice)} hint={t('browser.agentWorkingHint')} />
      </InfoBarFrame>
    );
  }
  if (phase === 'needs-input') {
    return (
      <InfoBarFrame tone="blue" icon={CircleAlertIcon}>
        <InfoBarText title={t('browser.needsInputTitle', { name })} hint={t('browser.needsInputHint')} />
        <InfoBarButton
          primary
          label={t(variant === 'window' ? 'browser.openApp' : 'integrations.select')}
          onClick={() => browserActions.answerQuestion(id)}
        />
      </InfoBarFrame>
    );
  }
  if (phase === 'finished') {
    const hint =
      documentsFound > 0 ? t('browser.finishedNew', { count: documentsFound }) : t('browser.finishedNothingNew');
    return (
      <InfoBarFrame tone="green" icon={CircleCheckIcon}>
        <InfoBarText title={t('browser.finishedTitle', { name })} hint={hint} />
        {close}
      </InfoBarFrame>
    );
  }
  if (phase === 'cancelled') {
    return (
      <InfoBarFrame tone="neutral" icon={CircleStopIcon}>
        <InfoBarText title={t('browser.cancelledTitle', { name })} />
        {close}
      </InfoBarFrame>
    );
  }
  return (
    <InfoBarFrame tone="red" icon={CircleAlertIcon}>
      <InfoBarText
        title={t(phase === 'needs-sign-in' ? 'browser.needsSignInTitle' : 'browser.failedTitle', { name })}
        hint={error && describePageFailure(error, t)}
      />
      {close}
      {phase === 'failed' && (
        <InfoBarButton primary label={t('integrations.reportIssue')} onClick={() => browserActions.reportIssue(id)} />
      )}
    </InfoBarFrame>
  );
}

const tones = {
  blue: { ground: 'bg-accent-soft', icon: 'text-accent-ink' },
  green: { ground: 'bg-success-soft', icon: 'text-success-ink' },
  red: { ground: 'bg-danger-soft', icon: 'text-danger-ink' },
  neutral: { ground: 'bg-hover', icon: 'text-muted' },
};

interface InfoBarFrameProps {
  tone: keyof typeof tones;
  icon: LucideIcon;
  isPulsing?: boolean;
  children: ReactNode;
}

function InfoBarFrame({ tone, icon: Icon, isPulsing = false, children }: InfoBarFrameProps) {
  const { ground, icon } = tones[tone];
  return (
    <div
      role="status"
      className={mergeClassNames('flex h-11 shrink-0 items-center gap-2 border-b border-line px-3.5', ground)}
    >
      <Icon className={mergeClassNames('mr-1 size-4 shrink-0', icon, isPulsing && 'animate-pulse')} />
      {children}
    </div>
  );
}

function InfoBarText({ title, hint }: { title: string; hint?: string }) {
  return (
    <div className="min-w-0 flex-1 leading-4">
      <p className="truncate text-small font-medium">{title}</p>
      {hint && (
        <p title={hint} className="truncate text-small text-muted">
          {hint}
        </p>
      )}
    </div>
  );
}

function InfoBarButton({ label, onClick, primary = false }: { label: string; onClick: () => void; primary?: boolean }) {
  return (
    <Button
      {...(primary && pageKeyStop)}
      size="sm"
      variant={primary ? 'default' : 'outline'}
      className="h-7 rounded-sm px-2.5"
      onClick={onClick}
    >
      {label}
    </Button>
  );
}
