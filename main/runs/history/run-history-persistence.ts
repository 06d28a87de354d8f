import { Context, Data, Effect, Layer } from 'effect';
import type { Group, Loaded } from 'jazz-tools';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { documentDay } from '#main/data/shared/document-day.ts';
import { PluginInstance, RunHistoryEntry, type RunPhaseResult } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { isRemovedInstance } from '#main/data/shared/plugin-instances.ts';
import { htmlFileStream, jsonFileStream, screenshotToImage } from '#main/intake/synced-files.ts';
import { redactSecrets } from '#main/logging/shared/redact-secrets.ts';
import type { DocumentCounts } from '#main/plugin-format/run-state.ts';
import { type InstanceConfig, InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { notifyRunHistoryEntry } from '#main/runs/history/notify-run-history-entry.ts';

/** A finished run, as its history remembers it. */
interface RunHistoryInput {
  orgId: string;
  pluginId: string;
  instanceId: string;
  /** The definition that ran. */
  plugin: unknown;
  isLocalPlugin?: boolean;
  healWithAgent?: boolean;
  result: 'success' | 'error' | 'cancelled';
  state?: { readonly documentResult?: DocumentCounts };
  error?: string;
  /** The page as the run left it. */
  html?: string;
  /** Of the same page, as data address. */
  screenshot?: string;
  startedAt: Date;
  /** In milliseconds. */
  duration: number;
  devMode?: boolean;
  effectiveStartDate: Date;
  checkAuthResult: RunPhaseResult;
  startAuthResult: RunPhaseResult;
  getConfigOptionsResult: RunPhaseResult;
}

class PersistRunHistoryError extends Data.TaggedError('PersistRunHistoryError')<{ readonly cause: unknown }> {}

interface RunHistories {
  /** Never fails: a run has ended as it has, whatever becomes of its history. */
  persistRunHistory(input: RunHistoryInput): Effect.Effect<{ entryId?: string }>;
}

const depth = {
  runHistory: true,
  preferences: { $onError: 'catch' },
  serverState: { runHistory: true, $onError: 'catch' },
} as const;
type OrganizationWithHistory = Loaded<typeof Organization, typeof depth>;

/** Remembers finished runs for the members of the organization and for the maker's support. */
export class RunHistoryPersistence extends Context.Service<RunHistoryPersistence, RunHistories>()(
  'RunHistoryPersistence',
) {
  static readonly layer = Layer.effect(
    RunHistoryPersistence,
    Effect.gen(function* () {
      const jazz = yield* MainJazzClient;
      const configs = yield* InstanceConfigStore;

      const persist = Effect.fn('persistRunHistory')(function* (input: RunHistoryInput) {
        const account = yield* jazz.getAccount;
        const organization = yield* jazz.loadOrganization(input.orgId, depth);
        if (isRemovedInstance(organization, input.instanceId)) return {};
        const mailConfig =
          input.pluginId === 'mail'
            ? yield* configs.get(input.instanceId, { pluginId: 'mail' }).pipe(Effect.orElseSucceed(() => undefined))
            : undefined;
        return yield* Effect.tryPromise({
          try: async () => {
            const entry = await createEntry(input, organization, describeOptions(input, mailConfig));
            const instance = await addToLists(entry, organization, account);
            await waitForSync(entry, organization, instance);
            await notifyRunHistoryEntry(entry.$jazz.id, organization, account);
            return { entryId: entry.$jazz.id };
          },
          catch: (cause) => cause,
        });
      });

      return {
        persistRunHistory: (input) =>
          persist(input).pipe(
            Effect.mapError((cause) => new PersistRunHistoryError({ cause })),
            Effect.catch(({ cause }) => {
              console.error('Failed to create history entry:', cause);
              return Effect.succeed({});
            }),
          ),
      };
    }),
  );
}

const loadedServerState = ({ serverState }: OrganizationWithHistory) =>
  serverState?.$isLoaded ? serverState : undefined;

async function createEntry(
  input: RunHistoryInput,
  organization: OrganizationWithHistory,
  runOptions: RunHistoryEntry['runOptions'],
) {
  const serverState = loadedServerState(organization);
  // The maker's support reads the entry through the maker's own record of the organization.
  const owner = (serverState ?? organization).$jazz.owner;
  const { result, duration, startedAt, error, state, html, screenshot } = input;
  const counts = state?.documentResult && onlyCounts(state.documentResult);
  const withPage = wantsPage(result, counts) && isReporting(organization);
  return RunHistoryEntry.create(
    {
      result,
      duration,
      startedAt,
      finishedAt: new Date(),
      errorMessage: error,
      documentsFound: { invoices: counts },
      runOptions,
      orgServerState: serverState,
      stateFilestream: state && (await jsonFileStream(redactSecrets(state), owner)),
      pluginSchemaFilestream: await jsonFileStream(input.plugin, owner),
      htmlFilestream: withPage && html ? await htmlFileStream(html, owner) : undefined,
      screenshot: withPage && screenshot ? await storeScreenshot(screenshot, owner) : undefined,
      pluginId: input.pluginId,
      instanceId: input.instanceId,
      isLocalPlugin: input.isLocalPlugin,
      org: input.orgId,
      checkAuthResult: input.checkAuthResult,
      startAuthResult: input.startAuthResult,
      getConfigOptionsResult: input.getConfigOptionsResult,
    },
    owner,
  );
}

/** A run's state knows more of its documents than the entry holds. */
const onlyCounts = ({ new: added, alreadyExist, outOfRange, failed }: DocumentCounts): DocumentCounts => ({
  new: added,
  alreadyExist,
  outOfRange,
  failed,
});

const isReporting = ({ preferences }: OrganizationWithHistory) =>
  !preferences?.$isLoaded || preferences.autoReportIssues !== false;

/** A run that found nothing, or could not store what it found, needs looking into like a failed one. */
function wantsPage(result: RunHistoryInput['result'], counts: DocumentCounts | undefined): boolean {
  if (result !== 'success') return true;
  return counts !== undefined && (counts.failed > 0 || Object.values(counts).every((count) => count === 0));
}

async function storeScreenshot(screenshot: string, owner: Group) {
  try {
    return await screenshotToImage(screenshot, owner);
  } catch (error) {
    console.error('Failed to create run history screenshot image:', error);
    return undefined;
  }
}

function describeOptions(input: RunHistoryInput, mailConfig: InstanceConfig | undefined) {
  return {
    startDate: documentDay(input.effectiveStartDate).toDateString(),
    debug: input.devMode ?? false,
    healWithAgent: input.healWithAgent ? true : undefined,
    config: input.pluginId === 'mail' ? describeMailbox(mailConfig) : undefined,
  };
}

function describeMailbox({ mailboxes = ['INBOX'], type = 'imap', sharedMailbox }: InstanceConfig = {}) {
  return {
    mailboxes: [mailboxes].flat().map(String),
    type: String(type),
    sharedMailbox: sharedMailbox === undefined ? undefined : String(sharedMailbox),
  };
}

/** Gives the integration's record when there still is one. */
async function addToLists(entry: RunHistoryEntry, organization: OrganizationWithHistory, loadAs: MainProcessAccount) {
  if (organization.runHistory?.$isLoaded) organization.runHistory.$jazz.push(entry);
  try {
    const history = loadedServerState(organization)?.runHistory;
    if (history?.$isLoaded) history.$jazz.push(entry);
  } catch (error) {
    console.error('Failed to push history entry to server state:', error);
  }
  if (!entry.instanceId) return undefined;
  const instance = await PluginInstance.load(entry.instanceId, { loadAs, resolve: { runHistory: true } });
  if (!instance.$isLoaded) return undefined;
  instance.runHistory.$jazz.push(entry);
  return instance;
}

async function waitForSync(
  entry: RunHistoryEntry,
  organization: OrganizationWithHistory,
  instance: PluginInstance | undefined,
): Promise<void> {
  const [historyEntry, org, ...others] = await Promise.allSettled([
    entry.$jazz.waitForSync({ timeout: 10_000 }),
    organization.$jazz.waitForSync({ timeout: 6000 }),
    instance?.$jazz.waitForSync({ timeout: 6000 }),
  ]);
  if ([historyEntry, org, ...others].every(({ status }) => status === 'fulfilled')) return;
  console.error('History Sync Failed', {
    entryId: entry.$jazz.id,
    orgId: organization.$jazz.id,
    historyEntry,
    org,
  });
}
