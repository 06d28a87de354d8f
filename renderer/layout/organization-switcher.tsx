import { useAccount } from 'jazz-tools/react';
import { ChevronsUpDownIcon, LayoutGridIcon } from 'lucide-react';
import { useNavigate } from 'react-router';
import { AppAccount } from '#main/data/shared/account.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { Button } from '#renderer/kit/button.tsx';
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuLabel,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from '#renderer/kit/dropdown-menu.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Names the open organization and leads to the others. */
export function OrganizationSwitcher() {
  const { t } = useI18n();
  const navigate = useNavigate();
  const current = useCurrentOrganization();
  const account = useAccount(AppAccount, {
    resolve: { root: { organizations: { $each: { $onError: 'catch' } } } },
  });
  const organizations = listLoaded(account.$isLoaded ? account.root.organizations : undefined);
  const name = current.$isLoaded ? current.name : t('dialogs.loading');

  return (
    <DropdownMenu>
      <DropdownMenuTrigger asChild>
        <Button variant="ghost" className="w-full min-w-0 justify-between px-2 text-left font-semibold">
          <span className="truncate" title={name}>
            {name}
          </span>
          <ChevronsUpDownIcon className="size-3.5! text-muted" />
        </Button>
      </DropdownMenuTrigger>
      <DropdownMenuContent align="start" className="w-50">
        <DropdownMenuLabel>{t('dialogs.yourOrganizations')}</DropdownMenuLabel>
        {organizations.map((organization) => (
          <DropdownMenuItem
            key={organization.$jazz.id}
            className="wrap-anywhere"
            onSelect={() => void navigate(`/org/${organization.$jazz.id}`)}
          >
            {organization.name}
          </DropdownMenuItem>
        ))}
        <DropdownMenuSeparator />
        <DropdownMenuItem onSelect={() => void navigate('/orgs')}>
          <LayoutGridIcon />
          {t('dialogs.manageOrganizations')}
        </DropdownMenuItem>
      </DropdownMenuContent>
    </DropdownMenu>
  );
}
