import { useAccount } from 'jazz-tools/react';
import { startTransition, type SubmitEvent, useEffect, useRef, useState, useTransition } from 'react';
import { AppAccount } from '#main/data/shared/account.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { Button } from '#renderer/kit/button.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label, LabelDescription } from '#renderer/kit/label.tsx';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { StartMonthPicker } from '#renderer/kit/start-month-picker.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { defaultOrgStartDate, maxOrgStartDate } from '#renderer/organizations/org-start-date.ts';
import { useOrganizationCreation } from '#renderer/organizations/use-organization-creation.ts';

export function CreateOrganizationForm({ onCreate }: { onCreate?: (organization: Organization) => void }) {
  const { t } = useI18n();
  const account = useAccount(AppAccount, { resolve: { profile: true } });
  const { track } = useAnalytics();
  const create = useOrganizationCreation();
  // Until the next page is there: a second click would make another organization.
  const [isCreating, startCreating] = useTransition();
  const [name, setName] = useState('');
  const [vatNumber, setVatNumber] = useState('');
  const [startDate, setStartDate] = useState(defaultOrgStartDate);

  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    if (!name || isCreating) return;
    startCreating(async () => {
      const organization = await create({ name, vatNumber, startDate });
      if (!organization) return;
      track('Organization created', { org_name: name, org_id: organization.$jazz.id });
      startTransition(() => {
        setName('');
        // Without a connection it takes a while; who has gone elsewhere meanwhile stays there.
        if (isShown.current) onCreate?.(organization);
      });
    });
  };

  return (
    <form className="grid gap-5" onSubmit={submit}>
      <h1 className="text-display font-semibold">{t('common.newOrganization')}</h1>
      <FieldGroup>
        <Label htmlFor="company-name">{t('common.companyName')}</Label>
        <Input
          id="company-name"
          name="company-name"
          required
          autoFocus
          disabled={isCreating}
          placeholder={
            account.$isLoaded ? t('common.companyOf', { name: account.profile.name }) : t('common.myCompany')
          }
          value={name}
          onChange={(event) => setName(event.target.value)}
        />
      </FieldGroup>
      <FieldGroup>
        <Label htmlFor="vat-number">
          {t('common.vatNumber')} <span className="font-normal text-muted">({t('common.optional')})</span>
        </Label>
        <Input
          id="vat-number"
          name="vatNumber"
          placeholder="ATU12345679"
          disabled={isCreating}
          value={vatNumber}
          onChange={(event) => setVatNumber(event.target.value)}
        />
        <LabelDescription className="text-ui">{t('common.vatDetectionHint')}</LabelDescription>
      </FieldGroup>
      <FieldGroup role="group" aria-labelledby="start-date">
        <Label id="start-date">{t('common.startDate')}</Label>
        <StartMonthPicker
          initialDate={startDate}
          hideFutureDates
          onChange={(date) => setStartDate(date > maxOrgStartDate() ? maxOrgStartDate() : date)}
        />
        <LabelDescription className="text-ui">{t('common.startDateHint')}</LabelDescription>
      </FieldGroup>
      <Button size="lg" disabled={isCreating}>
        {isCreating && <Spinner />}
        {isCreating ? t('common.creating') : t('common.createOrganizationButton')}
      </Button>
    </form>
  );
}
