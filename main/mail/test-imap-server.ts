import { execFileSync, spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdir, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { connect } from 'node:net';
import { tmpdir, userInfo } from 'node:os';
import path from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { ImapFlow } from 'imapflow';
import { findFreePort } from '#services/find-free-port.ts';

/** Debian keeps the server where only root's shell looks for programs. */
const env = { ...process.env, PATH: `${process.env.PATH}:/usr/sbin` };
/** The tests that need it are left out where it is not installed, and the run says so in the end. */
export const hasImapServer = spawnSync('dovecot', ['--version'], { env }).status === 0;
export const imapServerMissing = 'the mail server Dovecot is not installed (apt install dovecot-imapd)';

export interface TestImapServer extends AsyncDisposable {
  readonly port: number;
  /** Of a user: folders with a file for each mail. */
  mailFolder(user: string): string;
  /** The server reads its files anew and gives new numbers to all mails. */
  renumber(user: string): Promise<void>;
  /** Puts mails into a folder, which is made if need be. */
  append(user: string, mailbox: string, ...mails: readonly string[]): Promise<void>;
  /** Ends all connections. */
  interrupt(): Promise<void>;
  /** What clients need to know. */
  configure(user: string): Record<string, string>;
}

const canConnect = (port: number) =>
  new Promise<boolean>((resolve) => {
    const socket = connect(port, '127.0.0.1', () => resolve(true)).on('error', () => resolve(false));
    socket.on('connect', () => socket.destroy());
  });

/**
 * For tests: a real mail server for these users, with their passwords. With `introspectionUrl` it also takes the tokens
 * of a service that answers for them there.
 */
export async function startImapServer(
  users: Readonly<Record<string, string>>,
  { introspectionUrl = '' } = {},
): Promise<TestImapServer> {
  if (!hasImapServer) throw new Error(`No IMAP server: ${imapServerMissing}`);
  const folder = await mkdtemp(path.join(tmpdir(), 'imap-'));
  const port = await findFreePort();
  for (const name of ['run', 'state', 'mail']) await mkdir(path.join(folder, name));
  // Started by root, the server must change to other users; started by anybody else, it must not.
  const isRoot = process.getuid?.() === 0;
  const { username } = userInfo();
  if (isRoot) {
    execFileSync('chmod', ['755', folder]);
    execFileSync('chown', ['mail:mail', path.join(folder, 'mail')]);
  }
  const accounts = Object.entries(users).map(([user, password]) => `${user}:{PLAIN}${password}::::::\n`);
  await writeFile(path.join(folder, 'users'), accounts.join(''));
  await writeFile(
    path.join(folder, 'tokens'),
    `introspection_url = ${introspectionUrl}
introspection_mode = post
force_introspection = yes
username_attribute = username
active_attribute = active
active_value = true
`,
  );
  await writeFile(
    path.join(folder, 'dovecot.conf'),
    `base_dir = ${folder}/run
state_dir = ${folder}/state
log_path = ${folder}/log
protocols = imap
listen = 127.0.0.1
ssl = no
disable_plaintext_auth = no
mail_location = maildir:${folder}/mail/%u
first_valid_uid = 1
first_valid_gid = 1
auth_mechanisms = plain xoauth2
${introspectionUrl && `passdb {\n  driver = oauth2\n  mechanisms = xoauth2\n  args = ${folder}/tokens\n}`}
passdb {
  driver = passwd-file
  args = scheme=PLAIN ${folder}/users
}
userdb {
  driver = static
  args = uid=${isRoot ? 'mail' : username} gid=${isRoot ? 'mail' : process.getgid?.()} home=${folder}/mail/%u
}
${isRoot ? '' : `default_login_user = ${username}\ndefault_internal_user = ${username}\ndefault_internal_group =`}
service imap-login {
  chroot =
  inet_listener imap {
    port = ${port}
  }
  inet_listener imaps {
    port = 0
  }
}
# Both keep a login after a refused one from taking 4 s.
auth_failure_delay = 0 secs
service anvil {
  chroot =
  unix_listener anvil-auth-penalty {
    mode = 0
  }
}
`,
  );
  const control = (...command: string[]) =>
    execFileSync('doveadm', ['-c', path.join(folder, 'dovecot.conf'), ...command]);
  const server = spawn('dovecot', ['-F', '-c', path.join(folder, 'dovecot.conf')], { stdio: 'ignore', env });
  for (let attempt = 0; !(await canConnect(port)); attempt++) {
    if (attempt === 2000) throw new Error(`No IMAP server: ${await readFile(path.join(folder, 'log'), 'utf8')}`);
    await setTimeout(50);
  }
  const mailFolder = (user: string) => path.join(folder, 'mail', user);
  return {
    port,
    mailFolder,
    async renumber(user) {
      // The new numbering is named after the second in which it begins.
      await setTimeout(1100);
      execFileSync('find', [mailFolder(user), '-name', 'dovecot*', '-type', 'f', '-delete']);
    },
    async append(user, mailbox, ...mails) {
      const client = new ImapFlow({
        host: '127.0.0.1',
        port,
        secure: false,
        auth: { user, pass: users[user] },
        logger: false,
      });
      await client.connect();
      if (mailbox !== 'INBOX') await client.mailboxCreate(mailbox);
      for (const mail of mails) await client.append(mailbox, mail.replaceAll(/\r?\n/g, '\r\n'));
      await client.logout();
    },
    async interrupt() {
      control('kick', '*');
    },
    configure: (user) => ({
      type: 'imap',
      imapServer: '127.0.0.1',
      imapPort: String(port),
      imapUsername: user,
      imapPassword: users[user] ?? '',
    }),
    async [Symbol.asyncDispose]() {
      server.kill();
      await once(server, 'exit');
      await rm(folder, { recursive: true, force: true });
    },
  };
}
