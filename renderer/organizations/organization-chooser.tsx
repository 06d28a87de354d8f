import { useAccount } from 'jazz-tools/react';
import { PlusIcon } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { useNavigate } from 'react-router';
import { AppAccount } from '#main/data/shared/account.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { BackButton } from '#renderer/account/back-button.tsx';
import { FullScreenMessage } from '#renderer/account/full-screen-message.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { PageHeader } from '#renderer/kit/page-header.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { UserMenu } from '#renderer/layout/user-menu.tsx';
import { CreateOrganizationForm } from '#renderer/organizations/create-organization-form.tsx';
import { JoinOrganizationForm } from '#renderer/organizations/join-organization-form.tsx';
import { OrganizationCard } from '#renderer/organizations/organization-card.tsx';

/** Lists the account's organizations; creates or joins one. */
export function OrganizationChooser() {
  const { t } = useI18n();
  const navigate = useNavigate();
  const account = useAccount(AppAccount, {
    resolve: {
      profile: true,
      root: { organizations: { $each: { invoices: { $onError: 'catch' }, $onError: 'catch' } } },
    },
  });
  /** What the user has opened; without it the page shows what there is. */
  const [form, setForm] = useState<'create' | 'join'>();
  if (!account.$isLoaded) return <FullScreenMessage title={t('app.loadingWorkspace')} message={t('app.openingApp')} />;

  const organizations = listLoaded(account.root.organizations);
  const open = (orgId: string) => void navigate(`/org/${orgId}`);
  const showForm = { create: () => setForm('create'), join: () => setForm('join') };
  const isOverview = !form && organizations.length > 0;

  return (
    <div className="flex h-full flex-col bg-canvas">
      <PageHeader title={isOverview ? t('common.overview') : t('common.organizations')}>
        <UserMenu />
      </PageHeader>
      {isOverview ? (
        <div className="min-h-0 flex-1 overflow-y-auto">
          <div className="mx-auto grid max-w-5xl gap-6 p-6">
            <div className="grid grid-cols-3 gap-4">
              {organizations.map((organization) => (
                <OrganizationCard key={organization.$jazz.id} organization={organization} />
              ))}
            </div>
            <div className="flex flex-wrap gap-2 border-t border-line pt-6">
              <Button variant="outline" onClick={showForm.create}>
                <PlusIcon />
                {t('common.createNewOrganization')}
              </Button>
              <Button variant="outline" onClick={showForm.join}>
                {t('common.joinExisting')}
              </Button>
            </div>
          </div>
        </div>
      ) : (
        <CentredColumn key={form}>
          {form && <BackButton className="-ml-3 justify-self-start text-muted" onClick={() => setForm(undefined)} />}
          {form === 'create' && <CreateOrganizationForm onCreate={({ $jazz }) => open($jazz.id)} />}
          {form === 'join' && <JoinOrganizationForm onJoin={open} />}
          {!form && <FirstChoice name={account.profile.name} {...showForm} />}
        </CentredColumn>
      )}
    </div>
  );
}

function CentredColumn({ children }: { children: ReactNode }) {
  return (
    <div className="grid min-h-0 flex-1 items-center overflow-y-auto">
      <div className="mx-auto grid w-full max-w-md animate-arrive gap-4 p-6">{children}</div>
    </div>
  );
}

function FirstChoice({ name, create, join }: { name: string; create: () => void; join: () => void }) {
  const { t } = useI18n();
  return (
    <div className="grid gap-3 text-center">
      <h1 className="text-display font-semibold text-balance">{t('common.welcomeName', { name })}</h1>
      <p className="mb-4 text-body text-balance text-muted">{t('common.organizationStartHint')}</p>
      <Button size="lg" onClick={create}>
        {t('common.createOrganization')}
      </Button>
      <Button size="lg" variant="outline" className="bg-surface" onClick={join}>
        {t('common.joinOrganization')}
      </Button>
    </div>
  );
}
