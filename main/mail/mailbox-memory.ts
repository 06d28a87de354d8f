import { createHash } from 'node:crypto';
import { rm } from 'node:fs/promises';
import path from 'node:path';
import type { EmailProviderConfig } from '#main/mail/email-provider.ts';
import { readReceiptRules } from '#main/mail/receipt-portals.ts';
import { userDataFolder } from '#main/settings/user-data.ts';
import { openStore } from '#shell/native/store.ts';

/** Raise it when earlier versions have taken mails for known that were not: all are then looked at once more. */
const seenFormat = 3;

interface StoredFolder {
  readonly seenFormat?: number;
  readonly numbering: string;
  readonly isRenumbered: boolean;
  /** Ids of the mails without a document, separated by spaces: of some mailboxes there are 100,000. */
  readonly empty: string;
  readonly keys: Readonly<Record<string, string>>;
  readonly failures?: Readonly<Record<string, Failures>>;
}

/** When something was not to be had for the last time. Until its next turn it waits as long as from `since` to then. */
type Failures = readonly [since: number, last: number];

const hourMs = 3_600_000;
const longestWaitMs = 30 * 24 * hourMs;

interface StoredMailbox {
  readonly account: string;
  readonly firstFolder: string;
  readonly folders: Readonly<Record<string, StoredFolder>>;
}

const folder = path.join(userDataFolder, 'mailboxes');
const fileOf = (instanceId: string) => path.join(folder, `${instanceId}.json`);

/** What has been seen in one folder. */
export class FolderMemory {
  private readonly empty: Set<string>;
  private readonly keys: Map<string, string>;
  private readonly failures: Map<string, Failures>;
  /** The server has given new numbers to all mails: those under which documents are stored mean nothing any more. */
  readonly isRenumbered: boolean;
  private readonly numbering: string;

  constructor(numbering: string, stored?: StoredFolder) {
    this.numbering = numbering;
    const current = stored?.numbering === numbering ? stored : undefined;
    const seen = current?.seenFormat === seenFormat ? current : undefined;
    this.empty = new Set(seen?.empty.split(' '));
    this.keys = new Map(Object.entries(seen?.keys ?? {}));
    this.failures = new Map(Object.entries(current?.failures ?? {}));
    this.isRenumbered = stored !== undefined && (stored.isRenumbered || !current);
  }

  isEmpty(uid: string): boolean {
    return this.empty.has(uid);
  }

  findKey(uid: string): string | undefined {
    return this.keys.get(uid);
  }

  listKeys(): Iterable<[uid: string, key: string]> {
    return this.keys;
  }

  /** The mail holds no document that could be collected, nor ever will. */
  rememberEmpty(uid: string): void {
    this.empty.add(uid);
  }

  rememberKey(uid: string, key: string): void {
    this.keys.set(uid, key);
  }

  /**
   * What the mail leads to was not to be had. Each time it waits longer for its next turn, as most of it is gone for
   * good, but never much longer than before: runs may be weeks apart, and a clock may have been years behind.
   */
  rememberFailure(uid: string): void {
    const now = Date.now();
    const [since, last] = this.failures.get(uid) ?? [now, now];
    const longestMs = Math.min(Math.max(hourMs, 2 * (last - since)), longestWaitMs);
    const waitMs = Math.min(Math.max(now - since, 0), longestMs);
    this.failures.set(uid, [now - waitMs, now]);
  }

  isPostponed(uid: string): boolean {
    const [since, last] = this.failures.get(uid) ?? [0, 0];
    const waitedMs = Date.now() - last;
    // A failure in the future comes from a clock that was wrong. Earlier versions let things wait for longer.
    return waitedMs >= 0 && waitedMs < Math.min(last - since, longestWaitMs);
  }

  toStored(): StoredFolder {
    const { numbering, isRenumbered, empty, keys, failures } = this;
    return {
      seenFormat,
      numbering,
      isRenumbered,
      empty: [...empty].join(' '),
      keys: Object.fromEntries(keys),
      failures: Object.fromEntries(failures),
    };
  }
}

interface SeenMail {
  readonly mailbox: string;
  readonly uid: string;
  readonly folder: FolderMemory;
}

/**
 * What earlier runs have seen in a mailbox, so that a run reads only what is new.
 *
 * It holds nothing that could not be found again: which documents are collected, only the records say.
 */
export class MailboxMemory {
  private readonly folders = new Map<string, FolderMemory>();
  private readonly stored: StoredMailbox;
  private readonly write: (mailbox: StoredMailbox) => void;

  private constructor(stored: StoredMailbox, write: (mailbox: StoredMailbox) => void) {
    this.stored = stored;
    this.write = write;
  }

  static async open(instanceId: string, config: EmailProviderConfig, firstFolder: string): Promise<MailboxMemory> {
    const { type, server, username, sharedMailbox } = config;
    const account = createHash('sha256')
      .update(JSON.stringify([type, server, username, sharedMailbox, readReceiptRules()]))
      .digest('hex');
    const store = await openStore<{ mailbox: StoredMailbox }>(fileOf(instanceId));
    const mailbox = store.get('mailbox');
    const isSame = mailbox?.account === account;
    return new MailboxMemory(isSame ? mailbox : { account, firstFolder, folders: {} }, (next) =>
      store.set('mailbox', next),
    );
  }

  /** The one that was chosen first. It stays so when the user chooses others: ids of earlier versions depend on it. */
  get firstFolder(): string {
    return this.stored.firstFolder;
  }

  openFolder(name: string, numbering: string): FolderMemory {
    const memory = this.folders.get(name) ?? new FolderMemory(numbering, this.stored.folders[name]);
    this.folders.set(name, memory);
    return memory;
  }

  /** By the keys of all mails that were seen in the folders of this run: where the first one with that key lies. */
  findFirstMails(): Map<string, SeenMail> {
    const mails = new Map<string, SeenMail>();
    for (const [mailbox, folderMemory] of this.folders) {
      for (const [uid, key] of folderMemory.listKeys()) {
        if (!mails.has(key)) mails.set(key, { mailbox, uid, folder: folderMemory });
      }
    }
    return mails;
  }

  /** Without it the next run takes longer, no more. */
  save(): void {
    const seen = [...this.folders].map(([name, memory]) => [name, memory.toStored()] as const);
    try {
      this.write({ ...this.stored, folders: { ...this.stored.folders, ...Object.fromEntries(seen) } });
    } catch (error) {
      console.warn('What a mailbox holds could not be remembered', error);
    }
  }
}

export const clearMailboxMemory = (instanceId: string) => rm(fileOf(instanceId), { force: true });

export const clearMailboxMemories = () => rm(folder, { recursive: true, force: true });
