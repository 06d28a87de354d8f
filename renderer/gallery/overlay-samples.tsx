/*
 * Shows what the kit draws on top of the page: a dialog, a popover, a tooltip, toasts, a dropdown
 * menu and a context menu. Each overlay is built from a trigger and its content and handles its
 * own opening, so no card here keeps open state. Toasts are the exception, since they are called
 * from click handlers and have no element in this tree. The actions inside the menus and the
 * dialog are for show and change no data.
 */
import { ArchiveIcon, EyeIcon, PencilIcon, Trash2Icon } from 'lucide-react';
import { GalleryCard, Row } from '#renderer/gallery/gallery-card.tsx';
import { Button } from '#renderer/kit/button.tsx';
import {
  ContextMenu,
  ContextMenuContent,
  ContextMenuItem,
  ContextMenuSeparator,
  ContextMenuTrigger,
} from '#renderer/kit/context-menu.tsx';
import {
  Dialog,
  DialogClose,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
  DialogTrigger,
} from '#renderer/kit/dialog.tsx';
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuLabel,
  DropdownMenuSeparator,
  DropdownMenuSub,
  DropdownMenuSubContent,
  DropdownMenuSubTrigger,
  DropdownMenuTrigger,
} from '#renderer/kit/dropdown-menu.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { Popover, PopoverContent, PopoverTrigger } from '#renderer/kit/popover.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export function OverlaySamples() {
  return (
    <>
      <Dialogs />
      <Menus />
    </>
  );
}

/**
 * The first row holds overlays tied to a trigger, the second the buttons that raise toasts.
 */
function Dialogs() {
  const { t } = useI18n();
  // `asChild` turns the kit's `Button` into the trigger itself; without it a button would be
  // nested in another button. In the dialog's footer only the cancel button is wrapped in
  // `DialogClose`, so the create button leaves the dialog open. `delayDuration={0}` shows the
  // tooltip without a wait. The last toast follows a promise that resolves after 1500 ms, which
  // leaves time to see the loading text before the success text replaces it. That promise never
  // rejects, so no error text is given.
  return (
    <GalleryCard title="Dialogs and messages">
      <Row>
        <Dialog>
          <DialogTrigger asChild>
            <Button variant="outline">{t('dialogs.createVendor')}</Button>
          </DialogTrigger>
          <DialogContent>
            <DialogHeader>
              <DialogTitle>{t('dialogs.createVendorTitle')}</DialogTitle>
              <DialogDescription>{t('dialogs.createVendorDesc')}</DialogDescription>
            </DialogHeader>
            <FieldGroup>
              <Label htmlFor="g-dialog-name">{t('dialogs.name')}</Label>
              <Input id="g-dialog-name" placeholder={t('dialogs.vendorExample')} />
            </FieldGroup>
            <DialogFooter>
              <DialogClose asChild>
                <Button variant="outline">{t('dialogs.cancel')}</Button>
              </DialogClose>
              <Button>{t('dialogs.createVendor')}</Button>
            </DialogFooter>
          </DialogContent>
        </Dialog>
        <Popover>
          <PopoverTrigger asChild>
            <Button variant="outline">Popover</Button>
          </PopoverTrigger>
          <PopoverContent>
            <p className="text-ui text-muted">{t('common.autoReportHint')}</p>
          </PopoverContent>
        </Popover>
        <WithTooltip content={t('common.skipBeforeHint')} delayDuration={0}>
          <Button variant="outline">Tooltip</Button>
        </WithTooltip>
      </Row>
      <Row>
        <Button
          variant="outline"
          size="sm"
          onClick={() => toast.success(t('dialogs.vendorUpdateToast'), { description: 'Nordwind Hosting' })}
        >
          Success
        </Button>
        <Button variant="outline" size="sm" onClick={() => toast.error(t('dialogs.vendorDeleteError'))}>
          Error
        </Button>
        <Button
          variant="outline"
          size="sm"
          onClick={() =>
            toast.promise(new Promise((resolve) => setTimeout(resolve, 1500)), {
              loading: t('dialogs.loading'),
              success: t('dialogs.vendorUpdateToast'),
            })
          }
        >
          Loading
        </Button>
      </Row>
    </GalleryCard>
  );
}

/**
 * Puts both kinds of menu in one row. They repeat some entries, such as rename and delete, so
 * their items can be compared directly.
 */
function Menus() {
  const { t } = useI18n();
  // The gallery test looks for a button with the exact name "Menu", so this trigger's text cannot
  // change alone. The dropdown goes through the forms an entry can take: with an icon, `inset`
  // without one, disabled, with a submenu, under a label, and destructive. No entry has a handler,
  // so the light and dark items in the submenu leave the theme as it is. The context menu's
  // trigger is a dashed area and not a button, because it answers to a secondary click; `flex-1`
  // lets it fill the rest of the row.
  return (
    <GalleryCard title="Menus">
      <Row>
        <DropdownMenu>
          <DropdownMenuTrigger asChild>
            <Button variant="outline">Menu</Button>
          </DropdownMenuTrigger>
          <DropdownMenuContent align="start">
            <DropdownMenuItem>
              <EyeIcon />
              {t('browser.showInBrowser')}
            </DropdownMenuItem>
            <DropdownMenuItem inset>{t('common.rename')}</DropdownMenuItem>
            <DropdownMenuItem disabled>
              <ArchiveIcon />
              {t('integrations.archive')}
            </DropdownMenuItem>
            <DropdownMenuSub>
              <DropdownMenuSubTrigger>{t('common.theme')}</DropdownMenuSubTrigger>
              <DropdownMenuSubContent>
                <DropdownMenuItem>{t('common.light')}</DropdownMenuItem>
                <DropdownMenuItem>{t('common.dark')}</DropdownMenuItem>
              </DropdownMenuSubContent>
            </DropdownMenuSub>
            <DropdownMenuSeparator />
            <DropdownMenuLabel>{t('common.import')}</DropdownMenuLabel>
            <DropdownMenuItem>{t('common.onlyUnmatched')}</DropdownMenuItem>
            <DropdownMenuSeparator />
            <DropdownMenuItem variant="destructive">
              <Trash2Icon />
              {t('dialogs.delete')}
            </DropdownMenuItem>
          </DropdownMenuContent>
        </DropdownMenu>
        <ContextMenu>
          <ContextMenuTrigger className="flex h-9 flex-1 items-center justify-center rounded-md border border-dashed border-line-strong text-ui text-muted">
            Secondary click
          </ContextMenuTrigger>
          <ContextMenuContent>
            <ContextMenuItem>
              <EyeIcon />
              {t('browser.showInBrowser')}
            </ContextMenuItem>
            <ContextMenuItem>
              <PencilIcon />
              {t('common.rename')}
            </ContextMenuItem>
            <ContextMenuSeparator />
            <ContextMenuItem variant="destructive">
              <Trash2Icon />
              {t('dialogs.delete')}
            </ContextMenuItem>
          </ContextMenuContent>
        </ContextMenu>
      </Row>
    </GalleryCard>
  );
}
