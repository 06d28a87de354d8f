/*
 * Turns the status of a run into what a page shows: whether it is working, which status holds when
 * the catalogue disagrees, and which text names it. The functions keep no state. Resolve a status
 * before asking whether it is busy or labelling it, as `usePluginRunController` does, because
 * resolving can turn 'not-found' into 'ready'.
 */
import type { Translate } from '#i18n/translations.ts';
import type { PluginRunStatus } from '#main/plugin-format/run-state.ts';
import type { InstalledPlugin } from '#renderer/integrations/catalogue/installed-plugins.ts';

/**
 * The type rejects a misspelt status but doesn't ask for a new one: until it is added here, it
 * counts as not busy.
 */
const busyStatuses: ReadonlySet<PluginRunStatus> = new Set([
  'check-auth',
  'start-auth',
  'scraping',
  'get-config-options',
]);

/** Whether a run is working; one that waits for the user's choice or at a breakpoint is not. */
export const isPluginRunBusy = (status: PluginRunStatus): boolean => busyStatuses.has(status);

/** Without a network the main process knows no published plugins; those that this page has kept run all the same. */
export const resolveRunStatus = (status: PluginRunStatus, entry: InstalledPlugin | undefined): PluginRunStatus =>
  status === 'not-found' && entry && entry.error === undefined ? 'ready' : status;

/**
 * A new status doesn't compile until it has a label in both lengths, and `as const` keeps the keys
 * as literals for the translator. Where the short form has no text of its own, as for 'success',
 * it repeats the key of the long one.
 */
export const pluginStatusLabelKeys = {
  long: {
    'needs-auth': 'integrations.statusNeedsAuth',
    'needs-configuration': 'integrations.statusNeedsConfig',
    'not-found': 'integrations.statusNotFound',
    'check-auth': 'integrations.statusCheckAuth',
    'start-auth': 'integrations.statusStartAuth',
    'get-config-options': 'integrations.statusConfigOptions',
    'needs-dynamic-configuration': 'integrations.statusDynamicConfig',
    scraping: 'integrations.statusScraping',
    authed: 'integrations.statusAuthed',
    ready: 'integrations.statusReady',
    success: 'integrations.statusSuccess',
    error: 'integrations.statusError',
    cancelled: 'integrations.statusCancelled',
    paused: 'integrations.statusPaused',
  },
  short: {
    'needs-auth': 'integrations.statusShortNeedsAuth',
    'needs-configuration': 'integrations.statusShortNeedsConfig',
    'not-found': 'integrations.statusNotFound',
    'check-auth': 'integrations.statusShortCheckAuth',
    'start-auth': 'integrations.statusStartAuth',
    'get-config-options': 'integrations.statusShortConfigOptions',
    'needs-dynamic-configuration': 'integrations.statusShortDynamicConfig',
    scraping: 'integrations.statusShortScraping',
    authed: 'integrations.statusShortAuthed',
    ready: 'integrations.statusShortReady',
    success: 'integrations.statusSuccess',
    error: 'integrations.statusError',
    cancelled: 'integrations.statusCancelled',
    paused: 'integrations.statusShortPaused',
  },
} as const satisfies Record<'long' | 'short', Record<PluginRunStatus, string>>;

/**
 * Takes the long form; whoever has little room reads `short` from the table.
 */
export const getRunStatusLabel = (status: PluginRunStatus, t: Translate): string =>
  t(pluginStatusLabelKeys.long[status]);
