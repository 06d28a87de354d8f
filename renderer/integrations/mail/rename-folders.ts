import type { Mailbox } from '#main/mail/email-provider.ts';

/** Gmail's own folders, whose names over IMAP are in the language of the account. */
const gmailLabels: Partial<Record<string, string>> = {
  [String.raw`\Inbox`]: 'INBOX',
  [String.raw`\All`]: 'ALL_MAIL',
  [String.raw`\Sent`]: 'SENT',
  [String.raw`\Drafts`]: 'DRAFT',
  [String.raw`\Junk`]: 'SPAM',
  [String.raw`\Trash`]: 'TRASH',
  [String.raw`\Flagged`]: 'STARRED',
  [String.raw`\Important`]: 'IMPORTANT',
};

type Folder = Pick<Mailbox, 'name' | 'path' | 'specialUse'>;

/** For a mailbox that was read over IMAP and now is by Gmail's own interface, which names the same folders otherwise. */
export const renameFolders = (
  paths: readonly string[],
  imapFolders: readonly Folder[],
  labels: readonly Folder[],
): string[] =>
  paths.map((path) => {
    const { specialUse = '' } = imapFolders.find((folder) => folder.path === path) ?? {};
    // What is not found keeps its name: the next run then says that it is missing.
    return gmailLabels[specialUse] ?? labels.find(({ name }) => name === path)?.path ?? path;
  });
