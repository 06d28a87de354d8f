import { MessageCircleIcon } from 'lucide-react';
import { useState } from 'react';
import { FeedbackDialog } from '#renderer/feedback/feedback-dialog.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export function FeedbackButton({ className, showLabel = false }: { className?: string; showLabel?: boolean }) {
  const { t } = useI18n();
  const [isOpen, setIsOpen] = useState(false);
  const title = t('dialogs.feedbackShare');
  const button = (
    <Button
      variant="ghost"
      size={showLabel ? 'sm' : 'icon'}
      title={showLabel ? title : undefined}
      aria-label={title}
      className={className}
      onClick={() => setIsOpen(true)}
    >
      <MessageCircleIcon />
      {showLabel && t('dialogs.giveFeedback')}
    </Button>
  );
  return (
    <>
      {showLabel ? (
        button
      ) : (
        <WithTooltip content={title} delayDuration={30}>
          {button}
        </WithTooltip>
      )}
      <FeedbackDialog isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
