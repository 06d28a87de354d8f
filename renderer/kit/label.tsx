import { Label as Parts } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface LabelProps extends ComponentProps<typeof Parts.Root> {
  optional?: boolean;
}

export function Label({ optional = false, className, ...rest }: LabelProps) {
  const { t } = useI18n();
  const label = (
    <Parts.Root
      className={mergeClassNames(
        'text-body font-medium text-ink peer-disabled:cursor-not-allowed peer-disabled:opacity-70',
        className,
      )}
      {...rest}
    />
  );
  if (!optional) return label;
  return (
    <span>
      {label} <span className="text-body text-muted">{t('dialogs.optional')}</span>
    </span>
  );
}

export function LabelDescription({ className, ...rest }: ComponentProps<'p'>) {
  return <p className={mergeClassNames('text-body text-muted', className)} {...rest} />;
}
