import { Button, type ButtonProps } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Spinner } from '#renderer/kit/spinner.tsx';

export type LoadingButtonProps = Omit<ButtonProps, 'asChild'> & { loading?: boolean };

/** The hidden label keeps its place, so the button keeps its width while it works. */
export function LoadingButton({ loading = false, disabled, className, children, ...rest }: LoadingButtonProps) {
  return (
    <Button
      disabled={loading || disabled}
      aria-busy={loading}
      className={mergeClassNames('relative', className)}
      {...rest}
    >
      <span
        className={mergeClassNames(
          'inline-flex items-center gap-[inherit] transition-[opacity,filter] duration-200',
          loading && 'opacity-0 blur-[2px]',
        )}
      >
        {children}
      </span>
      <span
        className={mergeClassNames(
          'pointer-events-none absolute inset-0 grid place-items-center transition-[opacity,scale] duration-200',
          !loading && 'scale-50 opacity-0',
        )}
      >
        <Spinner />
      </span>
    </Button>
  );
}
