import { CheckIcon, CircleCheckIcon, CircleXIcon, type LucideIcon, PlusIcon } from 'lucide-react';
import { type ReactNode, useEffect, useState } from 'react';
import { generateOneTimePassword, isValidOtpSecret } from '#main/browser/shared/one-time-password.ts';
import { Button } from '#renderer/kit/button.tsx';
import { FieldError } from '#renderer/kit/field-group.tsx';
import { fieldClasses, Input } from '#renderer/kit/input.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Popover, PopoverAnchor, PopoverContent } from '#renderer/kit/popover.tsx';
import { ProgressRing } from '#renderer/kit/progress-ring.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface OtpSecretFieldProps {
  /** The secret as the user entered it. */
  value: string | undefined;
  onChange: (value: string | undefined) => void;
  /** Stores the secret at once; true when that worked. */
  onSave: (value: string | undefined) => Promise<boolean>;
}

/** The secret behind one-time passwords. Once stored it is not shown again; the current password takes its place. */
export function OtpSecretField({ value, onChange, onSave }: OtpSecretFieldProps) {
  const { t } = useI18n();
  const [isEditing, setIsEditing] = useState(false);

  if (isEditing) {
    return <OtpSecretEditor value={value} onChange={onChange} onSave={onSave} onClose={() => setIsEditing(false)} />;
  }
  if (value !== undefined) return <CurrentPassword secret={value} onEdit={() => setIsEditing(true)} />;
  return (
    <Button type="button" variant="outline" className="w-full" onClick={() => setIsEditing(true)}>
      <PlusIcon />
      {t('app.otpAdd')}
    </Button>
  );
}

const periodMs = 30_000;

function CurrentPassword({ secret, onEdit }: { secret: string; onEdit: () => void }) {
  const { t } = useI18n();
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  const period = Math.floor(now / periodMs);
  const password = findPassword(secret, now) ?? t('app.invalid');
  const remaining = 1 - (now % periodMs) / periodMs;

  return (
    <div className={mergeClassNames(fieldClasses, 'relative flex items-center gap-2 hover:bg-hover')}>
      {/* Lies under the whole row, so that the row may hold a button of its own. */}
      <button
        type="button"
        className="absolute inset-0 flex items-center justify-end rounded-md px-3 text-muted focus-ring"
        onClick={onEdit}
      >
        {t('app.edit')}
      </button>
      <button
        type="button"
        className="relative rounded-xs font-mono font-semibold tracking-[0.2em] focus-ring"
        onClick={() => {
          navigator.clipboard.writeText(password).then(
            () => toast.success(t('app.copied')),
            (error: unknown) => console.warn('Copying failed', error),
          );
        }}
      >
        {password}
      </button>
      <ProgressRing
        // A new password starts with a full ring, not with one that fills up.
        key={period}
        value={remaining * 100}
        strokeWidth={2}
        className="relative [&_circle]:duration-1000 [&_circle]:ease-linear"
      />
    </div>
  );
}

function findPassword(secret: string, time: number): string | undefined {
  try {
    return generateOneTimePassword(secret, time);
  } catch {
    // The field says so. The failure itself quotes from the secret and must not reach a log.
    return undefined;
  }
}

function OtpSecretEditor({ value, onChange, onSave, onClose }: OtpSecretFieldProps & { onClose: () => void }) {
  const { t } = useI18n();
  const [draft, setDraft] = useState(value ?? '');
  const [isInvalid, setIsInvalid] = useState(false);
  const secret = draft.trim() || undefined;

  /** Whoever starts a run without saving first means what stands in the field. */
  const takeOver = () => {
    const isValid = secret === undefined || isValidOtpSecret(secret);
    setIsInvalid(!isValid);
    if (isValid) onChange(secret);
    return isValid;
  };
  const save = async () => {
    if (!takeOver()) return;
    onClose();
    if ((await onSave(secret)) && secret !== undefined) toast.success(t('app.otpSaved'));
  };

  return (
    <Popover open onOpenChange={(open) => !open && onClose()}>
      <PopoverAnchor asChild>
        <div className="flex flex-1 items-center gap-2">
          <Input
            id="otp"
            name="otp"
            type="password"
            autoComplete="off"
            autoFocus
            placeholder={t('app.otpPlaceholder')}
            value={draft}
            aria-invalid={isInvalid}
            aria-describedby="otp-error"
            onChange={({ target }) => {
              setDraft(target.value);
              setIsInvalid(false);
            }}
            onBlur={takeOver}
            onKeyDown={(event) => {
              if (event.key !== 'Enter') return;
              event.preventDefault();
              void save();
            }}
          />
          {/* Below the field it would be covered. */}
          {isInvalid && <FieldError id="otp-error">{t('app.invalid')}</FieldError>}
          <Button type="button" variant="outline" disabled={secret === undefined} onClick={() => void save()}>
            <CheckIcon />
            {t('app.save')}
          </Button>
          <Button
            type="button"
            variant="ghost"
            onClick={() => {
              onChange(undefined);
              onClose();
            }}
          >
            {t(value === undefined ? 'app.cancel' : 'common.remove')}
          </Button>
        </div>
      </PopoverAnchor>
      <PopoverContent
        align="start"
        sideOffset={8}
        className="grid w-[min(25rem,var(--radix-popover-trigger-width))] gap-2 p-2"
        onOpenAutoFocus={(event) => event.preventDefault()}
        onCloseAutoFocus={(event) => event.preventDefault()}
        onInteractOutside={(event) => event.preventDefault()}
      >
        <Hint icon={CircleCheckIcon} className="bg-success-soft [&_svg]:text-success-ink" title={t('app.otpKey')}>
          {t('app.otpKeyHint')}
          <ul className="mt-1 grid font-mono text-small">
            <li>GEZDGNBVGY3TQOJQ</li>
            <li>otpauth://totp/...</li>
          </ul>
        </Hint>
        <Hint icon={CircleXIcon} className="bg-danger-soft [&_svg]:text-danger-ink" title={t('app.otpNotCode')}>
          {t('app.otpCodeHint')}
        </Hint>
      </PopoverContent>
    </Popover>
  );
}

interface HintProps {
  icon: LucideIcon;
  title: string;
  className: string;
  children: ReactNode;
}

function Hint({ icon: Icon, title, className, children }: HintProps) {
  return (
    <div className={mergeClassNames('flex gap-2.5 rounded-md px-3 py-2.5 text-ui', className)}>
      <Icon className="mt-px size-4 shrink-0" />
      <div>
        <p className="font-medium">{title}</p>
        <div className="text-muted">{children}</div>
      </div>
    </div>
  );
}
