import { cva, type VariantProps } from 'class-variance-authority';
import { popupClasses, popupItemClasses } from '#renderer/kit/popup.ts';

/** One look for the menu of a button and the menu of a secondary click. */
export const menuPanelClasses = `${popupClasses} bg-raised/88 backdrop-blur-lg max-h-(--radix-popper-available-height) min-w-44 overflow-y-auto p-1`;

export const menuItemClasses = cva(popupItemClasses, {
  variants: {
    /** Lines a row without an icon up with rows that have one. */
    inset: { true: 'pl-8' },
    variant: {
      default: null,
      destructive: 'text-danger-ink data-highlighted:bg-danger-soft [&>svg]:text-danger-ink',
    },
  },
});

export type MenuItemLook = VariantProps<typeof menuItemClasses>;
