import { ChevronRightIcon } from 'lucide-react';
import { DropdownMenu as Parts } from 'radix-ui';
import type { ComponentProps } from 'react';
import { menuItemClasses, type MenuItemLook, menuPanelClasses } from '#renderer/kit/menu-look.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { popupItemClasses, popupLabelClasses, popupSeparatorClasses } from '#renderer/kit/popup.ts';

export const DropdownMenu = Parts.Root;
export const DropdownMenuTrigger = Parts.Trigger;
export const DropdownMenuSub = Parts.Sub;

export function DropdownMenuContent({ className, sideOffset = 4, ...rest }: ComponentProps<typeof Parts.Content>) {
  return (
    <Parts.Portal>
      <Parts.Content
        sideOffset={sideOffset}
        collisionPadding={8}
        className={mergeClassNames(menuPanelClasses, className)}
        {...rest}
      />
    </Parts.Portal>
  );
}

export function DropdownMenuItem({
  className,
  inset,
  variant,
  ...rest
}: ComponentProps<typeof Parts.Item> & MenuItemLook) {
  return <Parts.Item className={mergeClassNames(menuItemClasses({ inset, variant }), className)} {...rest} />;
}

export function DropdownMenuLabel({ className, ...rest }: ComponentProps<typeof Parts.Label>) {
  return <Parts.Label className={mergeClassNames(popupLabelClasses, className)} {...rest} />;
}

export function DropdownMenuSeparator({ className, ...rest }: ComponentProps<typeof Parts.Separator>) {
  return <Parts.Separator className={mergeClassNames(popupSeparatorClasses, className)} {...rest} />;
}

export function DropdownMenuSubTrigger({ className, children, ...rest }: ComponentProps<typeof Parts.SubTrigger>) {
  return (
    <Parts.SubTrigger className={mergeClassNames(popupItemClasses, 'data-[state=open]:bg-press', className)} {...rest}>
      {children}
      <ChevronRightIcon className="ml-auto" />
    </Parts.SubTrigger>
  );
}

export function DropdownMenuSubContent({ className, ...rest }: ComponentProps<typeof Parts.SubContent>) {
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
