import type { ReactNode } from 'react';
import { render } from 'vitest-browser-react';
import { I18nProvider } from '#renderer/kit/i18n-provider.tsx';
import { TooltipProvider } from '#renderer/kit/tooltip.tsx';

/** For tests: shows components inside what every window provides. */
export function renderKit(children: ReactNode) {
  return render(children, {
    wrapper: ({ children: content }) => (
      <I18nProvider>
        <TooltipProvider>{content}</TooltipProvider>
      </I18nProvider>
    ),
  });
}
