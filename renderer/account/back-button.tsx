import { ArrowLeftIcon } from 'lucide-react';
import { Button } from '#renderer/kit/button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export function BackButton({ onClick, className }: { onClick: () => void; className?: string }) {
  const { t } = useI18n();
  return (
    <Button type="button" variant="ghost" aria-label={t('common.goBack')} className={className} onClick={onClick}>
      <ArrowLeftIcon />
      {t('common.goBack')}
    </Button>
  );
}
