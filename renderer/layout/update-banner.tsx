import { useQuery } from '@tanstack/react-query';
import { atom, useAtom } from 'jotai';
import { ArrowDownToLineIcon, ArrowUpRightIcon, CircleCheckIcon, CircleXIcon } from 'lucide-react';
import { AnimatePresence, motion } from 'motion/react';
import { type ReactNode, use, useState } from 'react';
import type { UpdateEvent } from '#main/updates/updates.ts';
import { serviceAddresses } from '#renderer/data/service-addresses.ts';
import { Button } from '#renderer/kit/button.tsx';
import { ProgressRing } from '#renderer/kit/progress-ring.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { restartIntoUpdate } from '#renderer/restart-into-update.ts';
import { useRpcSubscription } from '#renderer/rpc-subscription.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** The last event; null once the user has dismissed it. Outlasts the sidebar, which changes with the page. */
const updateEventAtom = atom<UpdateEvent | null>();

/** What events have told before the page listened. */
async function findUpdate(): Promise<UpdateEvent | null> {
  const { downloadedVersion: version, offered } = await rpcClient.update.getUpdateState();
  return version ? { type: 'downloaded', info: { version } } : offered;
}

/** Tells of an update while it comes, once it can be installed, and when it failed. */
export function UpdateBanner() {
  const [event, setEvent] = useAtom(updateEventAtom);
  useRpcSubscription<UpdateEvent>(
    () => rpcClient.update.onUpdaterEvent(),
    {
      onData: (next) => {
        console.log('Update event received:', next);
        setEvent(next);
      },
      onError: (error) => {
        console.error('Update subscription error:', error);
        setEvent({ type: 'error', error: { message: 'Subscription failed' } });
      },
    },
    [],
  );

  const { data: missed } = useQuery({ queryKey: ['missed update'], queryFn: findUpdate, staleTime: Infinity });

  const shown = event === undefined ? missed : event;
  const content = shown && describe(shown, () => setEvent(null));
  return (
    <AnimatePresence initial={false}>
      {content && (
        <motion.div
          key="update"
          role="status"
          initial={{ opacity: 0, y: 16 }}
          animate={{ opacity: 1, y: 0 }}
          exit={{ opacity: 0, y: 16, transition: { duration: 0.15 } }}
          transition={{ type: 'spring', stiffness: 400, damping: 30 }}
          className="rounded-lg bg-surface p-3 text-ui shadow-card"
        >
          {content}
        </motion.div>
      )}
    </AnimatePresence>
  );
}

/** Nothing is told of a check that finds nothing, unless the user has asked for it. */
function describe(event: UpdateEvent, dismiss: () => void): ReactNode {
  if (event.type === 'available' && event.downloadPage) {
    return <DownloadElsewhere version={event.info.version} page={event.downloadPage} onDismiss={dismiss} />;
  }
  if (event.type === 'downloading') return <Downloading percent={event.progress.percent} />;
  if (event.type === 'downloaded') return <Downloaded version={event.info.version} onDismiss={dismiss} />;
  if (event.type === 'not-available' && event.isAnswer) return <UpToDate onDismiss={dismiss} />;
  if (event.type === 'error') return <Failed message={event.error.message} onDismiss={dismiss} />;
  return undefined;
}

function Downloading({ percent }: { percent: number }) {
  const { t } = useI18n();
  return (
    <p className="flex items-center gap-2">
      <ProgressRing value={percent} strokeWidth={2} className="animate-spin [animation-duration:1.5s]" />
      <span className="flex-1">{t('dialogs.updating')}</span>
      <span className="text-muted tabular-nums">{`${Math.round(percent)}%`}</span>
    </p>
  );
}

