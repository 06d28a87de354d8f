import type { AppLocale } from '#i18n/locale.ts';
import type { Translate } from '#i18n/translations.ts';
import { describePageFailure } from '#renderer/browser/describe-page-failure.ts';
import { formatMoment } from '#renderer/kit/format-values.ts';
import type { StatusTone } from '#renderer/kit/status-tone.tsx';

type CountKind = 'new' | 'alreadyExist' | 'outOfRange' | 'failed';

/** What is shown of a run. Older entries may hold less, and dates and errors in other forms. */
export interface ShownRun {
  readonly startedAt?: unknown;
  readonly finishedAt?: unknown;
  readonly result?: string;
  readonly documentsFound?: { readonly invoices?: Readonly<Partial<Record<CountKind, number>>> | undefined };
}

interface RunBadge {
  readonly key: 'no-run' | 'yield' | 'existing' | 'out-of-range' | 'failed';
  readonly label: string;
  readonly tone: 'neutral' | 'success' | 'danger';
}

function toValidDate(value: unknown): Date | undefined {
  const date = typeof value === 'string' || typeof value === 'number' ? new Date(value) : value;
  return date instanceof Date && !Number.isNaN(date.getTime()) ? date : undefined;
}

/** When the run ended, else when it began. */
export const getRunTime = (run: ShownRun | undefined): Date | undefined =>
  toValidDate(run?.finishedAt) ?? toValidDate(run?.startedAt);

export const formatRunTime = (date: Date | undefined, locale: AppLocale, t: Translate): string =>
  date ? formatMoment(date, locale) : t('integrations.unknownTime');

export function formatRunDuration(milliseconds: unknown, t: Translate): string {
  if (typeof milliseconds !== 'number' || !(milliseconds > 0)) return t('integrations.noTiming');
  const seconds = Math.round(milliseconds / 1000);
  if (seconds < 60) return `${seconds}s`;
  const rest = seconds % 60;
  return `${Math.floor(seconds / 60)}m${rest ? ` ${rest}s` : ''}`;
}

/** Older entries hold whatever was thrown. */
export function formatRunError(value: unknown, t: Translate): string {
  if (value === undefined || value === null) return '';
  if (typeof value === 'string') return describePageFailure(value, t);
  if (value instanceof Error) return value.message || t('integrations.unknownError');
  try {
    const json = JSON.stringify(value) as string | undefined;
    if (json !== undefined && json !== '{}') return json;
  } catch {
    // It refers to itself; its plain text says something all the same.
  }
  // oxlint-disable-next-line typescript/no-base-to-string -- nothing better is left
  return String(value);
}

export function runResultLabel(run: ShownRun | undefined, t: Translate): string {
  if (!run) return t('integrations.runResultNotRunYet');
  if (run.result === 'success') return t('integrations.runResultCompleted');
  return t(run.result === 'cancelled' ? 'integrations.runResultCancelled' : 'integrations.runResultFailed');
}

/** Somebody who stops a run knows of it: that needs no colour. */
export function runEntryTone(run: ShownRun | undefined): StatusTone {
  if (!run || run.result === 'cancelled') return 'muted';
  return run.result === 'success' ? 'green' : 'red';
}

function runYieldLabel(run: ShownRun | undefined, t: Translate): string {
  if (!run) return t('integrations.runResultNotRunYet');
  const count = run.documentsFound?.invoices?.new ?? 0;
  if (count > 0) return t('integrations.newInvoices', { count });
  return t(run.result === 'error' ? 'integrations.noInvoicesYielded' : 'integrations.noNewInvoices');
}

/** What the run did with the documents it saw. */
export function getRunBadges(run: ShownRun | undefined, t: Translate): RunBadge[] {
  if (!run) return [{ key: 'no-run', label: runYieldLabel(run, t), tone: 'neutral' }];
  const { new: added = 0, alreadyExist = 0, outOfRange = 0, failed = 0 } = run.documentsFound?.invoices ?? {};
  const badges: RunBadge[] = [{ key: 'yield', label: runYieldLabel(run, t), tone: added > 0 ? 'success' : 'neutral' }];
  if (alreadyExist > 0) {
    const label = t('integrations.documentsAlreadyExisted', { count: alreadyExist });
    badges.push({ key: 'existing', label, tone: 'neutral' });
  }
  if (outOfRange > 0) {
    badges.push({
      key: 'out-of-range',
      label: t('integrations.outOfRangeCount', { count: outOfRange }),
      tone: 'neutral',
    });
  }
  if (failed > 0) {
    badges.push({ key: 'failed', label: t('integrations.failedDocuments', { count: failed }), tone: 'danger' });
  }
  return badges;
}
