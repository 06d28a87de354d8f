import { expect, it } from 'vitest';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import type { PluginRunStatus } from '#main/plugin-format/run-state.ts';
import { chooseMailAccountView, detectMailProvider } from '#renderer/integrations/mail/mail-account.ts';

const google = { type: 'google', imapUsername: 'anna@gmail.com' };

interface ViewCase {
  name: string;
  data: PluginConfig;
  status?: PluginRunStatus;
  error?: string;
  isRefused?: boolean;
  view: string;
}

it.each<ViewCase>([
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
    status: 'needs-auth',
    error: 'Reauthentication  required',
    view: 'expired',
  },
  {
    name: 'stays signed in when the network fails',
    data: google,
    status: 'error',
    error: 'Timeout',
    view: 'connected',
  },
])('$name', ({ data, status = 'ready', error, isRefused = false, view }) => {
  expect(chooseMailAccountView({ data, status, error, isRefused })).toBe(view);
});

it.each<{ data: PluginConfig; provider: string | undefined }>([
  { data: { imapServer: 'imap.gmail.com' }, provider: 'google' },
  { data: { imapUsername: 'Anna@Gmail.com' }, provider: 'google' },
  { data: { imapUsername: 'anna@live.co.uk' }, provider: 'microsoft' },
  { data: { imapServer: 'outlook.office365.com', imapUsername: 'anna@acme.test' }, provider: 'microsoft' },
  { data: { imapServer: 'imap.acme.test', imapUsername: 'gmail@delivery.test' }, provider: undefined },
])('finds $provider as the easier way for $data', ({ data, provider }) => {
  expect(detectMailProvider(data)).toBe(provider);
});
