import { BanIcon, EyeIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import type { LabelKey } from '#i18n/translations.ts';
import type { AcceptanceMode } from '#main/data/shared/vendor.ts';
import { DoubleCheckIcon } from '#renderer/kit/icons.tsx';

/** In which pages show them. */
export const ACCEPTANCE_MODE_ORDER: readonly AcceptanceMode[] = ['auto_accepted', 'manual_review', 'ignored'];

export const ACCEPTANCE_MODE_LABEL_KEYS = {
  manual_review: 'app.manualReview',
  auto_accepted: 'app.autoAccepted',
  ignored: 'app.ignored',
} as const satisfies Record<AcceptanceMode, LabelKey>;

export const acceptanceModeIcons: Record<AcceptanceMode, ReactNode> = {
  auto_accepted: <DoubleCheckIcon />,
  manual_review: <EyeIcon />,
  ignored: <BanIcon />,
};
