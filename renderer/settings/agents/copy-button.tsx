import { Button, type ButtonProps } from '#renderer/kit/button.tsx';
import { CopyStateIcon, useCopiedMark } from '#renderer/kit/copyable-text.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface CopyButtonProps extends ButtonProps {
  text: string;
  /** Tells what has been copied. */
  message: string;
}

export function CopyButton({ text, message, children, ...rest }: CopyButtonProps) {
  const { t } = useI18n();
  const [copied, markCopied] = useCopiedMark();
  const copy = async () => {
    try {
      await navigator.clipboard.writeText(text);
    } catch (error) {
      console.warn('Copying failed', error);
      toast.error(t('automation.copyFailed'));
      return;
    }
    markCopied();
    toast.success(message);
  };
  return (
    <Button {...rest} onClick={copy}>
      <CopyStateIcon copied={copied} className="size-4" />
      {children}
    </Button>
  );
}
