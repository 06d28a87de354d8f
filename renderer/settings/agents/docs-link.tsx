import type { ReactNode } from 'react';
import { buttonVariants } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { openWebPage } from '#renderer/web-api.ts';

interface DocsLinkProps {
  /** Of a page on the maker's web site. */
  path: string;
  children: ReactNode;
}

/** Stands within a sentence and opens the page in the user's browser. */
export function DocsLink({ path, children }: DocsLinkProps) {
  const { t } = useI18n();
  const open = () => {
    openWebPage(path).catch((error: Error) => {
      toast.error(t('dialogs.somethingWrong'), { description: error.message });
    });
  };
  return (
    <button
      type="button"
      className={mergeClassNames(buttonVariants({ variant: 'link' }), 'inline h-auto rounded-xs p-0 text-ui')}
      onClick={open}
    >
      {children}
    </button>
  );
}
