import { type KeyboardEvent, useState } from 'react';
import type { BrowserTab } from '#main/browser/shared/browser-snapshot.ts';
import { describeSite } from '#main/browser/shared/describe-site.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { LockIcon } from '#renderer/kit/icons.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const look = 'h-7 min-w-0 flex-1 rounded-md px-2.5 text-ui focus-ring';

/** Shows where the tab is; a click lets the user type where it should go. */
export function BrowserAddressBar({ tab: { id, url, isSecure } }: { tab: BrowserTab }) {
  const { t } = useI18n();
  const [isEditing, setIsEditing] = useState(false);
  if (!isEditing) {
    return (
      <button
        type="button"
        aria-label={t('browser.address')}
        className={`${look} flex cursor-text items-center gap-1.5 bg-hover hover:bg-press`}
        onClick={() => setIsEditing(true)}
      >
        <Address url={url} isSecure={isSecure} />
      </button>
    );
  }

  const finish = (event: KeyboardEvent<HTMLInputElement>) => {
    if (event.key === 'Enter') browserActions.navigate(id, 'url', event.currentTarget.value);
    if (event.key === 'Enter' || event.key === 'Escape') setIsEditing(false);
  };
  return (
    <input
      // oxlint-disable-next-line jsx-a11y/no-autofocus -- the user has just clicked here
      autoFocus
      aria-label={t('browser.address')}
      defaultValue={url}
      spellCheck={false}
      autoComplete="off"
      className={`${look} bg-field shadow-control`}
      onFocus={({ currentTarget }) => currentTarget.select()}
      onKeyDown={finish}
      onBlur={() => setIsEditing(false)}
    />
  );
}

function Address({ url, isSecure }: { url: string; isSecure: boolean }) {
  const address = URL.parse(url);
  if (!address?.host) return <span className="truncate text-muted">{url || 'about:blank'}</span>;
  const { protocol, pathname, search } = address;
  return (
    <>
      {isSecure && protocol === 'https:' && <LockIcon className="size-3 shrink-0 text-success" />}
      <span className="truncate">
        {describeSite(url)}
        <span className="text-muted">{(pathname === '/' ? '' : pathname) + search}</span>
      </span>
    </>
  );
}
