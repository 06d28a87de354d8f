import { expect, it } from 'vitest';
import { renameFolders } from '#renderer/integrations/mail/rename-folders.ts';

it('finds the folders of an IMAP account among the labels of Gmail', () => {
  const imapFolders = [
    { name: 'INBOX', path: 'INBOX', specialUse: String.raw`\Inbox` },
    { name: 'Gesendet', path: '[Gmail]/Gesendet', specialUse: String.raw`\Sent` },
    { name: '2026', path: 'Belege/2026' },
  ];
  const labels = [
    { name: 'INBOX', path: 'INBOX' },
    { name: 'Belege/2026', path: 'Label_7' },
  ];
  const chosen = ['INBOX', '[Gmail]/Gesendet', 'Belege/2026', 'Gone'];
  expect(renameFolders(chosen, imapFolders, labels)).toEqual(['INBOX', 'SENT', 'Label_7', 'Gone']);
});
