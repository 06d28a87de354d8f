import type { MailProvider } from '#main/mail/shared/mail-provider.ts';

export function MailProviderLogo({ provider }: { provider: MailProvider }) {
  return provider === 'google' ? (
    <svg viewBox="0 0 24 24" aria-hidden>
      <path
        fill="#4285f4"
        d="M22.5 12.3c0-.8-.1-1.5-.2-2.3H12v4.4h5.9a5 5 0 0 1-2.2 3.3v2.8h3.6c2.1-2 3.2-4.8 3.2-8.2Z"
      />
      <path fill="#34a853" d="M12 23c3 0 5.4-1 7.3-2.6l-3.6-2.8a6.6 6.6 0 0 1-9.8-3.5H2.2v2.9A11 11 0 0 0 12 23Z" />
      <path fill="#fbbc05" d="M5.9 14.1a6.6 6.6 0 0 1 0-4.2V7H2.2a11 11 0 0 0 0 9.9Z" />
      <path fill="#ea4335" d="M12 5.4c1.6 0 3.1.6 4.2 1.6l3.2-3.1A11 11 0 0 0 2.2 7l3.7 2.9A6.6 6.6 0 0 1 12 5.4Z" />
    </svg>
  ) : (
    <svg viewBox="0 0 24 24" aria-hidden>
      <path fill="#f25022" d="M2 2h9.5v9.5H2Z" />
      <path fill="#7fba00" d="M12.5 2H22v9.5h-9.5Z" />
      <path fill="#00a4ef" d="M2 12.5h9.5V22H2Z" />
      <path fill="#ffb900" d="M12.5 12.5H22V22h-9.5Z" />
    </svg>
  );
}
