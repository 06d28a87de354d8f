import { Trash2Icon } from 'lucide-react';
import { useState } from 'react';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { Button } from '#renderer/kit/button.tsx';
import { SettingRow } from '#renderer/kit/setting-row.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { DeleteDataDialog } from '#renderer/organizations/delete-data-dialog.tsx';
import { SettingsSection } from '#renderer/settings/settings-section.tsx';

export function DangerZone() {
  const { t } = useI18n();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <SettingsSection icon={<Trash2Icon />} title={t('common.dangerZone')} className="border border-danger">
      <SettingRow
        label={<span className="text-danger-ink">{t('common.deleteOrganizationOrAccount')}</span>}
        description={t('common.deleteHint')}
      >
        <Button variant="outline" className="text-danger-ink" onClick={() => setIsOpen(true)}>
          {t('common.manage')}
        </Button>
        <DeleteDataDialog open={isOpen} onOpenChange={setIsOpen} currentOrgId={useCurrentOrgId()} />
      </SettingRow>
    </SettingsSection>
  );
}
