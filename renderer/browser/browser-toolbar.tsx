import { ArrowLeftIcon, ArrowRightIcon, CodeXmlIcon, RotateCwIcon, XIcon } from 'lucide-react';
import { type ReactNode, useEffect, useState } from 'react';
import type { BrowserTab } from '#main/browser/shared/browser-snapshot.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { BrowserAddressBar } from '#renderer/browser/browser-address-bar.tsx';
import { isWaitingForSignIn } from '#renderer/browser/browser-state.ts';
import { ConfirmSignInButton } from '#renderer/browser/confirm-sign-in-button.tsx';
import { pageKey } from '#renderer/browser/use-page-key.ts';
import { Button } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** In a window of its own, or inside the main window. */
export type BrowserVariant = 'window' | 'embedded';

interface BrowserToolbarProps {
  tab: BrowserTab;
  variant?: BrowserVariant;
  /** Stands at the end. */
  trailing?: ReactNode;
}

export function BrowserToolbar({ tab, variant = 'window', trailing }: BrowserToolbarProps) {
  const { t } = useI18n();
  const isLoading = useLingeringTrue(tab.loading);
  const { id, canGoBack, canGoForward } = tab;
  return (
    <div
      className={mergeClassNames(
        'relative flex shrink-0 items-center gap-1 border-b border-line bg-surface px-2',
        variant === 'window' ? 'h-10' : 'min-h-[55px] px-3',
      )}
    >
      <BrowserToolbarButton
        label={t('browser.back')}
        disabled={!canGoBack}
        onClick={() => browserActions.navigate(id, 'back')}
      >
        <ArrowLeftIcon />
      </BrowserToolbarButton>
      <BrowserToolbarButton
        label={t('browser.forward')}
        disabled={!canGoForward}
        onClick={() => browserActions.navigate(id, 'forward')}
      >
        <ArrowRightIcon />
      </BrowserToolbarButton>
      <BrowserToolbarButton
        label={t(isLoading ? 'browser.stopLoading' : 'browser.reload')}
        onClick={() => browserActions.navigate(id, isLoading ? 'stop' : 'reload')}
      >
        {isLoading ? <XIcon /> : <RotateCwIcon />}
      </BrowserToolbarButton>
      <BrowserAddressBar key={id} tab={tab} />
      <span className="shrink-0 px-1 text-micro text-muted">{t('browser.leavePage', { key: pageKey })}</span>
      {isWaitingForSignIn(tab) && !tab.agentNotice && (
        <ConfirmSignInButton key={`${id} ${tab.attention?.requestedAt}`} tab={tab} />
      )}
      <BrowserToolbarButton label={t('browser.devtools')} onClick={() => browserActions.toggleDevTools(id)}>
        <CodeXmlIcon />
      </BrowserToolbarButton>
      {trailing}
      {isLoading && (
        <div className="absolute inset-x-0 -bottom-px h-0.5 overflow-hidden">
          <div className="h-full w-1/3 animate-loading-slide bg-accent" />
        </div>
      )}
    </div>
  );
}

interface BrowserToolbarButtonProps {
  label: string;
  onClick: () => void;
  disabled?: boolean;
  children: ReactNode;
}

function BrowserToolbarButton({ label, children, ...rest }: BrowserToolbarButtonProps) {
  return (
    <WithTooltip content={label} delayDuration={400}>
      <Button variant="ghost" size="icon-sm" aria-label={label} className="text-muted disabled:opacity-35" {...rest}>
        {children}
      </Button>
    </WithTooltip>
  );
}

const lingerMs = 400;

/** Short loads would make the buttons flicker. */
function useLingeringTrue(value: boolean): boolean {
  const [lingers, setLingers] = useState(value);
  if (value && !lingers) setLingers(true);
  useEffect(() => {
    if (value) return undefined;
    const timer = setTimeout(() => setLingers(false), lingerMs);
    return () => clearTimeout(timer);
  }, [value]);
  return lingers;
}
