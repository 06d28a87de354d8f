import { CircleCheckIcon, CircleXIcon, InfoIcon, TriangleAlertIcon } from 'lucide-react';
import { Toaster as Parts } from 'sonner';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const icons = {
  success: <CircleCheckIcon className="size-4.5 text-success" />,
  error: <CircleXIcon className="size-4.5 text-danger" />,
  warning: <TriangleAlertIcon className="size-4.5 text-warning" />,
  info: <InfoIcon className="size-4.5 text-accent" />,
  loading: <Spinner className="block text-muted" />,
};

/** Shows what `toast` is given. Mounted once per window. */
export function Toaster() {
  const { t } = useI18n();
  return (
    <Parts
      position="bottom-center"
      className="toaster"
      icons={icons}
      containerAriaLabel={t('shell.notifications')}
      toastOptions={{ closeButtonAriaLabel: t('dialogs.close') }}
    />
  );
}
