import { Notice } from '#renderer/kit/notice.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Why the configuration could not be read or stored. */
export function ConfigErrorNotice({ error }: { error: Error }) {
  const { t } = useI18n();
  const { data: { _tag: tag } = {} } = error as { data?: { _tag?: string } };
  const isLocked = tag === 'InstanceConfigStoreError';
  return (
    <Notice tone="danger" title={t(isLocked ? 'integrations.credentialsLocked' : 'integrations.somethingWentWrong')}>
      {isLocked ? t('integrations.credentialsLockedHint') : error.message}
    </Notice>
  );
}
