import { ChevronRightIcon } from 'lucide-react';
import { ContextMenu as Parts } from 'radix-ui';
import type { ComponentProps } from 'react';
import { menuItemClasses, type MenuItemLook, menuPanelClasses } from '#renderer/kit/menu-look.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { popupItemClasses, popupSeparatorClasses } from '#renderer/kit/popup.ts';

export const ContextMenu = Parts.Root;
export const ContextMenuTrigger = Parts.Trigger;
export const ContextMenuSub = Parts.Sub;

export function ContextMenuContent({ className, ...rest }: ComponentProps<typeof Parts.Content>) {
  return (
    <Parts.Portal>
      <Parts.Content collisionPadding={8} className={mergeClassNames(menuPanelClasses, className)} {...rest} />
    </Parts.Portal>
  );
}

export function ContextMenuItem({
  className,
  inset,
  variant,
  ...rest
}: ComponentProps<typeof Parts.Item> & MenuItemLook) {
  return <Parts.Item className={mergeClassNames(menuItemClasses({ inset, variant }), className)} {...rest} />;
}

export function ContextMenuSeparator({ className, ...rest }: ComponentProps<typeof Parts.Separator>) {
  return <Parts.Separator className={mergeClassNames(popupSeparatorClasses, className)} {...rest} />;
}

export function ContextMenuSubTrigger({ className, children, ...rest }: ComponentProps<typeof Parts.SubTrigger>) {
  return (
    <Parts.SubTrigger className={mergeClassNames(popupItemClasses, 'data-[state=open]:bg-press', className)} {...rest}>
      {children}
      <ChevronRightIcon className="ml-auto" />
    </Parts.SubTrigger>
  );
}

export function ContextMenuSubContent({ className, ...rest }: ComponentProps<typeof Parts.SubContent>) {
  return (
    <Parts.Portal>
      <Parts.SubContent
        sideOffset={4}
        collisionPadding={8}
        className={mergeClassNames(menuPanelClasses, className)}
        {...rest}
      />
    </Parts.Portal>
  );
}