function Downloaded({ version, onDismiss }: { version: string; onDismiss: () => void }) {
  const { t } = useI18n();
  const { webApi } = use(serviceAddresses);
  return (
    <div className="grid gap-3">
      <Message icon={<CircleCheckIcon className="text-success-ink" />} title={t('dialogs.updateDownloaded')}>
        {t('dialogs.restartInstallReady', { version })}
      </Message>
      <div className="flex flex-wrap gap-2">
        <BusyButton onClick={() => restartIntoUpdate(t)}>{t('dialogs.restartInstallButton')}</BusyButton>
        <Button variant="outline" size="sm" onClick={onDismiss}>
          {t('dialogs.later')}
        </Button>
      </div>
      {webApi && (
        <a
          href={`${webApi}/changelog#v${version}`}
          target="_blank"
          rel="noopener noreferrer"
          className="flex items-center gap-1 border-t border-dashed border-line-strong pt-2 text-small text-muted focus-ring hover:text-ink"
        >
          {t('dialogs.viewChangelog')}
          <ArrowUpRightIcon className="size-3.5" />
        </a>
      )}
    </div>
  );
}

/** For a program that cannot replace itself. */
function DownloadElsewhere({ version, page, onDismiss }: { version: string; page: string; onDismiss: () => void }) {
  const { t } = useI18n();
  return (
    <div className="grid gap-3">
      <Message icon={<ArrowDownToLineIcon className="text-muted" />} title={`Quillkite v${version}`} />
      <div className="flex flex-wrap gap-2">
        <Button size="sm" className={wrappingClass} asChild>
          <a href={page} target="_blank" rel="noopener noreferrer">
            {t('dialogs.downloadUpdate')}
          </a>
        </Button>
        <Button variant="outline" size="sm" onClick={onDismiss}>
          {t('dialogs.later')}
        </Button>
      </div>
    </div>
  );
}

function UpToDate({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useI18n();
  return (
    <div className="grid gap-3">
      <Message icon={<CircleCheckIcon className="text-success-ink" />} title={t('dialogs.latestVersion')} />
      <Button variant="outline" size="sm" onClick={onDismiss} className="justify-self-start">
        {t('dialogs.dismiss')}
      </Button>
    </div>
  );
}

function Failed({ message, onDismiss }: { message: string; onDismiss: () => void }) {
  const { t } = useI18n();
  return (
    <div className="grid gap-3">
      <Message icon={<CircleXIcon className="text-danger-ink" />} title={t('dialogs.errorUpdating')}>
        {message || t('dialogs.unknownError')}
      </Message>
      <div className="flex flex-wrap gap-2">
        <BusyButton onClick={() => rpcClient.update.checkForUpdates()}>{t('dialogs.retryButton')}</BusyButton>
        <Button variant="outline" size="sm" onClick={onDismiss}>
          {t('dialogs.dismiss')}
        </Button>
      </div>
    </div>
  );
}

function Message({ icon, title, children }: { icon: ReactNode; title: string; children?: ReactNode }) {
  return (
    <div className="flex gap-2 [&>svg]:mt-px [&>svg]:size-4 [&>svg]:shrink-0">
      {icon}
      <div className="grid min-w-0 gap-0.5">
        <p className="font-medium">{title}</p>
        {children && <p className="line-clamp-5 break-words text-muted">{children}</p>}
      </div>
    </div>
  );
}

/** A narrow sidebar has no room for its text in one line. */
const wrappingClass = 'h-auto min-h-8 max-w-full shrink py-1.5 whitespace-normal';

/** What goes wrong afterwards comes as an event of the updater. */
function BusyButton({ onClick, children }: { onClick: () => Promise<unknown>; children: ReactNode }) {
  const [isBusy, setIsBusy] = useState(false);
  const run = async () => {
    setIsBusy(true);
    try {
      await onClick();
    } catch (error) {
      console.warn('The updater did not answer', error);
    }
    setIsBusy(false);
  };
  return (
    <Button size="sm" className={wrappingClass} disabled={isBusy} onClick={() => void run()}>
      {children}
    </Button>
  );
}
