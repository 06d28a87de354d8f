import { useEffect } from 'react';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Tells of links for which the system has no program, and lets them be copied. Mounted once. */
export function useUnopenedLinks(): void {
  const { t } = useI18n();
  useEffect(
    () =>
      window.api.onLinkNotOpened((address) => {
        const copy = () => void navigator.clipboard.writeText(address);
        toast.error(t('shell.linkNotOpened'), { action: { label: t('shell.copyLink'), onClick: copy } });
      }),
    [t],
  );
}
