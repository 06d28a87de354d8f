import { CopyIcon } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import type { DocumentAction } from '#renderer/documents/document-action.tsx';
import {
  ContextMenu,
  ContextMenuContent,
  ContextMenuItem,
  ContextMenuSeparator,
  ContextMenuTrigger,
} from '#renderer/kit/context-menu.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface DocumentMenuProps {
  /** The document of a row, by the id of its element. */
  findDocument: (id: string) => DocumentSummary | undefined;
  actions: readonly DocumentAction[];
  children: ReactNode;
}

const copy = (text: string) => void navigator.clipboard.writeText(text);

/** One menu for all rows of a list; a secondary click beside them opens none. */
export function DocumentMenu({ findDocument, actions, children }: DocumentMenuProps) {
  const { t } = useI18n();
  const [document, setDocument] = useState<DocumentSummary>();

  return (
    <ContextMenu>
      <ContextMenuTrigger asChild>
        <div
          className="flex min-h-0 flex-1 flex-col"
          onContextMenu={(event) => {
            const target = event.target as Element;
            const row = target.closest('[role="option"]');
            const found = row ? findDocument(row.id) : undefined;
            if (found) {
              setDocument(found);
              return;
            }
            event.preventDefault();
            openOnActiveRow(target);
          }}
        >
          {children}
        </div>
      </ContextMenuTrigger>
      <ContextMenuContent className="w-55">
        <ContextMenuItem onSelect={() => copy(document?.invoiceId ?? document?.documentId ?? '')}>
          <CopyIcon />
          {t('dialogs.copyInvoiceId')}
        </ContextMenuItem>
        <ContextMenuItem onSelect={() => copy(String(document?.amount ?? ''))}>
          <CopyIcon />
          {t('dialogs.copyAmount')}
        </ContextMenuItem>
        {actions.length > 0 && <ContextMenuSeparator />}
        {actions.map(({ id, title, icon, action }) => (
          <ContextMenuItem key={id} variant={id === 'delete' ? 'destructive' : 'default'} onSelect={action}>
            {icon}
            {title}
          </ContextMenuItem>
        ))}
      </ContextMenuContent>
    </ContextMenu>
  );
}

/** The menu key names the list, which has the focus; the menu is for the row that the arrows reached. */
function openOnActiveRow(list: Element) {
  const row = document.getElementById(list.getAttribute('aria-activedescendant') ?? '');
  if (!row) return;
  const { left, bottom } = row.getBoundingClientRect();
  row.dispatchEvent(
    new MouseEvent('contextmenu', { bubbles: true, cancelable: true, clientX: left + 40, clientY: bottom - 8 }),
  );
}
