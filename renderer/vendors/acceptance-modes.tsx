import { BanIcon, EyeIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import type { LabelKey, Translate } from '#i18n/translations.ts';
import type { AcceptanceMode } from '#main/data/shared/vendor.ts';
import { DoubleCheckIcon } from '#renderer/kit/icons.tsx';

/** In which pages show them. */
export const ACCEPTANCE_MODE_ORDER: readonly AcceptanceMode[] = ['auto_accepted', 'manual_review', 'ignored'];

const labelKeys = {
  manual_review: 'app.manualReview',
  auto_accepted: 'app.autoAccepted',
  ignored: 'app.ignored',
} as const satisfies Record<AcceptanceMode, LabelKey>;

/** A later version's own mode shows by its name. */
export const acceptanceModeLabel = (mode: AcceptanceMode, t: Translate): string =>
  mode in labelKeys ? t(labelKeys[mode]) : mode;

export const acceptanceModeIcons: Record<AcceptanceMode, ReactNode> = {
  auto_accepted: <DoubleCheckIcon />,
  manual_review: <EyeIcon />,
  ignored: <BanIcon />,
};
