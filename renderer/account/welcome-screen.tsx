import { type ReactNode, useEffect, useRef, useState } from 'react';
import { preloadLargeLogo } from '#renderer/account/auth-handoff.ts';
import { BackButton } from '#renderer/account/back-button.tsx';
import { ConnectingScreen } from '#renderer/account/connecting-screen.tsx';
import { PassphraseForm } from '#renderer/account/passphrase-form.tsx';
import { type WebSignInFailure, WebSignInMessage } from '#renderer/account/web-sign-in-message.tsx';
import { type BackdropStage, WelcomeInvoiceCards } from '#renderer/account/welcome-invoice-cards.tsx';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import appIconUrl from '#renderer/icon.svg';
import { Button } from '#renderer/kit/button.tsx';
import { LanguageSelect } from '#renderer/kit/language-select.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';
import { webAddress } from '#renderer/web-api.ts';

type Stage = 'welcome' | 'handoff' | 'login';

const backdrops: Record<Stage, BackdropStage> = { welcome: 'welcome', handoff: 'handoff', login: 'form' };

/** Lets the waiting screen be seen before the browser covers it. */
const openDelayMs = 750;

/** The only page of a signed-out user. Whoever signs in is led on by the routes. */
export function WelcomeScreen() {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const [stage, setStage] = useState<Stage>('welcome');
  const [passphrase, setPassphrase] = useState('');
  const [showInvoices, setShowInvoices] = useState(false);
  const opening = useRef<number>(undefined);
  const [failure, setFailure] = useState<WebSignInFailure>();

  useEffect(() => {
    const arrival = setTimeout(() => setShowInvoices(true), 200);
    return () => {
      clearTimeout(arrival);
      clearTimeout(opening.current);
    };
  }, []);

  const openWebOnboarding = async () => {
    setFailure(undefined);
    let address: string | undefined;
    try {
      const state = await rpcClient.app.beginWebSignIn();
      address = await webAddress(`/app/onboarding?source=desktop&state=${state}`);
      await rpcClient.app.openInBrowser({ url: address });
    } catch (error) {
      console.error('The sign-up page did not open', error);
      setFailure({ address });
    }
  };
  const startWebSignIn = () => {
    track('Welcome Screen Sign In Via Website Click');
    preloadLargeLogo();
    clearTimeout(opening.current);
    opening.current = window.setTimeout(() => void openWebOnboarding(), openDelayMs);
    setStage('handoff');
  };
  const leaveWebSignIn = () => {
    clearTimeout(opening.current);
    setStage('welcome');
  };

  return (
    <div className="flex h-full flex-col overflow-clip bg-canvas">
      <header className="z-10 flex min-h-15 shrink-0 items-center justify-end px-4 draggable">
        <LanguageSelect />
      </header>
      <WelcomeInvoiceCards stage={backdrops[stage]} showInvoices={showInvoices}>
        {stage === 'login' ? (
          <div className="grid animate-arrive justify-items-center">
            <PassphraseForm passphrase={passphrase} onChange={setPassphrase} />
            <BackButton onClick={() => setStage('welcome')} />
          </div>
        ) : (
          <>
            <CrossFade isShown={stage === 'welcome'} className="justify-items-center gap-3">
              <button
                type="button"
                className="rounded-[28px] focus-ring"
                onClick={() => setShowInvoices((shown) => !shown)}
              >
                <img src={appIconUrl} alt="Quillkite" width={128} height={128} draggable={false} />
              </button>
              <h1 className="mt-3 mb-5 text-display font-semibold">{t('common.welcome')}</h1>
              <div className="grid min-w-64 gap-3">
                <Button size="lg" onClick={startWebSignIn}>
                  {t('common.signIn')}
                </Button>
                <Button
                  size="lg"
                  variant="outline"
                  className="bg-surface"
                  onClick={() => {
                    track('Welcome Screen Login Click');
                    setStage('login');
                  }}
                >
                  {t('common.signInPassphrase')}
                </Button>
              </div>
              <p className="text-small text-muted">{t('common.legacyAccounts')}</p>
            </CrossFade>
            <CrossFade isShown={stage === 'handoff'} className="delay-100">
              {stage === 'handoff' && (
                <ConnectingScreen
                  title={t('common.connectingAccount')}
                  message={
                    <WebSignInMessage
                      failure={failure}
                      onOpen={() => {
                        track('Welcome Screen Sign In Browser Retry Click');
                        void openWebOnboarding();
                      }}
                    />
                  }
                />
              )}
            </CrossFade>
            {stage === 'handoff' && (
              <BackButton className="absolute bottom-8 animate-arrive" onClick={leaveWebSignIn} />
            )}
          </>
        )}
      </WelcomeInvoiceCards>
    </div>
  );
}

/** Both contents lie on top of each other; the one that leaves can be neither clicked nor reached by keys. */
function CrossFade({ isShown, className, children }: { isShown: boolean; className: string; children: ReactNode }) {
  return (
    <div
      inert={!isShown}
      className={mergeClassNames(
        'absolute grid animate-arrive transition-[opacity,filter,scale] duration-300 ease-out',
        !isShown && 'pointer-events-none scale-95 opacity-0 blur-sm',
        className,
      )}
    >
      {children}
    </div>
  );
}
