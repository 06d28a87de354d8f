import { PrinterIcon, SparklesIcon, Trash2Icon, UploadIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import type { Translate } from '#i18n/translations.ts';
import { AiAnalyzeButton, type AiStatus } from '#renderer/documents/ai-analyze-button.tsx';

interface DocumentActionButtonProps {
  className?: string;
  compact?: boolean;
}

/** Something to do with the documents that are selected, else with the open one. The page knows which they are. */
export interface DocumentAction {
  id: string;
  title: string;
  icon: ReactNode;
  action: () => void;
  /** In place of an ordinary icon button. */
  renderButton?: (props: DocumentActionButtonProps) => ReactNode;
}

interface DocumentActionOptions {
  onExport?: (() => void) | undefined;
  onPrint?: (() => void) | undefined;
  onAI?: () => void;
  onDelete?: () => void;
  /** Deleting then is for good. */
  isInTrash?: boolean;
  /** Stand before "Delete". */
  customActions?: readonly DocumentAction[];
  aiStatus?: AiStatus;
  t: Translate;
}

export function buildDocumentActions(options: DocumentActionOptions): DocumentAction[] {
  const { onExport, onPrint, onAI, onDelete, isInTrash = false, customActions = [], aiStatus, t } = options;
  const actions: DocumentAction[] = [];
  if (onExport) {
    actions.push({ id: 'export', title: t('common.export'), icon: <UploadIcon />, action: onExport });
  }
  if (onPrint) actions.push({ id: 'print', title: t('common.print'), icon: <PrinterIcon />, action: onPrint });
  if (onAI) {
    const title = t('common.aiAnalyze');
    actions.push({
      id: 'ai',
      title,
      icon: <SparklesIcon />,
      action: onAI,
      renderButton: (props) => <AiAnalyzeButton title={title} status={aiStatus} onClick={onAI} {...props} />,
    });
  }
  actions.push(...customActions);
  if (onDelete) {
    const title = t(isInTrash ? 'common.deletePermanently' : 'common.delete');
    actions.push({ id: 'delete', title, icon: <Trash2Icon />, action: onDelete });
  }
  return actions;
}
