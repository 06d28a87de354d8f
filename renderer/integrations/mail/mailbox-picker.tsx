import { skipToken, useQuery } from '@tanstack/react-query';
import { ChevronDownIcon } from 'lucide-react';
import { useState } from 'react';
import type { Mailbox } from '#main/mail/email-provider.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import { describeAccount } from '#renderer/integrations/mail/mail-account.ts';
import { Checkbox } from '#renderer/kit/checkbox.tsx';
import { fieldClasses } from '#renderer/kit/input.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Popover, PopoverContent, PopoverTrigger } from '#renderer/kit/popover.tsx';
import { popupItemClasses, popupLabelClasses } from '#renderer/kit/popup.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcQueryUtils } from '#renderer/rpc.ts';

type Folder = Pick<Mailbox, 'name' | 'path'> & Partial<Mailbox>;

const inbox: Folder = { name: 'INBOX', path: 'INBOX' };
const invoiceWords = ['invoice', 'billing', 'receipt', 'purchase'];
const maxLabelLength = 40;

function isRecommended({ name, path, specialUse }: Folder): boolean {
  const text = `${name}\n${path}`.toLowerCase();
  return specialUse === 'INBOX' || name.toLowerCase() === 'inbox' || invoiceWords.some((word) => text.includes(word));
}

/** The folders of an account, asked for once somebody needs them, and anew each time the settings open. */
function useMailboxes(account: PluginConfig, instanceId: string | undefined, isNeeded: boolean) {
  const input = describeAccount(account, instanceId);
  const query = useQuery(
    rpcQueryUtils.app.getMailboxes.queryOptions({
      input: input ?? skipToken,
      enabled: isNeeded && input !== undefined,
      staleTime: Infinity,
      gcTime: 0,
      retry: false,
    }),
  );
  return { isComplete: input !== undefined, query };
}

interface MailboxPickerProps {
  id: string;
  /** Paths, in the order in which they were ticked. The inbox alone until something is chosen. */
  value: readonly string[] | undefined;
  onChange: (value: string[]) => void;
  /** What is entered of the account. */
  account: PluginConfig;
  instanceId: string | undefined;
}

const onlyInbox = [inbox.path];

/** Chooses the folders in which documents are looked for. */
export function MailboxPicker({ id, value = onlyInbox, onChange, account, instanceId }: MailboxPickerProps) {
  const { t } = useI18n();
  const [isOpen, setIsOpen] = useState(false);
  // Gmail's paths are numbers that nobody knows.
  const isGmail = account['type'] === 'google';
  const { isComplete, query } = useMailboxes(
    account,
    instanceId,
    isOpen || (isGmail && value.some((path) => path !== inbox.path)),
  );
  const listed: readonly Folder[] = query.data ?? [inbox];
  // One that the server no longer has must still be there to be taken back.
  const missing = value.filter((path) => !listed.some((folder) => folder.path === path));
  const folders = [...listed, ...missing.map((path): Folder => ({ name: path, path }))];

  const nameOf = ({ name }: Folder) => (name === 'INBOX' ? t('integrations.inbox') : name);
  const label = value.map((path) => nameOf(folders.find((folder) => folder.path === path) ?? inbox)).join(', ');
  const isCut = value.length > 1 && label.length > maxLabelLength;
  const toggle = (path: string) =>
    onChange(value.includes(path) ? value.filter((other) => other !== path) : [...value, path]);

  const changeOpen = (open: boolean) => {
    setIsOpen(open);
    if (open && query.isError) void query.refetch();
  };

  const sections = [
    { title: t('integrations.recommended'), shown: folders.filter(isRecommended) },
    { title: t('integrations.otherMailboxes'), shown: folders.filter((folder) => !isRecommended(folder)) },
  ];

  return (
    <Popover open={isOpen} onOpenChange={changeOpen}>
      <PopoverTrigger
        id={id}
        disabled={!isComplete}
        className={mergeClassNames(fieldClasses, 'flex items-center justify-between gap-2 text-left')}
      >
        <span className={mergeClassNames('truncate', !label && 'text-muted')}>
          {isCut ? `${label.slice(0, maxLabelLength - 3)}...` : label || t('integrations.inbox')}
        </span>
        <ChevronDownIcon className="size-4 shrink-0 opacity-50" />
      </PopoverTrigger>
      <PopoverContent align="start" className="max-h-75 w-(--radix-popover-trigger-width) overflow-y-auto p-1">
        {query.isFetching && <p className="px-2 py-1.5 text-ui text-muted">{t('integrations.loadingMailboxes')}</p>}
        {query.isError && (
          <p role="alert" className="px-2 py-1.5 text-ui text-danger-ink">
            {t('integrations.fetchMailboxesFailed')}
          </p>
        )}
        {query.data?.length === 0 && <p className="px-2 py-1.5 text-ui text-muted">{t('integrations.noMailboxes')}</p>}
        {!query.isFetching &&
          sections.map(
            ({ title, shown }) =>
              shown.length > 0 && (
                <fieldset key={title}>
                  <legend className={popupLabelClasses}>{title}</legend>
                  {shown.map((folder) => (
                    <label key={folder.path} className={mergeClassNames(popupItemClasses, 'hover:bg-hover')}>
                      <Checkbox checked={value.includes(folder.path)} onCheckedChange={() => toggle(folder.path)} />
                      <span className="truncate">{nameOf(folder)}</span>
                      {folder.name === 'INBOX' && <span className="text-muted">{t('integrations.default')}</span>}
                      {folder.path !== folder.name && !isGmail && (
                        <span className="truncate text-muted">
                          {isRecommended(folder) ? `(${folder.path})` : folder.path}
                        </span>
                      )}
                    </label>
                  ))}
                </fieldset>
              ),
          )}
      </PopoverContent>
    </Popover>
  );
}
