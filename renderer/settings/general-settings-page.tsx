import { BuildingIcon, DownloadIcon, PaletteIcon, SparklesIcon, UsersIcon } from 'lucide-react';
import { isLoaded } from '#main/data/shared/loaded-records.ts';
import { isAiSelfHealEnabled } from '#main/data/shared/organization.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { ShieldCheckIcon } from '#renderer/kit/icons.tsx';
import { LanguageSelect } from '#renderer/kit/language-select.tsx';
import { PageBody, SectionHeading } from '#renderer/kit/page-body.tsx';
import { SettingRow } from '#renderer/kit/setting-row.tsx';
import { StartMonthPicker } from '#renderer/kit/start-month-picker.tsx';
import { Switch } from '#renderer/kit/switch.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { ForWriters } from '#renderer/organizations/for-writers.tsx';
import { MemberList } from '#renderer/organizations/member-list.tsx';
import { MembersSection } from '#renderer/organizations/members-section.tsx';
import { useMayChange } from '#renderer/organizations/use-may-change.ts';
import { AutomationSettings } from '#renderer/settings/agents/automation-settings.tsx';
import { AppVersionStatus } from '#renderer/settings/app-version-status.tsx';
import { CustomAttributesSection } from '#renderer/settings/attributes/custom-attributes-section.tsx';
import { DangerZone } from '#renderer/settings/danger-zone.tsx';
import { OrganizationTextField } from '#renderer/settings/organization-text-field.tsx';
import { SettingsSection } from '#renderer/settings/settings-section.tsx';
import { ThemeSelect } from '#renderer/settings/theme-select.tsx';

/** Settings of the organization and of the program. Every change holds at once. */
export function GeneralSettingsPage() {
  const { t } = useI18n();
  const mayChange = useMayChange();
  const organization = useCurrentOrganization({
    preferences: { $onError: 'catch' },
    customAttributes: { $each: { $onError: 'catch' }, $onError: 'catch' },
  });
  if (!organization.$isLoaded) return null;
  const { $jazz, name, vatNumber, startDate } = organization;
  const preferences = isLoaded(organization.preferences) ? organization.preferences : undefined;

  return (
    <PageBody key={$jazz.id}>
      <ForWriters>
        <SettingsSection icon={<BuildingIcon />} title={t('common.organization')}>
          <SettingRow htmlFor="organization-name" label={t('common.name')}>
            <OrganizationTextField
              id="organization-name"
              name="orgName"
              required
              placeholder={t('common.organizationName')}
              value={name}
              onChange={(changed) => $jazz.set('name', changed)}
            />
          </SettingRow>
          <SettingRow htmlFor="vat" label={t('common.vatNumber')}>
            <OrganizationTextField
              id="vat"
              name="vatNumber"
              placeholder={t('common.vatHint')}
              value={vatNumber ?? ''}
              onChange={(changed) => $jazz.set('vatNumber', changed)}
            />
          </SettingRow>
        </SettingsSection>

        <SettingsSection icon={<DownloadIcon />} title={t('common.downloadSettings')}>
          <SettingRow label={t('common.skipBefore')} description={t('common.skipBeforeHint')}>
            <StartMonthPicker
              initialDate={startDate}
              hideFutureDates
              className="w-60"
              onChange={(date) => date.getTime() !== startDate?.getTime() && $jazz.set('startDate', date)}
            />
          </SettingRow>
        </SettingsSection>

        <SettingsSection icon={<SparklesIcon />} title={t('common.aiProcessing')}>
          <PreferenceRow
            id="auto-process-local"
            label={t('common.processLocal')}
            description={t('common.processLocalHint')}
            isOn={preferences?.autoProcessLocalImports ?? true}
            onChange={(isOn) => preferences?.$jazz.set('autoProcessLocalImports', isOn)}
          />
          <PreferenceRow
            id="auto-process-email"
            label={t('common.processEmail')}
            description={t('common.processEmailHint')}
            isOn={preferences?.autoProcessEmailAccepted ?? false}
            onChange={(isOn) => preferences?.$jazz.set('autoProcessEmailAccepted', isOn)}
          />
          <PreferenceRow
            id="ai-self-heal"
            label={t('common.aiSelfHeal')}
            description={t('common.aiSelfHealHint')}
            isOn={isAiSelfHealEnabled(preferences)}
            onChange={(isOn) => preferences?.$jazz.set('aiSelfHeal', isOn)}
          />
        </SettingsSection>

        <CustomAttributesSection organization={organization} />
      </ForWriters>

      <AutomationSettings orgId={$jazz.id} />

      <fieldset disabled={!mayChange} className="contents">
        <SettingsSection icon={<ShieldCheckIcon />} title={t('common.errorReporting')}>
          <PreferenceRow
            id="auto-report"
            label={t('common.autoReport')}
            description={t('common.autoReportHint')}
            isOn={preferences?.autoReportIssues ?? true}
            onChange={(isOn) => preferences?.$jazz.set('autoReportIssues', isOn)}
          />
        </SettingsSection>
      </fieldset>

      <SettingsSection icon={<PaletteIcon />} title={t('common.appearance')}>
        <SettingRow htmlFor="theme" label={t('common.theme')} description={t('common.themeHint')}>
          <ThemeSelect />
        </SettingRow>
        <SettingRow htmlFor="language" label={t('common.language')} description={t('common.languageHint')}>
          <LanguageSelect />
        </SettingRow>
      </SettingsSection>

      <section className="grid gap-3">
        <SectionHeading icon={<UsersIcon />}>{t('common.members')}</SectionHeading>
        <MemberList org={organization} />
        <MembersSection org={organization} />
      </section>

      <DangerZone />
      <AppVersionStatus />
    </PageBody>
  );
}

interface PreferenceRowProps {
  id: string;
  label: string;
  description: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

function PreferenceRow({ id, label, description, isOn, onChange }: PreferenceRowProps) {
  return (
    <SettingRow htmlFor={id} label={label} description={description}>
      <Switch id={id} checked={isOn} onCheckedChange={onChange} />
    </SettingRow>
  );
}
