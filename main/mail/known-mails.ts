import { createHash } from 'node:crypto';
import type { EmailMetadata } from '#main/data/shared/document.ts';
import type { KnownDocument } from '#main/intake/known-documents.ts';
import { isHeadId, type MailEnvelope } from '#main/mail/email-provider.ts';

/** Tells a mail from nearly all others, also from one whose program gives each mail the same id. */
export const createMailKey = ({ messageId, date }: Pick<MailEnvelope, 'messageId' | 'date'>): string =>
  `${messageId} ${date.toISOString()}`;

/** Not so where a mail has no id of its own: others may have the same sender, subject and second. */
export const isUniqueKey = (mailKey: string): boolean => !isHeadId(mailKey);

const isMailKey = (text: string) => /^\S.* \d{4}-\d\d-\d\dT[\d:.]+Z$/.test(text);

const hash = (text: string | Uint8Array, length: number) =>
  createHash('sha256').update(text).digest('hex').slice(0, length);
const shortHash = (text: string) => hash(text, 8);

/** Of what a mail holds. Its head may differ from folder to folder. */
function createContentKey(mailKey: string, source: Uint8Array): string {
  const mail = Buffer.from(source.buffer, source.byteOffset, source.byteLength);
  const start = ['\r\n\r\n', '\n\n'].map((gap) => mail.indexOf(gap)).find((index) => index !== -1);
  return mailKey.replace(/ \S+$/, `-${hash(mail.subarray(start), 16)}$&`);
}

/** Where nothing else tells mails apart in all folders. Each device may find the mail in another one. */
const createMailId = (mailKey: string): string => hash(mailKey, 16);

/**
 * Earlier versions stored documents under the numbers of their mails, which servers count from 1 in each folder. Only
 * those of the first folder have the plain number as id.
 */
export const createFolderPrefix = (path: string): string => `${shortHash(path)}.`;

/** Several documents of one mail are told apart by a number behind its id. */
export const numberDocument = (mailId: string, number: number): string => `${mailId}-${number}`;
const withoutNumber = (documentId: string) => documentId.replace(/-\d$/, '');

interface CollectedMail {
  readonly id: string;
  readonly documentCount: number;
}

/** The mails whose documents an integration has collected before. */
export class KnownMails {
  private readonly documents: Map<string, Pick<KnownDocument, 'email'>>;
  private readonly mails = new Map<string, CollectedMail>();
  /** By their keys, those whose documents were deleted for good. */
  private readonly deletedMails = new Set<string>();
  /** Of documents that don't say which mail they came with. */
  private readonly mailIds = new Set<string>();
  /** By keys that are not unique: to which mail the documents belong that earlier versions stored with them. */
  private readonly owners = new Map<string, string>();
  private readonly hasGlobalIds: boolean;

  /** Gmail's ids tell mails apart in all folders. */
  constructor(documents: readonly KnownDocument[], { hasGlobalIds = false } = {}) {
    this.hasGlobalIds = hasGlobalIds;
    this.documents = new Map(documents.flatMap((document) => (document.lacksFile ? [] : [[document.id, document]])));
    for (const { id, email, invoiceNumber = '', lacksFile } of documents) {
      if (email?.mailKey !== undefined) {
        const { mailKey, documentCount = 1 } = email;
        this.mails.set(mailKey, { id: documentCount > 1 ? id.replace(/-\d+$/, '') : id, documentCount });
      } else if (!email && isMailKey(invoiceNumber)) {
        this.deletedMails.add(invoiceNumber);
      } else if (!email?.browserExtract && !lacksFile) {
        const mailId = withoutNumber(id);
        this.mailIds.add(mailId);
        // Over IMAP the same mailbox gave its mails the same numbers in decimal form.
        if (hasGlobalIds && /^\d+$/.test(mailId)) this.mailIds.add(BigInt(mailId).toString(16));
      }
    }
  }

  hasDocument(documentId: string): boolean {
    return this.documents.has(documentId);
  }

  /** Whether all of its documents are there: the program may have been stopped between two of them. */
  hasMail(mailKey: string): boolean {
    const mail = this.mails.get(mailKey);
    if (!mail) return this.deletedMails.has(mailKey);
    if (mail.documentCount === 1) return this.documents.has(mail.id);
    // The number comes from a record, and may be any.
    for (let number = 1; number <= mail.documentCount; number++) {
      if (!this.documents.has(numberDocument(mail.id, number))) return false;
    }
    return true;
  }

  /** The key of a mail that shares the one of its head with others: the first of them keeps it if it has an id. */
  findContentKey(mailKey: string, source: Uint8Array): string {
    const contentKey = createContentKey(mailKey, source);
    const isKept = isUniqueKey(mailKey) || this.mails.has(mailKey) || this.deletedMails.has(mailKey);
    if (!isKept || this.mails.has(contentKey) || this.deletedMails.has(contentKey)) return contentKey;
    // The first one that is found had been taken for all of them by earlier versions.
    const owner = this.owners.get(mailKey) ?? contentKey;
    this.owners.set(mailKey, owner);
    return owner === contentKey ? mailKey : contentKey;
  }

  /** For mails of which nothing but the id is known. */
  hasMailId(mailId: string): boolean {
    return this.mailIds.has(withoutNumber(mailId));
  }

  /** The id under which the documents of a mail are stored. One that another mail has taken before is not used again. */
  chooseMailId(mailKey: string, uid: string): string {
    const known = this.mails.get(mailKey);
    if (known) return known.id;
    const wantedId = this.hasGlobalIds ? uid : createMailId(mailKey);
    const isTaken = [wantedId, numberDocument(wantedId, 1)].some((id) => this.documents.has(id));
    return isTaken ? `${shortHash(mailKey)}.${wantedId}` : wantedId;
  }

  /** The id for a receipt that a mail only links to. Undefined when it is there; another shop may use its number too. */
  takeReceiptId(number: string, email: EmailMetadata): string | undefined {
    const shop = email.browserExtract?.vendor.name;
    for (const id of [number, `${shortHash(shop ?? '')}.${number}`]) {
      const known = this.documents.get(id);
      if (!known) {
        this.documents.set(id, { email });
        return id;
      }
      // Of one that was deleted for good nothing but the id is left.
      if (!known.email || known.email.browserExtract?.vendor.name === shop) return undefined;
    }
    return undefined;
  }
}
