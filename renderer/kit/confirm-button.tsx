import { Slot } from 'radix-ui';
import {
  Children,
  cloneElement,
  type MouseEvent as ReactMouseEvent,
  type PropsWithChildren,
  type ReactElement,
  type ReactNode,
  useEffect,
  useRef,
  useState,
} from 'react';
import { type ButtonProps, buttonVariants } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface ConfirmButtonProps extends ButtonProps {
  onConfirm: () => void;
  /** Takes the place of the children while the button is armed. */
  confirmText?: ReactNode;
  confirmVariant?: ButtonProps['variant'];
}

/** Acts on the second click. A press anywhere else takes the first one back. */
export function ConfirmButton({ confirmText, confirmVariant = 'destructive', ...rest }: ConfirmButtonProps) {
  const { t } = useI18n();
  return (
    <TwoStepButton
      idleName={t('dialogs.action')}
      armedName={t('dialogs.confirmAction')}
      slide="8px"
      confirmText={confirmText ?? t('dialogs.clickAgainConfirm')}
      confirmVariant={confirmVariant}
      {...rest}
    />
  );
}

interface DeleteButtonProps extends ButtonProps {
  onDelete: () => void;
  confirmText?: ReactNode;
}

export function DeleteButton({ onDelete, confirmText = 'Confirm Delete', ...rest }: DeleteButtonProps) {
  const { t } = useI18n();
  return (
    <TwoStepButton
      idleName={t('dialogs.delete')}
      armedName={t('dialogs.confirmDeletion')}
      slide="50%"
      confirmText={confirmText}
      confirmVariant="destructive"
      onConfirm={onDelete}
      {...rest}
    />
  );
}

interface TwoStepButtonProps extends ConfirmButtonProps {
  idleName: string;
  armedName: string;
  /** How far the two labels travel while they change places. */
  slide: string;
}

function TwoStepButton({
  idleName,
  armedName,
  slide,
  onConfirm,
  confirmText,
  confirmVariant,
  variant = 'outline',
  size = 'default',
  asChild = false,
  className,
  children,
  onClick,
  ref,
  ...rest
}: TwoStepButtonProps) {
  const [isArmed, setIsArmed] = useState(false);
  const button = useRef<HTMLButtonElement>(null);

  useEffect(() => {
    const disarm = (event: MouseEvent) => {
      if (!button.current?.contains(event.target as Node)) setIsArmed(false);
    };
    document.addEventListener('mousedown', disarm);
    return () => document.removeEventListener('mousedown', disarm);
  }, []);

  const withLabels = (idle: ReactNode) => (
    <span className="grid place-items-center *:col-start-1 *:row-start-1 *:inline-flex *:items-center *:gap-1.5 *:transition-[opacity,translate] *:duration-300 *:ease-in-out">
      <span
        aria-hidden={isArmed}
        className={isArmed ? 'opacity-0' : ''}
        style={{ translate: isArmed ? `-${slide}` : 0 }}
      >
        {idle}
      </span>
      <span aria-hidden={!isArmed} className={isArmed ? '' : 'opacity-0'} style={{ translate: isArmed ? 0 : slide }}>
        {confirmText}
      </span>
    </span>
  );

  const own = {
    'aria-label': isArmed ? armedName : idleName,
    ...rest,
    className: mergeClassNames(
      buttonVariants({ variant: isArmed ? confirmVariant : variant, size }),
      size === 'default' && 'h-8',
      'overflow-clip',
      className,
    ),
    onClick: (event: ReactMouseEvent<HTMLButtonElement>) => {
      onClick?.(event);
      setIsArmed(!isArmed);
      if (isArmed) onConfirm();
    },
    ref: (element: HTMLButtonElement | null) => {
      button.current = element;
      if (typeof ref === 'function') return ref(element);
      if (ref) ref.current = element;
      return undefined;
    },
  };

  if (!asChild) {
    return (
      <button type="button" {...own}>
        {withLabels(children)}
      </button>
    );
  }
  const child = Children.only(children) as ReactElement<PropsWithChildren>;
  return <Slot.Root {...own}>{cloneElement(child, undefined, withLabels(child.props.children))}</Slot.Root>;
}
