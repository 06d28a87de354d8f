import { existsSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { Context, Effect, Layer, Semaphore } from 'effect';
import type { Loaded, ResolveQuery, ResolveQueryStrict } from 'jazz-tools';
import { AccountNode } from '#main/data/account-node.ts';
import { ChangesNotKeptError, JazzCredentialsNotSet, JazzLoadError } from '#main/data/jazz-errors.ts';
import { loadOrganization } from '#main/data/load-organization.ts';
import type { PagePort } from '#main/data/page-port.ts';
import type { Credentials, MainProcessAccount } from '#main/data/shared/account.ts';
import type { ChangeCounts } from '#main/data/shared/leave-to-main.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { getSyncServer } from '#main/settings/service-addresses.ts';
import { userDataFolder } from '#main/settings/user-data.ts';

type JazzError = JazzCredentialsNotSet | JazzLoadError;

interface MainJazz {
  /** Signs in. Another account's node ends once it has synchronised. */
  setCredentials(credentials: Credentials): Effect.Effect<void>;
  /** Signs out. What the server has not taken yet is sent when the account signs in here again. */
  clearCredentials: Effect.Effect<void>;
  /** Signs out and forgets what the account has left on this device, unsent changes too. */
  forgetAccount: Effect.Effect<void>;
  /** Takes the port of a page that is signed in with the account. */
  acceptPage(port: PagePort, accountID: string): Effect.Effect<void>;
  /** Lets the page have a large file before the server has it. */
  giveFileToPage(id: string): Effect.Effect<void>;
  /** What this process has changed with the account and the server lacks, by record. Waits until it is signed in. */
  listUnsentChanges(accountID: string): Effect.Effect<Record<string, ChangeCounts>>;
  /**
   * Tells of records and files whether the server lacks them, so that others cannot load them. Of what it doesn't answer,
   * and of what this device is still sending, it tells nothing.
   */
  findMissingRecords(ids: readonly string[]): Effect.Effect<ReadonlyMap<string, boolean>>;
  /** Of who is signed in. */
  readonly accountID: Effect.Effect<string | undefined>;
  /** Whether the server can give what is missing here. */
  readonly isConnected: Effect.Effect<boolean>;
  /** The signed-in account: load every record with `loadAs: account`. */
  getAccount: Effect.Effect<MainProcessAccount, JazzError>;
  /** Loads an organization as deep as `resolve` says; `true` loads its own fields alone. */
  loadOrganization<const Resolve extends ResolveQuery<typeof Organization>>(
    orgId: string,
    resolve: ResolveQueryStrict<typeof Organization, Resolve>,
  ): Effect.Effect<Loaded<typeof Organization, Resolve>, JazzError>;
  /**
   * Fails when there has been no connection for a minute and the work still waits: the framework would wait for ever for
   * the rest of a list whose download broke off.
   */
  endWithoutConnection<A, E, R>(work: Effect.Effect<A, E, R>): Effect.Effect<A, E | JazzLoadError, R>;
  /** Succeeds once everything changed so far outlives this process, on disk or with the server. */
  secureChanges: Effect.Effect<void, ChangesNotKeptError>;
  /** Before the process ends: hands everything over, as far as the time allows. */
  close: Effect.Effect<void>;
}

/** How long a node that ends may still send. */
const closeTimeoutMs = 10_000;

/** Loading an organization from this device takes less, however large it is. */
const offlinePatienceSeconds = 60;

/** Of a page, after the program's start. */
const signInAttempts = 100;

const unsentChangesOf = (accountID: string) => path.join(userDataFolder, 'unsent-changes', `${accountID}.jsonl`);

/**
 * The organization's records in the main process.
 *
 * Pages sign the user in and own the records. This process works on the same ones with a sync node of its own.
 */
export class MainJazzClient extends Context.Service<MainJazzClient, MainJazz>()('MainJazzClient') {
  static readonly layer = Layer.sync(MainJazzClient, () => {
    let node: AccountNode | undefined;
    let page: { readonly port: PagePort; readonly accountID: string } | undefined;
    /** By account. */
    const closing = new Map<string, Promise<void>>();
    const signingIn = Semaphore.makeUnsafe(1);

    const endNode = () => {
      if (!node) return;
      const { accountID } = node;
      closing.set(
        accountID,
        node.close(closeTimeoutMs).finally(() => closing.delete(accountID)),
      );
      node = undefined;
    };

    const endAll = Effect.gen(function* () {
      yield* signingIn.withPermit(Effect.sync(endNode));
      yield* Effect.promise(async () => Promise.all(closing.values()));
    });

    // Credentials and port of a page come in either order, and a port serves one node only.
    const connectPage = () => {
      if (!page || page.accountID !== node?.accountID) return;
      const { port } = page;
      page = undefined;
      node.acceptPage(port).then(
        ({ id, role }) => console.log('[JazzPeerMain] Accepted renderer peer', { peerId: id, role }),
        (error: unknown) => console.error('Failed to accept Jazz peer from renderer:', error),
      );
    };

    const startNode = async (credentials: Credentials, syncServer: string) => {
      const { accountID } = credentials;
      // A reloaded page hands over the same ones again.
      if (node?.accountID === accountID && node.syncServer === syncServer) return;
      endNode();
      // Both keep their unsent changes in the same file.
      await closing.get(accountID);
      const unsentChangesFile = unsentChangesOf(accountID);
      node = new AccountNode({ credentials, syncServer, unsentChangesFile });
      connectPage();
      if (existsSync(unsentChangesFile)) {
        node.getAccount().catch((error: unknown) => console.warn('Changes of the last start are still unsent', error));
      }
    };

    const getNode = Effect.suspend(() => (node ? Effect.succeed(node) : Effect.fail(new JazzCredentialsNotSet())));

    const getAccount = Effect.flatMap(getNode, (current) =>
      Effect.tryPromise({
        try: () => current.getAccount(),
        catch: (cause) => new JazzLoadError({ message: 'Failed to start Jazz worker', cause }),
      }),
    );

    const failWithoutConnection = Effect.gen(function* () {
      for (let seconds = 0; seconds < offlinePatienceSeconds; seconds = node?.isConnected ? 0 : seconds + 1) {
        yield* Effect.sleep(1000);
      }
      return yield* new JazzLoadError({ message: 'Without a connection some records are missing on this device' });
    });
    const endWithoutConnection: MainJazz['endWithoutConnection'] = Effect.raceFirst(failWithoutConnection);

    return {
      setCredentials: Effect.fn('setCredentials')(function* (credentials: Credentials) {
        const syncServer = yield* Effect.promise(getSyncServer);
        yield* signingIn.withPermit(Effect.promise(async () => startNode(credentials, syncServer)));
      }),

      clearCredentials: endAll,

      forgetAccount: Effect.suspend(() => {
        const accountID = node?.accountID;
        const forget = async () => accountID && rm(unsentChangesOf(accountID), { force: true });
        return Effect.andThen(endAll, Effect.promise(forget));
      }),

      acceptPage: (port, accountID) =>
        Effect.sync(() => {
          page = { port, accountID };
          connectPage();
        }),

      giveFileToPage: (id) => Effect.sync(() => node?.giveFileToPage(id)),

      listUnsentChanges: (accountID) =>
        Effect.promise(async () => {
          const isAwaited = () => node?.accountID !== accountID && existsSync(unsentChangesOf(accountID));
          for (let attempt = 0; attempt < signInAttempts && isAwaited(); attempt++) await sleep(100);
          return node?.accountID === accountID ? node.listUnsentChanges() : {};
        }),

      findMissingRecords: (ids) => Effect.promise(async () => node?.findMissingRecords(ids) ?? new Map()),

      accountID: Effect.sync(() => node?.accountID),

      isConnected: Effect.sync(() => node?.isConnected ?? false),

      getAccount,

      loadOrganization: (orgId, resolve) =>
        Effect.gen(function* () {
          const account = yield* getAccount;
          const { connection } = yield* getNode;
          const resolveKeys = Object.keys(resolve);
          yield* Effect.logInfo('[JazzOrgLoad] Starting organization load', { orgId, connection, resolveKeys });
          return yield* endWithoutConnection(loadOrganization(account, orgId, resolve));
        }).pipe(
          Effect.tapErrorTag('JazzCredentialsNotSet', ({ message: error }) =>
            Effect.logInfo('[JazzOrgLoad] Organization load skipped; credentials missing', { orgId, error }),
          ),
        ),

      endWithoutConnection,

      secureChanges: Effect.tryPromise({
        try: async () => node?.secureChanges(),
        catch: (cause) => new ChangesNotKeptError({ cause: cause as NodeJS.ErrnoException }),
      }),

      close: endAll,
    };
  });
}
