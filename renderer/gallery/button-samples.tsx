import { PlusIcon, RefreshCwIcon, SettingsIcon, Trash2Icon } from 'lucide-react';
import { useState } from 'react';
import { GalleryCard, Row } from '#renderer/gallery/gallery-card.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { ConfirmButton, DeleteButton } from '#renderer/kit/confirm-button.tsx';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { ToolbarIconButton } from '#renderer/kit/toolbar-icon-button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const variants = ['default', 'outline', 'secondary', 'ghost', 'destructive', 'link'] as const;

export function ButtonSamples() {
  const { t } = useI18n();
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      <GalleryCard title="Buttons">
        {[false, true].map((disabled) => (
          <Row key={String(disabled)}>
            {variants.map((variant) => (
              <Button key={variant} variant={variant} disabled={disabled}>
                {variant}
              </Button>
            ))}
          </Row>
        ))}
        <Row>
          <Button size="sm">sm</Button>
          <Button>default</Button>
          <Button size="lg">lg</Button>
          <Button variant="outline">
            <PlusIcon />
            {t('common.addIntegration')}
          </Button>
          <Button variant="outline" size="icon" aria-label={t('common.settings')}>
            <SettingsIcon />
          </Button>
          <ToolbarIconButton icon={<SettingsIcon />} title={t('common.settings')} onClick={() => toast('Settings')} />
        </Row>
      </GalleryCard>
      <GalleryCard title="Buttons that wait or ask again">
        <Row>
          <LoadingButton loading={isLoading}>{t('dialogs.save')}</LoadingButton>
          <LoadingButton variant="outline" loading={isLoading}>
            <RefreshCwIcon />
            {t('common.addIntegration')}
          </LoadingButton>
          <Button variant="ghost" size="sm" onClick={() => setIsLoading(!isLoading)}>
            {isLoading ? 'Stop' : 'Load'}
          </Button>
          <Spinner />
          <Spinner className="size-6 text-muted" />
        </Row>
        <Row>
          <ConfirmButton onConfirm={() => toast.success('Confirmed')}>{t('common.remove')}</ConfirmButton>
          <ConfirmButton variant="ghost" confirmVariant="default" onConfirm={() => toast.success('Confirmed')}>
            {t('common.makeAdmin')}
          </ConfirmButton>
          <DeleteButton onDelete={() => toast.success('Deleted')}>
            <Trash2Icon />
            {t('dialogs.deleteVendor')}
          </DeleteButton>
        </Row>
      </GalleryCard>
    </>
  );
}
