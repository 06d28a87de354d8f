import type { ReactNode } from 'react';
import { CardList } from '#renderer/kit/card.tsx';
import { SectionHeading } from '#renderer/kit/page-body.tsx';

export interface SettingsSectionProps {
  icon: ReactNode;
  title: string;
  /** One `SettingRow` for each setting. */
  children: ReactNode;
}

export function SettingsSection({ icon, title, children }: SettingsSectionProps) {
  return (
    <section className="grid gap-3">
      <SectionHeading icon={icon}>{title}</SectionHeading>
      <CardList className="*:px-4 *:py-3.5">{children}</CardList>
    </section>
  );
}
