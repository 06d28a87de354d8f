import { useCoState } from 'jazz-tools/react';
import { AppAccount } from '#main/data/shared/account.ts';
import type { Document } from '#main/data/shared/document.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { RelativeTime } from '#renderer/kit/relative-time.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { UserAvatar } from '#renderer/kit/user-avatar.tsx';

/** When a document came in, and through whom. */
export function AddedLine({ invoice }: { invoice: Document }) {
  const { t } = useI18n();
  const { $jazz } = invoice;
  const creatorId = $jazz.raw.lastEditAt('_id')?.by;
  const creator = useCoState(AppAccount, creatorId, { resolve: { profile: true } });
  const me = useSignedInAccount();
  const profile = creator.$isLoaded ? creator.profile : undefined;

  return (
    <p className="flex flex-wrap items-center justify-center gap-1 text-small text-muted">
      {t('app.added')} <RelativeTime date={new Date($jazz.createdAt)} />
      {profile && (
        <>
          {t('app.by')}
          <span className="inline-flex items-center gap-1 text-ink">
            <UserAvatar profile={profile} size="xs" />
            {me.$jazz.id === creatorId ? t('common.you') : profile.name}
          </span>
        </>
      )}
    </p>
  );
}
