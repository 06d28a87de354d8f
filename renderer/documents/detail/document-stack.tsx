import type { Document } from '#main/data/shared/document.ts';
import { DocumentPreview } from '#renderer/documents/detail/document-preview.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const maxCards = 6;
const angles = [-1.5, 1.5, -0.5, 2];
const turningHeights = [75, 70, 80];

interface DocumentStackProps {
  /** The selected documents, in the order of the list. */
  invoices: readonly Document[];
  /** How many are selected, where only the last ones are given. */
  count?: number;
  showCount?: boolean;
}

/** A pile of the selected documents. */
export function DocumentStack({ invoices, count = invoices.length, showCount = true }: DocumentStackProps) {
  const { t } = useI18n();
  const first = Math.max(0, invoices.length - maxCards);
  // Among all that are selected: a card keeps its angle while others join the pile.
  const firstPosition = Math.max(0, count - invoices.length) + first;
  return (
    <div className="flex h-full min-h-0 flex-col items-center justify-center gap-4 bg-sunken p-8">
      <div className="grid w-full max-w-130 *:col-start-1 *:row-start-1">
        {invoices.slice(first).map((invoice, card) => {
          const position = firstPosition + card;
          return (
            <DocumentPreview
              key={invoice.$jazz.id}
              invoice={invoice}
              pdfId={undefined}
              renderMode="image-only"
              className="self-center"
              style={{
                transform: `translateY(-5%) scale(0.8) rotate(${angles[position % angles.length]}deg)`,
                transformOrigin: `50% ${turningHeights[position % turningHeights.length]}%`,
                filter: `brightness(${1 - 0.01 * (invoices.length - 1 - first - card)})`,
              }}
            />
          );
        })}
      </div>
      {showCount && (
        <p className="rounded-full bg-raised px-3 py-1 text-ui font-medium shadow-card">
          {t('common.selectedInvoices', { count })}
        </p>
      )}
    </div>
  );
}
