import { useAccount } from 'jazz-tools/react';
import { LogOutIcon, SmartphoneIcon, UserRoundIcon } from 'lucide-react';
import { useState } from 'react';
import { AppAccount } from '#main/data/shared/account.ts';
import { Button } from '#renderer/kit/button.tsx';
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from '#renderer/kit/dropdown-menu.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { UserAvatar } from '#renderer/kit/user-avatar.tsx';
import { ConnectMobileDialog } from '#renderer/layout/connect-mobile-dialog.tsx';
import { ProfileDialog } from '#renderer/layout/profile-dialog.tsx';
import { useSignOut } from '#renderer/layout/use-sign-out.ts';

/** The signed-in person: profile, companion app and the way out. */
export function UserMenu({ showName = false }: { showName?: boolean }) {
  const { t } = useI18n();
  const account = useAccount(AppAccount, { resolve: { profile: true } });
  const profile = account.$isLoaded ? account.profile : undefined;
  const [openDialog, setOpenDialog] = useState<'profile' | 'mobile'>();
  const closeDialog = () => setOpenDialog(undefined);
  const signOut = useSignOut();

  return (
    <>
      <DropdownMenu>
        <DropdownMenuTrigger asChild>
          <Button
            variant="ghost"
            size={showName ? 'default' : 'icon'}
            className={
              showName ? 'min-w-0 flex-1 shrink justify-start gap-2 px-1.5 text-ui font-normal' : 'rounded-full'
            }
          >
            <UserAvatar profile={profile} />
            <span className="sr-only">{t('common.userMenu')}</span>
            {showName && <span className="truncate">{profile?.name}</span>}
          </Button>
        </DropdownMenuTrigger>
        <DropdownMenuContent align="start">
          <DropdownMenuItem onSelect={() => setOpenDialog('profile')}>
            <UserRoundIcon />
            {t('common.myAccount')}
          </DropdownMenuItem>
          <DropdownMenuItem onSelect={() => setOpenDialog('mobile')}>
            <SmartphoneIcon />
            {t('common.connectMobile')}
          </DropdownMenuItem>
          <DropdownMenuSeparator />
          <DropdownMenuItem onSelect={() => void signOut()}>
            <LogOutIcon />
            {t('common.logout')}
          </DropdownMenuItem>
        </DropdownMenuContent>
      </DropdownMenu>
      <ProfileDialog open={openDialog === 'profile'} onOpenChange={closeDialog} />
      <ConnectMobileDialog open={openDialog === 'mobile'} onOpenChange={closeDialog} />
    </>
  );
}
