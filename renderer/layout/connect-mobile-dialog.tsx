import { useQuery } from '@tanstack/react-query';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '#renderer/kit/dialog.tsx';
import { QrCode } from '#renderer/kit/qr-code.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import type { OpenDialogProps } from '#renderer/layout/profile-dialog.tsx';

const appStoreUrl =
  (import.meta.env.VITE_APP_STORE_URL as string | undefined) ?? 'https://apps.apple.com/app/quillkite-go';

/** Signs the companion app in: the code holds the account's sign-in record as this device keeps it. */
export function ConnectMobileDialog({ open, onOpenChange }: OpenDialogProps) {
  const { t } = useI18n();
  return (
    <Dialog open={open} onOpenChange={onOpenChange}>
      <DialogContent className="sm:max-w-[430px]">
        <DialogHeader>
          <DialogTitle>{t('dialogs.connectMobile')}</DialogTitle>
          <DialogDescription>{t('dialogs.mobileDesc')}</DialogDescription>
        </DialogHeader>
        <div className="grid gap-1 rounded-lg bg-hover p-4 text-ui">
          <p className="font-medium">{t('dialogs.downloadApp')}</p>
          <p className="text-muted">{t('dialogs.mobileAvailability')}</p>
          <a
            href={appStoreUrl}
            target="_blank"
            rel="noopener noreferrer"
            className="mt-1 justify-self-start rounded-xs font-medium text-accent-ink focus-ring hover:underline"
          >
            {t('dialogs.appStoreDownload')}
          </a>
        </div>
        <p className="text-ui text-muted">{t('dialogs.scanQr')}</p>
        <SignInCode />
      </DialogContent>
    </Dialog>
  );
}

function SignInCode() {
  const { t } = useI18n();
  const { data: record } = useQuery({ queryKey: ['sign-in'], queryFn: () => window.api.readSignIn(), gcTime: 0 });
  return record && <QrCode text={record} label={t('dialogs.connectMobile')} className="size-42 justify-self-center" />;
}
