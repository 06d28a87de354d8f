import { expect, it } from 'vitest';
import { chooseMailAccountView, detectMailProvider } from '#renderer/integrations/mail/mail-account.ts';

const google = { type: 'google', imapUsername: 'anna@gmail.com' };

it.each([
  { name: 'asks which kind of account a new mailbox has', data: {}, view: 'choice' },
  { name: 'shows the fields once the kind is chosen', data: { type: 'imap' }, view: 'form' },
  {
    name: 'shows the fields of mailboxes from before there were kinds',
    data: { imapServer: 'imap.a.test' },
    view: 'form',
  },
  { name: 'shows who is signed in', data: google, view: 'connected' },
  { name: 'asks to sign in again when the provider refuses', data: google, isRefused: true, view: 'expired' },
  {
    name: 'asks to sign in again when a run was refused',
    data: google,
    status: 'needs-auth' as const,
    error: 'Reauthentication  required',
    view: 'expired',
  },
  {
    name: 'stays signed in when the network fails',
    data: google,
    status: 'error' as const,
    error: 'Timeout',
    view: 'connected',
  },
])('$name', ({ data, status = 'ready' as const, error, isRefused = false, view }) => {
  expect(chooseMailAccountView({ data, status, error, isRefused })).toBe(view);
});

it.each([
  { imapServer: 'imap.gmail.com', provider: 'google' },
  { imapUsername: 'Anna@Gmail.com', provider: 'google' },
  { imapUsername: 'anna@live.co.uk', provider: 'microsoft' },
  { imapServer: 'outlook.office365.com', imapUsername: 'anna@acme.test', provider: 'microsoft' },
  { imapServer: 'imap.acme.test', imapUsername: 'gmail@delivery.test', provider: undefined },
])('finds an easier way for $imapUsername at $imapServer', ({ provider, ...data }) => {
  expect(detectMailProvider(data)).toBe(provider);
});
