import { ChevronRightIcon } from 'lucide-react';
import { useFeatureFlag } from '#renderer/data/use-feature-flag.ts';
import {
  destinationKindLabel,
  exportDestinationRegistry,
  listAvailableDestinations,
} from '#renderer/exports/destinations/destination-registry.ts';
import type { DestinationKind } from '#renderer/exports/destinations/destination-type.ts';
import { CardList } from '#renderer/kit/card.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** What can be added. */
export function DestinationKinds({ onSelect }: { onSelect: (kind: DestinationKind) => void }) {
  const { t } = useI18n();
  const datevEnabled = useFeatureFlag('datev-export-integration') === true;
  return (
    <CardList>
      {listAvailableDestinations({ datevEnabled }).map((kind) => {
        const { Icon, descriptionKey } = exportDestinationRegistry[kind];
        return (
          <button
            key={kind}
            type="button"
            className="flex w-full items-center gap-3 px-4 py-3 text-left focus-ring hover:bg-hover"
            onClick={() => onSelect(kind)}
          >
            <Icon className="size-5 shrink-0" />
            <span className="grid min-w-0 flex-1">
              <span className="text-body font-medium">{destinationKindLabel(kind, t)}</span>
              <span className="truncate text-small text-muted">{t(descriptionKey)}</span>
            </span>
            <ChevronRightIcon className="size-4 shrink-0 text-muted" />
          </button>
        );
      })}
    </CardList>
  );
}
