import { CircleCheckIcon, CircleXIcon, InfoIcon, TriangleAlertIcon } from 'lucide-react';
import { Toaster as Parts } from 'sonner';
import { Spinner } from '#renderer/kit/spinner.tsx';

const icons = {
  success: <CircleCheckIcon className="size-4.5 text-success" />,
  error: <CircleXIcon className="size-4.5 text-danger" />,
  warning: <TriangleAlertIcon className="size-4.5 text-warning" />,
  info: <InfoIcon className="size-4.5 text-accent" />,
  loading: <Spinner className="text-muted" />,
};

/** Shows what `toast` is given. Mounted once per window. */
export function Toaster() {
  return <Parts position="bottom-center" className="toaster" icons={icons} />;
}
