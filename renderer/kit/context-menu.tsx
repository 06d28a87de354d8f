import { ContextMenu as Parts } from 'radix-ui';
import type { ComponentProps } from 'react';
import { menuItemClasses, type MenuItemLook, menuPanelClasses } from '#renderer/kit/menu-look.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { popupSeparatorClasses } from '#renderer/kit/popup.ts';

export const ContextMenu = Parts.Root;
export const ContextMenuTrigger = Parts.Trigger;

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
