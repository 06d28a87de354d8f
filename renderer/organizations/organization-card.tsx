import type { Organization } from '#main/data/shared/organization.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Card, CardContent, CardDescription, CardFooter, CardHeader, CardTitle } from '#renderer/kit/card.tsx';
import { PageLink } from '#renderer/kit/page-link.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { InviteButton } from '#renderer/organizations/invite-button.tsx';

export function OrganizationCard({ organization }: { organization: Organization }) {
  const { t } = useI18n();
  const { name, invoices, $jazz } = organization;
  return (
    <Card aria-label={name} className="flex flex-col">
      <CardHeader className="pb-4">
        <CardTitle className="text-heading wrap-anywhere">{name}</CardTitle>
        <CardDescription>
          {t('common.invoiceCount', { count: invoices.$isLoaded ? invoices.$jazz.raw.keys().length : 0 })}
        </CardDescription>
      </CardHeader>
      <CardContent className="mt-auto pb-2">
        <Button asChild className="w-full">
          <PageLink to={`/org/${$jazz.id}`}>{t('common.selectOrganization')}</PageLink>
        </Button>
      </CardContent>
      <CardFooter className="*:flex-1">
        <InviteButton value={organization} />
        <Button asChild size="sm" variant="outline">
          <PageLink to={`/org/${$jazz.id}/settings/general`}>{t('common.settings')}</PageLink>
        </Button>
      </CardFooter>
    </Card>
  );
}
