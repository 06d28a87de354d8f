import type { ReactNode } from 'react';
import { CardList } from '#renderer/kit/card.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { SectionHeading } from '#renderer/kit/page-body.tsx';

interface SettingsSectionProps {
  icon: ReactNode;
  title: string;
  className?: string;
  /** One `SettingRow` for each setting. */
  children: ReactNode;
}

export function SettingsSection({ icon, title, className, children }: SettingsSectionProps) {
  return (
    <section className="grid gap-3">
      <SectionHeading icon={icon}>{title}</SectionHeading>
      <CardList className={mergeClassNames('*:px-4 *:py-3.5', className)}>{children}</CardList>
    </section>
  );
}
