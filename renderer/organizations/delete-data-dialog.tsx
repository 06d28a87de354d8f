import { Building2Icon, TriangleAlertIcon, UserIcon } from 'lucide-react';
import { type ReactNode, useEffect, useEffectEvent, useId, useState } from 'react';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Checkbox } from '#renderer/kit/checkbox.tsx';
import { ConfirmButton } from '#renderer/kit/confirm-button.tsx';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '#renderer/kit/dialog.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { type DeletableOrganization, useDataDeletion } from '#renderer/organizations/use-data-deletion.ts';

const waitSeconds = 5;

interface DeleteDataDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  /** The organization of the page, chosen at first. */
  currentOrgId?: string | undefined;
}

/** Deletes organizations for all their members, and the user's account. */
export function DeleteDataDialog({ open, onOpenChange, currentOrgId }: DeleteDataDialogProps) {
  const { t } = useI18n();
  const [isDeleting, setIsDeleting] = useState(false);
  return (
    <Dialog open={open} onOpenChange={(next) => !isDeleting && onOpenChange(next)}>
      <DialogContent>
        <DialogHeader>
          <DialogTitle className="flex items-center gap-2">
            <TriangleAlertIcon className="size-5 shrink-0 text-danger" />
            {t('dialogs.deleteOrgAccount')}
          </DialogTitle>
          <DialogDescription>{t('dialogs.deleteAccountHint')}</DialogDescription>
        </DialogHeader>
        <DeletionForm
          currentOrgId={currentOrgId}
          isDeleting={isDeleting}
          onDeletingChange={setIsDeleting}
          onClose={() => onOpenChange(false)}
        />
      </DialogContent>
    </Dialog>
  );
}

interface DeletionFormProps {
  currentOrgId: string | undefined;
  isDeleting: boolean;
  onDeletingChange: (isDeleting: boolean) => void;
  onClose: () => void;
}

/** Mounted anew each time the dialog opens. */
function DeletionForm({ currentOrgId, isDeleting, onDeletingChange, onClose }: DeletionFormProps) {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const { isLoaded, organizations, deleteData } = useDataDeletion();
  const remainingSeconds = useCountdown(waitSeconds);
  const [deleteAccount, setDeleteAccount] = useState(false);
  const [chosenIds, setChosenIds] = useState<readonly string[]>(currentOrgId ? [currentOrgId] : []);

  const reportOpening = useEffectEvent(() => track('Delete Modal Opened'));
  useEffect(() => reportOpening(), []);

  // Nobody could ever open an organization again whose only admin is gone.
  const isLocked = (organization: DeletableOrganization) => deleteAccount && organization.isSoleAdmin;
  const selected = organizations.filter(
    (organization) => isLocked(organization) || chosenIds.includes(organization.id),
  );
  const toggleAccount = (checked: boolean) => {
    // What the account took along stays chosen.
    if (!checked) setChosenIds(selected.map(({ id }) => id));
    setDeleteAccount(checked);
  };
  const toggle = (id: string, checked: boolean) =>
    setChosenIds(checked ? [...chosenIds, id] : chosenIds.filter((chosen) => chosen !== id));

  const confirm = async () => {
    if (!deleteAccount && selected.length === 0) {
      toast.error(t('dialogs.nothingToDelete'));
      return;
    }
    onDeletingChange(true);
    try {
      await deleteData(selected, deleteAccount);
      if (!deleteAccount) toast.success(t('dialogs.deletedOrganizations', { count: selected.length }));
      onClose();
    } catch (error) {
      console.error('Failed to delete:', error);
      toast.error(t('dialogs.deleteFailed'));
    }
    onDeletingChange(false);
  };

  if (!isLoaded) return <p className="text-body text-muted">{t('dialogs.loadingAccountData')}</p>;
  return (
    <>
      <div className="grid gap-1">
        <DeletionRow
          label={t('dialogs.yourAccount')}
          description={t('dialogs.accountDataDesc')}
          icon={<UserIcon />}
          checked={deleteAccount}
          onCheckedChange={toggleAccount}
        />
        {organizations.length > 0 && <hr className="my-1 border-t border-dashed border-line-strong" />}
        {organizations.map((organization) => (
          <DeletionRow
            key={organization.id}
            label={organization.name || t('dialogs.unnamedOrganization')}
            description={[
              `${t('dialogs.invoiceCount', { count: organization.invoiceCount })}, ${t('dialogs.vendorCount', { count: organization.vendorCount })}`,
              ...(isLocked(organization) ? [t('dialogs.onlyMember')] : []),
            ].join(' • ')}
            icon={<Building2Icon />}
            checked={selected.includes(organization)}
            disabled={isLocked(organization)}
            onCheckedChange={(checked) => toggle(organization.id, checked)}
          />
        ))}
      </div>
      <div className="grid gap-2">
        {remainingSeconds > 0 ? (
          <p className="grid h-9 place-items-center rounded-md bg-press text-body text-muted tabular-nums">
            {t('dialogs.waitMany', { count: remainingSeconds })}
          </p>
        ) : (
          <ConfirmButton
            variant="destructive"
            className="h-9 w-full"
            disabled={isDeleting || (!deleteAccount && selected.length === 0)}
            onConfirm={() => void confirm()}
          >
            <DeleteLabel isDeleting={isDeleting} deleteAccount={deleteAccount} count={selected.length} />
          </ConfirmButton>
        )}
        <Button variant="outline" disabled={isDeleting} onClick={onClose}>
          {t('dialogs.cancel')}
        </Button>
      </div>
    </>
  );
}

function useCountdown(seconds: number): number {
  const [remaining, setRemaining] = useState(seconds);
  useEffect(() => {
    if (remaining === 0) return undefined;
    const timer = setTimeout(() => setRemaining(remaining - 1), 1000);
    return () => clearTimeout(timer);
  }, [remaining]);
  return remaining;
}

interface DeleteLabelProps {
  isDeleting: boolean;
  deleteAccount: boolean;
  count: number;
}

function DeleteLabel({ isDeleting, deleteAccount, count }: DeleteLabelProps): string {
  const { t } = useI18n();
  if (isDeleting) return t('dialogs.deleting');
  if (count === 0) return t(deleteAccount ? 'dialogs.deleteAccount' : 'dialogs.delete');
  const item = t(count === 1 ? 'dialogs.orgUnit' : 'dialogs.orgUnits');
  return t(deleteAccount ? 'dialogs.deleteCountAndAccount' : 'dialogs.deleteCount', { count, item });
}

interface DeletionRowProps {
  label: string;
  description: string;
  icon: ReactNode;
  checked: boolean;
  disabled?: boolean;
  onCheckedChange: (checked: boolean) => void;
}

function DeletionRow({ label, description, icon, checked, disabled = false, onCheckedChange }: DeletionRowProps) {
  const id = useId();
  return (
    <label
      htmlFor={id}
      className="flex items-center gap-3 rounded-md px-3 py-2.5 transition-colors hover:bg-hover has-disabled:opacity-60 has-disabled:hover:bg-transparent"
    >
      <Checkbox
        id={id}
        checked={checked}
        disabled={disabled}
        onCheckedChange={(next) => onCheckedChange(next === true)}
      />
      <span className="grid min-w-0 flex-1">
        <span className="truncate text-body font-medium">{label}</span>
        <span className="truncate text-small text-muted">{description}</span>
      </span>
      <span className="text-muted [&>svg]:size-4">{icon}</span>
    </label>
  );
}
