import { useId } from 'react';
import { buttonVariants } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export function AvatarPicker({ onChange }: { onChange: (file: File) => void }) {
  const { t } = useI18n();
  const id = useId();
  return (
    <label
      htmlFor={id}
      className={mergeClassNames(
        buttonVariants({ variant: 'secondary', size: 'sm' }),
        'has-focus-visible:outline-accent/70',
      )}
    >
      {t('app.choosePicture')}
      <input
        id={id}
        type="file"
        accept="image/jpg,image/jpeg,image/png,image/gif"
        className="sr-only"
        onChange={({ currentTarget }) => {
          const file = currentTarget.files?.[0];
          // Emptied, so that the same file can be chosen again.
          currentTarget.value = '';
          if (file) onChange(file);
        }}
      />
    </label>
  );
}
