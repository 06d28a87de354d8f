import { useState } from 'react';
import { BackButton } from '#renderer/account/back-button.tsx';
import { ConnectingScreen } from '#renderer/account/connecting-screen.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { openWebPage } from '#renderer/web-api.ts';

const openWebOnboarding = () => void openWebPage('/app/onboarding?source=desktop');

/** The only page of a signed-out user. Whoever signs in is led on by the routes. */
export function WelcomeScreen() {
  const { t } = useI18n();
  const [stage, setStage] = useState<'welcome' | 'handoff'>('welcome');
  return (
    <div className="grid h-full place-items-center bg-canvas">
      {stage === 'welcome' ? (
        <div className="grid gap-4 text-center">
          <h1 className="text-display font-semibold">{t('common.welcome')}</h1>
          <Button
            size="lg"
            onClick={() => {
              openWebOnboarding();
              setStage('handoff');
            }}
          >
            {t('common.signIn')}
          </Button>
        </div>
      ) : (
        <div className="grid gap-4">
          <ConnectingScreen
            title={t('common.connectingAccount')}
            message={
              <>
                {t('common.waitingForSignIn')}{' '}
                <button type="button" className="text-accent-ink" onClick={openWebOnboarding}>
                  {t('common.openAgain')}
                </button>
              </>
            }
          />
          <BackButton onClick={() => setStage('welcome')} />
        </div>
      )}
    </div>
  );
}
