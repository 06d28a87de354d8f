import type { ReactNode } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { useInstancePlugin } from '#renderer/integrations/use-instance-plugin.ts';
import { Card } from '#renderer/kit/card.tsx';
import { SectionHeading } from '#renderer/kit/page-body.tsx';
import { StatusDot, StatusText, type StatusTone } from '#renderer/kit/status-tone.tsx';

interface CollectSectionProps {
  icon: ReactNode;
  title: ReactNode;
  /** A word of explanation at the end. */
  note?: ReactNode;
  children: ReactNode;
}

export function CollectSection({ icon, title, note, children }: CollectSectionProps) {
  return (
    <section className="grid grid-cols-1 gap-2.5">
      <SectionHeading icon={icon}>{title}</SectionHeading>
      {children}
      {note !== undefined && <p className="px-1 text-small text-pretty text-muted">{note}</p>}
    </section>
  );
}

interface CollectStatusCardProps {
  title: ReactNode;
  status?: ReactNode;
  tone?: StatusTone;
  pulse?: boolean;
  actions?: ReactNode;
  /** Under the rest: notes, a progress bar. */
  children?: ReactNode;
}

/** Says in one line how things are, with what can be done about it. */
export function CollectStatusCard({ title, status, tone = 'muted', pulse, actions, children }: CollectStatusCardProps) {
  return (
    <Card className="divide-y divide-line overflow-hidden">
      <div className="flex flex-wrap items-center gap-x-4 gap-y-3 p-5">
        <div className="grid min-w-0 flex-1 basis-56 gap-1">
          <h3 className="text-title font-semibold text-balance">{title}</h3>
          {status !== undefined && (
            <p className="flex min-w-0 items-center gap-2 text-ui text-muted">
              <StatusDot tone={tone} pulsing={pulse} />
              <span className="truncate first-letter:uppercase">{status}</span>
            </p>
          )}
        </div>
        {actions !== undefined && <div className="flex flex-wrap items-center gap-2">{actions}</div>}
      </div>
      {children}
    </Card>
  );
}

interface CollectRowProps {
  detail?: ReactNode;
  tone?: StatusTone;
  action?: ReactNode;
}

/** One line of a card list. */
export function CollectRowFrame({
  icon,
  name,
  detail,
  tone = 'muted',
  action,
}: CollectRowProps & { icon?: ReactNode; name: ReactNode }) {
  return (
    <div className="flex min-h-14 items-center gap-3 px-4 py-2">
      {icon}
      <div className="min-w-0 flex-1">
        <p className="truncate text-ui font-medium">{name}</p>
        {detail !== undefined && (
          <p className="truncate text-small" title={typeof detail === 'string' ? detail : undefined}>
            <StatusText tone={tone}>{detail}</StatusText>
          </p>
        )}
      </div>
      {action}
    </div>
  );
}

export function CollectInstanceRow({ instance, ...row }: CollectRowProps & { instance: PluginInstance }) {
  const { name, icon } = useInstancePlugin(instance);
  return <CollectRowFrame icon={<IntegrationIcon {...icon} />} name={name} {...row} />;
}
