import { Image } from 'jazz-tools/react';
import type { UserProfile } from '#main/data/shared/account.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

const pixelsOf = { xs: 16, sm: 24, md: 28, xxl: 80 };

interface UserAvatarProps {
  /** Undefined while it loads. */
  profile: UserProfile | undefined;
  size?: keyof typeof pixelsOf;
  className?: string;
}

/** A person's picture, else the first letter of the name. */
export function UserAvatar({ profile, size = 'md', className }: UserAvatarProps) {
  const pixels = pixelsOf[size];
  const imageId = profile?.$jazz.raw.get('avatar');
  const name = profile?.name;
  return (
    <span
      style={{ width: pixels, height: pixels, fontSize: Math.round(pixels * 0.43) }}
      className={mergeClassNames(
        'relative grid shrink-0 place-items-center overflow-hidden rounded-full bg-press font-semibold text-muted uppercase select-none after:absolute after:inset-0 after:rounded-full after:shadow-[inset_0_0_0_1px_var(--line)]',
        !imageId && !name && 'animate-pulse',
        className,
      )}
    >
      {typeof imageId === 'string' ? (
        <Image imageId={imageId} width={pixels} height={pixels} alt={name ?? ''} className="size-full object-cover" />
      ) : (
        <span aria-hidden>{name?.match(/./u)}</span>
      )}
    </span>
  );
}
