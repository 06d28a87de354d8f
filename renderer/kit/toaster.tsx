import { Toaster as Parts } from 'sonner';

/** Shows what `toast` is given. Mounted once per window. */
export function Toaster() {
  return <Parts position="bottom-center" className="toaster" />;
}
