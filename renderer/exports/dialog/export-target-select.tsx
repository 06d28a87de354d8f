import { DownloadIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import {
  destinationDisplayName,
  exportDestinationRegistry,
} from '#renderer/exports/destinations/destination-registry.ts';
import type { ExportTarget } from '#renderer/exports/status/export-targets.ts';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Label } from '#renderer/kit/label.tsx';
import {
  Select,
  SelectContent,
  SelectGroup,
  SelectItem,
  SelectLabel,
  SelectTrigger,
  SelectValue,
} from '#renderer/kit/select.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const download = 'download';

interface ExportTargetSelectProps {
  targets: readonly ExportTarget[];
  /** Undefined for files on this computer. */
  chosen: ExportTarget | undefined;
  onChange: (targetId: string | undefined) => void;
}

export function ExportTargetSelect({ targets, chosen, onChange }: ExportTargetSelectProps) {
  const { t } = useI18n();
  return (
    <FieldGroup>
      <Label htmlFor="export-target">{t('export.exportTo')}</Label>
      <Select value={chosen?.id ?? download} onValueChange={(id) => onChange(id === download ? undefined : id)}>
        <SelectTrigger id="export-target">
          <SelectValue />
        </SelectTrigger>
        <SelectContent>
          <SelectItem value={download}>
            <TargetName icon={<DownloadIcon className="size-4" />}>{t('export.saveFiles')}</TargetName>
          </SelectItem>
          <SelectGroup>
            <SelectLabel>{t('export.exportDestinations')}</SelectLabel>
            {targets.map(({ id, record, rules }) => {
              const { Icon } = exportDestinationRegistry[rules.type];
              return (
                <SelectItem key={id} value={id}>
                  <TargetName icon={<Icon className="size-4" />}>{destinationDisplayName(record, t)}</TargetName>
                </SelectItem>
              );
            })}
          </SelectGroup>
        </SelectContent>
      </Select>
    </FieldGroup>
  );
}

const TargetName = ({ icon, children }: { icon: ReactNode; children: string }) => (
  <span className="flex min-w-0 items-center gap-2 *:first:shrink-0">
    {icon}
    <span className="truncate">{children}</span>
  </span>
);
