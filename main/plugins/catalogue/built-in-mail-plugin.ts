import { pluginFormat } from '#main/plugin-format/plugin-format.ts';

/** A mailbox. It has no steps: the program reads mails itself. */
export const builtInMailPlugin = pluginFormat.parse({
  id: 'mail',
  name: 'Email',
  description: 'Get invoices from your email inbox using IMAP',
  checkAuth: [],
  startAuth: [],
  getDocuments: [],
  configSchema: {
    type: {
      type: 'string',
      title: 'Type',
      hidden: true,
      options: [
        { value: 'imap', label: 'IMAP' },
        { value: 'google', label: 'Google' },
        { value: 'microsoft', label: 'Microsoft' },
      ],
    },
    imapUsername: { type: 'string', title: 'Email/Username', example: 'anna@example.com', required: true },
    imapPassword: { type: 'password', title: 'Password', required: true },
    imapServer: { type: 'string', title: 'IMAP Server', example: 'imap.example.com', required: true },
    imapPort: { type: 'number', title: 'IMAP Port', example: '993', required: true },
    mailboxes: {
      type: 'array',
      items: { type: 'string' },
      title: 'Mailboxes',
      description: 'Select which mailboxes to monitor for invoices',
    },
    recipientEmail: {
      type: 'string',
      title: 'Recipient Email',
      description: 'Only include emails sent to this address',
    },
    sharedMailbox: {
      type: 'string',
      title: 'Shared Mailbox',
      description: 'Email address of a shared mailbox to access',
    },
    refreshToken: { type: 'string', title: 'Refresh Token', hidden: true },
    tokenExpiresAt: { type: 'number', title: 'Token Expires At', hidden: true },
  },
});
