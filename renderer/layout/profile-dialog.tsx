import { Group } from 'jazz-tools';
import { createImage } from 'jazz-tools/media';
import { useAccount } from 'jazz-tools/react';
import { useState } from 'react';
import { AppAccount } from '#main/data/shared/account.ts';
import { useKnownEmail } from '#renderer/feedback/use-known-email.ts';
import { Button } from '#renderer/kit/button.tsx';
import { DialogForm, FormDialog, FormFooter, SubmitButton } from '#renderer/kit/form-dialog.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { UserAvatar } from '#renderer/kit/user-avatar.tsx';
import { AvatarPicker } from '#renderer/layout/avatar-picker.tsx';
import { openWebPage } from '#renderer/web-api.ts';

/** Sides of stored pictures, in pixels. */
const maxAvatarSize = 256;

export interface OpenDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
}

/** The signed-in person's name, picture and e-mail address. */
export function ProfileDialog({ open, onOpenChange }: OpenDialogProps) {
  const { t } = useI18n();
  return (
    <FormDialog
      open={open}
      onOpenChange={onOpenChange}
      title={t('dialogs.editProfile')}
      description={t('dialogs.profileDesc')}
    >
      <ProfileForm />
    </FormDialog>
  );
}

function ProfileForm() {
  const { t } = useI18n();
  const account = useAccount(AppAccount, { resolve: { profile: true } });
  const profile = account.$isLoaded ? account.profile : undefined;
  const storedName = profile?.name ?? '';
  const email = useKnownEmail();
  const [draft, setDraft] = useState({ storedName, name: storedName });
  // The name may change on another device meanwhile.
  if (draft.storedName !== storedName) setDraft({ storedName, name: storedName });

  const openAccountPage = () => {
    openWebPage('/app/account').catch((error: Error) => {
      toast.error(t('dialogs.somethingWrong'), { description: error.message });
    });
  };
  const save = () => {
    const name = draft.name.trim();
    if (!profile || !name) return false;
    if (name !== storedName) profile.$jazz.set('name', name);
    return true;
  };

  return (
    <DialogForm onSubmit={save} className="grid-cols-[auto_1fr] items-center">
      <Label htmlFor="name" className="text-right">
        {t('dialogs.name')}
      </Label>
      <Input
        id="name"
        required
        value={draft.name}
        onChange={({ target }) => setDraft({ storedName, name: target.value })}
      />

      <Label htmlFor="email" className="self-start pt-2 text-right">
        {t('dialogs.email')}
      </Label>
      <div className="grid justify-items-start gap-2">
        <Input
          id="email"
          type="email"
          disabled
          value={email}
          placeholder={t('dialogs.profileUnavailable')}
          title={email || t('dialogs.profileUnavailable')}
          className="text-ellipsis text-muted placeholder:text-muted disabled:opacity-80"
        />
        <p className="text-small text-muted">{t('dialogs.emailChanges')}</p>
        <Button type="button" variant="outline" size="sm" onClick={openAccountPage}>
          {t('dialogs.manageEmail')}
        </Button>
      </div>

      <span className="text-right text-body font-medium">{t('dialogs.avatar')}</span>
      <div className="flex items-center gap-3">
        <UserAvatar profile={profile} size="xxl" />
        <AvatarPicker onChange={(file) => account.$isLoaded && void storeAvatar(account, file)} />
      </div>

      <FormFooter className="col-span-2">
        <SubmitButton>{t('dialogs.save')}</SubmitButton>
      </FormFooter>
    </DialogForm>
  );
}

async function storeAvatar(account: AppAccount, file: File): Promise<void> {
  const { profile } = await account.$jazz.ensureLoaded({ resolve: { profile: { avatar: { $onError: 'catch' } } } });
  // Everybody who sees the name sees the picture.
  const owner = profile.avatar?.$isLoaded ? profile.avatar.$jazz.owner : Group.create({ owner: account }).makePublic();
  const avatar = await createImage(file, { owner, maxSize: maxAvatarSize, progressive: true, placeholder: false });
  profile.$jazz.set('avatar', avatar);
}
