import { type ComponentProps, type ComponentType, memo, useReducer } from 'react';
import { LocalFileIcon, MailIcon } from '#renderer/kit/icons.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

const faviconServiceOrigin =
  (import.meta.env.VITE_FAVICON_SERVICE as string | undefined) ?? 'https://icons.quillkite.example';

const faviconServiceUrl = (site: string): string => `${faviconServiceOrigin}/get?url=${site}`;
const googleFaviconUrl = (site: string): string => `https://www.google.com/s2/favicons?domain=${site}&sz=64`;

interface FaviconProps {
  /** Homepage or bare domain. */
  url?: string;
  size?: number;
  className?: string;
  /** `mail` and `local` have a picture of their own when the site has none. */
  provider?: string;
  containerClassName?: string;
  fallbackIcon?: ComponentType<{ className?: string }>;
  /** Marks an integration that comes from a local development folder. */
  isDevMode?: boolean;
}

/** The icon of an integration, a vendor or a document. A new site starts over with the first source. */
export const Favicon = memo(function Favicon({ isDevMode, containerClassName, ...rest }: FaviconProps) {
  return (
    <FaviconFrame className={containerClassName} isDevMode={isDevMode}>
      <SiteIcon key={rest.url} {...rest} />
    </FaviconFrame>
  );
});

/** Long lists show the same icons over and over; without a network each would be asked for every time. */
const unreachable = new Set<string>();
const loaded = new Set<string>();
window.addEventListener('online', () => unreachable.clear());
/** A service may have had a bad moment. */
const forgetFailureAfterMs = 5 * 60_000;

function SiteIcon({
  url,
  size = 16,
  className,
  provider = '',
  fallbackIcon = LocalFileIcon,
}: Omit<FaviconProps, 'isDevMode' | 'containerClassName'>) {
  const [, drawAgain] = useReducer((answers: number) => answers + 1, 0);
  const source = url
    ? [faviconServiceUrl(url), googleFaviconUrl(url)].find((address) => !unreachable.has(address))
    : undefined;
  const isLoaded = source !== undefined && loaded.has(source);
  let Icon = fallbackIcon;
  if (provider === 'mail') Icon = MailIcon;
  if (provider === 'local') Icon = LocalFileIcon;
  const takeAnswer = (answers: Set<string>) => {
    if (source !== undefined) answers.add(source);
    drawAgain();
  };
  return (
    <>
      {!isLoaded && <Icon className={mergeClassNames('size-4', className)} />}
      {source !== undefined && (
        <img
          src={source}
          alt={`${hostOf(source)} favicon`}
          width={size}
          height={size}
          draggable={false}
          className={mergeClassNames('size-4 rounded-xs', className, !isLoaded && 'hidden')}
          onLoad={isLoaded ? undefined : () => takeAnswer(loaded)}
          onError={() => {
            takeAnswer(unreachable);
            setTimeout(() => unreachable.delete(source), forgetFailureAfterMs);
          }}
        />
      )}
    </>
  );
}

const hostOf = (address: string) => URL.parse(address)?.hostname ?? address;

function FaviconFrame({ isDevMode = false, className, ...rest }: ComponentProps<'span'> & { isDevMode?: boolean }) {
  return (
    <span
      className={mergeClassNames(
        'inline-grid size-6 shrink-0 place-items-center overflow-hidden rounded-sm bg-surface text-muted shadow-card',
        isDevMode && 'outline-1 -outline-offset-1 outline-warning outline-dashed',
        className,
      )}
      {...rest}
    />
  );
}
